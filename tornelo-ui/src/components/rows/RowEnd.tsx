import { Body18, type Color } from '../../theme/text';
import { Icon, type IconName } from '../icons/Icon';
import { drawSlot, type Slot } from '../slot';

export interface RowEndProps {
  showWarning?: boolean;
  RightComponent?: Slot;
  amount?: string;
  amountColor?: Color;
  /** Empty or null for no icon. */
  icon?: IconName | '' | null;
  iconColor?: Color;
}

/** What rows show at their right end, always in the same order. */
export const RowEnd = ({
  showWarning,
  RightComponent,
  amount,
  amountColor,
  icon = 'angle-right',
  iconColor = 'muted',
}: RowEndProps) => (
  <>
    {showWarning && (
      <Icon name="exclamation-circle-solid" size="medium" color="warning" rounded roundColor="lightWarning" />
    )}
    {drawSlot(RightComponent)}
    {amount ? <Body18 color={amountColor}>{amount}</Body18> : null}
    {icon ? <Icon name={icon} size="medium" color={iconColor} /> : null}
  </>
);
