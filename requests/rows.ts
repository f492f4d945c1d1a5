import { account } from './account';
import { activity } from './activity';
import { notices } from './notices';
import { profile } from './profile';
import { signIn } from './signIn';

/** Every request, one row each. */
export const rows = { ...signIn, ...activity, ...account, ...profile, ...notices };
