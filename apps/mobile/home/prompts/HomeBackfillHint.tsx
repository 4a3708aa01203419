/*
 * Offers to fill in the shown day when it lies in the past but is still open for records.
 * Recording is left to the caller; declining asks for confirmation, stores the day and hands the
 * new list up, and the hint goes once that list comes back as dismissedDays.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useNow } from '../../shared/useClock';
import { Afterwards } from '../../shared/views/Afterwards';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { isAllowedHomeRecordDate } from '../dates/dateModel';
import { dismissHomeBackfillDate } from '../homePreferences';
import { useShownDay } from '../shownDay';

interface HomeBackfillHintProps {
  userId: string;
  /** The days for which somebody has declined it. */
  dismissedDays: string[];
  /**
   * Gets the list that dismissHomeBackfillDate returns, not just the day that was declined.
   */
  onDismissed: (days: string[]) => void;
  onRecord: () => void;
}

/** Tells that one of the last days can still be filled in. */
export function HomeBackfillHint({ userId, dismissedDays, onDismissed, onRecord }: HomeBackfillHintProps) {
  const { date, today } = useShownDay();
  const palette = usePalette();
  const { confirm } = useAppDialog();
  const now = useNow();
  // This return has to stay below the hooks, which must run in the same order on every render. The
  // hint needs a user, a day other than today that isn't declined, and a date that still allows
  // records at the current time.
  if (!userId || dismissedDays.includes(date) || date === today || !isAllowedHomeRecordDate(date, now)) {
    return null;
  }

  const dismiss = async () => {
    const sure = await confirm({
      title: '取消补录提醒',
      message: '取消后，这一天的补录提醒将不再显示。仍可随时通过首页记录入口补录历史餐食。',
      confirmText: '确认取消',
      cancelText: '继续保留',
    });
    // Keeping the reminder changes nothing. Otherwise the day is stored first and the caller told
    // after, so if storing fails the hint stays.
    if (sure) onDismissed(await dismissHomeBackfillDate(userId, date));
  };
  return (
    <View style={[styles.hint, { backgroundColor: palette.selected }]}>
      {/* Another day's figures needn't wait for its words. */}
      <Afterwards>
        <View style={[styles.dot, { backgroundColor: palette.brand }]} />
        <Text size="sm" style={styles.text}>
          可补录这一天的食物、体重、喝水和运动记录
        </Text>
        <Touchable label="去补录" onPress={onRecord} style={styles.action}>
          <Text size="sm" strong tone="brandText">
            去补录
          </Text>
        </Touchable>
        <Touchable label="取消" onPress={dismiss} style={styles.action}>
          <Text size="sm" tone="textSecondary">
            取消
          </Text>
        </Touchable>
      </Afterwards>
    </View>
  );
}

/**
 * The minimum height and background belong to the outer view, so the strip has its size whatever
 * Afterwards holds at the moment.
 */
const styles = StyleSheet.create({
  hint: {
    minHeight: 56,
    marginBottom: spacing.md,
    paddingLeft: spacing.lg,
    paddingRight: spacing.sm,
    borderRadius: radius.lg,
    flexDirection: 'row',
    alignItems: 'center',
  },
  dot: { width: 6, height: 6, borderRadius: 3, marginRight: spacing.sm },
  text: { flex: 1 },
  action: { height: 44, paddingHorizontal: spacing.sm, justifyContent: 'center' },
});
