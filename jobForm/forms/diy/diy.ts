import { appliances } from './appliances';
import { electricity } from './electricity';
import { fixing } from './fixing';
import { floors } from './floors';
import { furniture } from './furniture';
import { other } from './other';
import { plumbing } from './plumbing';
import { repairs } from './repairs';
import { walls } from './walls';

export const diy = {
  ...furniture,
  ...fixing,
  ...walls,
  ...floors,
  ...electricity,
  ...plumbing,
  ...appliances,
  ...repairs,
  ...other,
};
