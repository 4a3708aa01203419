import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePalette } from '../../shared/ColorScheme';
import { Icon } from '../../shared/Icon';
import { Touchable } from '../../shared/Touchable';
import { HelpSheet } from './HelpSheet';
import type { HelpTopic } from './helpTopics';

export function HelpIcon({ topic }: { topic: HelpTopic }) {
  const palette = usePalette();
  const [open, setOpen] = useState(false);
  return (
    <>
      <Touchable label="查看说明" onPress={() => setOpen(true)} style={styles.target}>
        <Icon name="info" size={16} color={palette.hint} />
      </Touchable>
      <HelpSheet topic={topic} visible={open} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  // 44 to the finger, without pushing the words beside it away.
  target: { width: 44, height: 44, margin: -14, alignItems: 'center', justifyContent: 'center' },
});
