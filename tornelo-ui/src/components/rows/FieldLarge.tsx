import { Body16 } from '../../theme/text';
import { FieldCommon, type FieldCommonProps } from './FieldCommon';

interface FieldLargeProps extends Omit<FieldCommonProps, 'TitleComponent' | 'style'> {
  title?: string;
  /** Drawn when there is no `RightComponent`. */
  rightValue?: string;
}

export const FieldLarge = ({ title, rightValue, RightComponent, ...row }: FieldLargeProps) => (
  <FieldCommon
    {...row}
    TitleComponent={<Body16 color="muted">{title}</Body16>}
    RightComponent={RightComponent ?? <Body16 fontWeight="medium">{rightValue}</Body16>}
  />
);
