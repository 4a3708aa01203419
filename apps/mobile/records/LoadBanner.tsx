/*
 * Shows a warning with a retry button at its end. The text comes from the parent, and a press just
 * calls `onRetry`.
 */
import { StyleSheet, View } from 'react-native';
import { Notice } from '../shared/Notice';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import { spacing } from '../shared/theme';

interface LoadBannerProps {
  text: string;
  onRetry: () => void;
}

/** The list couldn't be loaded again; what it had is still there below. */
export const LoadBanner = ({ text, onRetry }: LoadBannerProps) => (
  <View style={styles.place}>
    <Notice warns icon="warning-circle" text={text}>
      <Touchable label="重新加载识别记录" onPress={onRetry} style={styles.retry}>
        <Text size="sm" strong tone="warmText">
          重试
        </Text>
      </Touchable>
    </Notice>
  </View>
);

/**
 * The negative margin lets the retry button reach `spacing.lg` further to the right than its place
 * in the notice, and 60 by at least 44 keeps the short word easy to hit.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: spacing.lg, marginTop: spacing.md },
  retry: {
    width: 60,
    minHeight: 44,
    marginRight: -spacing.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
