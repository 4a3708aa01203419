/*
 * Shows the question of a step as a speech bubble beside the pet, which stands level with the
 * bubble's lower edge.
 */
import { StyleSheet, View } from 'react-native';
import { OwnPet } from '../../../shared/pet/OwnPet';
import { Card } from '../../../shared/views/Card';
import { radius, spacing } from '../../../shared/views/theme';
import { TitleAndHint } from '../../../shared/views/TitleAndHint';

interface HealthProfileStepHeaderProps {
  title: string;
  subtitle: string;
}

/** The companion asks. */
export const HealthProfileStepHeader = ({ title, subtitle }: HealthProfileStepHeaderProps) => (
  <View style={styles.row}>
    <OwnPet size={72} />
    <Card style={styles.bubble}>
      <TitleAndHint title={title} hint={subtitle} />
    </Card>
  </View>
);

/**
 * The bubble's lower left corner, the one next to the pet, is nearly square. A single corner's
 * radius beats `borderRadius` whichever comes first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.md, marginBottom: spacing.sm },
  bubble: {
    flex: 1,
    minHeight: 72,
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderBottomLeftRadius: spacing.xs,
    borderRadius: radius.lg,
  },
});
