/*
 * Draws one choice of a group as a tile that is announced as a radio button. It keeps no state:
 * the caller says whether it is on and changes that when it is pressed. Fill, border, icon and
 * text all follow from it.
 */
import { StyleSheet } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface ChoiceTileProps {
  label: string;
  icon: IconName;
  on: boolean;
  onPress: () => void;
  /** The icon stands above the label, for narrow tiles. */
  upright?: boolean;
}

export function ChoiceTile({ label, icon, on, onPress, upright }: ChoiceTileProps) {
  const palette = usePalette();
  return (
    <Touchable
      role="radio"
      aria-checked={on}
      label={label}
      onPress={onPress}
      style={[
        styles.tile,
        upright && styles.upright,
        on
          ? { backgroundColor: palette.selected, borderColor: palette.brand }
          : { backgroundColor: palette.card, borderColor: palette.line },
      ]}
    >
      <Icon name={icon} size={20} color={on ? palette.brandText : palette.textSecondary} />
      <Text size="sm" strong={on} tone={on ? 'brandText' : 'text'} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * A basis of 40% lets two tiles share a row that wraps, and growing fills the rest. Upright tiles
 * start from 0 instead, so any number in a row gets equal widths. Their style comes second and
 * overrides height, direction and gap.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    height: 44,
    borderRadius: radius.md,
    borderWidth: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  upright: { flexBasis: 0, height: 64, flexDirection: 'column', gap: 6 },
});
