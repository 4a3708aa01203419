/*
 * Draws one row of the check-in ranking as a small cell, and words the same row for a screen
 * reader. Both take name and count from the same two helpers, so what is seen and what is heard
 * agree. The rank is handed in by the caller.
 */
import type { CheckinLeaderboardRow } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, radius } from '../../shared/views/theme';

/**
 * A nickname of nothing but blanks gets the fallback too: it is trimmed to an empty string, which
 * || passes over and ?? would keep.
 */
const nameOf = ({ nickname }: CheckinLeaderboardRow) => nickname?.trim() || '食友';
/**
 * The second field counts only when the first is null or undefined; a checkin_count of 0 stays in
 * use.
 */
const countOf = (row: CheckinLeaderboardRow) => normalizeNumber(row.checkin_count ?? row.record_count);

export const spokenRank = (row: CheckinLeaderboardRow, rank: number) =>
  `第${rank}名${nameOf(row)}，${countOf(row)}次`;

export function RankPreviewCell({ item, rank }: { item: CheckinLeaderboardRow; rank: number }) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  // The reader's own cell is the more solid one in both schemes: 0.15 against 0.06 in the dark,
  // full white against 0.55 in the light. Other cells keep a transparent border, so the coloured
  // one changes no size.
  const paper = isDark
    ? `rgba(255, 255, 255, ${item.is_me ? 0.15 : 0.06})`
    : item.is_me
      ? '#ffffff'
      : 'rgba(255, 255, 255, 0.55)';
  const name = nameOf(item);
  return (
    <View
      style={[
        styles.cell,
        { backgroundColor: paper, borderColor: item.is_me ? palette.brand : 'transparent' },
      ]}
    >
      <View style={styles.place}>
        <Text style={styles.rank}>{`#${rank}`}</Text>
        <Avatar picture={item.avatar} name={name} size={30} />
      </View>
      <View style={styles.words}>
        <Text size="xs" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text size="xs" tone="textSecondary" numberOfLines={1} style={styles.times}>
          <Text style={styles.count}>{countOf(item)}</Text>次
        </Text>
      </View>
    </View>
  );
}

/**
 * In a narrow cell the name shrinks and is cut, while the count keeps its full width.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    minWidth: 0,
    borderRadius: radius.md,
    borderWidth: 1,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rank: { fontFamily: figureFont.strong, fontSize: 14, lineHeight: 20 },
  words: { maxWidth: '100%', flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  name: { flexShrink: 1 },
  times: { flexShrink: 0 },
  count: { fontFamily: figureFont.strong, fontSize: 12, lineHeight: 16 },
});
