import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { MapGround } from '../map/MapGround';
import { SpotLights } from '../map/SpotLights';

const HEIGHT = 184;
/** So much of the drawn town is seen in the panel. */
const TOWN_HEIGHT = 480;
const PIN = { width: 33, height: 41 };
const NOWHERE = { latitude: 39.89945, longitude: 116.40769 };

/** A drawn piece of town; only the coordinates change with the chosen place. */
export function LocationMap({ place }: { place?: { latitude?: number; longitude?: number } }) {
  const palette = usePalette();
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
      <Svg {...PIN} viewBox="0 0 25.6 32" style={styles.pin}>
        <Path
          d="M12.8 30.6C9.6 26.6 1.6 19.6 1.6 12.4a11.2 11.2 0 0 1 22.4 0c0 7.2-8 14.2-11.2 18.2Z"
          fill="#25664d"
          stroke="#ffffff"
          strokeWidth={2}
        />
        <Circle cx={12.8} cy={12.4} r={3.4} fill="#ffffff" />
      </Svg>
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

const styles = StyleSheet.create({
  panel: { height: HEIGHT, borderRadius: radius.lg, overflow: 'hidden' },
  town: { position: 'absolute', left: 0, top: -60 },
  pin: {
    position: 'absolute',
    left: '50%',
    marginLeft: -PIN.width / 2,
    top: HEIGHT / 2 + 14 - PIN.height,
  },
  label: { position: 'absolute', borderRadius: 12, paddingHorizontal: 10 },
  title: { left: spacing.md, top: spacing.md, paddingVertical: 2 },
  position: { right: spacing.md, bottom: spacing.md, paddingVertical: 4 },
  figures: { fontFamily: figureFont.medium, fontSize: 12 },
});
