import { Body16, type Color, type FontWeight } from '../../theme/text';
import type { IconName } from '../icons/Icon';
import { memoOn } from '../memoOn';
import type { Slot } from '../slot';
import { ListCommon, type PressableRowProps, SubtitleLine } from './ListCommon';
import { RowEnd } from './RowEnd';

export interface ListLargeProps extends PressableRowProps {
  titleColor?: Color;
  titleFontWeight?: FontWeight;
  numberOfSubtitleLines?: number;
  /** The subtitle stands above the title. */
  inverted?: boolean;
  amount?: string;
  rightIcon?: IconName;
  rightIconColor?: Color;
  showWarning?: boolean;
  /** Shown under the texts. */
  Tag?: Slot;
  /** Draws the whole row at half opacity. */
  canceled?: boolean;
}

export const ListLarge = ({
  title,
  subtitle,
  titleColor = 'body',
  titleFontWeight = 'medium',
  numberOfSubtitleLines = 10,
  inverted,
  amount,
  rightIcon,
  rightIconColor,
  showWarning,
  clickable = true,
  ...row
}: ListLargeProps) => {
  const titleLine = (
    <Body16 color={titleColor} fontWeight={titleFontWeight}>
      {title}
    </Body16>
  );
  const subtitleLine = <SubtitleLine numberOfLines={numberOfSubtitleLines}>{subtitle}</SubtitleLine>;
  return (
    <ListCommon
      {...row}
      disabled={!clickable}
      TitleComponent={inverted ? subtitleLine : titleLine}
      SubtitleComponent={inverted ? titleLine : subtitleLine}
      RightComponent={
        <RowEnd
          showWarning={showWarning}
          amount={amount}
          icon={rightIcon || 'angle-right'}
          iconColor={rightIconColor}
        />
      }
    />
  );
};

export const ListLargeMemoized = memoOn(ListLarge, [
  'title',
  'subtitle',
  'clickable',
  'titleColor',
  'amount',
  'rightIcon',
  'rightIconColor',
  'canceled',
]);
