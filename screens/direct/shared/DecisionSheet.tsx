import { Body16, BottomModal, type BottomModalHandle, ButtonV2, spacing } from '@tornelo/tornelo-ui';
import type { ComponentProps, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';
import { ToastInSheet } from './Refusal';

interface DecisionSheetProps {
  sheet: RefObject<BottomModalHandle | null>;
  title: string;
  text: string;
  buttons: ComponentProps<typeof ButtonV2.Medium>[];
  /** Why the last try failed. */
  refusal?: string;
}

/** The last word before a change is sent: the ways to go on, one under the other, and a way back. */
export const DecisionSheet = ({ sheet, title, text, buttons, refusal }: DecisionSheetProps) => (
  <BottomModal ref={sheet} title={title}>
    <Body16 isParagraph style={styles.text}>
      {text}
    </Body16>
    <ToastInSheet message={refusal} />
    <View style={styles.buttons}>
      {buttons.map((button) => (
        <ButtonV2.Medium key={button.title} block {...button} />
      ))}
      <ButtonV2.Medium block type="minimal" title={t('common.cancel')} onPress={() => sheet.current?.close()} />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  text: { paddingHorizontal: spacing.m, paddingTop: spacing.s },
  buttons: { gap: spacing.s, paddingHorizontal: spacing.m, paddingTop: spacing.ml },
});
