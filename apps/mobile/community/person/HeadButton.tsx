/*
 * Provides the two kinds of buttons that lie on a person's cover: a wide one with words and a
 * small round one with an icon. Both use white on a translucent or brand-coloured ground,
 * independent of the colour scheme, since they stand on a picture and not on the page.
 */
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { colors, radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface HeadButtonProps {
  label: string;
  /** What a screen reader says. */
  spoken?: string;
  /**
   * Swaps the pale ground for the brand colour; a style from the caller comes later in the list
   * and can still override it.
   */
  main?: boolean;
  /**
   * Shows a spinner in place of the label and blocks further taps until the work is done.
   */
  busy?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A button on the cover, which may be any picture. */
export const HeadButton = ({ label, spoken = label, main, busy, onPress, style }: HeadButtonProps) => (
  <Touchable
    label={spoken}
    aria-busy={busy}
    disabled={busy}
    onPress={onPress}
    style={[styles.button, main && styles.main, style]}
  >
    {busy ? (
      <ActivityIndicator size="small" color="#ffffff" />
    ) : (
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    )}
  </Touchable>
);

interface HeadToolProps {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  /**
   * With words beside it the icon shrinks from 20 to 16.
   */
  text?: string;
  onPress: () => void;
}

/**
 * The tool is 40 high, and a hitSlop of 2 on each side makes 40 + 2 + 2 = 44 to touch.
 */
export const HeadTool = ({ icon, label, text, onPress }: HeadToolProps) => (
  <Touchable label={label} hitSlop={2} onPress={onPress} style={styles.tool}>
    <Icon name={icon} size={text ? 16 : 20} color="#ffffff" />
    {text ? (
      <Text size="sm" style={styles.text}>
        {text}
      </Text>
    ) : null}
  </Touchable>
);

const PALE = 'rgba(255, 255, 255, 0.2)';

const styles = StyleSheet.create({
  button: {
    height: 44,
    borderRadius: radius.md,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALE,
  },
  main: { backgroundColor: colors.brand },
  label: { color: '#ffffff', fontSize: 14, lineHeight: 20, fontWeight: '700' },
  text: { color: '#ffffff' },
  tool: {
    minWidth: 40,
    height: 40,
    borderRadius: 20,
    paddingHorizontal: 10,
    flexDirection: 'row',
    gap: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALE,
  },
});
