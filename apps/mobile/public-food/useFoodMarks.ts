import type { PublicFoodItem } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { useOneAtATime } from '../shared/forms/useSaving';
import { useTellFailure } from '../shared/forms/useTellFailure';
import { marked, type Mark } from './libraryChanges';
import { useFoodChange } from './publicFoodQueries';

const marks = {
  liked: { send: apiClient.publicFoodLike, failed: '点赞失败' },
  collected: { send: apiClient.publicFoodCollect, failed: '收藏失败' },
};

/** Likes and collections: shown at once, and taken back alone when the backend refuses. */
export function useFoodMarks() {
  const change = useFoodChange();
  const tellFailure = useTellFailure();
  const { busyWith, run } = useOneAtATime<{ id: string; mark: Mark }>(() => {});

  function turn(food: PublicFoodItem, mark: Mark) {
    const { id } = food;
    const before = Boolean(food[mark]);
    const show = (on: boolean) => change(id, (shown) => marked(shown, mark, on));
    return run(
      async () => {
        show(!before);
        try {
          await marks[mark].send(id, before);
          // A list that was loaded meanwhile may show the old state.
          show(!before);
        } catch (error) {
          show(before);
          tellFailure(marks[mark].failed, error);
        }
      },
      { id, mark },
    );
  }
  return { busyWith, turn };
}
