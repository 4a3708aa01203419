/*
 * Turns the texts of an analysis into five insight cards in a fixed order. The first has a
 * fallback text; the others keep their place with an undefined text when the result has none.
 */
import type { AnalysisResult } from '@velmora/client';
import type { Insight } from './InsightCard';
import { textIn } from './resultModel';

export const photoInsights = (result: AnalysisResult = {}): Insight[] => [
  { icon: 'book-open', text: textIn(result.description) ?? '食物分析已完成', tone: 'textSecondary' },
  { icon: 'check', label: '饮食比例建议', text: textIn(result.insight), tone: 'brandText' },
  { icon: 'sparkle', label: '营养比例', text: textIn(result.pfc_ratio_comment), tone: 'carbs' },
  { icon: 'coffee', label: '吸收与利用', text: textIn(result.absorption_notes), tone: 'protein' },
  { icon: 'sun-horizon', label: '情境建议', text: textIn(result.context_advice), tone: 'textSecondary' },
];
