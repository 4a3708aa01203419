/*
 * Draws the heading of the invite page: a title above five pets standing in front of two hills.
 * Positions are written for one reference width, and a single scale derived from the window is
 * applied to the row and to each pet, which keeps their proportions. The hills don't use that
 * scale; they stretch to the full width by themselves.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, Ellipse, LinearGradient, Path, Stop } from 'react-native-svg';
import { defaultFrames, type PetPicture, petFrames } from '../../shared/pet/petFrames';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

/** In a window 390 wide. */
const WIDTH = 390;
/**
 * Height of the pets' row at scale 1; the tallest pet is 106, which leaves 22 free above it.
 */
const HILLS = 128;
/**
 * Offsets count from the row's left edge at scale 1. The last pet ends at 317 + 66 = 383, so both
 * sides keep a margin of 7, and neighbours overlap by 1 to 8. Each left also serves as the React
 * key, so no two may be equal.
 */
const guests: { picture: PetPicture; size: number; left: number }[] = [
  { picture: petFrames({ builtin_avatar_id: 'bramo-01' }).idle, size: 66, left: 7 },
  { picture: petFrames({ builtin_avatar_id: 'pindle-kit-01' }).idle, size: 78, left: 72 },
  { picture: defaultFrames.jump ?? defaultFrames.idle, size: 106, left: 142 },
  { picture: petFrames({ builtin_avatar_id: 'ottel-01' }).idle, size: 78, left: 246 },
  { picture: petFrames({ builtin_avatar_id: 'mipo-01' }).idle, size: 66, left: 317 },
];

/** All companions stand on the edge of the card below, whatever the inviter's own looks like. */
export function InviteHero({ title }: { title: string }) {
  // A window 320 wide gives about 0.82 and one of 390 gives 1. From 468 on the scale stays at 1.2,
  // and the stage centres the row, then 468 wide.
  const scale = Math.min(1.2, useWindowDimensions().width / WIDTH);
  return (
    <View>
      <Text size="xl" role="heading" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <View style={styles.stage}>
        <Hills />
        <View style={[styles.row, { width: WIDTH * scale, height: HILLS * scale }]}>
          {guests.map(({ picture, size, left }) => (
            <Companion key={left} picture={picture} size={size * scale} left={left * scale} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The shadow comes first so that the picture covers it. All pets sit at bottom 0, which puts the
 * feet of different sizes on one line.
 */
function Companion({ picture, size, left }: { picture: PetPicture; size: number; left: number }) {
  return (
    <View style={[styles.companion, { left, width: size, height: size }]}>
      <Svg viewBox="0 0 100 10" style={styles.shadow} aria-hidden>
        <Ellipse cx={50} cy={5} rx={36} ry={4} fill="#10251d" opacity={0.14} />
      </Svg>
      <Image source={picture} contentFit="contain" accessibilityLabel="" style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * With preserveAspectRatio "none" the drawing fills any width at its fixed height of 150. It is
 * rendered before the row, so it lies behind the pets, and its negative bottom carries it 56 below
 * the stage.
 */
function Hills() {
  const { isDark } = useColorScheme();
  // Both stops use this one colour and differ only in opacity, so the hills fade out towards their
  // foot in either scheme.
  const ink = isDark ? '#1b3229' : '#d6eee1';
  return (
    <Svg viewBox="0 0 390 150" preserveAspectRatio="none" style={styles.hills} aria-hidden>
      <Defs>
        <LinearGradient id="invite-hill" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ink} stopOpacity={0.75} />
          <Stop offset="1" stopColor={ink} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d="M0 32C70-8 150 0 215 18s120-6 175-10v142H0Z" fill="url(#invite-hill)" />
      <Path d="M0 76c80-26 150-24 230-6s120-2 160-6v86H0Z" fill="url(#invite-hill)" />
    </Svg>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: spacing.lg, marginHorizontal: spacing.xl, textAlign: 'center' },
  stage: { marginTop: spacing.lg, alignItems: 'center' },
  hills: { position: 'absolute', left: 0, right: 0, bottom: -56, height: 150 },
  row: { marginBottom: 2 },
  companion: { position: 'absolute', bottom: 0 },
  // Lies on the ground under the feet.
  shadow: { position: 'absolute', width: '100%', aspectRatio: 10, bottom: -2 },
});
