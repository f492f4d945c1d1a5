import { Body16, Body18, ButtonV2, colors, Localizer, radius, spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface AboutJobber {
  firstName?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** In a discussion: the jobber can't come on the agreed day. */
export const JobberIsUnavailable = ({
  firstName,
  containerStyle,
  onAskForNewDate,
  onChangeOrCancelJobber,
}: AboutJobber & Record<'onAskForNewDate' | 'onChangeOrCancelJobber', () => void>) => (
  <Notice
    title={Localizer.fill('%{firstName} n’est plus disponible à la date convenue', { firstName })}
    text="Que souhaitez-vous faire ?"
    containerStyle={containerStyle}
  >
    <ButtonV2.Medium block title="Proposer une nouvelle date" onPress={onAskForNewDate} />
    <ButtonV2.Medium
      block
      type="secondary"
      title={Localizer.fill('Changer ou annuler %{firstName}', { firstName })}
      override={{ Title: { color: 'danger500' } }}
      onPress={onChangeOrCancelJobber}
    />
  </Notice>
);

/** In a discussion: the jobber has cancelled, and the money is back. */
export const JobberHasCancel = ({ firstName, containerStyle, onPress }: AboutJobber & { onPress: () => void }) => (
  <Notice
    title={Localizer.fill('%{firstName} a annulé la prestation', { firstName })}
    text="Nous avons déjà procédé au remboursement de la prestation sur votre cagnotte."
    containerStyle={containerStyle}
  >
    <ButtonV2.Medium
      block
      title="Trouver un nouveau prestataire"
      onPress={onPress}
      override={{ Container: styles.longTitle }}
    />
  </Notice>
);

interface NoticeProps extends Pick<AboutJobber, 'containerStyle'> {
  title: string;
  text: string;
  children: ReactNode;
}

const Notice = ({ title, text, containerStyle, children }: NoticeProps) => (
  <View style={[styles.box, containerStyle]}>
    <Body18 fontWeight="medium">{title}</Body18>
    <Body16>{text}</Body16>
    <View style={styles.buttons}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: spacing.xs,
    marginHorizontal: spacing.m,
    padding: spacing.m,
    borderWidth: 1,
    borderColor: colors.gray100,
    borderRadius: radius.medium,
  },
  longTitle: { paddingHorizontal: spacing.xs },
  buttons: { gap: spacing.s, marginTop: spacing.sm },
});
