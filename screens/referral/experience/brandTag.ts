import { settings } from '../../../services/settings';

/** What a post must mention, as the texts take it. */
export const brandTag = { handle: `@${settings.INSTAGRAM_ACCOUNT}` };
