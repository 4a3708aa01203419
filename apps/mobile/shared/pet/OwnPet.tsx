import { View } from 'react-native';
import { useKnownPet } from './knownPet';
import { PetAvatar } from './PetAvatar';

/** The person's companion beside words that say all there is to say. */
export function OwnPet({ size }: { size: number }) {
  const pet = useKnownPet();
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      {pet === undefined ? null : <PetAvatar pet={pet ?? {}} size={size} />}
    </View>
  );
}
