import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../views/Icon';
import { Touchable } from '../views/Touchable';

interface RemovePhotoProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** Of the disc; the touch area around it is larger. */
  size?: number;
  /** Where the touch area lies, if not in the upper right corner. */
  style?: StyleProp<ViewStyle>;
}

/** The cross in the corner of a photo, the same on bright and dark ones. */
export function RemovePhoto({ label, onPress, disabled, size = 24, style }: RemovePhotoProps) {
  const area = Math.max(44, size + 20);
  return (
    <Touchable
      label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.area, { width: area, height: area }, style]}
    >
      <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
        <Icon name="close" size={size > 24 ? 16 : 14} color="#ffffff" />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(71, 82, 78, 0.82)' },
});
