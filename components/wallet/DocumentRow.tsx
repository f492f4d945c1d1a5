import { List } from '@tornelo/tornelo-ui';

/** A row that opens an invoice or another document. */
export const DocumentRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <List.Compact
    divider
    title={title}
    chevron={false}
    icon="download"
    override={{ Title: { color: 'primary500', fontWeight: 'medium' } }}
    onPress={onPress}
  />
);
