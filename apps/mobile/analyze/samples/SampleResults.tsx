/*
 * Offers two buttons that open the photo result and the text result with made-up tasks, so both
 * screens can be seen without an analysis. A task is created at the tap and travels in the route
 * parameters together with the meal.
 */
import { useNavigation } from '@react-navigation/native';
import type { MealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { spacing } from '../../shared/views/theme';
import { createDemoAnalysisTask, createDemoTextAnalysisTask, demoFoodImageUrl } from './sampleTasks';

/** For developers: both kinds of result at a tap. */
export function SampleResults(meal: { mealType: MealType; date: string }) {
  const navigation = useNavigation();
  return (
    <Card style={styles.card}>
      <CardTitle title="示例结果预览" hint="仅开发环境显示，用来快速检查图片结果和文字结果页面。" />
      <View style={styles.buttons}>
        <AppButton
          label="图片结果"
          variant="plain"
          onPress={() =>
            navigation.navigate('Result', {
              ...meal,
              task: createDemoAnalysisTask(),
              imageUri: demoFoodImageUrl,
            })
          }
          style={styles.button}
        />
        <AppButton
          label="文字结果"
          variant="plain"
          onPress={() => navigation.navigate('TextResult', { ...meal, task: createDemoTextAnalysisTask() })}
          style={styles.button}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  buttons: { flexDirection: 'row', gap: spacing.md },
  button: { flex: 1 },
});
