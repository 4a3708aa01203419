/*
 * Draws the top row of a sheet: an optional icon, the title, and a button that closes, shown as a
 * word if `closeText` is given and as a cross otherwise. It keeps no state; `busy` disables the
 * button, and a press goes straight to `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Icon, type IconName } from '../views/Icon';
import { Text } from '../views/Text';
import { spacing } from '../views/theme';
import { Touchable } from '../views/Touchable';
import { LayerTitle } from './LayerTitle';

interface SheetTitleProps {
  title: string;
  icon?: IconName;
  centred?: boolean;
  /**
   * Spoken for the button in both its forms, also when `closeText` shows another word.
   */
  closeLabel: string;
  closeText?: string;
  busy: boolean;
  onClose: () => void;
}

export function SheetTitle({ title, icon, centred, closeLabel, closeText, busy, onClose }: SheetTitleProps) {
  const { textSecondary } = usePalette();
  return (
    <View style={[styles.title, centred && styles.centred]}>
      {icon ? <Icon name={icon} size={18} color={textSecondary} /> : null}
      <LayerTitle size="lg" numberOfLines={2} style={[styles.text, centred && styles.centredText]}>
        {title}
      </LayerTitle>
      <Touchable
        label={closeLabel}
        onPress={onClose}
        disabled={busy}
        style={closeText ? styles.done : styles.close}
      >
        {closeText ? (
          <Text strong tone="brandText">
            {closeText}
          </Text>
        ) : (
          <Icon name="close" size={20} color={textSecondary} />
        )}
      </Touchable>
    </View>
  );
}

/**
 * With the cross and no icon, a centred title in a row 360 wide gets 360 - 60 - 60 = 240, from 60
 * to 300, so its middle is that of the row. A gap would shift it, hence the 0.
 */
const styles = StyleSheet.create({
  title: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: spacing.xl },
  text: { flex: 1, paddingVertical: 10 },
  // As wide as the button at the other end.
  centred: { gap: 0, paddingLeft: 60 },
  centredText: { textAlign: 'center' },
  close: { width: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
  done: { height: 44, paddingHorizontal: spacing.xl, justifyContent: 'center' },
});
