/*
 * Shows the campus part of a food's detail page: the ticket with place and price, a line on
 * supply, version and verification, and the actions. Photo adding is driven by the contribution
 * passed in, whose dialog is opened elsewhere, while the revision history is owned here.
 * Correcting opens the share form in campus mode with the id of the dish. A note on the nutrition
 * analysis closes the block when there is something to tell.
 */
import { useNavigation } from '@react-navigation/native';
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Chip } from '../../shared/views/Chip';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { DishRevisions } from '../campus/DishRevisions';
import { useDishRevisions } from '../campus/useDishRevisions';
import type { PhotoContribution } from '../campus/usePhotoContribution';
import { publicFoodAnalysis, type FoodAnalysis } from '../publicFoodModel';
import { dateText } from './dateText';
import { supplyText } from './dishSupply';
import { DishTicket } from './DishTicket';

/**
 * A finished analysis has no entry and so shows no note.
 */
const analysisNotes: Partial<Record<FoodAnalysis, string>> = {
  running: '营养信息正在精确分析，完成后自动更新。',
  unknown: '营养信息待更新，暂不建议一键记录。',
  failed: '营养分析失败，可通过纠错入口反馈。',
};

interface CampusSummaryProps {
  food: PublicFoodItem;
  /**
   * Passed in rather than created here, so that whoever shows the photo dialog shares the same
   * asking and uploading state.
   */
  contribution: PhotoContribution;
}

/** Where a canteen dish is served, for how much, and how well that is known. */
export function CampusSummary({ food, contribution }: CampusSummaryProps) {
  const palette = usePalette();
  const navigation = useNavigation();
  // Calling this costs no request while the history stays closed.
  const history = useDishRevisions(food.id);
  const analysis = publicFoodAnalysis(food);
  // Every other status, a missing one included, gets the info icon and the grey tone; the wording
  // comes from supplyText.
  const available = food.availability_status === 'available';
  // A missing or zero content_version reads as v1. The photo chip disappears once no room is left.
  // The number of revisions is known only after a first load, so the history chip starts as '更新记录'
  // and reads, say, '更新记录 · 3' after it was opened and closed again.
  return (
    <View style={styles.block}>
      <DishTicket food={food} />
      <View style={styles.state}>
        <View style={styles.supply}>
          <Icon
            name={available ? 'check-circle' : 'info'}
            size={16}
            color={available ? palette.brandText : palette.textSecondary}
          />
          <Text size="sm" tone={available ? 'brandText' : 'textSecondary'}>
            {supplyText(food)}
          </Text>
        </View>
        <Text size="sm" tone="textSecondary">{`当前版本 v${food.content_version || 1}`}</Text>
        {food.last_verified_at ? (
          <Text size="sm" tone="textSecondary">{`核实于 ${dateText(food.last_verified_at)}`}</Text>
        ) : null}
      </View>
      <View style={styles.actions}>
        {contribution.room > 0 ? (
          <Chip
            grow
            label="追加实拍"
            spoken={`追加实拍，还可添加 ${contribution.room} 张`}
            icon={<Icon name="camera" size={16} color={palette.text} />}
            busy={contribution.uploading}
            onPress={contribution.ask}
          />
        ) : null}
        <Chip
          grow
          label="修正资料"
          spoken="修正校园菜品资料"
          icon={<Icon name="note-pencil" size={16} color={palette.text} />}
          onPress={() => navigation.navigate('PublicFoodShare', { editId: food.id, mode: 'campus' })}
        />
        <Chip
          grow
          label={history.open ? '收起记录' : `更新记录${history.total ? ` · ${history.total}` : ''}`}
          spoken={history.open ? '收起更新记录' : '查看更新记录'}
          icon={<Icon name="history" size={16} color={palette.text} />}
          expanded={history.open}
          onPress={history.toggle}
        />
      </View>
      {history.open ? <DishRevisions history={history} /> : null}
      {analysisNotes[analysis] ? (
        <Text size="sm" tone={analysis === 'failed' ? 'over' : 'textSecondary'}>
          {analysisNotes[analysis]}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The state line wraps on narrow screens, while the chips share one row and grow to fill it.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.md },
  state: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md, rowGap: 2 },
  supply: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  actions: { flexDirection: 'row', gap: spacing.sm },
});
