import { useIsFocused } from '@react-navigation/native';
import { colors, Loader, nativeDriver, useAnimatedValue } from '@tornelo/tornelo-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';
import { type CesuCode, cesuGetAmount, cesuHaveValidLength } from '../../services/money/cesuCodes';
import { navigate } from '../../services/navigation';
import { showAlert } from '../../services/phone/showAlert';
import { CodeReader } from '../camera/CodeReader';
import { refusalOfTicket } from './refusalOfTicket';

interface BarCodeScannerProps {
  canScan: boolean;
  /** The tickets that are listed already. */
  cesu: CesuCode[];
  /** A code has passed every check, and its confirmation is about to open. */
  onScannedCesu: () => void;
  onCesuAdded: (ticket: CesuCode) => void;
}

type Stage = { name: 'starting' | 'reading' | 'refused' } | { name: 'checking' | 'accepted'; code: string };

/** For each stage: the opacity of the shade over the camera, and the duration of its fade in milliseconds. */
const shades = {
  starting: { toValue: 0.9, duration: 0 },
  reading: { toValue: 0, duration: 300 },
  refused: { toValue: 0, duration: 300 },
  checking: { toValue: 0.8, duration: 300 },
  accepted: { toValue: 0.9, duration: 200 },
};
/** Lets the screen's transition end, and the customer put the last ticket away, before scanning starts. */
const CAMERA_DELAY = 1000;
const CHECK_DELAY = 500;

/** Reads and checks tickets. It starts anew whenever its screen comes back, and forgets a check that was under way. */
export const BarCodeScanner = (props: BarCodeScannerProps) => (
  <View style={styles.scanner}>{useIsFocused() ? <Reading {...props} /> : <Busy />}</View>
);

const Reading = ({ canScan, cesu, onScannedCesu, onCesuAdded }: BarCodeScannerProps) => {
  const [stage, setStage] = useState<Stage>({ name: 'starting' });
  const darkness = useAnimatedValue(shades.starting.toValue);

  const read = (code: string) => {
    if (cesuHaveValidLength(code)) setStage((now) => (now.name === 'reading' ? { name: 'checking', code } : now));
  };

  const check = useEffectEvent(async (code: string, isWanted: () => boolean) => {
    const refusal = await refusalOfTicket(code, cesu);
    if (!isWanted()) return;
    if (!refusal) return setStage({ name: 'accepted', code });
    setStage({ name: 'refused' });
    showAlert(t('cesu.invalidCode'), refusal, () => setStage({ name: 'reading' }));
  });

  const confirm = useEffectEvent((code: string) => {
    const ticket = { code, amount: cesuGetAmount(code) };
    onScannedCesu();
    navigate('ValidateCESU', {
      ticket,
      validateAddCESU: (secureCode) => onCesuAdded({ ...ticket, secureCode, kind: 'scanner_customer_app' }),
    });
  });

  useEffect(() => {
    Animated.timing(darkness, { ...shades[stage.name], ...nativeDriver }).start();
    // A check waits while the customer is busy with the list.
    if (!canScan) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    if (stage.name === 'starting') timer = setTimeout(() => setStage({ name: 'reading' }), CAMERA_DELAY);
    if (stage.name === 'checking') timer = setTimeout(() => check(stage.code, () => !!timer), CHECK_DELAY);
    if (stage.name === 'accepted') timer = setTimeout(() => confirm(stage.code), shades.accepted.duration);
    return () => {
      clearTimeout(timer);
      timer = undefined;
    };
  }, [stage, canScan]);

  return (
    <>
      {stage.name !== 'starting' && (
        <CodeReader kind="itf" onRead={canScan && stage.name === 'reading' ? read : undefined} />
      )}
      <Animated.View style={[styles.cover, styles.shade, { opacity: darkness }]} />
      {stage.name !== 'reading' && stage.name !== 'refused' && <Busy />}
    </>
  );
};

const Busy = () => (
  <View aria-hidden style={styles.cover}>
    <Loader visible size="large" color="white" />
  </View>
);

const styles = StyleSheet.create({
  scanner: { height: '50%', backgroundColor: colors.gray900 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  shade: { backgroundColor: colors.gray900 },
});
