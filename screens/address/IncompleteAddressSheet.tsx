import type { BottomModalHandle } from '@tornelo/tornelo-ui';
import type { RefObject } from 'react';
import { QuestionSheet } from '../../components/sheets/QuestionSheet';
import { t } from '../../services/localizer';

interface IncompleteAddressSheetProps {
  ref: RefObject<BottomModalHandle | null>;
  typeByHand: () => void;
}

/** The suggestion was no full address: another one may be, or the customer writes it himself. */
export const IncompleteAddressSheet = ({ ref, typeByHand }: IncompleteAddressSheetProps) => (
  <QuestionSheet
    ref={ref}
    title={t('searchAddress.incomplete')}
    text={t('searchAddress.incompleteDescription')}
    cancelTitle={t('searchAddress.retry')}
    confirmTitle={t('searchAddress.manually')}
    onConfirm={() => ref.current?.close(typeByHand)}
  />
);
