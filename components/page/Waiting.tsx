import { spacing } from '@tornelo/tornelo-ui';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingAnimation } from './LoadingAnimation';

const SHORT_WAIT = 400;

/** The spinner shows only after a delay, so that a short wait doesn't flicker. */
export const Waiting = () => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), SHORT_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.waiting}>{isLong && <LoadingAnimation />}</View>;
};

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.xl },
});
