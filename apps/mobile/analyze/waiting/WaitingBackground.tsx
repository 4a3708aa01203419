/*
 * Fills the space behind the waiting view: a light or a photo at the back, a wash over all of it,
 * and a band that darkens towards the bottom. Text tasks get the drawn light, other tasks the
 * blurred photo, and without an image URI just the plain colour stays under the wash. It takes no
 * touches and is hidden from screen readers.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import type { TaskKind } from './taskModel';

/** The meal's photo out of focus, dark enough for white words. */
export function WaitingBackground({ kind, imageUri }: { kind: TaskKind; imageUri: string }) {
  // Later siblings are drawn over earlier ones, so the wash and the band must stay after the
  // picture.
  return (
    <View style={[StyleSheet.absoluteFill, styles.plain]} aria-hidden pointerEvents="none">
      {kind === 'food_text' ? <SoftLight /> : null}
      {kind !== 'food_text' && imageUri ? (
        <Image source={{ uri: imageUri }} contentFit="cover" blurRadius={24} style={styles.photo} />
      ) : null}
      <View style={[StyleSheet.absoluteFill, styles.wash]} />
      <LinearGradient
        colors={['rgba(24, 31, 29, 0)', 'rgba(24, 31, 29, 0.86)', 'rgba(24, 31, 29, 0.96)']}
        locations={[0, 0.6, 1]}
        style={styles.band}
      />
    </View>
  );
}

/**
 * The halo fades to nothing at the circle's rim. That rim ends at 240 + 330 = 570, inside the
 * drawing's height of 620, so no hard edge shows below.
 */
function SoftLight() {
  return (
    <LinearGradient colors={['#eaf7f0', '#f4f0e2']} style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="620">
        <Defs>
          <RadialGradient id="halo">
            <Stop offset="0" stopColor="#5cb896" stopOpacity={0.75} />
            <Stop offset="1" stopColor="#5cb896" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx="50%" cy="240" r="330" fill="url(#halo)" />
      </Svg>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  plain: { backgroundColor: '#2a3531', overflow: 'hidden' },
  // Blurring makes the edges transparent, so they lie outside.
  photo: { position: 'absolute', top: -48, right: -48, bottom: -48, left: -48 },
  wash: { backgroundColor: 'rgba(62, 72, 68, 0.6)' },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '68%' },
});
