/*
 * Draws the companion on a round gradient as the avatar of the system account.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';

/** The companion looks out of the picture of the app's own notices. */
export const SystemAvatar = ({ size }: { size: number }) => (
  <LinearGradient
    colors={['#b5e0cc', '#84c9aa']}
    style={[styles.round, { width: size, height: size, borderRadius: size / 2 }]}
  >
    <View aria-hidden style={{ marginTop: size * 0.06 }}>
      <PetAvatar pet={{}} size={size * 1.12} />
    </View>
  </LinearGradient>
);

/**
 * The companion is larger than the circle, 35.84 for a size of 32, so what sticks out has to be
 * clipped.
 */
const styles = StyleSheet.create({ round: { overflow: 'hidden', alignItems: 'center' } });
