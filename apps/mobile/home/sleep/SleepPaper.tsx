import { StyleSheet, type ViewProps } from 'react-native';
import { Card } from '../../shared/views/Card';
import { spacing } from '../../shared/views/theme';

/** Keeps the place of the sleep card until its code has come. */
export const SleepPaper = (props: ViewProps) => <Card {...props} style={styles.card} />;

const styles = StyleSheet.create({
  card: {
    height: 78,
    marginTop: spacing.md,
    paddingLeft: spacing.xl,
    paddingRight: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
  },
});
