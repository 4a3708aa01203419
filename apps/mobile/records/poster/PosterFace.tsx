/*
 * Draws the face on a poster, looking first at whether the picture is missing and then at the
 * nickname. While a picture is still loading the tile stays empty, so no letter flashes up before
 * it.
 */
import { Image, StyleSheet, View } from 'react-native';
import logo from '../../assets/logo.png';
import { Text } from '../../shared/views/Text';
import type { PosterPicture } from './usePosterPicture';

interface PosterFaceProps {
  avatar: PosterPicture;
  nickname: string;
  size: number;
}

/** Whose poster it is: their picture, else their first character, else the app. */
export function PosterFace({ avatar, nickname, size }: PosterFaceProps) {
  const round = { width: size, height: size, borderRadius: size / 2 };
  // Spreading splits by code points, so an emoji isn't cut in half; an empty nickname leaves
  // `first` undefined.
  const [first] = [...nickname];
  if (!avatar.missing) return <View style={[round, styles.tile]}>{face(avatar, round)}</View>;
  if (!first) return <Image source={logo} style={{ width: size, height: size, borderRadius: size / 4 }} />;
  return (
    <View style={[round, styles.tile]}>
      <Text strong style={styles.letter}>
        {first}
      </Text>
    </View>
  );
}

/**
 * The spread also hands over `onLoad` and `onError`; without them only the timeout would settle
 * the picture.
 */
const face = ({ image }: PosterPicture, round: object) =>
  image ? <Image {...image} resizeMode="cover" style={round} /> : null;

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#dbece5' },
  letter: { color: '#2f7d5f', fontSize: 15, lineHeight: 22 },
});
