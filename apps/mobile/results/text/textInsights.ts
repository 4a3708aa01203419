/*
 * Turns a text analysis into a list of insights, with what the person told first and the remarks
 * of the analysis after it. An insight with nothing to say stays in the list without text.
 */
import type { AnalysisTask } from '@velmora/client';
import type { Insight } from '../InsightCard';
import { textIn } from '../resultModel';

/** Some of what people typed was stored as it stood in an address. */
function readableText(value: unknown) {
  const text = textIn(value);
  try {
    return text && decodeURIComponent(text);
  } catch {
    // A bare percent sign makes decoding throw, so 100% 果汁 comes back as it was typed.
    return text;
  }
}

export function textInsights({ result = {}, text_input, payload = {} }: AnalysisTask): Insight[] {
  // The first field that isn't null or undefined wins: 米饭 in text_input hides 面 in payload.text.
  const told = text_input ?? payload.text_input ?? payload.text ?? payload.original_text;
  const note = readableText(payload.additionalContext ?? payload.additional_context ?? payload.food_amount);
  return [
    { icon: 'book-open', text: textIn(result.description) ?? readableText(told), tone: 'protein' },
    { icon: 'pencil', text: note && `补充说明：${note}`, tone: 'protein' },
    { icon: 'check', text: textIn(result.insight), tone: 'brandText' },
    { icon: 'sparkle', label: '营养比例', text: textIn(result.pfc_ratio_comment), tone: 'fat' },
    { icon: 'coffee', label: '吸收与利用', text: textIn(result.absorption_notes), tone: 'sleep' },
    { icon: 'coffee', label: '情境建议', text: textIn(result.context_advice), tone: 'protein' },
  ];
}
