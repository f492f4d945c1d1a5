import { type IconName, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { ParagraphInfos } from '../../components/notices/ParagraphInfos';
import { Page } from '../../components/page/Page';
import { Localizer } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';

const MOST_CANCEL_FEES = 15;

const paragraphs = (cancelFees?: number): { icon: IconName; title: string; description: string }[] => {
  const fees = cancelFees === undefined ? '' : ` de ${Localizer.toSmartCurrency(cancelFees)}`;
  const maxFees = Localizer.toSmartCurrency(MOST_CANCEL_FEES);
  return [
    {
      icon: 'work',
      title: 'Pourquoi dois-je payer maintenant ?',
      description:
        'En réservant votre jobber, le montant est prélevé puis conservé sur votre compte Kavoro jusqu’à la réalisation de la prestation. Cette réservation garantit la disponibilité et la rémunération de votre jobber. L’argent vous appartient toujours, il reste simplement indisponible jusqu’à ce que votre demande de prestation soit réalisée.',
    },
    {
      icon: 'support',
      title: 'Que faire en cas d’imprévu ?',
      description:
        'Vous pouvez changer gratuitement ou annuler votre jobber à tout moment. Si vous êtes dans l’obligation de décaler la prestation, veillez à bien prévenir votre jobeur afin de convenir d’une nouvelle date. Si celui-ci n’est plus disponible, vous serez accompagné par notre service client afin de trouver un nouveau jobber.',
    },
    {
      icon: 'clock',
      title: 'Que faire si la prestation dure plus longtemps que prévu ?',
      description:
        "Si le nombre d'heures réservées ne suffit pas ou si vous demandez un service supplémentaire au jobeur, vous pourrez facilement compléter sa rémunération au moment de la validation du paiement. À noter que vous pouvez ajouter des heures mais vous ne pouvez pas réduire le temps initialement prévu.",
    },
    {
      icon: 'shield-half',
      title: 'Quelles sont les conditions d’annulation ?',
      description: `Lorsque vous annulez définitivement, votre cagnotte est créditée du montant de la prestation minoré des frais d’annulation${fees} (correspondants aux frais de service plafonnés à ${maxFees} maximum). Ces frais de service correspondent au travail effectué par la plateforme et les équipes Kavoro dans la mise en relation et l’encadrement de vos demandes de service. Vous pourrez ensuite utiliser votre cagnotte pour réserver un autre jobeur ou bien en demander le remboursement sur votre carte bancaire.`,
    },
  ];
};

export const BookJobberInformationsScreen = ({ route }: ScreenProps<'BookJobberInformations'>) => (
  // The page holds no button: its text takes the focus, so that a keyboard can scroll it.
  <Page title="Comment fonctionne la réservation ?" scrollView={{ tabIndex: 0 }}>
    <View style={styles.paragraphs}>
      {paragraphs(route.params?.cancelFees).map((paragraph) => (
        <ParagraphInfos key={paragraph.title} {...paragraph} />
      ))}
    </View>
  </Page>
);

const styles = StyleSheet.create({
  paragraphs: { gap: spacing.l, padding: spacing.m },
});
