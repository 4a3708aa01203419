/*
 * Lays an invitation to fill in the profile over a faded outline of the day's page. The outline is
 * in the normal flow and gives the card its height, while the panel is absolute and just covers
 * it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { OwnPet } from '../../shared/pet/OwnPet';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { DayShape } from './DayShape';

/** Stands before the page until the body is known that all is worked out for. */
export const ProfileGate = ({ onOpen }: { onOpen: () => void }) => (
  <Card style={styles.card}>
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.shape}>
      <DayShape />
    </View>
    <Pressable tabIndex={-1} accessible={false} onPress={onOpen} style={styles.panel}>
      <OwnPet size={104} />
      <Text size="lg" role="heading" style={styles.title}>
        档案未完善
      </Text>
      <Text size="sm" tone="textSecondary" style={styles.words}>
        请先填写身高、体重、性别与基础代谢（BMR），保存至云端后即可查看代谢示意。
      </Text>
      <AppButton label="点击填写" onPress={onOpen} style={styles.button} />
    </Pressable>
  </Card>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  shape: { padding: spacing.xl, gap: spacing.lg },
  panel: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(255, 255, 255, 0.62)',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xl,
  },
  title: { marginTop: spacing.md },
  words: { textAlign: 'center', marginTop: 2 },
  button: { marginTop: spacing.xl, minWidth: 112, borderRadius: radius.pill },
});
