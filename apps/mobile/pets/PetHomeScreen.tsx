/*
 * Shows the companion's page as a scroll that can be pulled to refresh. One query feeds all the
 * cards, the pull, the retry button and the failure alert, so they share the same state.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFailureAlert } from '../shared/forms/useFailureAlert';
import { useTodaysPet } from '../shared/pet/petQueries';
import { Card } from '../shared/views/Card';
import { LoadFailed } from '../shared/views/LoadStates';
import { Refresh } from '../shared/views/Refresh';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { AppearanceCards } from './home/AppearanceCards';
import { DressingCard } from './home/DressingCard';
import { PetHero } from './home/PetHero';
import { PetHomeBones } from './home/PetHomeBones';
import { UpgradeCard } from './home/UpgradeCard';

/**
 * Serves as the alert's text and as the title of the failure card, so both say the same.
 */
const FAILED = '获取成长伙伴失败';

export default function PetHomeScreen() {
  // The space at the bottom is added to the page's own padding, so the last card can be scrolled
  // clear of the system's bar.
  const insets = useSafeAreaInsets();
  const today = useTodaysPet();
  const pull = usePull(today.refetch);
  const summary = today.data;
  useFailureAlert(FAILED, today);

  // The order of the branches matters. Data comes first, so a failed refresh leaves the cards
  // standing. The failure card needs an error and no running request, so a retry brings the
  // placeholder back until it is answered.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
      refreshControl={<Refresh {...pull} />}
    >
      {summary ? (
        <>
          <PetHero summary={summary} />
          <UpgradeCard pet={summary.pet} />
          <AppearanceCards pet={summary.pet} />
          <DressingCard pet={summary.pet} />
        </>
      ) : today.error && !today.isFetching ? (
        // On the bare meadow the button's soft green can't be told from the hills.
        <Card style={styles.failed}>
          <LoadFailed title={FAILED} error={today.error} onRetry={today.refetch} />
        </Card>
      ) : (
        <PetHomeBones />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: spacing.lg, gap: spacing.md },
  failed: { marginTop: spacing.lg },
});
