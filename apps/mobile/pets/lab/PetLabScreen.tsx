/*
 * Loads today's pet and, once its summary is there, lays out looks built from it: the current one,
 * three rows of samples and a filtered grid. The outer screen deals only with loading, failure and
 * pull to refresh; Looks takes the summary and holds the filters, the length of the grid and the
 * opened look. Both filter blocks change the same filters, which narrow the grid but not the
 * sample rows. A sample or card that is opened becomes the look LabDetail gets, until it is
 * closed.
 */
import type { PetSummary } from '@velmora/client';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useTodaysPet } from '../../shared/pet/petQueries';
import { AppButton } from '../../shared/views/AppButton';
import { Loading, LoadFailed } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { useAppearanceChoice } from '../useAppearanceChoice';
import { LabCurrentLook } from './LabCurrentLook';
import { LabDetail } from './LabDetail';
import { LabAllFilters, LabArchetypes } from './LabFilters';
import { LabFormulas, LabIntroduction } from './LabIntroduction';
import { LabSampleRow } from './LabSampleRow';
import { LabVariantCard } from './LabVariantCard';
import { labVariants, noFilters, passes, type LabFilters, type PetLabVariant } from './labVariants';

/**
 * Titles both the alert and the retry block, so the two name the failure alike.
 */
const FAILED = '获取外观候选失败';
/**
 * The first length of the grid and also the step by which it grows.
 */
const AT_A_TIME = 80;

/** For judging looks. No page leads here. */
export default function PetLabScreen() {
  const insets = useSafeAreaInsets();
  const today = useTodaysPet();
  const pull = usePull(today.refetch);
  const summary = today.data;
  useFailureAlert(FAILED, today);
  // A summary wins over an error, so the looks stay on the page even when a later fetch has
  // failed. Without one, the retry block shows only while nothing is being fetched; pressing retry
  // brings Loading back.
  return (
    <ScrollView
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
      refreshControl={<Refresh {...pull} />}
    >
      <LabIntroduction />
      {summary ? (
        <Looks summary={summary} />
      ) : today.error && !today.isFetching ? (
        <LoadFailed title={FAILED} error={today.error} onRetry={today.refetch} />
      ) : (
        <Loading />
      )}
    </ScrollView>
  );
}

/**
 * The summary may come without a pet. Then there are samples only, none of them can be chosen, and
 * the formulas get the seed 'guest', as they do for an empty seed.
 */
function Looks({ summary }: { summary: PetSummary }) {
  const { pet } = summary;
  const [filters, setFilters] = useState(noFilters);
  const [most, setMost] = useState(AT_A_TIME);
  // Keeps the look itself and not its id, so the detail stays on it even when a new filter or a
  // reload takes it out of the list.
  const [opened, setOpened] = useState<PetLabVariant>();
  // While one look is being saved, its card is marked and all cards are disabled, so that no
  // second choice starts from the grid.
  const { choosing, choose } = useAppearanceChoice({ failed: '选择失败', done: ['已选择', '外观已更新'] });

  // Built anew on each render, so the objects differ from one render to the next; keys and the
  // search among the candidates go by id.
  const variants = labVariants(pet);
  const passing = variants.filter((variant) => passes(variant, filters));
  // With 200 passing, the grid shows 80, then 160, then 200: slice stops at the end although the
  // limit is 240 by then, and the button goes once both lengths agree.
  const shown = passing.slice(0, most);
  // Takes the first eight in list order, not the eight highest scores, and ignores the filters.
  // Without a pet, quirky samples score 69, 76 or 83; a floor of 72 drops those at 69, and eight
  // of the remaining twelve are shown.
  const best = (style: PetLabVariant['displayStyle'], least = 0) =>
    variants.filter(({ displayStyle, score }) => displayStyle === style && score >= least).slice(0, 8);
  const filter = (next: LabFilters) => {
    // The limit goes back to 80 with each change, else the length reached under the last filters
    // would carry over to the new ones.
    setFilters(next);
    setMost(AT_A_TIME);
  };
  return (
    <>
      <LabCurrentLook summary={summary} />
      <LabFormulas seed={pet?.pet_seed || 'guest'} />
      <LabArchetypes filters={filters} onChange={filter} />
      <LabSampleRow
        title="推荐样本"
        text="这里不再只取最高分，而是强制拉开颜色和动物特征，避免最后上线全长一个样。"
        samples={best('pretty')}
        onOpen={setOpened}
      />
      <LabSampleRow
        title="特色样本"
        text="这些可以保留“丑萌/抽象”的个性，但分数必须过审美护栏，不能像脏、伤、病。"
        samples={best('quirky', 72)}
        onOpen={setOpened}
      />
      <LabSampleRow
        title="风险样本"
        text="这些不是要删除多样性，而是提醒哪些组合容易显脏、显乱或太尖锐。"
        samples={best('risky')}
        onOpen={setOpened}
      />
      <LabAllFilters filters={filters} onChange={filter} />
      <View style={styles.head}>
        <Text strong>{`当前筛选 ${passing.length} 种`}</Text>
        <Text size="sm" tone="textSecondary">{`已展示 ${shown.length}`}</Text>
      </View>
      <View style={styles.grid}>
        {shown.map((variant) => (
          <LabVariantCard
            key={variant.id}
            variant={variant}
            archetype={filters.archetype}
            onOpen={() => setOpened(variant)}
            onChoose={
              pet?.selection_candidates?.some(({ id }) => id === variant.id)
                ? () => choose(variant.id)
                : undefined
            }
            choosing={choosing === variant.id}
            disabled={choosing !== undefined}
          />
        ))}
      </View>
      {shown.length < passing.length ? (
        <AppButton
          label={`继续加载 ${AT_A_TIME} 个`}
          variant="secondary"
          onPress={() => setMost(most + AT_A_TIME)}
        />
      ) : null}
      <LabDetail variant={opened} archetype={filters.archetype} onClose={() => setOpened(undefined)} />
    </>
  );
}

/**
 * The grid sets a gap between rows only; across, space-between shares out whatever width the cards
 * leave.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, gap: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.md },
});
