import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FoodMapSpot } from '../foodMap';
import { publicFoodMapPlace } from '../publicFoodModel';

export const MARKER_WIDTH = 52;
const MOST = 99;

/** How high the pin is; its tip stands on the place. */
export const pinHeight = (selected: boolean) => (selected ? 37 : 32);

interface SpotMarkerProps {
  spot: FoodMapSpot;
  x: number;
  y: number;
  selected: boolean;
  onPress: () => void;
}

export function SpotMarker({ spot, x, y, selected, onPress }: SpotMarkerProps) {
  const height = pinHeight(selected);
  const count = spot.items.length;
  return (
    <Touchable
      label={`${publicFoodMapPlace(spot.featuredItem)}，${count}道美食`}
      aria-selected={selected}
      onPress={onPress}
      style={[styles.marker, { left: x, top: y }]}
    >
      <Svg width={height * 0.8} height={height} viewBox="0 0 25.6 32">
        <Path
          d="M12.8 30.6C9.6 26.6 1.6 19.6 1.6 12.4a11.2 11.2 0 0 1 22.4 0c0 7.2-8 14.2-11.2 18.2Z"
          fill={selected ? '#25664d' : '#4a9d7d'}
          stroke="#ffffff"
          strokeWidth={2}
        />
        {count > 1 ? null : <Circle cx={12.8} cy={12.4} r={3.4} fill="#ffffff" />}
      </Svg>
      {count > 1 ? (
        <Text style={[styles.count, { height: height * 0.78, lineHeight: height * 0.78 }]}>
          {Math.min(count, MOST)}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', width: MARKER_WIDTH, height: 44, alignItems: 'center' },
  count: {
    position: 'absolute',
    top: 0,
    color: '#ffffff',
    fontFamily: figureFont.strong,
    fontSize: 13,
    textAlign: 'center',
  },
});
