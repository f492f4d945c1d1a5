import { Alert, floatsOverSheets, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';

/** Says why a save failed, where no field could. */
export const Refusal = ({ message }: { message: string }) => (
  <View accessible role="alert" style={styles.notice}>
    <Alert.Low type="danger" subtitle={message} />
  </View>
);

/** Repeats a failure's toast inside a sheet, where the sheet would hide the toast. */
export const ToastInSheet = ({ message }: { message?: string }) =>
  !floatsOverSheets && !!message && <Refusal message={message} />;

const styles = StyleSheet.create({ notice: { marginTop: spacing.m } });
