/*
 * Pairs a small info button with the sheet it opens. The open state lives here, so whoever places
 * the icon passes a topic and nothing else.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../shared/views/IconButton';
import { HelpSheet } from './HelpSheet';
import type { HelpTopic } from './helpTopics';

export function HelpIcon({ topic }: { topic: HelpTopic }) {
  // The sheet stays in the tree while closed and is told by `visible` when to show.
  const [open, setOpen] = useState(false);
  return (
    <>
      <IconButton
        icon="info"
        size={16}
        label="查看说明"
        spoken={topic.title}
        onPress={() => setOpen(true)}
        style={styles.target}
      />
      <HelpSheet topic={topic} visible={open} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  // The words beside it stay where they are.
  target: { margin: -14 },
});
