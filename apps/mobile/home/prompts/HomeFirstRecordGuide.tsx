import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/AppButton';
import { Card } from '../../shared/Card';
import { usePalette } from '../../shared/ColorScheme';
import { Text } from '../../shared/Text';
import { Touchable } from '../../shared/Touchable';
import { useScreenQuery } from '../../shared/queries';
import { spacing } from '../../shared/theme';
import { isHomeRecordGuideCompleted, markHomeRecordGuideCompleted } from '../homePreferences';

interface HomeFirstRecordGuideProps {
  userId: string;
  onStart: () => void;
}

/** Points a new person to the record button, once on each device. */
export function HomeFirstRecordGuide({ userId, onStart }: HomeFirstRecordGuideProps) {
  const palette = usePalette();
  const client = useQueryClient();
  const queryKey = ['home', 'record guide', userId];
  const { data: completed = true } = useScreenQuery({
    queryKey,
    queryFn: () => isHomeRecordGuideCompleted(userId),
  });
  if (completed) return null;

  const complete = async () => {
    client.setQueryData(queryKey, true);
    await markHomeRecordGuideCompleted(userId).catch(() => {});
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
      <Text strong>第一次记录，从底部中间按钮开始</Text>
      <Text size="sm" tone="textSecondary" style={styles.text}>
        可以拍照、从相册选择、输入文字或手动挑选食物；记录会自动归入当前选中的日期。
      </Text>
      <AppButton
        label="打开记录菜单"
        onPress={() => {
          complete();
          onStart();
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, marginBottom: spacing.md },
  head: { height: 24, flexDirection: 'row', alignItems: 'center', marginBottom: spacing.sm },
  badge: { height: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
  skip: { height: 44, marginLeft: 'auto', paddingLeft: spacing.lg, justifyContent: 'center' },
  text: { marginTop: 2, marginBottom: spacing.md },
});
