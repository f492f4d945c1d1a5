import { BottomModal, type BottomModalHandle, ButtonV2, List } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';

interface ZendeskArticlesButtonProps {
  articles?: { title: string; zendesk_id: number }[];
  /** The button shows without articles too. */
  always?: boolean;
}

/** A header's help button: it lists the articles about its page. */
export const ZendeskArticlesButton = ({ articles, always }: ZendeskArticlesButtonProps) => {
  const sheet = useRef<BottomModalHandle>(null);
  if (!articles?.length && !always) return null;
  return (
    <>
      <ButtonV2.XSmall
        type="minimal"
        title={t('common.help')}
        override={{ Title: { color: 'primary500' } }}
        onPress={() => sheet.current?.open()}
      />
      <BottomModal ref={sheet} title={t('common.help')}>
        {articles?.map(({ title, zendesk_id }) => (
          <List.Compact
            key={zendesk_id}
            title={title}
            divider
            onPress={() => sheet.current?.close(() => navigate('MyHelpsItem', { articleId: zendesk_id }))}
          />
        ))}
      </BottomModal>
    </>
  );
};
