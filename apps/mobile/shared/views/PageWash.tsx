import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { usePalette } from './ColorScheme';

/** The colour at the top of a page, running out into the background. It begins behind the page's header. */
export function PageWash({ color: own }: { color?: string }) {
  const { tint, background, text } = usePalette();
  const color = own ?? tint;
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerStyle: { backgroundColor: color }, headerTintColor: text });
  }, [navigation, color, text]);
  return <LinearGradient colors={[color, background]} style={styles.wash} />;
}

const styles = StyleSheet.create({
  wash: { position: 'absolute', left: 0, right: 0, top: 0, height: 360, pointerEvents: 'none' },
});
