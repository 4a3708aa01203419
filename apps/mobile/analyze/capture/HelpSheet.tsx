/*
 * Lays one topic's title and text out in the shared sheet. It keeps no state: the caller decides
 * when the sheet is visible and has to clear that in `onClose`, or the sheet stays open.
 */
import { StyleSheet } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { HelpTopic } from './helpTopics';

interface HelpSheetProps {
  topic: HelpTopic;
  visible: boolean;
  onClose: () => void;
}

export function HelpSheet({ topic, visible, onClose }: HelpSheetProps) {
  return (
    <Sheet visible={visible} onClose={onClose} title={topic.title} closeLabel="关闭说明">
      <Text tone="textSecondary" style={styles.text}>
        {topic.text}
      </Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  text: { paddingTop: spacing.xs, paddingBottom: spacing.xl, lineHeight: 26 },
});
