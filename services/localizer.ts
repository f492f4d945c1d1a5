import { Localizer, loadI18n as load, type TextOptions } from '@tornelo/tornelo-ui';
import { type TextKey, tables } from '../i18n';

export { Localizer };

export const t = (key: TextKey, options?: TextOptions) => Localizer.t(key, options);

export const loadI18n = () => load(tables);
