/*
 * Shows the entries of one dining level in a sheet and hands a pressed entry back together with
 * its level. The sheet keeps no choice of its own: the owner passes `choice` in, applies each pick
 * and closes the sheet by clearing `level`. Entries asks useDirectory for the list and draws it as
 * loading, failed, empty or a group of radio rows.
 */
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { useLast } from '../../shared/useLast';
import { Bone, EmptyList, LoadFailed, Loading } from '../../shared/views/LoadStates';
import type { DiningChoice, DiningEntry, DiningLevel } from './diningChoice';
import { EntryRow } from './EntryRow';
import { useDirectory } from './useDirectory';

interface DirectorySheetProps {
  /** Which level is open. */
  level?: DiningLevel;
  /**
   * Serves twice: it tells useDirectory what surrounds the level, and it marks the entry already
   * chosen.
   */
  choice: DiningChoice;
  titles: Partial<Record<DiningLevel, string>>;
  failed: string;
  onPick: (level: DiningLevel, entry: DiningEntry) => void;
  onClose: () => void;
}

/** Offers one level of the dining directory. */
export function DirectorySheet({ level, choice, titles, failed, onPick, onClose }: DirectorySheetProps) {
  // Visibility follows `level` itself, while title and body follow this value, so clearing `level`
  // closes the sheet without these lines having to handle a missing level.
  const shown = useLast(level);
  return (
    <Sheet visible={level !== undefined} title={shown && titles[shown]} onClose={onClose}>
      {shown ? (
        <Entries level={shown} choice={choice} failed={failed} onPick={(entry) => onPick(shown, entry)} />
      ) : null}
    </Sheet>
  );
}

interface EntriesProps {
  level: DiningLevel;
  choice: DiningChoice;
  failed: string;
  onPick: (entry: DiningEntry) => void;
}

function Entries({ level, choice, failed, onPick }: EntriesProps) {
  const { data, error, isFetching, refetch } = useDirectory(level, choice);
  // Data is looked at before the error, so a list already loaded stays on screen when a later
  // fetch fails.
  if (!data) {
    // A retry leaves the failure for the bones as soon as fetching begins again. The widths double
    // as React keys there, so they must differ from one another.
    return error && !isFetching ? (
      <LoadFailed title={failed} error={error} onRetry={refetch} />
    ) : (
      <Loading>
        {(['52%', '40%', '46%'] as const).map((width) => (
          <View key={width} style={styles.row}>
            <Bone style={{ width }} />
          </View>
        ))}
      </Loading>
    );
  }
  if (!data.length) return <EmptyList text="暂无可选项" />;
  // Just the window level shows a hint, the window's floor.
  return (
    <View role="radiogroup">
      {data.map((entry, index) => (
        <EntryRow
          key={entry.id}
          first={index === 0}
          name={entry.name}
          hint={level === 'window' && 'floor' in entry ? entry.floor : undefined}
          on={entry.id === choice[level]?.id}
          onPress={() => onPick(entry)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { height: 52, justifyContent: 'center' } });
