import { Alert, Body16, Icon, List, ListRadio, Localizer, NewDivider, Select, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { DateSelector } from '../../../jobForm/fields/date/DateSelector';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import { dateToDefaultFormat, dayOf } from '../../../services/time/dates';
import { useHour } from '../../../services/time/useHour';
import type { DirectFlow } from '../../../store/actions/direct';
import { selectProfile } from '../../../store/profile';
import { paymentDayOptions, paymentDayPlaceholder } from '../terms/paymentDays';
import { isPro } from './answers';
import { canBeginOn, closedDays, openingMonth } from './firstPayment';
import { Step, useStep } from './Step';

// Where is the work done, and when and how is it paid?

export const KavoroDirectAddRelationStep7Screen = () => {
  const { data, flow, name, frequency, goOn } = useStep();
  const phone = useSelector(selectProfile).phone || data.phone;
  const saved = data.addresses?.[0];
  const [address, setAddress] = useState<DirectFlow['address']>(
    flow.address ?? (saved ? { address_name: saved.address, address_id: saved.id } : null),
  );
  const [paymentDay, setPaymentDay] = useState(flow.paymentDay);
  const [cesu, setCesu] = useState<boolean | undefined>(flow.cesu || undefined);

  const searchAddress = () =>
    navigate('SearchAddress', {
      validateAddressCallback: ({ address_name, place_id, city_id }) => setAddress({ address_name, place_id, city_id }),
    });

  return (
    <Step
      title="Finaliser vos conditions"
      button={{
        disabled: !address || !paymentDay || cesu === undefined,
        onPress: () => goOn({ cesu, paymentDay, address }),
      }}
    >
      <List.Title.Heading title="Dernier détails" />
      <List.Field
        title={t('kavoroDirect.addRelation.prestationAddress')}
        subtitle={address?.address_name}
        divider
        onPress={searchAddress}
      />
      <List.Field
        title="Votre numéro de téléphone"
        subtitle={phone ?? undefined}
        divider
        onPress={() => navigate('EditPhoneNumber', { defaultValue: phone })}
      />
      <Select
        label={`Quel jour voulez-vous que  ${name} soit rémunéré ?`}
        placeholder={paymentDayPlaceholder(frequency)}
        options={paymentDayOptions(frequency)}
        value={paymentDay?.value}
        onChange={setPaymentDay}
        containerStyle={styles.day}
      />
      <NewDivider.Section />
      <List.Title.Heading title={`Comment souhaitez-vous rémunérer ${name} ?`} containerStyle={styles.heading} />
      <CardOrCesu cesu={cesu} onChange={setCesu} />
    </Step>
  );
};

const CardOrCesu = ({ cesu, onChange }: { cesu?: boolean; onChange: (cesu: boolean) => void }) => {
  const { data, flow, save } = useStep();
  const hasIban = data.payment_methods.includes('iban');

  const chooseCesu = () => {
    if (flow.declaration) return onChange(true);
    navigate('KavoroDirectAddRelationActivateCesu', {
      onValidate: () => {
        save({ declaration: true });
        onChange(true);
      },
    });
  };

  return (
    <>
      <ListRadio
        title={hasIban ? 'Carte bancaire ou virement bancaire' : 'Carte bancaire'}
        LeftComponent={<Icon name="credit-card" size="large" color="primary500" />}
        showSeparator
        selected={cesu === false}
        onChange={() => onChange(false)}
      />
      {!isPro(flow) && (
        <>
          <ListRadio
            title="Tickets CESU"
            subtitle={`Nous utiliserons votre solde CESU en priorité, puis la carte bancaire${hasIban ? ' ou l’IBAN renseigné' : ''}.`}
            LeftComponent={<Icon name="ticket" size="large" color="primary500" />}
            RightComponent={<Body16 color="muted">{Localizer.toSmartCurrency(data.cesu_wallet ?? 0)}</Body16>}
            selected={cesu}
            onChange={chooseCesu}
          />
          {data.cesu_wallet === 0 && (
            <Alert.Low
              subtitle="Vous pourrez ajouter des tickets CESU une fois que vous aurez fini."
              containerStyle={styles.notice}
            />
          )}
        </>
      )}
    </>
  );
};

export const KavoroDirectAddRelationStep8Screen = () => {
  'use no memo';
  useHour();
  const { flow, name, goOn } = useStep();
  const day = flow.paymentDay?.value ?? 1;
  const [chosen, setDate] = useState(flow.date);
  // It may be too soon by now.
  const date = chosen && canBeginOn(chosen, day) ? chosen : null;
  const [month, setMonth] = useState(date ?? openingMonth(day));
  // The neighbouring months need their marks too: they show during a swipe.
  const inSight = [-1, 0, 1].map((months) => dateToDefaultFormat(dayOf(month).add(months, 'month')));

  return (
    <Step
      title={`Quand voulez-vous commencer à payer ${name} ?`}
      button={{ disabled: !date, onPress: () => goOn({ date }) }}
    >
      <DateSelector
        value={date}
        onChange={setDate}
        minimumDate={dateToDefaultFormat(dayOf().add(1, 'day'))}
        current={month}
        markedDates={Object.assign({}, ...inSight.map((one) => closedDays(one, day)))}
        onMonthChange={({ dateString }) => setMonth(dateString)}
      />
    </Step>
  );
};

const styles = StyleSheet.create({
  day: { padding: spacing.m },
  heading: { paddingBottom: spacing.s },
  notice: { marginTop: spacing.s },
});
