/*
 * Stands in for the calorie card when the day couldn't be loaded, with the error and a retry
 * centred in a card of similar height.
 */
import { StyleSheet } from 'react-native';
import { Card } from '../../shared/views/Card';
import { LoadFailed } from '../../shared/views/LoadStates';

/** As high as the card it stands for. */
export function DayNotLoaded({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  return (
    <Card style={styles.card}>
      <LoadFailed title="获取首页失败" error={error} onRetry={onRetry} />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { minHeight: 258, justifyContent: 'center' } });
