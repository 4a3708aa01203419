/*
 * Draws a round avatar of the given size: the picture while it can be loaded, otherwise a letter
 * on a bordered disc.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { Text } from '../shared/Text';

interface AvatarProps {
  picture?: string;
  name: string;
  size: number;
}

/** A person's picture, or the first character of the name while there is none to show. */
export function Avatar({ picture, name, size }: AvatarProps) {
  const palette = usePalette();
  // Holds the picture that failed rather than a flag, so a different picture is tried at once
  // while the failed one isn't asked for again.
  const [missing, setMissing] = useState<string>();
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (picture && picture !== missing) {
    return (
      <Image
        source={picture}
        contentFit="cover"
        style={[round, { backgroundColor: palette.track }]}
        onError={() => setMissing(picture)}
        alt=""
      />
    );
  }
  // Spreading the name splits it by code points, so an emoji made of a surrogate pair isn't cut in
  // half; a blank name leaves the disc empty. At size 50 the letter is 20 high on a line of 28.
  return (
    <View
      style={[round, styles.letter, { backgroundColor: palette.card, borderColor: palette.line }]}
      aria-hidden
    >
      <Text strong tone="brandText" style={{ fontSize: size * 0.4, lineHeight: size * 0.56 }}>
        {[...name.trim()][0]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  letter: { borderWidth: StyleSheet.hairlineWidth, alignItems: 'center', justifyContent: 'center' },
});
