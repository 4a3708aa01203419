/*
 * Draws a decorative map panel with a pin in the middle and the coordinates in a corner. The
 * ground is given only a size and the place changes nothing but the figures, so this is no source
 * of real geography. The width is measured on layout, which keeps the lit spot under the pin.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { MapGround } from '../map/MapGround';
import { MapPin } from '../map/MapPin';
import { SpotLights } from '../map/SpotLights';

/**
 * With `town.top` at -60, the panel shows the strip from 60 to 244 of the drawn town.
 */
const HEIGHT = 184;
/** So much of the drawn town is seen in the panel. */
const TOWN_HEIGHT = 480;
const PIN = 41;
/**
 * Shown until a place is chosen; each coordinate falls back by itself.
 */
const NOWHERE = { latitude: 39.89945, longitude: 116.40769 };

/** A drawn piece of town; only the coordinates change with the chosen place. */
export function LocationMap({ place }: { place?: { latitude?: number; longitude?: number } }) {
  const palette = usePalette();
  // A first guess that `onLayout` replaces with the measured width.
  const [width, setWidth] = useState(358);
  const { latitude = NOWHERE.latitude, longitude = NOWHERE.longitude } = place ?? {};
  const label = [styles.label, { backgroundColor: palette.card }];
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.panel, { backgroundColor: palette.soft }]}
    >
      <View style={styles.town}>
        <MapGround width={width} height={TOWN_HEIGHT}>
          <SpotLights
            lights={[
              { key: 'here', x: width / 2, y: HEIGHT / 2 - styles.town.top + 14, foods: 6, selected: true },
            ]}
          />
        </MapGround>
      </View>
      <MapPin selected height={PIN} style={styles.pin} />
      <View style={[label, styles.title]}>
        <Text size="sm" tone="brandText">
          搜索地址
        </Text>
      </View>
      <View style={[label, styles.position]}>
        <Text size="xs" style={styles.figures}>{`${latitude.toFixed(4)}, ${longitude.toFixed(4)}`}</Text>
      </View>
    </View>
  );
}

/**
 * The pin's tip and the light must meet. The pin's top is 92 + 14 - 41 = 65, so it ends at 106;
 * the light lies at 92 + 60 + 14 = 166 in the town, which is also 106 in the panel. A change to
 * one offset needs the other to follow.
 */
const styles = StyleSheet.create({
  panel: { height: HEIGHT, borderRadius: radius.lg, overflow: 'hidden' },
  town: { position: 'absolute', left: 0, top: -60 },
  pin: {
    position: 'absolute',
    left: '50%',
    marginLeft: (-PIN * 0.8) / 2,
    top: HEIGHT / 2 + 14 - PIN,
  },
  label: { position: 'absolute', borderRadius: 12, paddingHorizontal: 10 },
  title: { left: spacing.md, top: spacing.md, paddingVertical: 2 },
  position: { right: spacing.md, bottom: spacing.md, paddingVertical: 4 },
  figures: { fontFamily: figureFont.medium, fontSize: 12 },
});
