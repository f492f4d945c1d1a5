import { Body14, normalizePx } from '@tornelo/tornelo-ui';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { lightImpact } from '../../services/platform/haptics';
import { Toast } from './Toast';

interface AlertProps {
  message: string;
  level: 1 | 2 | 3;
}

const looks = {
  1: { backgroundColor: 'success500', time: 3000 },
  2: { backgroundColor: 'warning500', time: 3000 },
  3: { backgroundColor: 'danger500', time: 5000 },
} as const;
/** Milliseconds that each character adds to the time for reading. */
const READING = 45;

/** A coloured toast with a text: 1 tells of success, 2 warns, 3 of a failure. */
export const Alert = ({ message, level }: AlertProps) => {
  const { backgroundColor, time } = looks[level];
  useEffect(() => {
    if (level === 1) lightImpact().catch(() => {});
  }, []);

  return (
    <Toast
      duration={time + READING * message.length}
      backgroundColor={backgroundColor}
      Content={
        <View style={styles.message}>
          <Body14 color="white">{message}</Body14>
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({ message: { flex: 1, paddingVertical: normalizePx(13) } });
