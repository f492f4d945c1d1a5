import { DatePicker, type DatePickerHandle, Localizer, OpenerField } from '@tornelo/tornelo-ui';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { required } from '../../../components/editor/rules';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';
import { formatToBirthDate } from '../../../services/time/dates';

export const EditBirthDateScreen = ({ route: { params } }: ScreenProps<'EditBirthDate'>) => {
  const form = useEditor({
    schema: v.object({ birthDate: required('formik.requiredBirthdate') }),
    start: { birthDate: params?.defaultValue ?? '' },
    request: 'EDIT_BIRTH_DATE',
    save: (values, send) => send(values),
    serverNames: { birthDate: 'date_of_birth' },
  });
  const { birthDate } = form.values;
  const picker = useRef<DatePickerHandle>(null);
  const field = useRef<View>(null);
  useEffect(() => {
    // A browser's focus returns to where it was before the sheet.
    field.current?.focus();
    picker.current?.open();
  }, []);

  return (
    <EditorPage title={t('editBirthDate.headerTitle')} form={{ ...form, isDisabled: false }}>
      <OpenerField
        ref={field}
        label={t('editBirthDate.headerTitle')}
        placeholder={t('editBirthDate.placeholder')}
        value={formatToBirthDate(birthDate) ?? undefined}
        error={form.errorOf('birthDate')}
        onPress={() => picker.current?.open()}
      />
      <DatePicker
        ref={picker}
        value={birthDate}
        onDateChange={(day) => form.set('birthDate', day)}
        locale={Localizer.momentLocale}
      />
    </EditorPage>
  );
};
