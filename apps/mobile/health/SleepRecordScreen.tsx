/*
 * Shows the sleep record of one day and lets the user step to the day before or after. The chosen
 * day drives the page: it is the argument of the query and the key of the form, so a step loads
 * another night and starts a fresh form. The form sets the busy flag kept here, which locks both
 * steps. Below the header stands the form, an error that can be tapped to retry, or placeholders.
 */
import { addDays } from '@velmora/domain';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNight } from '../shared/body/nights';
import { userFacingErrorMessage } from '../shared/errorTexts';
import type { ScreenProps } from '../shared/navigation/routes';
import { SleepingPet } from '../shared/pet/SleepingPet';
import { useTodayInChina } from '../shared/useClock';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Bone, Loading } from '../shared/views/LoadStates';
import { SpokenText } from '../shared/views/SpokenText';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { NightForm } from './sleep/NightForm';
import { validSleepDate } from './sleep/sleepModel';

/** The buttons end one day later than what can be recorded, as the night before it couldn't be. */
const FIRST_REACHED = '1900-01-02';

export default function SleepRecordScreen({ route }: ScreenProps<'SleepRecord'>) {
  const given = route.params?.date;
  const insets = useSafeAreaInsets();
  // The last day the steps can reach. Days are compared as strings, which gives date order as long
  // as they are written year first with leading zeros, like FIRST_REACHED.
  const today = useTodayInChina();
  // Undefined state stands for today, so without a valid date from the route the page follows the
  // clock until a step is taken. The route's date is checked once, in the initializer; parameters
  // that change later don't move the day.
  const [date = today, setDate] = useState(() => (validSleepDate(given) ? given : undefined));
  // Kept here and not in the form, as a step in the middle of a save would replace the form by one
  // with another key.
  const [busy, setBusy] = useState(false);
  // Only undefined counts as not loaded; null goes to the form like a night. As data is looked at
  // first, a failed refetch leaves the form in place, and during a retry without data the
  // placeholders stand in for the error.
  const { data: night, error, isFetching, refetch } = useNight(date);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + spacing.xl }]}
    >
      <View style={styles.top}>
        <View style={styles.days}>
          <Text size="sm" tone="textSecondary" role="heading">{`按起床当天记录 · ${date}`}</Text>
          <View style={styles.steps}>
            <DayStep
              label="前一天"
              disabled={busy || date <= FIRST_REACHED}
              onPress={() => setDate(addDays(date, -1))}
            />
            <DayStep
              later
              label="后一天"
              disabled={busy || date >= today}
              onPress={() => setDate(addDays(date, 1))}
            />
          </View>
        </View>
        <View style={styles.pet}>
          <SleepingPet size={100} />
        </View>
      </View>
      {night !== undefined ? (
        <NightForm key={date} date={date} night={night} busy={busy} onBusy={setBusy} />
      ) : error && !isFetching ? (
        <Touchable onPress={() => refetch()}>
          <Card style={styles.failed}>
            <SpokenText tone="textSecondary">{`${userFacingErrorMessage(error)} · 点击重试`}</SpokenText>
          </Card>
        </Touchable>
      ) : (
        <Loading>
          <Card style={styles.loading}>
            <Bone style={styles.line} />
            <Bone style={styles.block} />
            <Bone style={styles.block} />
          </Card>
        </Loading>
      )}
    </ScrollView>
  );
}

interface DayStepProps {
  label: string;
  /**
   * Turns the arrow to the right and puts it behind the label.
   */
  later?: boolean;
  disabled: boolean;
  onPress: () => void;
}

function DayStep({ label, later, disabled, onPress }: DayStepProps) {
  const palette = usePalette();
  // Built once and placed on one side of the label or the other; its colour fades with disabled
  // just as the text does.
  const arrow = (
    <Icon
      name={later ? 'caret-right-bold' : 'caret-left-bold'}
      size={12}
      color={disabled ? palette.hint : palette.text}
    />
  );
  // The button is 34 high, and hitSlop adds 6 at each edge, so a touch counts over a height of 46.
  return (
    <Touchable
      label={label}
      hitSlop={6}
      disabled={disabled}
      onPress={onPress}
      style={[styles.step, { backgroundColor: palette.card, borderColor: palette.line }]}
    >
      {later ? null : arrow}
      <Text size="sm" tone={disabled ? 'hint' : 'text'}>
        {label}
      </Text>
      {later ? arrow : null}
    </Touchable>
  );
}

/**
 * The step's radius of 17 is half its height of 34, which makes its ends round; the two have to
 * change together.
 */
const styles = StyleSheet.create({
  content: { padding: spacing.lg, paddingTop: 0 },
  top: { flexDirection: 'row', alignItems: 'flex-end' },
  days: { flex: 1, gap: 10, paddingTop: spacing.lg, paddingBottom: spacing.md },
  steps: { flexDirection: 'row', gap: spacing.sm },
  step: {
    height: 34,
    borderRadius: 17,
    borderWidth: 1,
    paddingHorizontal: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  // Lies on the upper edge of the card.
  pet: { height: 92, marginRight: spacing.md, overflow: 'hidden' },
  failed: { padding: spacing.xl },
  loading: { padding: spacing.xl, gap: spacing.lg },
  line: { width: 96, height: 20 },
  block: { height: 48 },
});
