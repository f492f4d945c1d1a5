import { Icon, List } from '@tornelo/tornelo-ui';

/** The link to a paper that belongs to a payment. */
export const DocumentRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <List.Compact
    divider
    title={title}
    chevron={false}
    LeftComponent={<Icon name="download" size="large" color="primary500" />}
    override={{ Title: { color: 'primary500', fontWeight: 'medium' } }}
    onPress={onPress}
  />
);
