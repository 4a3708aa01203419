/*
 * Draws up to three leaders on steps, and a placeholder of the same shape for the time of loading.
 * Podium arranges the rows, and Place turns each into a face, name, figure and step. The
 * placeholder takes its heights from the same steps table and shares the layout styles, so little
 * moves when the data arrives.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Bone } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import type { LeaderboardRow } from './leaderboardModel';
import { medals } from './medals';
import { Sprout } from './Sprout';

/** By rank, from the first on. */
const steps = [
  { height: 96, light: '#bfe6d3', dark: '#24523f' },
  { height: 66, light: '#d4eee1', dark: '#1d4334' },
  { height: 48, light: '#dff3e9', dark: '#1a3a2e' },
] as const;

/** The winner stands in the middle, but is read first. */
export function Podium({ rows: [first, second, third], unit }: { rows: LeaderboardRow[]; unit: string }) {
  // The first two share a reversed row: the tree reads 1, 2, 3 while the eye sees 2, 1, 3. With a
  // second place the box grows to flex 2.1, the sum of 1.1 and 1, and to a maximum of 286, which
  // is two places of 140 and a gap of 6. An absent row simply leaves out its place.
  return (
    <View style={styles.podium}>
      <View style={[styles.best, second && styles.both]}>
        {first ? <Place row={first} unit={unit} /> : null}
        {second ? <Place row={second} unit={unit} /> : null}
      </View>
      {third ? <Place row={third} unit={unit} /> : null}
    </View>
  );
}

/** From the left. */
export const PodiumBones = () => (
  <View style={styles.podium}>
    {[1, 0, 2].map((place) => (
      <View key={place} style={[styles.place, place === 0 && styles.winner]}>
        <Bone style={place === 0 ? styles.bestFace : styles.face} />
        <Bone style={styles.words} />
        <Bone style={[styles.step, { height: steps[place]!.height }]} />
      </View>
    ))}
  </View>
);

/**
 * Being accessible with a label of its own, the place is announced as one item with rank, name and
 * value, instead of piece by piece.
 */
function Place({ row, unit }: { row: LeaderboardRow; unit: string }) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  // Goes by rank, not by position, so two rows tied at rank 1 would both get the sprout and the
  // larger face.
  const wins = row.rank === 1;
  // Turns a rank into an index for steps and medals: 1 gives 0, 2 gives 1, and 3 or more gives 2.
  // Ranks must start at 1, because there is no lower bound and the lookup below asserts that a
  // step exists.
  const place = Math.min(row.rank, 3) - 1;
  // The step's colour fades into the page background, so it needs a light and a dark variant,
  // while its height is the same in both schemes.
  const { height, light, dark } = steps[place]!;
  return (
    <View
      accessible
      role="img"
      aria-label={`第${row.rank}名，${row.nickname}，${row.value}${unit}`}
      style={[styles.place, wins && styles.winner]}
    >
      {wins ? <Sprout /> : null}
      <View style={[styles.ring, { borderColor: medals[place] }]}>
        <Avatar picture={row.avatar} name={row.nickname} size={wins ? 76 : 56} />
      </View>
      <Text size={wins ? 'md' : 'sm'} strong numberOfLines={1} style={styles.name}>
        {row.nickname}
      </Text>
      <Figure size={wins ? 22 : 18} value={row.value} unit={unit} />
      <LinearGradient colors={[isDark ? dark : light, palette.background]} style={[styles.step, { height }]}>
        <Text tone="brandText" style={[styles.rank, wins && styles.first]}>
          {row.rank}
        </Text>
      </LinearGradient>
    </View>
  );
}

/**
 * The round placeholders match a face with its ring: 76 plus two borders of 3 makes 82 for the
 * winner, and 56 plus 6 makes 62 for the others. Items align at the bottom, so the different step
 * heights lift the faces.
 */
const styles = StyleSheet.create({
  podium: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 6,
    // The steps end behind the list.
    marginBottom: -2,
  },
  best: { flex: 1.1, maxWidth: 140, flexDirection: 'row-reverse', alignItems: 'flex-end', gap: 6 },
  both: { flex: 2.1, maxWidth: 286 },
  place: { flex: 1, minWidth: 0, maxWidth: 140, alignItems: 'center' },
  winner: { flex: 1.1 },
  ring: { borderWidth: 3, borderRadius: 99 },
  name: { marginTop: spacing.sm, maxWidth: '100%' },
  step: {
    alignSelf: 'stretch',
    marginTop: spacing.sm,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    alignItems: 'center',
  },
  face: { width: 62, height: 62, borderRadius: 31 },
  bestFace: { width: 82, height: 82, borderRadius: 41 },
  words: { width: '60%', marginTop: spacing.md },
  rank: { marginTop: 6, fontFamily: figureFont.strong, fontSize: 26, lineHeight: 32 },
  first: { marginTop: 10, fontSize: 36, lineHeight: 42 },
});
