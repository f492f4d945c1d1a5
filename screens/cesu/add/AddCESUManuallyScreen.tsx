import { Input, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import * as v from 'valibot';
import { refusalOfTicket } from '../../../components/cesu/refusalOfTicket';
import { EditorPage } from '../../../components/editor/EditorPage';
import { required } from '../../../components/editor/rules';
import { typedCode } from '../../../components/editor/typedCode';
import { useEditor } from '../../../components/editor/useEditor';
import { useHandBack } from '../../../components/page/useHandBack';
import { t } from '../../../services/localizer';
import { CESU_LENGTH, cesuGetAmount, cesuHaveValidLength } from '../../../services/money/cesuCodes';
import { watchScreen } from '../../../services/navigation';
import { showAlert } from '../../../services/phone/showAlert';
import type { ScreenProps } from '../../../services/routeParams';
import { useUnsentTicket } from './unsentTickets';

const schema = v.object({
  code: v.pipe(v.string(), v.check(cesuHaveValidLength)),
  secureCode: required('cesu.secureCode'),
});

export const AddCESUManuallyScreen = ({ route }: ScreenProps<'AddCESUManually'>) => {
  const { cesu = [], onCesuAdded } = route.params ?? {};
  const handBack = useHandBack(onCesuAdded);
  useUnsentTicket();

  const form = useEditor({
    schema,
    start: { code: '', secureCode: '' },
    startsDisabled: true,
    save: async ({ code, secureCode }) => {
      const stillShows = watchScreen();
      const refusal = await refusalOfTicket(code, cesu);
      if (!refusal) handBack({ code, secureCode, amount: cesuGetAmount(code), kind: 'manual_customer_app' });
      else if (stillShows()) showAlert(t('cesu.invalidCode'), refusal);
    },
  });

  // The descriptions say what belongs in the fields: an error would only repeat them.
  return (
    <EditorPage title={t('cesu.addTicketManually')} button={t('cesu.addTicket')} form={{ ...form, isBusy: false }}>
      <Input.Text
        {...form.text('code', { next: 'secureCode' })}
        error={undefined}
        format={(text) => typedCode(text, CESU_LENGTH, form.values.code)}
        label={t('cesu.numberUnderBarCode')}
        placeholder="51208864413579026622481390"
        description={t('cesu.whereIsNumber')}
        keyboardType="number-pad"
      />
      <Input.Text
        {...form.text('secureCode')}
        error={undefined}
        label={t('cesu.secureCode')}
        placeholder="8KD24F"
        description={t('validateCesu.infosModalSubtitle')}
        autoCorrect={false}
        containerStyle={styles.second}
      />
    </EditorPage>
  );
};

const styles = StyleSheet.create({ second: { marginTop: spacing.m } });
