import { Body16, ButtonV2, colors, screen, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from '../../store/useDispatch';

/** Reminds a staff member that the account on screen is a customer's. */
export const VeltBar = () => {
  const dispatch = useDispatch();
  return (
    <View style={styles.bar}>
      <Body16 numberOfLines={1} fontWeight="medium" color="white" style={styles.text}>
        Vous êtes connecté en ADMIN
      </Body16>
      <ButtonV2.XSmall
        type="minimal"
        title="Déconnexion"
        override={{ Title: { color: 'danger500' } }}
        onPress={() => dispatch({ type: 'REMOVE_VELT_MODE' })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.s,
    paddingBottom: screen.hasNotch ? spacing.ml : spacing.s + screen.navigationBarHeight,
    backgroundColor: colors.danger500,
  },
  text: { flex: 1 },
});
