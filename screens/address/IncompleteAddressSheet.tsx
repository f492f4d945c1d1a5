import { Body16, BottomModal, type BottomModalHandle, Button, spacing } from '@tornelo/tornelo-ui';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';

interface IncompleteAddressSheetProps {
  ref: RefObject<BottomModalHandle | null>;
  typeByHand: () => void;
}

/** The suggestion was no full address: another one may be, or the customer writes it himself. */
export const IncompleteAddressSheet = ({ ref, typeByHand }: IncompleteAddressSheetProps) => (
  <BottomModal ref={ref} title={t('searchAddress.incomplete')}>
    <View style={styles.content}>
      <Body16 isParagraph>{t('searchAddress.incompleteDescription')}</Body16>
      <View style={styles.buttons}>
        <Button
          type="link"
          title={t('searchAddress.retry')}
          titleColor="muted"
          fontWeight="semibold"
          onPress={() => ref.current?.close()}
        />
        <Button
          size="small"
          title={t('searchAddress.manually')}
          fontWeight="semibold"
          onPress={() => ref.current?.close(typeByHand)}
        />
      </View>
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.m, paddingTop: spacing.s, gap: spacing.ml },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: spacing.m },
});
