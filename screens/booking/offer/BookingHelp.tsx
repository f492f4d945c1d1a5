import { BottomModal, type BottomModalHandle, ButtonV2, List } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { navigate } from '../../../services/navigation';
import type { BookingOffer } from '../../../store/actions/offers';

/** The bar's button, and the articles about booking behind it. */
export const BookingHelp = ({ articles }: { articles: BookingOffer['faq_articles'] }) => {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <ButtonV2.XSmall type="secondary" title="Aide" onPress={() => sheet.current?.open()} />
      <BottomModal ref={sheet} title="Aide">
        {articles?.map(({ name, zendesk_id }) => (
          <List.Compact
            key={zendesk_id}
            title={name}
            divider
            onPress={() => sheet.current?.close(() => navigate('MyHelpsItem', { articleId: zendesk_id }))}
          />
        ))}
      </BottomModal>
    </>
  );
};
