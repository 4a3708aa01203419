import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from './Card';
import { LoadFailed } from './LoadStates';
import { spacing } from './theme';

/** Stands where a page would be that couldn't be loaded. */
export const PageFailed = (failure: ComponentProps<typeof LoadFailed>) => (
  <Card style={styles.card}>
    <LoadFailed {...failure} />
  </Card>
);

const styles = StyleSheet.create({ card: { margin: spacing.lg } });
