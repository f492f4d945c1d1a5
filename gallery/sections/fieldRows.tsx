import { Body16, FieldCommon, FieldCompact, FieldLarge, Icon, Tag } from '@tornelo/tornelo-ui';

const press = () => {};
const long = 'Une très longue ligne qui raconte le ménage et la garde des enfants';

export const fieldRows = {
  FieldCommon: (
    <>
      <FieldCommon
        showSeparator
        LeftComponent={<Icon name="calendar" size="large" />}
        TitleComponent={<Body16>Samedi 13 avril</Body16>}
        RightComponent={<Body16 fontWeight="medium">14:00</Body16>}
      />
      <FieldCommon
        canceled
        LeftComponent={<Icon name="calendar" size="large" />}
        TitleComponent={<Body16>Le titre reste lisible</Body16>}
        RightComponent={<Body16 fontWeight="medium">14:00</Body16>}
      />
    </>
  ),
  FieldLarge: (
    <>
      <FieldLarge title="Prestation" rightValue="45,00 €" showSeparator />
      <FieldLarge
        title="1234 [...] 9876"
        rightValue="20,00 €"
        showSeparator
        LeftComponent={<Icon name="scanner" size="large" />}
        onPress={press}
      />
      <FieldLarge title={long} rightValue="1 234,50 €" showSeparator />
      <FieldLarge title="Statut" RightComponent={<Tag.Small title="Payé" type="success" />} canceled />
    </>
  ),
  FieldCompact: (
    <>
      <FieldCompact title="3 heures de ménage" rightValue="45,00 €" />
      <FieldCompact title="Frais de service" rightValue="4,50 €" showInfos onInfosPress={press} />
      <FieldCompact
        title="BIENVENUE"
        rightValue="- 10,00 €"
        rightValueColor="success600"
        isPromoCode
        onRemovePromoCode={press}
      />
      <FieldCompact title={long} rightValue="1 234,50 €" showInfos onInfosPress={press} />
      <FieldCompact title="Indisponible" rightValue="0,00 €" disabled onPress={press} />
      <FieldCompact title="Total" titleColor="body" titleFontWeight="medium" rightValue="39,50 €" bigFont />
    </>
  ),
};
