import {
  Alert,
  Body16,
  ButtonV2,
  FooterButtonContainer,
  Icon,
  List,
  ListField,
  Pressable,
  spacing,
  Tag,
} from '@tornelo/tornelo-ui';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IdentityLockDialog } from '../../../components/modals/IdentityLockDialog';
import { useExplanation } from '../../../components/modals/useExplanation';
import { Page } from '../../../components/page/Page';
import { useHandBack } from '../../../components/page/useHandBack';
import { Waiting } from '../../../components/page/Waiting';
import { formatToBirthDate } from '../../../services/dates';
import { getSexes } from '../../../services/getSexes';
import { Localizer, t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { ScreenProps } from '../../../services/routeParams';
import { type Profile, selectProfile } from '../../../store/profile';
import { useDispatch } from '../../../store/useDispatch';

/** Before a job is declared, the customer confirms who declares it. */
export const CESUTaxScreen = ({ route }: ScreenProps<'CESUTax'>) => {
  const { callback, taxPrice, priceWith50, eligibleForCredit, canEditIdentityInformation } = route.params;
  const profile = useSelector(selectProfile);
  const { sex, birthDate, firstName, lastName, address } = profile;
  const [isLoading, setLoading] = useState(!address);
  const { explain, dialog } = useExplanation();
  const confirm = useHandBack<void>(callback);
  const dispatch = useDispatch();

  useEffect(() => {
    if (isLoading) dispatch({ type: 'GET_PROFILE_INFOS', onEnd: () => setLoading(false) });
  }, []);

  const explainCharges = () =>
    explain({ title: t('MyWalletTransactionDetails.taxes'), description: t('bookJobberRecap.taxesInfos') });

  return (
    <Page
      title={t('cesuTax.headerTitle')}
      footer={
        <FooterButtonContainer>
          <ButtonV2.Large
            block
            title={t('removeOfferDialog.confirmRemove')}
            disabled={![sex, birthDate, firstName, lastName, address].every(Boolean)}
            onPress={confirm}
          />
        </FooterButtonContainer>
      }
    >
      <View style={styles.cost}>
        <Body16 isParagraph>{t('cesuTax.description')}</Body16>
        <Pressable hitSlop={spacing.s} onPress={explainCharges} containerStyle={styles.charges}>
          <Tag.Medium
            type="muted"
            title={t('cesuTax.taxesAmount', { amount: Localizer.toSmartCurrency(taxPrice) })}
            RightComponent={<Icon name="question-circle-solid" size="medium" color="gray600" position="end" />}
          />
        </Pressable>
        {eligibleForCredit && (
          <Alert.Low subtitle={t('cesuTax.eligibleForCredit', { amount: Localizer.toSmartCurrency(priceWith50) })} />
        )}
      </View>
      {isLoading ? <Waiting /> : <Identity profile={profile} isLocked={!canEditIdentityInformation} />}
      {dialog}
    </Page>
  );
};

const identityRows = ({ sex, birthDate, firstName, lastName }: Profile): ComponentProps<typeof ListField>[] => [
  {
    title: t('common.civility'),
    subtitle: getSexes().find(({ value }) => value === sex)?.label,
    placeholder: t('common.UnspecifiedF'),
    showWarning: !sex,
    onPress: () => navigate('EditSex', { defaultValue: sex }),
  },
  {
    title: t('editBirthDate.headerTitle'),
    subtitle: formatToBirthDate(birthDate) ?? undefined,
    placeholder: t('cesuTax.addBirthdate'),
    showWarning: !birthDate,
    onPress: () => navigate('EditBirthDate', { defaultValue: birthDate }),
  },
  {
    title: t('common.firstName'),
    subtitle: firstName ?? undefined,
    onPress: () => navigate('EditFirstName', { defaultValue: firstName }),
  },
  {
    title: t('common.lastName'),
    subtitle: lastName ?? undefined,
    onPress: () => navigate('EditLastName', { defaultValue: lastName }),
  },
];

const Identity = ({ profile, isLocked }: { profile: Profile; isLocked: boolean }) => {
  const [explainsLock, setExplainsLock] = useState(false);
  return (
    <>
      <List.Title.Heading title={t('cesuTax.verifyInformation')} />
      <View style={isLocked && styles.locked}>
        {identityRows(profile).map((row) => (
          <ListField
            key={row.title}
            {...row}
            showSeparator
            onPress={isLocked ? () => setExplainsLock(true) : row.onPress}
          />
        ))}
      </View>
      <ListField
        title={t('common.address')}
        subtitle={profile.address ?? undefined}
        showSeparator
        onPress={() => navigate('EditInvoiceAddress', { defaultValue: profile.address })}
      />
      <IdentityLockDialog visible={explainsLock} hide={() => setExplainsLock(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  cost: { gap: spacing.m, paddingHorizontal: spacing.m },
  charges: { alignSelf: 'flex-start', maxWidth: '100%', borderRadius: spacing.m },
  locked: { opacity: 0.5 },
});
