import { Image } from 'expo-image';
import asleep from '../../assets/pets/sorin-01-asleep.svg';

/** Lies on the lower edge of whatever it is in. */
export const SleepingPet = ({ size }: { size: number }) => (
  <Image source={asleep} contentFit="contain" alt="" style={{ width: size, height: size }} />
);
