/*
 * Shows one risk card in full in a sheet: score, band, summary, grounds, smallest useful action
 * and expected gain. Whether the sheet is open depends on card, while its content comes from the
 * value that useLast returns for it. The sheet changes nothing itself; refreshing and closing are
 * left to the callbacks.
 */
import type { HealthRiskCard } from '@velmora/client';
import { normalizeNumber, toWhole } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { AiBadge } from '../AiBadge';
import { BandBadge } from './BandBadge';
import { DirectionDisc } from './DirectionDisc';
import { scoreOf } from './scores';

interface RiskDetailSheetProps {
  /** The sheet is open as long as there is one. */
  card: HealthRiskCard | undefined;
  /**
   * Puts the refresh button into its busy state.
   */
  refreshing: boolean;
  onRefresh: (card: HealthRiskCard) => void;
  onClose: () => void;
}

export function RiskDetailSheet({ card, refreshing, onRefresh, onClose }: RiskDetailSheetProps) {
  // Content and footer read shown rather than card, as card is already undefined when the sheet
  // starts to close. Before a first card there may be nothing to show, hence the fallback label
  // and the empty body. The refresh button appears just for a custom card that is marked as
  // needing it, and passes on that same card.
  const shown = useLast(card);
  return (
    <Sheet
      visible={card !== undefined}
      label={shown?.title ?? '健康指标'}
      onClose={onClose}
      footer={
        <View style={styles.buttons}>
          {shown?.is_custom && shown.needs_refresh ? (
            <AppButton
              tall
              variant="secondary"
              label="手动更新 AI 卡片"
              spoken="手动更新 AI 关注卡片"
              busy={refreshing}
              onPress={() => onRefresh(shown)}
            />
          ) : null}
          <AppButton tall label="知道了" spoken="关闭健康指标详情" onPress={onClose} />
        </View>
      }
    >
      {shown ? <Details card={shown} /> : null}
    </Sheet>
  );
}

/**
 * Empty texts count as missing here, because the fallbacks use || and not ??. The summary is
 * preferred and the brief stands in for it, the reverse of what a tile does. Custom cards also get
 * the AI badge and a note of caution. The badge is tinted by the card's own tone, though its label
 * follows from the score.
 */
function Details({ card }: { card: HealthRiskCard }) {
  const palette = usePalette();
  return (
    <>
      <View style={styles.title}>
        <DirectionDisc direction={card.key} size={44} />
        <Text size="xl" role="heading" style={styles.name}>
          {card.title}
        </Text>
        {card.is_custom ? <AiBadge /> : null}
      </View>
      <View style={styles.score}>
        <Figure size={60} value={scoreOf(card)} unit="分" />
        <BandBadge score={normalizeNumber(card.score)} tone={card.tone} />
      </View>
      {card.is_custom ? (
        <Text size="xs" tone="textSecondary" style={styles.caution}>
          基于饮食趋势的趋势性参考，不构成医学诊断或治疗建议。
        </Text>
      ) : null}
      <Text>{card.summary || card.brief}</Text>
      <Passage title="判断依据" text={card.basis || '暂无明确依据，继续记录后会更准确。'} />
      <Passage title="最小改善动作" text={card.action || '先从最容易坚持的一餐开始调整。'} />
      <View style={[styles.gain, { backgroundColor: palette.selected }]}>
        <Text size="sm" strong tone="brandText">
          {`预计可提升 ${toWhole(card.delta)} 分`}
        </Text>
      </View>
    </>
  );
}

/**
 * A heading with its text, set off by a line above. The caller fills in any fallback, so text is
 * expected to have content.
 */
function Passage({ title, text }: { title: string; text: string }) {
  const { divider } = usePalette();
  return (
    <View style={[styles.passage, { borderColor: divider }]}>
      <Text size="sm" tone="textSecondary" role="heading">
        {title}
      </Text>
      <Text>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: spacing.md },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  name: { flexShrink: 1 },
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: spacing.lg,
  },
  caution: { marginBottom: spacing.sm },
  passage: {
    marginTop: spacing.lg,
    paddingTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    gap: 2,
  },
  gain: {
    alignSelf: 'flex-start',
    marginTop: spacing.lg,
    paddingHorizontal: 11,
    paddingVertical: 6,
    borderRadius: 16,
  },
});
