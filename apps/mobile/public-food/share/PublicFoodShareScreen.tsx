import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { Card } from '../../shared/Card';
import { Bone, LoadFailed, Loading } from '../../shared/LoadStates';
import type { ScreenProps } from '../../shared/routes';
import { spacing } from '../../shared/theme';
import { useTellFailure } from '../../shared/useTellFailure';
import { ShareFormPage } from './ShareFormPage';

const FAILED = '加载公共食物失败';

export default function PublicFoodShareScreen({ route }: ScreenProps<'PublicFoodShare'>) {
  const { editId, ...beginning } = route.params ?? {};
  if (editId) return <Edit key={editId} id={editId} />;
  return <ShareFormPage {...beginning} />;
}

/** Nothing can be changed before it is known what stands there. */
function Edit({ id }: { id: string }) {
  const tellFailure = useTellFailure();
  const [round, setRound] = useState(0);
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['public food to edit', id],
    queryFn: () => apiClient.getPublicFood(id),
    staleTime: Infinity,
    gcTime: 0,
  });
  async function reload() {
    const { error } = await refetch();
    if (error) tellFailure(FAILED, error);
    else setRound((last) => last + 1);
  }
  if (data) return <ShareFormPage key={round} food={data} onReload={reload} />;
  if (error && !isFetching) {
    return (
      <View style={styles.failed}>
        <LoadFailed title={FAILED} error={error} onRetry={refetch} />
      </View>
    );
  }
  return (
    <Loading label="正在加载食物">
      <View style={styles.page}>
        {[180, 300, 260].map((height) => (
          <Card key={height} style={[styles.bones, { height }]}>
            <Bone style={{ width: '36%' }} />
          </Card>
        ))}
      </View>
    </Loading>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.sm, gap: spacing.md },
  bones: { padding: spacing.xl },
  failed: { paddingTop: 80 },
});
