/*
 * Shows a topic's title as a slim bar that opens the full text in a help sheet. Like the help icon
 * it keeps the open state itself, so the parent merely chooses the topic. The bar and the sheet
 * get the same topic, so they change together when the parent passes another one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { HelpSheet } from './HelpSheet';
import type { HelpTopic } from './helpTopics';

export function TipBar({ topic }: { topic: HelpTopic }) {
  const palette = usePalette();
  const [open, setOpen] = useState(false);
  return (
    <>
      <Touchable label={`查看${topic.title}`} onPress={() => setOpen(true)} style={styles.target}>
        <View style={[styles.bar, { backgroundColor: palette.selected, borderColor: palette.selectedLine }]}>
          <View style={[styles.dot, { backgroundColor: palette.brand }]} />
          <Text size="sm" style={styles.text}>
            {topic.title}
          </Text>
          <Text size="sm" tone="textSecondary">
            查看
          </Text>
          <Icon name="caret-right-bold" size={12} color={palette.hint} />
        </View>
      </Touchable>
      <HelpSheet topic={topic} visible={open} onClose={() => setOpen(false)} />
    </>
  );
}

/**
 * The touch area is 44 high around a bar of 36. Margins of -4 above and below give the difference
 * back, 44 - 8 = 36, so the neighbours are spaced as if only the bar were there.
 */
const styles = StyleSheet.create({
  target: { height: 44, marginVertical: -4, justifyContent: 'center' },
  bar: {
    height: 36,
    borderRadius: radius.lg,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  dot: { width: 6, height: 6, borderRadius: 3, marginRight: 9 },
  text: { flex: 1 },
});
