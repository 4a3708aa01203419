/*
 * Introduces the record menu to somebody without records, with a button that opens it and another
 * that skips the guide. Both ways end it through the same step, which tells the caller and then
 * marks the guide as completed for this user.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { markHomeRecordGuideCompleted } from '../homePreferences';

interface HomeFirstRecordGuideProps {
  userId: string;
  /**
   * The caller has to stop rendering the guide here, as it keeps no state to hide itself.
   */
  onDone: () => void;
  onStart: () => void;
}

/** Points a new person to the record button, once on each device. */
export function HomeFirstRecordGuide({ userId, onDone, onStart }: HomeFirstRecordGuideProps) {
  const palette = usePalette();
  // The caller is told before the mark is written, so closing doesn't wait for storage. A failed
  // write is ignored: the guide still closes, but the mark is then missing.
  const complete = () => {
    onDone();
    markHomeRecordGuideCompleted(userId).catch(() => {});
  };
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={[styles.badge, { backgroundColor: palette.selected }]}>
          <Text size="xs" tone="brandText">
            首次记录
          </Text>
        </View>
        <Touchable label="跳过" onPress={complete} style={styles.skip}>
          <Text size="sm" tone="textSecondary">
            跳过
          </Text>
        </Touchable>
      </View>
      <View style={styles.start}>
        <Text strong style={styles.title}>
          {'第一次记录，\n从底部中间按钮开始'}
        </Text>
        <AppButton
          label="打开记录菜单"
          onPress={() => {
            // Opening the menu already counts as done, even if nothing is recorded afterwards.
            complete();
            onStart();
          }}
        />
      </View>
      <Text size="xs" tone="textSecondary">
        可以拍照、从相册选择、输入文字或手动挑选食物；记录会自动归入当前选中的日期。
      </Text>
    </Card>
  );
}

/**
 * The skip button, 44 high, is centred in a head of 24 and so overlaps its edges by 10 without
 * adding height.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.lg, paddingTop: spacing.md, marginBottom: spacing.md },
  head: { height: 24, flexDirection: 'row', alignItems: 'center' },
  badge: { height: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
  skip: { height: 44, marginLeft: 'auto', paddingLeft: spacing.lg, justifyContent: 'center' },
  start: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginVertical: 6 },
  title: { flex: 1 },
});
