import { account } from './account';
import { activity } from './activity';
import { direct } from './direct';
import { discussions } from './discussions';
import { help } from './help';
import { jobs } from './jobs';
import { notices } from './notices';
import { offers } from './offers';
import { profile } from './profile';
import type { Rows } from './row';
import { signIn } from './signIn';
import { wallet } from './wallet';

/** Every request, one row each. */
export const rows: Rows = {
  ...signIn,
  ...account,
  ...profile,
  ...activity,
  ...wallet,
  ...jobs,
  ...discussions,
  ...offers,
  ...direct,
  ...help,
  ...notices,
};
