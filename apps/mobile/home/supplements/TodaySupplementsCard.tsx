/*
 * Shows the day's supplement progress and, beneath it, either the next supplement to record or a
 * line of text that leads to the cabinet. The summary comes from the parent; a pending supplement
 * in it selects Pending, otherwise Rest shows what restText says. Recording stores the intake, has
 * the parent reload the day, and then corrects the cached day if it still names the same
 * supplement. The parts read their colours from the supplement palette provided around them.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { HomeDashboard, SupplementSummary } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { useSaving } from '../../shared/forms/useSaving';
import { recordSupplement } from '../../shared/supplements/recordSupplement';
import { scheduleText, servingText } from '../../shared/supplements/supplementTexts';
import { useSupplementPalette } from '../../shared/supplements/useSupplementPalette';
import { AppButton } from '../../shared/views/AppButton';
import { PaletteProvider, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { homeKeys } from '../homeKeys';
import { afterIntake, restText } from './supplementsModel';

interface TodaySupplementsCardProps {
  date: string;
  /** What is recorded here always counts for today. */
  isToday: boolean;
  summary?: SupplementSummary;
  onRecorded: () => Promise<void>;
}

/**
 * Until the day is loaded there is no summary. The empty default then gives 0/0 and the text for a
 * missing plan, so the card needs no loading state of its own.
 */
export default function TodaySupplementsCard({ summary = {}, ...card }: TodaySupplementsCardProps) {
  const navigation = useNavigation();
  const openCabinet = () => navigation.navigate('Supplements');
  // The counts can be absent even when a summary exists, hence their own defaults.
  const { pending_supplement: pending, completed_count = 0, planned_count = 0 } = summary;
  return (
    <PaletteProvider value={useSupplementPalette()}>
      <Head completed={completed_count} planned={planned_count} onOpen={openCabinet} />
      {pending ? (
        <Pending {...card} supplement={pending} />
      ) : (
        <Rest text={restText(summary)} onOpen={openCabinet} />
      )}
    </PaletteProvider>
  );
}

interface HeadProps {
  completed: number;
  planned: number;
  onOpen: () => void;
}

/**
 * Head, Pending and Rest are components of their own so that usePalette runs beneath the
 * PaletteProvider. Called in TodaySupplementsCard itself, it would return the palette from
 * outside.
 */
function Head({ completed, planned, onOpen }: HeadProps) {
  const palette = usePalette();
  return (
    <View style={styles.head}>
      <Icon name="pill" size={18} color={palette.textSecondary} />
      <Text strong role="heading">
        今日补剂
      </Text>
      <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.count}>
        <Text size="sm" tone="brandText" style={styles.completed}>
          {completed}
        </Text>
        {`/${planned} 已记录`}
      </Text>
      <Touchable label="打开补剂柜" onPress={onOpen} hitSlop={10} style={styles.link}>
        <Text size="sm" tone="textSecondary">
          补剂柜
        </Text>
        <Icon name="caret-right-bold" size={12} color={palette.hint} />
      </Touchable>
    </View>
  );
}

/**
 * The parent has already checked that something is pending, so the type rules out null and
 * undefined here.
 */
type PendingProps = Omit<TodaySupplementsCardProps, 'summary'> & {
  supplement: NonNullable<SupplementSummary['pending_supplement']>;
};

function Pending({ supplement, date, isToday, onRecorded }: PendingProps) {
  const palette = usePalette();
  const client = useQueryClient();
  const { busy, run } = useSaving('记录补剂失败');
  const { id, name = '', default_servings, serving_label } = supplement;
  // Offered only when isToday is true, since an intake counts for today even if another day is on
  // show.
  const record = () =>
    run(async () => {
      // Must succeed before anything else happens: if it rejects, neither the reload nor the
      // change to the cache runs, and the count stays as it was.
      await recordSupplement(supplement, 'home_quick_log');
      await onRecorded();
      // Runs after the reload. If the cached day names another supplement or none, fresh data has
      // arrived and is left untouched. If it still names this one, afterIntake steps in: 1 of 3
      // becomes 2 of 3 with nothing pending. Without a cached day the updater returns undefined,
      // and TanStack Query then writes nothing.
      client.setQueryData<HomeDashboard>(homeKeys.day(date), (day) =>
        day?.supplementSummary?.pending_supplement?.id === id
          ? { ...day, supplementSummary: afterIntake(day.supplementSummary) }
          : day,
      );
    });
  return (
    <View style={styles.row}>
      <View style={[styles.disc, { backgroundColor: palette.selected }]}>
        <Icon name="pill" size={18} color={palette.brand} />
      </View>
      <View style={styles.words}>
        <Text numberOfLines={2}>{`${name} · 每次 ${servingText(default_servings, serving_label)}`}</Text>
        <Text size="xs" tone="textSecondary">
          {scheduleText(supplement)}
        </Text>
      </View>
      {isToday ? (
        <AppButton
          small
          label="记录一次"
          spoken={`记录一次${name}`}
          busy={busy}
          onPress={record}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

/**
 * The whole row is the button, and its text is also its label.
 */
function Rest({ text, onOpen }: { text: string; onOpen: () => void }) {
  const palette = usePalette();
  return (
    <Touchable
      label={text}
      onPress={onOpen}
      style={[styles.row, styles.rest, { backgroundColor: palette.soft }]}
    >
      <Text numberOfLines={1} style={styles.words}>
        {text}
      </Text>
      <Icon name="caret-right-bold" size={12} color={palette.hint} />
    </Touchable>
  );
}

/**
 * Pending and Rest share the row style with its fixed height, so the card stays equally high when
 * one replaces the other, or when the button is missing on another day.
 */
const styles = StyleSheet.create({
  head: { height: 24, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  count: { flex: 1 },
  completed: { fontFamily: figureFont.strong },
  link: { flexDirection: 'row', alignItems: 'center', gap: 3, marginRight: -3 },
  row: { height: 44, marginTop: spacing.md, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  button: { width: 80, paddingHorizontal: 0 },
  rest: { borderRadius: radius.md, paddingHorizontal: spacing.md },
});
