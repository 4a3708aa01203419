/*
 * Shows the day's micronutrients on the home screen as a grid of cards, followed by a warning
 * about duplicate components and two panels of supplement totals. `micronutrientAmounts` turns the
 * day's figures and the user's hidden keys into one list, which feeds the count, the grid and the
 * source sheet alike. A tap on a card that supplements add to stores its key in `opened`, and the
 * sheet looks the amount up again by that key.
 */
import type { HomeDashboard } from '@velmora/client';
import type { MicronutrientKey } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSpoken } from '../../shared/device/useSpoken';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { colors, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { CardSection } from '../CardSection';
import { useHiddenMicronutrients } from './hiddenMicronutrients';
import { MicronutrientCard } from './MicronutrientCard';
import { micronutrientAmounts } from './micronutrientsModel';
import { MicronutrientSources } from './MicronutrientSources';
import { sourceColors } from './sourceColors';
import { SupplementTotalsPanel } from './SupplementTotalsPanel';

/**
 * Sets both where the list is cut into rows and how many blanks fill the last one, so the two
 * can't drift apart.
 */
const COLUMNS = 4;

interface HomeMicrosSectionProps {
  /**
   * Undefined until there is a day to show; the supplement parts then stay away.
   */
  day?: HomeDashboard;
  /**
   * Selects whose hidden nutrients apply. When empty, a section without amounts says 登录后 instead
   * of 待记录.
   */
  userId: string;
  onManage: () => void;
}

export default function HomeMicrosSection({ day, userId, onManage }: HomeMicrosSectionProps) {
  const palette = usePalette();
  const { hidden } = useHiddenMicronutrients(userId);
  // Holds the key, not the amount, so an open sheet follows new figures when `day` changes. If the
  // nutrient drops out of the list, the lookup finds nothing and the sheet closes.
  const [opened, setOpened] = useState<MicronutrientKey>();
  const amounts = micronutrientAmounts(day?.intakeData.micros, hidden);
  // Ten amounts give three rows of 4, 4 and 2, and the last is filled up with two empty cells so
  // that its cards keep the width of the others. No amounts give no rows, so `row[0]` exists
  // wherever it is read.
  const rows = Array.from({ length: Math.ceil(amounts.length / COLUMNS) }, (_, row) =>
    amounts.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );
  // The empty object lets the three lists come out undefined while there is no day or summary,
  // which the warning and the panels take as nothing to show.
  const { duplicate_components, additional_nutrients, functional_components } = day?.supplementSummary ?? {};

  return (
    <CardSection>
      <View style={styles.head}>
        <Text strong role="heading">
          微量营养
        </Text>
        <View style={[styles.count, { backgroundColor: palette.soft }]}>
          <Text size="xs" tone="textSecondary">
            {amounts.length ? `${amounts.length}项` : userId ? '待记录' : '登录后'}
          </Text>
        </View>
        <Touchable label="管理首页微量营养" onPress={onManage} style={styles.manage}>
          <Text size="sm" tone="textSecondary">
            管理
          </Text>
        </Touchable>
      </View>
      {amounts.length ? (
        <View accessible aria-label="进度条颜色：绿色代表食物，蓝色代表补剂" style={styles.legend}>
          <LegendEntry name="食物" color={sourceColors.food} />
          <LegendEntry name="补剂" color={sourceColors.supplement} />
        </View>
      ) : (
        <Text size="sm" tone="textSecondary">
          已隐藏全部微量元素，点击“管理”可添加回来
        </Text>
      )}
      <View style={styles.grid}>
        {rows.map((row) => (
          <View key={row[0]!.key} style={styles.row}>
            {row.map((amount) => (
              <MicronutrientCard
                key={amount.key}
                amount={amount}
                onOpenSources={() => setOpened(amount.key)}
              />
            ))}
            {Array.from({ length: COLUMNS - row.length }, (_, empty) => (
              <View key={empty} style={styles.empty} />
            ))}
          </View>
        ))}
      </View>
      {duplicate_components?.length ? <DuplicateWarning names={duplicate_components} /> : null}
      <SupplementTotalsPanel
        title="其他标签营养素"
        note="已记录，暂未配置参考目标"
        items={additional_nutrients}
        testID="home-micros-additional-nutrients"
      />
      <SupplementTotalsPanel
        title="功能成分"
        note="按实际摄入记录，不计入营养达标率"
        items={functional_components}
        testID="home-micros-functional-components"
      />
      <MicronutrientSources
        amount={amounts.find(({ key }) => key === opened)}
        onClose={() => setOpened(undefined)}
      />
    </CardSection>
  );
}

/**
 * The row around the entries is one accessible element with its own label, so a screen reader gets
 * the meaning of the colours in one sentence.
 */
function LegendEntry({ name, color }: { name: string; color: string }) {
  return (
    <View style={styles.entry}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text size="xs" tone="textSecondary">
        {name}
      </Text>
    </View>
  );
}

/**
 * Mounted only for a list with names in it, so `useSpoken` is never handed a warning without a
 * component. Two names such as 锌 and 铁 are joined to 锌、铁 for both the spoken and the written text.
 */
function DuplicateWarning({ names }: { names: string[] }) {
  const palette = usePalette();
  const found = names.join('、');
  useSpoken(`发现重复成分：${found}`);
  return (
    <View
      role="status"
      testID="home-micros-duplicate-warning"
      style={[styles.warning, { backgroundColor: palette.warm }]}
    >
      <Icon name="warning" size={18} color={colors.orange} />
      <View style={styles.words}>
        <Text size="sm" strong>
          发现重复成分
        </Text>
        <Text size="xs" tone="textSecondary">{`${found}。请核对补剂柜中的标签与计划。`}</Text>
      </View>
    </View>
  );
}

/**
 * The button in `head` is 44 high to be easy to hit. The negative margins take 20 of that back,
 * which leaves the row 24 in the layout, as high as the count beside the title.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginVertical: -10 },
  count: { height: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
  manage: { height: 44, marginLeft: 'auto', paddingLeft: spacing.lg, justifyContent: 'center' },
  legend: { flexDirection: 'row', gap: spacing.md, marginTop: 2 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  grid: { marginTop: spacing.sm, gap: 6 },
  row: { flexDirection: 'row', gap: 6 },
  // As wide as a card, whose padding counts too.
  empty: { flex: 1, padding: 8 },
  warning: {
    marginTop: spacing.md,
    padding: spacing.md,
    borderRadius: radius.md,
    flexDirection: 'row',
    gap: 10,
  },
  words: { flex: 1 },
});
