import { List } from '@tornelo/tornelo-ui';
import { Page } from '../../../components/page/Page';
import { PagedList } from '../../../components/page/PagedList';
import { useAnswer } from '../../../components/page/useAnswer';
import { Api } from '../../../requests/Api';
import { t } from '../../../services/localizer';
import { openPdf } from '../../../services/openPdf';
import type { ScreenProps } from '../../../services/routeParams';

interface DirectDocument {
  title: string;
  url: string;
}
interface Section {
  title: string;
  documents: DirectDocument[];
}

export const KavoroDirectInvoicesScreen = ({ route }: ScreenProps<'KavoroDirectInvoices'>) => {
  const load = useAnswer(() => Api.get<Section[]>(`/direct/${route.params.relationId}/documents`), {
    lists: [{ documents: [] }],
    onFocus: true,
  });
  const rows = load.answer?.flatMap<{ title: string } | DirectDocument>(({ title, documents }) => [
    { title },
    ...documents,
  ]);

  return (
    <Page pull title={t('kavoroDirect.invoice.title')} scrolls={false} load={load}>
      <PagedList
        data={rows}
        load={load}
        renderItem={({ item }) =>
          'url' in item ? (
            <List.Compact
              divider
              icon="download"
              title={item.title}
              onPress={() => openPdf({ url: item.url, headerTitle: item.title })}
            />
          ) : (
            <List.Title.Divider title={item.title} />
          )
        }
      />
    </Page>
  );
};
