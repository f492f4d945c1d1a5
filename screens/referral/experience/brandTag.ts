import { Localizer } from '../../../services/localizer';
import { settings } from '../../../services/settings';

/** The brand's tag that a post must mention, as a parameter for the texts. Switzerland has its own. */
export const brandTag = () => ({
  handle: `@${Localizer.country === 'ch' ? settings.INSTAGRAM_ACCOUNT_CH : settings.INSTAGRAM_ACCOUNT}`,
});
