import { account } from './account';
import { cesu } from './cesu';
import { direct } from './direct';
import { discussions } from './discussions';
import { help } from './help';
import { home } from './home';
import { jobs } from './jobs';
import { notices } from './notices';
import { notifications } from './notifications';
import { offers } from './offers';
import { profile } from './profile';
import { referrals } from './referrals';
import type { Rows } from './row';
import { signIn } from './signIn';
import { wallet } from './wallet';

/** Every request, one row each. */
export const rows: Rows = {
  ...signIn,
  ...account,
  ...profile,
  ...home,
  ...notifications,
  ...cesu,
  ...wallet,
  ...jobs,
  ...discussions,
  ...offers,
  ...direct,
  ...help,
  ...referrals,
  ...notices,
};
