import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

interface MapPinProps {
  height: number;
  selected: boolean;
  /** Leaves out the hole in its head, where a number stands. */
  numbered?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Its tip stands on the place. */
export const MapPin = ({ height, selected, numbered, style }: MapPinProps) => (
  <Svg width={height * 0.8} height={height} viewBox="0 0 25.6 32" style={style}>
    <Path
      d="M12.8 30.6C9.6 26.6 1.6 19.6 1.6 12.4a11.2 11.2 0 0 1 22.4 0c0 7.2-8 14.2-11.2 18.2Z"
      fill={selected ? '#25664d' : '#4a9d7d'}
      stroke="#ffffff"
      strokeWidth={2}
    />
    {numbered ? null : <Circle cx={12.8} cy={12.4} r={3.4} fill="#ffffff" />}
  </Svg>
);
