/*
 * Renders foods as a virtualised list of cards, with a caller-supplied head and empty state.
 * Opening a food is left to the caller, while marking and deleting are handled here through two
 * hooks whose progress is merged into one running action. That action shows as busy on its own
 * card and disables the others until it ends.
 */
import type { PublicFoodItem } from '@velmora/client';
import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scrollEndsTyping } from '../shared/forms/scrollEndsTyping';
import { useUserId } from '../shared/session/useUserId';
import { Refresh } from '../shared/views/Refresh';
import { spacing } from '../shared/views/theme';
import type { usePull } from '../shared/views/usePull';
import { PublicFoodCard } from './PublicFoodCard';
import { isOwnFood } from './publicFoodModel';
import { useFoodDeletion } from './useFoodDeletion';
import { useFoodMarks } from './useFoodMarks';

interface PublicFoodListProps {
  foods: PublicFoodItem[];
  head: ReactElement;
  /** Loading, failed or nothing there. */
  empty: ReactElement;
  /**
   * True if the order puts the newest food on top; the first card is then flagged as the latest.
   */
  latestFirst: boolean;
  pull: ReturnType<typeof usePull>;
  onScroll: FlatListProps<PublicFoodItem>['onScroll'];
  onOpen: (food: PublicFoodItem) => void;
}

export function PublicFoodList({
  foods,
  head,
  empty,
  latestFirst,
  pull,
  onScroll,
  onOpen,
}: PublicFoodListProps) {
  const insets = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  const userId = useUserId();
  const marks = useFoodMarks();
  const deletion = useFoodDeletion();
  // A mark under way comes first, otherwise a deletion is put into the same shape. Deleting food
  // "a" gives `{ id: 'a', mark: 'delete' }`: card "a" shows it as busy, and each card is disabled.
  const running =
    marks.busyWith ?? (deletion.deleting ? { id: deletion.deleting, mark: 'delete' as const } : undefined);
  // `onMark` also checks `running` itself, so a second mark isn't started while one is in
  // progress. A card turns compact by width or by font size: 375 wide at scale 1 does, and so does
  // 400 wide at scale 1.2. The extra bottom padding keeps the last card clear of the button
  // floating over the list.
  return (
    <FlatList
      data={foods}
      keyExtractor={({ id }) => id}
      initialNumToRender={8}
      maxToRenderPerBatch={10}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={scrollEndsTyping}
      onScroll={onScroll}
      scrollEventThrottle={50}
      showsVerticalScrollIndicator={false}
      refreshControl={<Refresh {...pull} />}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 88 }]}
      ListHeaderComponent={head}
      ListEmptyComponent={empty}
      renderItem={({ item: food, index }) => (
        <PublicFoodCard
          food={food}
          latest={latestFirst && index === 0}
          compact={width < 380 || fontScale > 1.15}
          isOwner={isOwnFood(food, userId)}
          busy={running?.id === food.id ? running.mark : undefined}
          disabled={running !== undefined}
          onPress={() => onOpen(food)}
          onMark={(mark) => running || marks.turn(food, mark)}
          onDelete={() => deletion.ask(food.id)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: spacing.lg, gap: spacing.md } });
