import type { GooseDuckChickenResult } from '@velmora/client';
import { Image } from 'expo-image';
import { StyleSheet, type StyleProp, type ImageStyle } from 'react-native';
import chicken from '../../assets/birds/chicken.svg';
import duck from '../../assets/birds/duck.svg';
import goose from '../../assets/birds/goose.svg';

const pictures = { goose, duck, chicken };

interface BirdProps {
  species: GooseDuckChickenResult['species'];
  style?: StyleProp<ImageStyle>;
}

/** Its neck runs out of the picture: let the edge of a card cut it off. Of an unknown bird there is none. */
export const Bird = ({ species, style }: BirdProps) =>
  species === 'unknown' ? null : (
    <Image aria-hidden source={pictures[species]} contentFit="contain" style={[styles.bird, style]} />
  );

const styles = StyleSheet.create({ bird: { aspectRatio: 1 } });
