/*
 * Keeps the buttons of a step at the bottom of the page, above the keyboard and the safe area. A
 * missing `onBack` or `onLater` removes its button, and `busy` holds back all that are shown while
 * something is saved.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../../../shared/forms/useKeyboardHeight';
import { AppButton, type AppButtonProps } from '../../../shared/views/AppButton';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';
import { Touchable } from '../../../shared/views/Touchable';

interface StepFooterProps {
  busy: boolean;
  main: Pick<AppButtonProps, 'label' | 'disabled' | 'onPress'>;
  /** Missing on the first step. */
  onBack?: () => void;
  /** Missing on the last one. */
  onLater?: () => void;
}

export function StepFooter({ busy, main, onBack, onLater }: StepFooterProps) {
  const insets = useSafeAreaInsets();
  // The space below is the largest of its three parts and not their sum. On iOS with an inset of
  // 34, a keyboard of 336 gives 336 and a closed one falls back to 34. Without the later link,
  // `spacing.lg` is the least, as the main button would otherwise touch the edge on a phone with
  // no inset.
  const keyboard = useKeyboardHeight();
  // Android makes every page smaller by itself.
  const below = Math.max(insets.bottom, onLater ? 0 : spacing.lg, Platform.OS === 'ios' ? keyboard : 0);
  return (
    <View style={[styles.footer, { paddingBottom: below }]}>
      <View style={styles.row}>
        {onBack ? (
          <AppButton
            tall
            variant="secondary"
            label="‹ 上一步"
            spoken="上一步"
            disabled={busy}
            onPress={onBack}
            style={styles.back}
          />
        ) : null}
        <AppButton tall {...main} busy={busy} style={styles.main} />
      </View>
      {onLater ? (
        <Touchable label="保存并稍后继续" disabled={busy} onPress={onLater} style={styles.later}>
          <Text size="sm" tone="textSecondary">
            保存并稍后继续
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The main button gets two thirds of the row beside the back button, and the whole row when it is
 * alone.
 */
const styles = StyleSheet.create({
  footer: { paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  row: { flexDirection: 'row', gap: spacing.md },
  back: { flex: 1 },
  main: { flex: 2 },
  later: { height: 44, alignSelf: 'center', justifyContent: 'center', paddingHorizontal: spacing.lg },
});
