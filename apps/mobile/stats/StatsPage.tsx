/*
 * Lays out the statistics of one period: an overview or a request for more records, three tabs
 * with their panels, and two sheets for choosing focuses and reading a card. The summary comes
 * from the parent, while the chosen focus keys come from useFocusSelection. The cards are derived
 * from both on each render, so a change to either shows up in the overview, the health panel and
 * the detail sheet alike. Reloading is left to the parent through onReload.
 */
import type { StatsRange, StatsSummary } from '@velmora/client';
import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Afterwards } from '../shared/views/Afterwards';
import { usePalette } from '../shared/views/ColorScheme';
import { Refresh } from '../shared/views/Refresh';
import { RefreshFailed } from '../shared/views/RefreshFailed';
import { Segments } from '../shared/views/Segments';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { useReducedMotion } from '../shared/views/useReducedMotion';
import { DataGateCard } from './DataGateCard';
import { focusOptions, shownCards, toggled } from './focuses/focusCards';
import { RiskFocusSheet } from './focuses/RiskFocusSheet';
import { useFocusSelection } from './focuses/useFocusSelection';
import { useOwnFocuses } from './focuses/useOwnFocuses';
import { HealthPanel } from './healthIndex/HealthPanel';
import { OverviewCard } from './healthIndex/OverviewCard';
import { RiskDetailSheet } from './healthIndex/RiskDetailSheet';
import { MoreAnalysis } from './MoreAnalysis';
import { AiPanel } from './reading/AiPanel';
import { useReading } from './reading/useReading';
import { RANGES, recordedDays } from './statsModel';
import { StructurePanel } from './structure/StructurePanel';

/**
 * The constant assertion keeps the keys as literals, from which Tab is derived. A new entry also
 * needs its own branch among the panels below, or its tab shows nothing but MoreAnalysis.
 */
const tabs = [
  { key: 'health', label: '健康指数' },
  { key: 'nutrition', label: 'AI分析' },
  { key: 'structure', label: '热量分布' },
] as const;
type Tab = (typeof tabs)[number]['key'];

interface StatsPageProps {
  /**
   * Null is a valid value: the page then shows the gate card, and the panels of the last two tabs
   * receive the null.
   */
  summary: StatsSummary | null;
  /** The period of this summary, which may not be the chosen one yet. */
  range: StatsRange;
  loading: boolean;
  failure: string | undefined;
  onReload: () => Promise<unknown>;
}

export function StatsPage({ summary, range, loading, failure, onReload }: StatsPageProps) {
  const insets = useSafeAreaInsets();
  const { brand } = usePalette();
  const [tab, setTab] = useState<Tab>('health');
  // Holds a key rather than a card. The detail sheet looks the card up in cards on each render, so
  // it shows new content once the summary changes, and gets undefined when the key is no longer
  // among the shown cards.
  const [openCard, setOpenCard] = useState<string>();
  const [choosing, setChoosing] = useState(false);
  const [selected, select] = useFocusSelection();
  const health = summary?.health_index;
  // False for a missing summary or health index too. It decides between overview and gate card,
  // and the health panel is shown only when it is true.
  const hasEnoughData = Boolean(health?.has_enough_data);
  const cards = shownCards(health, selected);
  // It gets select so that it can change the selection, and setOpenCard as onWritten, so the key
  // it reports becomes the card opened in the detail sheet.
  const own = useOwnFocuses({ range, hasEnoughData, select, onWritten: setOpenCard });
  const reading = useReading(range, summary);
  // Shared by the pull gesture and the retry on the failure notice, so both drop the reading's
  // error before loading. The promise is returned to let the caller wait for the end.
  const reload = () => {
    reading.forgetError();
    return onReload();
  };
  const pull = usePull(reload);
  const page = useRef<ScrollView>(null);
  // The distance of the tabs from the top of the scrolled content, set by onLayout. A ref is
  // enough since it is read when a tab is chosen and never drawn, so measuring causes no render.
  // It changes with the height of what stands above, such as the failure notice.
  const tabsTop = useRef(0);
  const still = useReducedMotion();
  /** What it shows lies below it, mostly out of view: the tabs go up to the page's head. */
  const choose = (next: Tab) => {
    setTab(next);
    // Not before the page is long enough.
    requestAnimationFrame(() =>
      page.current?.scrollTo({ y: tabsTop.current - spacing.md, animated: !still }),
    );
  };

  return (
    <>
      <ScrollView
        ref={page}
        refreshControl={<Refresh {...pull} />}
        showsVerticalScrollIndicator={false}
        // The tab bar floats over the end of the page.
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 116 }]}
      >
        {failure ? <RefreshFailed text={failure} spoken="重新加载饮食统计" onRetry={reload} /> : null}
        {summary && hasEnoughData ? (
          <OverviewCard
            summary={summary}
            period={(RANGES[summary.range ?? range] ?? RANGES[range]).period}
            cards={cards}
          />
        ) : (
          <DataGateCard
            icon="trend-up"
            title="连续记录两天后显示健康指数"
            desc={`当前已记录 ${recordedDays(summary)} 天。请连续记录两天以上，我们会基于更稳定的饮食趋势展示你的健康参考指数。`}
          />
        )}
        <View onLayout={({ nativeEvent }) => (tabsTop.current = nativeEvent.layout.y)}>
          <Segments options={tabs} selected={tab} onSelect={choose} disabled={loading} />
          {loading ? <ActivityIndicator size="small" color={brand} style={styles.spinner} /> : null}
        </View>
        <Afterwards>
          {tab === 'health' && health && hasEnoughData ? (
            <HealthPanel
              riskCards={cards}
              health={health}
              onSelectRisk={({ key }) => setOpenCard(key)}
              onOpenFocus={() => {
                // Clears what was told earlier before the sheet opens, so that an old error or
                // notice doesn't greet the user.
                own.forgetTold();
                setChoosing(true);
              }}
            />
          ) : null}
          {tab === 'nutrition' ? <AiPanel summary={summary} reading={reading} /> : null}
          {tab === 'structure' ? <StructurePanel summary={summary} /> : null}
          <MoreAnalysis />
        </Afterwards>
      </ScrollView>
      <RiskFocusSheet
        visible={choosing}
        options={focusOptions(health)}
        selectedKeys={selected}
        customFocusMeta={health?.custom_focus_meta}
        own={own}
        onToggle={(key) => select((keys) => toggled(keys, key))}
        onClose={() => setChoosing(false)}
      />
      <RiskDetailSheet
        card={cards.find(({ key }) => key === openCard)}
        refreshing={own.refreshingKey !== undefined && own.refreshingKey === openCard}
        onRefresh={own.refresh}
        onClose={() => setOpenCard(undefined)}
      />
    </>
  );
}

/**
 * The spinner is placed absolutely so that the tabs keep their place and width when loading starts
 * or ends.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.sm, gap: spacing.md },
  spinner: { position: 'absolute', right: spacing.md, top: 8 },
});
