/*
 * Puts a pencil and a bin beside one entry and passes its text to rename or remove of the shared
 * entries object, which does the actual work.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { IconButton } from '../../shared/views/IconButton';
import type { useOwnEntries } from './useOwnEntries';

interface OwnEntryButtonsProps {
  entries: ReturnType<typeof useOwnEntries>;
  /**
   * Both the name read out and what rename and remove receive, so the text alone tells which entry
   * is meant.
   */
  entry: string;
  /** Of the last one, at the edge of the row. */
  lastStyle?: StyleProp<ViewStyle>;
}

export function OwnEntryButtons({ entries, entry, lastStyle }: OwnEntryButtonsProps) {
  const { textSecondary } = usePalette();
  return (
    <>
      <IconButton
        icon="pencil"
        label={`编辑${entries.noun}${entry}`}
        color={textSecondary}
        onPress={() => entries.rename(entry)}
      />
      <IconButton
        icon="trash"
        label={`删除${entries.noun}${entry}`}
        color={textSecondary}
        onPress={() => entries.remove(entry)}
        style={lastStyle}
      />
    </>
  );
}
