import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppButton } from './AppButton';
import { usePalette } from './ColorScheme';
import { Text } from './Text';
import { spacing } from './theme';

interface ListEndProps {
  /** The answer of `usePages`. */
  pages: { loadingMore: boolean; moreFailed: boolean; hasMore: boolean; loadMore: () => void };
  /** Stands below a list that is complete. */
  text?: string;
}

/** What stands below a list that grows while one scrolls. */
export function ListEnd({ pages, text = '没有更多了' }: ListEndProps) {
  const palette = usePalette();
  return (
    <View style={styles.end}>
      {pages.loadingMore ? (
        <ActivityIndicator aria-label="正在加载更多" color={palette.brand} />
      ) : pages.moreFailed ? (
        <AppButton small variant="secondary" label="加载失败，点此重试" onPress={pages.loadMore} />
      ) : pages.hasMore ? null : (
        <Text size="sm" tone="textSecondary">
          {`— ${text} —`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { minHeight: 44, marginTop: spacing.md, alignItems: 'center', justifyContent: 'center' },
});
