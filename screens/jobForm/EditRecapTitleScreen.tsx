import { Input } from '@tornelo/tornelo-ui';
import { t } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';
import { RecapEditor } from './RecapEditor';

const LONGEST = 80;

const errorOf = (title: string) => {
  if (!title.trim()) return t('formik.requiredTitle');
  return title.length > LONGEST ? 'Maximum 80 caractères' : undefined;
};

export const EditRecapTitleScreen = ({ route: { params } }: ScreenProps<'EditRecapTitle'>) => (
  <RecapEditor
    title={t('common.title')}
    button={t('common.validate')}
    start={params?.title}
    errorOf={errorOf}
    updateValue={params?.updateValue}
  >
    {(field) => <Input.Text {...field} autoCapitalize="none" />}
  </RecapEditor>
);
