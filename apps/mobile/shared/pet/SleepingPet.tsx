import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import blanket from '../../assets/pets/blanket.svg';
import { useKnownPet } from './knownPet';
import { petFrames } from './petFrames';

/** The person's companion, in bed. It lies on the lower edge of whatever it is in. */
export function SleepingPet({ size }: { size: number }) {
  const pet = useKnownPet();
  const { idle, blink = idle } = petFrames(pet ?? {});
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      {pet === undefined ? null : (
        <Image
          source={blink}
          contentFit="contain"
          accessibilityLabel=""
          style={[StyleSheet.absoluteFill, styles.pet]}
        />
      )}
      <Image source={blanket} contentFit="contain" accessibilityLabel="" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Lower than when it stands.
  pet: { transformOrigin: 'bottom', transform: [{ scaleY: 0.95 }] },
});
