import { openURL, Pressable, Smallest, spacing } from '@tornelo/tornelo-ui';
import type { Map as Leaflet } from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { attempt } from '../../services/attempt';
import { settings } from '../../services/settings';
import { MapGround } from './MapGround';
import type * as phone from './MapView';

/** What a map without controls needs of the library's style sheet. */
const css = `
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile { position: absolute; left: 0; top: 0 }
.leaflet-tile { max-width: none; visibility: hidden }
.leaflet-tile-loaded { visibility: inherit }`;

const NO_GESTURES = {
  zoomControl: false,
  attributionControl: false,
  dragging: false,
  touchZoom: false,
  doubleClickZoom: false,
  scrollWheelZoom: false,
  boxZoom: false,
  keyboard: false,
};

const Credit = () => (
  <Pressable role="link" onPress={() => openURL(settings.MAP_CREDIT_URL)} hitSlop={16} containerStyle={styles.credit}>
    <Smallest color="gray600">{settings.MAP_CREDIT}</Smallest>
  </Pressable>
);

export const MapView: typeof phone.MapView = ({ center, span, onReady }) => {
  const box = useRef<View>(null);
  const [hasTiles, setHasTiles] = useState(false);

  useEffect(() => {
    let map: Leaflet | undefined;
    let closed = false;
    const draw = async ({ latitude, longitude }: NonNullable<typeof center>) => {
      const leaflet = await import('leaflet');
      if (closed) return;
      const [height, width] = [span.latitude / 2, span.longitude / 2];
      map = leaflet.map(box.current as unknown as HTMLElement, NO_GESTURES).fitBounds([
        [latitude - height, longitude - width],
        [latitude + height, longitude + width],
      ]);
      const tiles = leaflet.tileLayer(settings.MAP_TILES, { detectRetina: true });
      tiles.once('tileload', () => setHasTiles(true)).addTo(map);
    };

    if (center) void attempt(() => draw(center));
    // Ready at once: the placeholder is drawn, and nothing waits for the tiles.
    onReady();
    return () => {
      closed = true;
      map?.remove();
    };
  }, []);

  return (
    <View style={StyleSheet.absoluteFill}>
      <style href="map" precedence="default">
        {css}
      </style>
      <MapGround />
      <View ref={box} aria-hidden style={StyleSheet.absoluteFill} />
      {hasTiles && <Credit />}
    </View>
  );
};

const styles = StyleSheet.create({
  credit: { position: 'absolute', right: spacing.s, bottom: spacing.xs },
});
