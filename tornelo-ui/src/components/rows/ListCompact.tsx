import { Body16, type Color, type FontWeight } from '../../theme/text';
import { memoOn } from '../memoOn';
import { ListCommon, type PressableRowProps, SubtitleLine } from './ListCommon';
import { RowEnd, type RowEndProps } from './RowEnd';

export interface ListCompactProps extends PressableRowProps, Omit<RowEndProps, 'showWarning'> {
  titleColor?: Color;
  titleFontWeight?: FontWeight;
  /** Shows a spinner in place of the right side and takes no press. */
  loading?: boolean;
}

export const ListCompact = ({
  title,
  subtitle,
  titleColor = 'body',
  titleFontWeight = 'regular',
  loading = false,
  clickable = true,
  LeftComponent,
  showSeparator,
  onPress,
  ...end
}: ListCompactProps) => (
  <ListCommon
    LeftComponent={LeftComponent}
    showSeparator={showSeparator}
    loading={loading}
    onPress={onPress}
    disabled={loading || !clickable}
    TitleComponent={
      <Body16 color={titleColor} fontWeight={titleFontWeight}>
        {title}
      </Body16>
    }
    SubtitleComponent={<SubtitleLine numberOfLines={1}>{subtitle}</SubtitleLine>}
    RightComponent={<RowEnd {...end} />}
  />
);

export const ListCompactMemoized = memoOn(ListCompact, ['amount', 'title', 'icon', 'clickable']);
