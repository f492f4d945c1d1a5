import { Body16, spacing } from '@tornelo/tornelo-ui';

export const VipBadge = ({ title }: { title: string }) => (
  <Body16 color="muted" style={{ paddingHorizontal: spacing.m }}>
    {title}
  </Body16>
);
