/*
 * Lists earlier searches as tags that can be searched again or removed one by one, with a button
 * that clears them all. The words belong to the caller: each press only reports back, and the list
 * changes when a new history comes in. The one thing kept here is whether the list is expanded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Text } from '../../shared/views/Text';
import { TextLink } from '../../shared/views/TextLink';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

/**
 * How many tags show while the list is collapsed; the link to expand it appears only from the
 * fifth word on.
 */
const SHOWN = 4;

interface SearchHistoryProps {
  /**
   * Shown in the order given, so the newest have to come first to be the ones visible when
   * collapsed. Each word is also the key of its tag and may occur only once.
   */
  history: string[];
  onSearch: (keyword: string) => void;
  onRemove: (keyword: string) => void;
  onClear: () => void;
}

export function SearchHistory({ history, onSearch, onRemove, onClear }: SearchHistoryProps) {
  const [expanded, setExpanded] = useState(false);
  // This return has to stay below useState, since hooks must run in the same order on every
  // render. The component stays mounted while it shows nothing, so its state outlives an empty
  // history.
  if (!history.length) return null;
  const words = expanded ? history : history.slice(0, SHOWN);
  return (
    <View>
      <View style={styles.head}>
        <Text strong role="heading" style={styles.title}>
          搜索记录
        </Text>
        {history.length > SHOWN ? (
          <TextLink label={expanded ? '收起' : '展开'} onPress={() => setExpanded(!expanded)} />
        ) : null}
        <IconButton
          icon="trash"
          label="清空搜索记录"
          onPress={() => {
            // Without this, the history that builds up after clearing would come up expanded as
            // soon as it had more than four words.
            setExpanded(false);
            onClear();
          }}
          style={styles.clear}
        />
      </View>
      <View style={styles.words}>
        {words.map((word) => (
          <HistoryTag key={word} word={word} onPress={() => onSearch(word)} onRemove={() => onRemove(word)} />
        ))}
      </View>
    </View>
  );
}

interface HistoryTagProps {
  word: string;
  onPress: () => void;
  onRemove: () => void;
}

/**
 * Two touch areas side by side, so that removing a word doesn't search for it. Each is 32 high at
 * most and reaches 6 further above and below, which makes about 44 to hit.
 */
function HistoryTag({ word, onPress, onRemove }: HistoryTagProps) {
  const palette = usePalette();
  return (
    <View style={[styles.tag, { backgroundColor: palette.card, borderColor: palette.line }]}>
      <Touchable label={`搜索${word}`} hitSlop={{ top: 6, bottom: 6 }} onPress={onPress} style={styles.word}>
        <Text size="sm" numberOfLines={1}>
          {word}
        </Text>
      </Touchable>
      <Touchable
        label={`删除记录${word}`}
        hitSlop={{ top: 6, bottom: 6, right: 4 }}
        onPress={onRemove}
        style={styles.cross}
      >
        <Icon name="close" size={11} color={palette.hint} />
      </Touchable>
    </View>
  );
}

/**
 * A long word shrinks and is cut off, while the cross keeps its 32; the tag itself never gets
 * wider than the row.
 */
const styles = StyleSheet.create({
  head: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  clear: { marginRight: -13 },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  tag: {
    height: 32,
    maxWidth: '100%',
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
  },
  word: { flexShrink: 1, minWidth: 0, paddingLeft: 14, justifyContent: 'center' },
  cross: { width: 32, alignItems: 'center', justifyContent: 'center' },
});
