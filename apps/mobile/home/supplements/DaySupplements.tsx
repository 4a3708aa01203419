import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '../../shared/session/AuthProvider';
import { Afterwards } from '../../shared/views/Afterwards';
import { CardPlace } from '../CardPlace';
import { CardSection } from '../CardSection';
import { SupplementBones } from '../HomeLoading';
import { TodaySupplementsCard } from '../lazyParts';
import { useShownDay } from '../shownDay';

/**
 * A part of the calorie card. It is equally high whatever it tells, so that nothing below it moves, and
 * another day's figures needn't wait for it.
 */
export function DaySupplements() {
  const { isAuthenticated } = useAuth();
  if (!isAuthenticated) return null;
  return (
    <CardSection>
      <Afterwards meanwhile={<View style={styles.place} />}>
        <SupplementsOfDay />
      </Afterwards>
    </CardSection>
  );
}

function SupplementsOfDay() {
  const { today, date, day, reload } = useDeferredValue(useShownDay());
  return (
    <CardPlace fallback={<SupplementBones />}>
      <TodaySupplementsCard
        date={date}
        isToday={date === today}
        summary={day?.supplementSummary}
        onRecorded={reload}
      />
    </CardPlace>
  );
}

// As high as what comes.
const styles = StyleSheet.create({ place: { height: 80 } });
