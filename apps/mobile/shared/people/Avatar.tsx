import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Text } from '../views/Text';
import { Touchable } from '../views/Touchable';

interface AvatarProps {
  picture?: string | null;
  name?: string | null;
  /** 40 in rows and feeds, 32 beside comments and messages, 24 beside answers. */
  size: number;
  /** It lies on green, on which a letter's disc would be lost. */
  onGreen?: boolean;
  /** Usually opens the person's page. */
  onPress?: () => void;
}

/** A person's picture, or the first character of the name while there is none to show. */
export function Avatar({ picture, name, size, onGreen, onPress }: AvatarProps) {
  const known = name?.trim() || '用户';
  const face = <Face picture={picture} name={known} size={size} onGreen={onGreen} />;
  if (!onPress) return face;
  return (
    <Touchable label={`查看${known}的主页`} hitSlop={Math.max(0, (44 - size) / 2)} onPress={onPress}>
      {face}
    </Touchable>
  );
}

function Face({ picture, name, size, onGreen }: Omit<AvatarProps, 'onPress'> & { name: string }) {
  const palette = usePalette();
  const [missing, setMissing] = useState<string>();
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (picture && picture !== missing) {
    return (
      <Image
        source={picture}
        contentFit="cover"
        recyclingKey={picture}
        style={[round, { backgroundColor: palette.track }]}
        onError={() => setMissing(picture)}
        accessibilityLabel=""
      />
    );
  }
  return (
    <View
      style={[round, styles.letter, { backgroundColor: onGreen ? palette.card : palette.selected }]}
      aria-hidden
    >
      <Text strong tone="brandText" style={{ fontSize: size * 0.4, lineHeight: size * 0.56 }}>
        {[...name][0]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ letter: { alignItems: 'center', justifyContent: 'center' } });
