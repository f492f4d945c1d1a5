import { Localizer, loadI18n as load, type TextOptions } from '@tornelo/tornelo-ui';
import { type TextKey, tables } from '../i18n';
import { setPageLanguage } from './platform/pageLanguage';

export { Localizer };

export const t = (key: TextKey, options?: TextOptions) => Localizer.t(key, options);

export const loadI18n = async () => setPageLanguage((await load(tables)).locale);
