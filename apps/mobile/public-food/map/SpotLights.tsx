import { Ellipse, G } from 'react-native-svg';
import { useColorScheme } from '../../shared/views/ColorScheme';

/** From the whole pool of light to its middle. */
const RINGS = [
  { size: 1, light: 0.3, dark: 0.05 },
  { size: 0.68, light: 0.42, dark: 0.09 },
  { size: 0.38, light: 0.6, dark: 0.24 },
];

interface SpotLight {
  key: string;
  x: number;
  y: number;
  foods: number;
  selected: boolean;
}

/** The lamplight in which lit places stand, wider where there is more to eat. */
export function SpotLights({ lights }: { lights: SpotLight[] }) {
  const { isDark } = useColorScheme();
  return lights.map(({ key, x, y, foods, selected }) => {
    const height = 22 + 1.6 * Math.min(foods, 12) + (selected ? 8 : 0);
    return (
      <G key={key} fill={isDark ? '#ffd98a' : '#fff4cd'}>
        {RINGS.map(({ size, light, dark }) => (
          <Ellipse
            key={size}
            cx={x}
            cy={y}
            rx={height * 1.25 * size}
            ry={height * size}
            fillOpacity={isDark ? dark : light}
          />
        ))}
      </G>
    );
  });
}
