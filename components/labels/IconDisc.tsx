import { colors, Icon, type IconName, Shape } from '@tornelo/tornelo-ui';

/** A blue icon on a pale disc, at the start of a row. */
export const IconDisc = ({ icon }: { icon: IconName }) => (
  <Shape.Circle.Medium containerStyle={{ backgroundColor: colors.primary50 }}>
    <Icon name={icon} size="xlarge" color="primary500" />
  </Shape.Circle.Medium>
);
