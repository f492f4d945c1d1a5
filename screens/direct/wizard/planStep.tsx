import { List, Localizer, spacing, TabView, Tag } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KavoroOfferInfos } from '../../../components/direct/KavoroOfferInfos';
import { OFFERS } from '../../../components/direct/OFFERS';
import { ParagraphInfos } from '../../../components/notices/ParagraphInfos';
import { t } from '../../../services/localizer';
import type { DirectPlan } from '../../../store/actions/direct';
import { Step, useStep } from './Step';

interface Advantage {
  title: string;
  description?: string;
}

const IN_BOTH: Advantage[] = [
  { title: 'Paie de votre prestataire automatisée' },
  { title: 'Fiche de paie automatisée' },
  { title: 'Déclaratif automatisé (optionnel)' },
  { title: 'Contrat de travail inclus' },
  { title: 'Assistance téléphonique gratuite' },
];

const discount = (percent: number) => ({
  title: `${percent}% de remise sur les services ponctuels`,
  description: 'Réparation, aménagement, garde, rangement, et d’autres ...',
});

/** `added` is what a plan has over the cheaper one. */
const PLANS: { plan: DirectPlan; key: 'basic' | 'plus'; included: Advantage[]; added: Advantage[] }[] = [
  { plan: 'direct_basic', key: 'basic', included: [...IN_BOTH, discount(5)], added: [] },
  {
    plan: 'direct_plus',
    key: 'plus',
    included: IN_BOTH,
    added: [
      discount(10),
      { title: 'Assurance incluse', description: 'Nous prenons en charge la casse et les accidents' },
      {
        title: "Remplacement de votre prestataire en cas d'imprévu",
        description: "Nous trouvons un autre prestataire en cas d'imprévu ou de départ",
      },
    ],
  },
];

export const KavoroDirectAddRelationStep9Screen = () => {
  const { data, goOn } = useStep();
  const [tab, setTab] = useState(0);
  // A plan without a price is not on sale.
  const offers = PLANS.flatMap((offer) => {
    const priced = data.plans.find(({ name }) => name === offer.plan);
    return priced ? { ...offer, price: priced.price } : [];
  });
  const shown = offers[tab];

  return (
    <Step
      title="Quelle offre vous convient le mieux ?"
      button={
        shown && {
          title: t('kavoroDirect.basic.chooseOffer', {
            offer: OFFERS[shown.plan].name,
            price: Localizer.toSmartCurrency(shown.price),
          }),
          onPress: () => goOn({ plan: shown.plan }),
        }
      }
    >
      <TabView
        onChange={setTab}
        renderScene={offers.map((offer) => ({
          title: t(`common.${offer.key}Offer`),
          view: () => <Plan offer={offer} />,
        }))}
        containerStyle={styles.tabs}
      />
    </Step>
  );
};

const Plan = ({ offer }: { offer: (typeof PLANS)[number] & { price: number } }) => {
  const rows = (advantages: Advantage[], icon: 'check-circle-solid' | 'plus-circle-solid') =>
    advantages.map((advantage) => (
      <ParagraphInfos
        key={advantage.title}
        {...advantage}
        icon={icon}
        iconColor="success500"
        titleFontWeight="regular"
        descriptionColor="muted"
      />
    ));
  return (
    <ScrollView nestedScrollEnabled tabIndex={0}>
      <KavoroOfferInfos type={offer.plan} price={offer.price} />
      <List.Title.Heading
        title={t(`kavoroDirect.${offer.key}.advantage`)}
        RightComponent={<Tag.Small icon="tag" title={t('kavoroDirect.firstMonthFree')} />}
      />
      <View style={styles.advantages}>
        {rows(offer.included, 'check-circle-solid')}
        {rows(offer.added, 'plus-circle-solid')}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // The scenes scroll right down to the button.
  tabs: { marginBottom: -spacing.m },
  advantages: { padding: spacing.m, gap: spacing.m },
});
