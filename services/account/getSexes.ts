import { t } from '../localizer';

/** The civilities, by the server's numbers. */
export const getSexes = () => [
  { value: 1, label: t('common.man') },
  { value: 2, label: t('common.woman') },
];
