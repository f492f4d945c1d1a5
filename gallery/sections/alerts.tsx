import { Alert, colors } from '@tornelo/tornelo-ui';
import { Box } from '../Box';

const types = ['primary', 'success', 'warning', 'danger'] as const;
const subtitle = 'Votre banque a refusé le prélèvement. Vérifiez votre moyen de paiement pour garder votre employé.';

const examples = (size: keyof typeof Alert) => {
  const Member = Alert[size];
  return {
    [`Alert.${size}`]: types.map((type) => (
      <Member key={type} type={type} title="Le paiement a échoué" subtitle={subtitle} containerStyle={gap} />
    )),
    [`Alert.${size}, title or subtitle alone, pressable`]: (
      <>
        <Member title="Vos offres arrivent" containerStyle={gap} />
        <Member type="warning" subtitle={subtitle} containerStyle={gap} />
        <Member type="danger" title="Voir le paiement refusé" chevron onPress={() => {}} containerStyle={gap} />
      </>
    ),
    [`Alert.${size}, own look`]: (
      <Member
        title="Garantie Kavoro"
        subtitle="Vous êtes couvert pendant tout le job."
        chevron
        onPress={() => {}}
        override={{
          Container: { backgroundColor: colors.purple50 },
          Icon: { name: 'shield-check-solid', color: 'purple500' },
          Title: { color: 'purple700' },
          Subtitle: { color: 'gray600' },
          Chevron: { color: 'purple500' },
        }}
      />
    ),
  };
};
const gap = { marginBottom: 8 };

export const alerts = {
  ...examples('Hight'),
  ...examples('Low'),
  'Alert.Low, in a page with margins': (
    <Box>
      <Alert.Low title="Dans une page avec marges" />
    </Box>
  ),
};
