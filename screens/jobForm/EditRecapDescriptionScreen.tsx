import { Input } from '@tornelo/tornelo-ui';
import { t } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';
import { RecapEditor } from './RecapEditor';

export const EditRecapDescriptionScreen = ({ route: { params } }: ScreenProps<'EditRecapDescription'>) => (
  <RecapEditor
    title={t('common.description')}
    button={t('common.validate')}
    start={params?.description}
    errorOf={(description) => (description ? undefined : t('formik.requiredDescription'))}
    updateValue={params?.updateValue}
  >
    {(field) => <Input.Multiline {...field} />}
  </RecapEditor>
);
