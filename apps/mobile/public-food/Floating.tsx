import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAppear } from '../shared/views/useAppear';

interface FloatingProps {
  /** While somebody reads on, the buttons would cover prices and other buttons. */
  away: boolean;
  children: ReactNode;
}

/** Buttons that float over the end of a list. */
export function Floating({ away, children }: FloatingProps) {
  const { progress, gone } = useAppear(!away);
  if (gone) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [32, 0] });
  return (
    <Animated.View style={[styles.layer, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
