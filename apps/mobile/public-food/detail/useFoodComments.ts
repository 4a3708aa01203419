/*
 * Loads the comments on one food and lets a screen send or remove them. Each change goes to the
 * server first and is then written into the cached list, with the food's own comment count moved
 * by the same amount. That keeps list and count in step without another load.
 */
import { useQueryClient } from '@tanstack/react-query';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { useFoodChange } from '../publicFoodQueries';
import { countComments, withComment, withoutComment, type Comments, type ReplyTarget } from './commentsModel';

/** What people say of a food. A failed load keeps what is on screen. */
export function useFoodComments(foodId: string) {
  const client = useQueryClient();
  const changeFood = useFoodChange();
  // Loading, cancelling and writing must all use this same key.
  const queryKey = ['public-food-comments', foodId];
  const query = useScreenQuery<Comments>({
    queryKey,
    queryFn: async () => (await apiClient.listPublicFoodComments(foodId)).list ?? [],
  });

  async function change(next: (comments: Comments) => Comments) {
    // An answer that is on its way may be older than the change.
    await client.cancelQueries({ queryKey });
    const before = client.getQueryData<Comments>(queryKey) ?? [];
    const after = next(before);
    client.setQueryData(queryKey, after);
    // Counted from both lists, since a removed comment takes its answers along: one with two
    // answers gives -3.
    const more = countComments(after) - countComments(before);
    changeFood(foodId, (food) => ({
      ...food,
      comment_count: Math.max(0, (food.comment_count ?? 0) + more),
    }));
  }

  return {
    ...query,
    async send(content: string, rating: number, reply?: ReplyTarget) {
      // Only a comment of its own carries stars; a rating of 0 means that none was given.
      const stars = reply || !rating ? undefined : rating;
      // If this throws, the cache stays untouched and the caller gets the error.
      const { comment } = await apiClient.addPublicFoodComment(foodId, content, stars, reply);
      if (comment) await change((comments) => withComment(comments, comment, reply));
      else await query.refetch();
    },
    async remove(id: string) {
      await apiClient.deletePublicFoodComment(foodId, id);
      await change((comments) => withoutComment(comments, id));
    },
  };
}
