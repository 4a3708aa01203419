/*
 * Draws a round button that shows only an icon, so the label is there for `Touchable` alone. The
 * touch target and the visible disc are separate views, which lets the disc be smaller than the
 * area that reacts.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { Touchable } from './Touchable';

interface IconButtonProps {
  icon: IconName;
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Without a disc, for actions inside a card. */
  bare?: boolean;
  /**
   * Size of the icon only; disc and target keep theirs.
   */
  size?: number;
  /**
   * Without it the icon takes the palette's text colour.
   */
  color?: string;
}

/** 40 wide to the eye, 44 to the finger. */
export function IconButton({ icon, label, onPress, disabled, bare, size = 20, color }: IconButtonProps) {
  const palette = usePalette();
  return (
    <Touchable label={label} onPress={onPress} disabled={disabled} style={styles.target}>
      <View
        style={[
          styles.disc,
          !bare && { backgroundColor: palette.card, borderColor: palette.line, borderWidth: 0.5 },
        ]}
      >
        <Icon name={icon} size={size} color={color ?? palette.text} />
      </View>
    </Touchable>
  );
}

/**
 * The disc is centred in the target, which leaves (44 - 40) / 2 = 2 on each side. A bare button
 * keeps both sizes, so it lines up with the others.
 */
const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
