import { Body16, type Color, Icon, type IconName, List } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';

export interface Link extends ComponentProps<typeof List.Compact> {
  icon: IconName;
  color?: Color;
  value?: string;
}

/** A row that begins with an icon. */
export const LinkRow = ({ icon, color = 'primary', value, ...row }: Link) => (
  <List.Compact
    divider
    LeftComponent={<Icon name={icon} size="large" color={color} />}
    RightComponent={value ? <Body16 color="gray600">{value}</Body16> : null}
    {...row}
  />
);
