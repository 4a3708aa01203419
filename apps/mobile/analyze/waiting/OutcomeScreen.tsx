/*
 * Draws a full page for an analysis that gave no result, from a `failure` that already carries its
 * words. It decides nothing itself: both buttons go back through callbacks, and `isExercise`
 * changes only the label of the first. With `reconnecting` set it also shows that the connection
 * is being tried, but it has no means to go on by itself, so the parent has to replace it.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSpoken } from '../../shared/device/useSpoken';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { KindSign } from '../../shared/views/KindSign';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { AnalyzeFailure } from './taskModel';

interface OutcomeScreenProps {
  /**
   * Its tone picks the sign: `violated` gets the danger one, any other the warning.
   */
  failure: AnalyzeFailure;
  isExercise: boolean;
  /** The connection is still being tried. */
  reconnecting: boolean;
  onPrimary: () => void;
  onSecondary: () => void;
}

/** Says why there is no result, and where to go from here. */
export function OutcomeScreen({
  failure,
  isExercise,
  reconnecting,
  onPrimary,
  onSecondary,
}: OutcomeScreenProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  // The words are those on the page, joined by a full stop so that title and message are heard as
  // two sentences.
  useSpoken(`${failure.title}。${failure.message}`);
  // The content grows to at least the height of the page, so the middle part takes the free room
  // and the buttons sit at the bottom, while longer text scrolls. The insets are added to the
  // spacing to keep clear of the system bars. The trace id shows only when there is one, and can
  // be selected for copying.
  return (
    <ScrollView
      style={{ backgroundColor: palette.background }}
      contentContainerStyle={[
        styles.page,
        { paddingTop: insets.top + spacing.xl, paddingBottom: insets.bottom + spacing.xl },
      ]}
    >
      <View role="alert" style={styles.middle}>
        <KindSign kind={failure.tone === 'violated' ? 'danger' : 'warning'} size={72} />
        <Text size="xl" role="heading" style={styles.title}>
          {failure.title}
        </Text>
        <Text tone="textSecondary" style={styles.message}>
          {failure.message}
        </Text>
        {failure.traceId ? (
          <Text selectable size="xs" tone="hint" style={styles.trace}>
            {`traceId: ${failure.traceId}`}
          </Text>
        ) : null}
        {reconnecting ? (
          <View style={styles.reconnecting}>
            <ActivityIndicator size="small" color={palette.brand} />
            <Text size="sm" tone="textSecondary">
              正在重新连接，恢复后自动继续
            </Text>
          </View>
        ) : null}
      </View>
      <View style={styles.buttons}>
        <AppButton tall label={isExercise ? '返回运动记录' : '去识别记录'} onPress={onPrimary} />
        <AppButton tall label="回到首页" variant="secondary" onPress={onSecondary} />
      </View>
      <Text size="xs" tone="hint" style={styles.footer}>
        禾屿 · 智能健康管理助手
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 32 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 32 },
  title: { marginTop: spacing.xl, textAlign: 'center' },
  message: { marginTop: spacing.sm, textAlign: 'center' },
  trace: { marginTop: spacing.md, textAlign: 'center' },
  reconnecting: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginTop: spacing.xl },
  buttons: { gap: spacing.md },
  footer: { marginTop: spacing.xl, textAlign: 'center' },
});
