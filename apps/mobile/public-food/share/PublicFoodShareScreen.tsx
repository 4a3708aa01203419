/*
 * Opens the share form for a new food or for a stored one. With an `editId`, Edit fetches the food
 * and mounts ShareFormPage only once there is data; otherwise the other route params go straight
 * to the form.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import type { LocationSelection } from '../../shared/food/foodSharing';
import { FormBones } from '../../shared/forms/FormBones';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import type { ScreenProps } from '../../shared/navigation/routes';
import { PageFailed } from '../../shared/views/PageFailed';
import { ShareFormPage } from './ShareFormPage';

const FAILED = '加载公共食物失败';

export default function PublicFoodShareScreen({ route }: ScreenProps<'PublicFoodShare'>) {
  const { editId, ...beginning } = route.params ?? {};
  // The key gives another id an Edit of its own, with fresh state.
  if (editId) return <Edit key={editId} id={editId} selectedLocation={beginning.selectedLocation} />;
  return <ShareFormPage {...beginning} />;
}

/** Nothing can be changed before it is known what stands there. */
function Edit({ id, selectedLocation }: { id: string; selectedLocation?: LocationSelection }) {
  const tellFailure = useTellFailure();
  // Counts successful reloads. As the form's key, a new number remounts it and drops what was
  // typed.
  const [round, setRound] = useState(0);
  // An infinite `staleTime` stops automatic refetches from changing the food under an open form; a
  // `gcTime` of 0 drops it on leaving, so the next edit fetches again.
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['public food to edit', id],
    queryFn: () => apiClient.getPublicFood(id),
    staleTime: Infinity,
    gcTime: 0,
  });
  async function reload() {
    const { error } = await refetch();
    // `refetch` resolves with the error instead of throwing. After a failure `round` stays, and so
    // do the edits.
    if (error) tellFailure(FAILED, error);
    else setRound((last) => last + 1);
  }
  // Comes before the error check, because a failed reload keeps the old data and the form should
  // stay open.
  if (data) {
    return <ShareFormPage key={round} food={data} selectedLocation={selectedLocation} onReload={reload} />;
  }
  if (error && !isFetching) {
    return <PageFailed title={FAILED} error={error} onRetry={refetch} />;
  }
  return <FormBones label="正在加载食物" heights={[180, 300, 260]} />;
}
