import { Icon, List, NoResults } from '@tornelo/tornelo-ui';
import { Fragment } from 'react';
import { Page } from '../../../components/page/Page';
import { getSectionsFromData } from '../../../components/wallet/sections';
import { t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';
import { getYearFromDate } from '../../../services/time/dates';
import { openFeeInvoice } from './openFeeInvoice';

export const MyCesuBillScreen = ({ route }: ScreenProps<'MyCesuBill'>) => {
  const invoices = route.params?.invoices;
  const years = getSectionsFromData(invoices ?? [], ({ date }) => getYearFromDate(date));
  return (
    <Page title={t('MyCesuBill.headerName')}>
      {years.map(({ title: year, data }) => (
        <Fragment key={year}>
          <List.Title.Heading title={String(year)} />
          {data.map(({ date, name, url }) => (
            <List.Compact
              key={`${date} ${name} ${url}`}
              divider
              chevron={false}
              title={name}
              RightComponent={<Icon name="download" size="large" color="primary500" />}
              onPress={() => openFeeInvoice(url)}
            />
          ))}
        </Fragment>
      ))}
      {invoices?.length === 0 && <NoResults title={t('noResults.noCesu')} body={t('noResults.noCesuSubtitle')} />}
    </Page>
  );
};
