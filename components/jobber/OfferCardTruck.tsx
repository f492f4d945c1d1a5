import { colors, List, normalizePx, radius, spacing } from '@tornelo/tornelo-ui';
import { type ComponentProps, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { codeText, t } from '../../services/localizer';
import { VEHICLES_LOGOS } from './vehicleLogos';

const SHOWN_AT_FIRST = 2;

/** The vehicles that a jobber can bring to a move. */
export const OfferCardTruck = ({ vehicles = [] }: { vehicles?: string[] }) => {
  const [isExpanded, setExpanded] = useState(false);
  if (!vehicles.length) return null;
  return (
    <View style={styles.block}>
      <List.Title.Subtitle title={`Camions (${vehicles.length})`} />
      {vehicles.slice(0, isExpanded ? undefined : SHOWN_AT_FIRST).map((id) => (
        <VehicleList key={id} id={id} containerStyle={styles.row} />
      ))}
      {vehicles.length > SHOWN_AT_FIRST && (
        <List.Compact
          title={t(isExpanded ? 'common.seeLess' : 'common.seeMore')}
          chevron={false}
          override={{ Title: { color: 'primary500', fontWeight: 'medium' } }}
          containerStyle={styles.row}
          onPress={() => setExpanded(!isExpanded)}
        />
      )}
    </View>
  );
};

type RowLook = Pick<ComponentProps<typeof List.Large>, 'divider' | 'override' | 'containerStyle'>;

/** One vehicle: its picture, its name and what it holds. */
export const VehicleList = ({ id, ...look }: RowLook & { id: string }) => (
  <List.Large
    {...look}
    title={codeText(`vehicles.${id}.name`)}
    subtitle={codeText(`vehicles.${id}.description`)}
    chevron={false}
    LeftComponent={
      <View style={styles.tile}>
        <Image source={VEHICLES_LOGOS[id as keyof typeof VEHICLES_LOGOS]} resizeMode="contain" style={styles.picture} />
      </View>
    }
  />
);

const TILE = normalizePx(48);

const styles = StyleSheet.create({
  block: { paddingBottom: spacing.s },
  row: { paddingVertical: spacing.s },
  tile: {
    width: TILE,
    height: TILE,
    padding: 2,
    borderWidth: 1,
    borderColor: colors.gray100,
    borderRadius: radius.medium,
    backgroundColor: colors.gray50,
  },
  picture: { width: '100%', height: '100%' },
});
