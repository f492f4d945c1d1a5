import { Body16, BottomModal, type BottomModalHandle, Button, spacing } from '@tornelo/tornelo-ui';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

interface QuestionSheetProps {
  ref: RefObject<BottomModalHandle | null>;
  title: string;
  text: string;
  /** The cancel button only closes the sheet. */
  cancelTitle: string;
  confirmTitle: string;
  /** The sheet stays open: the caller closes it. */
  onConfirm: () => void;
  loading?: boolean;
  /** Draws the confirm button in red. */
  danger?: boolean;
}

/** Explains, and asks whether to go on. */
export const QuestionSheet = (props: QuestionSheetProps) => (
  <BottomModal ref={props.ref} title={props.title}>
    <View style={styles.content}>
      <Body16 isParagraph>{props.text}</Body16>
      <View style={styles.buttons}>
        <Button
          type="link"
          title={props.cancelTitle}
          titleColor="muted"
          fontWeight="semibold"
          onPress={() => props.ref.current?.close()}
        />
        <Button
          size="small"
          title={props.confirmTitle}
          fontWeight="semibold"
          color={props.danger ? 'danger500' : undefined}
          loading={props.loading}
          onPress={props.onConfirm}
        />
      </View>
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.m, paddingTop: spacing.s, gap: spacing.ml },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: spacing.m },
});
