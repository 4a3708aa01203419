/*
 * Places one touchable pin at the pixel position it is given, with the number of foods in its head
 * when there are several.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FoodMapSpot } from '../foodMap';
import { publicFoodMapPlace } from '../publicFoodModel';
import { MapPin } from './MapPin';

export const MARKER_WIDTH = 52;
/**
 * Caps the drawn figure, so 120 foods show 99, while the spoken label still says 120.
 */
const MOST = 99;

/**
 * Shared with the map, which adds it to a marker's y to put the light under the tip. Both heights
 * fit the marker's 44.
 */
export const pinHeight = (selected: boolean) => (selected ? 37 : 32);

interface SpotMarkerProps {
  spot: FoodMapSpot;
  x: number;
  y: number;
  selected: boolean;
  onPress: () => void;
}

export function SpotMarker({ spot, x, y, selected, onPress }: SpotMarkerProps) {
  // The number's box is 0.78 of this: 24.96 for a pin of 32, so the text is centred at 12.48,
  // close to the head's centre at 12.4.
  const height = pinHeight(selected);
  const count = spot.items.length;
  return (
    <Touchable
      label={`${publicFoodMapPlace(spot.featuredItem)}，${count}道美食`}
      aria-selected={selected}
      onPress={onPress}
      style={[styles.marker, { left: x, top: y }]}
    >
      <MapPin height={height} selected={selected} numbered={count > 1} />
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
