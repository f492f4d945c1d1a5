import { Body16, spacing } from '@tornelo/tornelo-ui';

/** Shown above a group of fields. */
export const Title = ({ title }: { title: string }) => (
  <Body16 color="muted" style={{ paddingHorizontal: spacing.m }}>
    {title}
  </Body16>
);
