/*
 * Draws one place below the podium, with rank, picture, name, detail and figure. The row arrives
 * ready to show from the leaderboard's normalizers, so nothing is checked or filled in here. Its
 * position in the list and whether it is the viewer's go on to RankPaper, which wraps the content.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import type { LeaderboardRow } from './leaderboardModel';
import { RankPaper } from './RankPaper';

interface UserRankRowProps {
  row: LeaderboardRow;
  unit: string;
  /**
   * Tells of the position in the list, not of the rank: the list starts after the podium, so its
   * first row is the fourth of the board.
   */
  first: boolean;
  last: boolean;
}

export function UserRankRow({ row, unit, first, last }: UserRankRowProps) {
  const palette = usePalette();
  // The divider is the top border of the part beside the picture, so it doesn't run under rank and
  // picture. Each row gets the border's colour, but the width comes from styles.next, which the
  // first row is not given.
  return (
    <RankPaper first={first} last={last} highlighted={row.isMe}>
      <View style={styles.row}>
        <Text tone="textSecondary" style={styles.rank}>
          {row.rank}
        </Text>
        <Avatar picture={row.avatar} name={row.nickname} size={40} />
        <View style={[styles.line, !first && styles.next, { borderColor: palette.divider }]}>
          <View style={styles.words}>
            <View style={styles.name}>
              <Text numberOfLines={1} style={styles.shrink}>
                {row.nickname}
              </Text>
              {row.isMe ? (
                <View style={[styles.me, { backgroundColor: palette.brandText }]}>
                  <Text size="xs" tone="card">
                    我
                  </Text>
                </View>
              ) : null}
            </View>
            <Text size="sm" tone="textSecondary" numberOfLines={1}>
              {row.detail}
            </Text>
          </View>
          <Figure size={18} value={row.value} unit={unit} />
        </View>
      </View>
    </RankPaper>
  );
}

/**
 * A long nickname gives way to the viewer's mark: shrink lets the name be cut to one line, while
 * the mark keeps its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.sm },
  rank: { width: 38, textAlign: 'center', fontFamily: figureFont.strong },
  line: {
    flex: 1,
    minWidth: 0,
    minHeight: 60,
    paddingLeft: spacing.md,
    paddingRight: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  words: { flex: 1, minWidth: 0 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  me: { height: 20, borderRadius: 10, paddingHorizontal: 7, justifyContent: 'center' },
});
