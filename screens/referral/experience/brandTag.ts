import { settings } from '../../../services/settings';

/** The brand's tag that a post must mention, as a parameter for the texts. */
export const brandTag = { handle: `@${settings.INSTAGRAM_ACCOUNT}` };
