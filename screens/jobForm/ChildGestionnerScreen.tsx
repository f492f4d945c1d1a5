import {
  DatePicker,
  type DatePickerHandle,
  Localizer,
  OpenerField,
  showActionSheet,
  spacing,
} from '@tornelo/tornelo-ui';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { EditorPage } from '../../components/editor/EditorPage';
import { useHandBack } from '../../components/page/useHandBack';
import { MultipleButtonSelector } from '../../jobForm/fields/choices/MultipleButtonSelector';
import { t } from '../../services/localizer';
import type { ChildEntry } from '../../services/records';
import type { ScreenProps } from '../../services/routeParams';
import { formatToBirthDate } from '../../services/time/dates';

const sexes: ChildEntry['option'][] = ['girl', 'boy'];

/** Adds a child to a list, changes one or removes it. */
export const ChildGestionnerScreen = ({ route: { params } }: ScreenProps<'ChildGestionner'>) => {
  const child = params?.child;
  const [sex, setSex] = useState(child?.option);
  const [birthDate, setBirthDate] = useState(child?.option2);
  const picker = useRef<DatePickerHandle>(null);
  const handBack = useHandBack(params?.callback);

  const offerRemoval = async () => {
    const options = [t('common.remove'), t('common.cancel')];
    if ((await showActionSheet({ options, destructiveIndex: 0, cancelIndex: 1 })) === 0) handBack(null);
  };

  return (
    <EditorPage
      title={t(child ? 'child.editChild' : 'child.addChild')}
      header={child && { icon: 'menu-v', onPress: offerRemoval }}
      form={{
        isDisabled: !sex || !birthDate,
        submit: () => sex && birthDate && handBack({ option: sex, option2: birthDate }),
      }}
      padded={false}
    >
      <MultipleButtonSelector
        title={t('child.selectorTitle')}
        values={sexes.map((value) => ({ value, label: t(`common.${value}`) }))}
        value={sex}
        onChange={setSex}
      />
      <View style={{ paddingHorizontal: spacing.m }}>
        <OpenerField
          label={t('editBirthDate.headerTitle')}
          placeholder="JJ/MM/AAAA"
          value={formatToBirthDate(birthDate) ?? undefined}
          onPress={() => picker.current?.open()}
        />
      </View>
      <DatePicker
        ref={picker}
        isBirthdate
        value={birthDate}
        onDateChange={setBirthDate}
        locale={Localizer.momentLocale}
      />
    </EditorPage>
  );
};
