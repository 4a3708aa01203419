/*
 * Draws the bar above an editor, with a cancel button, a centred title and a confirm button. It
 * decides nothing itself: both presses go to the caller, and while `busy` is set both buttons are
 * disabled and a spinner replaces the confirm label.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Text } from '../../../shared/views/Text';
import { Touchable } from '../../../shared/views/Touchable';

interface EditorHeadProps {
  title: string;
  onCancel: () => void;
  /**
   * `label` is what is drawn; `spoken` is handed to the button as its accessible label, so it can
   * say more than the short word on screen.
   */
  confirm: { label: string; spoken: string; onPress: () => void };
  busy?: boolean;
}

/** Stays at the top while the rest of the sheet scrolls. */
export function EditorHead({ title, onCancel, confirm, busy }: EditorHeadProps) {
  const palette = usePalette();
  return (
    <View style={[styles.head, { backgroundColor: palette.sheet }]}>
      <Touchable label="取消编辑" disabled={busy} onPress={onCancel} style={styles.side}>
        <Text tone="textSecondary">取消</Text>
      </Touchable>
      <Text size="lg" role="heading" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Touchable
        label={confirm.spoken}
        disabled={busy}
        aria-busy={busy}
        onPress={confirm.onPress}
        style={[styles.side, styles.end]}
      >
        {busy ? (
          <ActivityIndicator size="small" color={palette.brand} />
        ) : (
          <Text strong tone="brandText">
            {confirm.label}
          </Text>
        )}
      </Touchable>
    </View>
  );
}

/**
 * Both sides are 64 wide, which keeps the title in the middle of the bar. The head has a least
 * height instead of a fixed one, so a title of two lines can make it taller.
 */
const styles = StyleSheet.create({
  head: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  side: { width: 64, height: 44, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
  title: { flex: 1, textAlign: 'center' },
});
