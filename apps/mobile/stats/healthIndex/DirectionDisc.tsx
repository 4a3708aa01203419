/*
 * Draws a round badge for a direction, with the icon and both colours taken from directionLook for
 * the current colour scheme.
 */
import { View } from 'react-native';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { directionLook } from './directionLook';

/** A direction's icon in its own colour. */
export function DirectionDisc({ direction, size }: { direction: string; size: number }) {
  const { isDark } = useColorScheme();
  // Everything scales with size: 44 gives a corner radius of 22 and an icon of 22.
  const { icon, ink, disc } = directionLook(direction, isDark);
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: disc,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Icon name={icon} size={size / 2} color={ink} />
    </View>
  );
}
