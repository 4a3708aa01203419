/*
 * Loads the stored dining preference out of the health profile and hands it to the form, with
 * placeholders while it loads and a page to retry from when that fails.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { radius, spacing } from '../../shared/views/theme';
import { preferenceOf } from './diningPreference';
import { DiningPreferenceForm } from './DiningPreferenceForm';

export default function CampusDiningSettingsScreen() {
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['dining preference'],
    queryFn: async () => preferenceOf(await apiClient.getHealthProfile()),
    // Read anew whenever the page opens, and not again while somebody chooses.
    staleTime: Infinity,
    gcTime: 0,
  });
  // Data is tested before the error, so once the profile has arrived the form stays in place, even
  // if a later fetch should fail.
  if (data) return <DiningPreferenceForm stored={data} />;
  // While a retry runs, the placeholders below show instead of the failure.
  if (error && !isFetching) return <PageFailed error={error} onRetry={refetch} />;
  return (
    <Loading style={styles.bones}>
      <Bone style={styles.question} />
      <Bone style={styles.box} />
      <Bone />
      <Bone style={styles.box} />
    </Loading>
  );
}

const styles = StyleSheet.create({
  bones: { padding: spacing.lg, gap: spacing.lg },
  question: { width: '56%', height: 28 },
  box: { height: 44, borderRadius: radius.md },
});
