import { Body16, H4, spacing, useWindow } from '@tornelo/tornelo-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '../../../requests/Api';
import { calDistanceDuration, type Located } from '../../durations/calDistanceDuration';
import { Truck } from './Truck';

export const MOVE_TITLE = 'Nous calculons votre déménagement idéal';

const SECOND_TEXT_DELAY = 1500;
const SHOWN_FOR = 2500;

interface Estimate {
  distance_in_meters: number;
  duration_in_seconds: number;
}

interface FormTruckLottieProps {
  address?: Located | null;
  destinationAddress?: Located | null;
  onLoadingFinished: (estimate: Estimate) => void;
  title?: string;
  loadingText1?: string;
  loadingText2?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Asks the marketplace for the drive's distance and duration. Unknown coordinates are left out. */
const askForRoad = async (from?: Located | null, to?: Located | null): Promise<Estimate | undefined> => {
  const query = {
    latitude: from?.location?.latitude,
    longitude: from?.location?.longitude,
    destination_latitude: to?.location?.latitude,
    destination_longitude: to?.location?.longitude,
  };
  // Every status is accepted: a 403 or 404 would leave the form, and there is a local estimate to fall back on.
  const { data } = await Api.get<Partial<Estimate> | null>('/jobs/distance_and_duration', query, { anyStatus: true });
  const { distance_in_meters, duration_in_seconds } = data?.data ?? {};
  if (typeof distance_in_meters !== 'number' || typeof duration_in_seconds !== 'number') return;
  return { distance_in_meters, duration_in_seconds };
};

/** Shows an animation while the drive between two homes is computed, then hands the result to the form. */
export const FormTruckLottie = ({
  address,
  destinationAddress,
  onLoadingFinished,
  title = MOVE_TITLE,
  loadingText1 = 'Calcul du volume à déménager...',
  loadingText2 = 'Calcul de la distance...',
  containerStyle,
}: FormTruckLottieProps) => {
  const { width } = useWindow();
  const [isLate, setLate] = useState(false);
  const finish = useEffectEvent(onLoadingFinished);

  useEffect(() => {
    let left = false;
    const shown = new Promise((resolve) => setTimeout(resolve, SHOWN_FOR));
    const estimate = async () => {
      const road = await askForRoad(address, destinationAddress).catch(() => undefined);
      await shown;
      const guess = calDistanceDuration(address, destinationAddress) || {
        distance_in_meters: 0,
        duration_in_seconds: 0,
      };
      if (!left) finish(road ?? guess);
    };
    void estimate();
    const second = setTimeout(() => setLate(true), SECOND_TEXT_DELAY);
    return () => {
      left = true;
      clearTimeout(second);
    };
  }, []);

  return (
    <View style={[styles.page, containerStyle]}>
      <Truck width={width / 2} />
      <H4 role="heading" aria-level={1} textAlign="center" style={styles.title}>
        {title}
      </H4>
      <Body16 aria-live="polite" color="gray600" textAlign="center" style={styles.caption}>
        {isLate ? loadingText2 : loadingText1}
      </Body16>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: '83%', marginTop: spacing.m },
  caption: { marginTop: spacing.s },
});
