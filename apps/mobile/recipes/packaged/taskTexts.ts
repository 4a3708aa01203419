/*
 * Turns the raw fields of recognition tasks and recognised products into what the screens show.
 * The status words go through fixed tables, while the other functions pick among optional fields
 * and fall back step by step to a placeholder or an empty string. Nothing here keeps state or
 * calls the service.
 */
import type { ExtractedPackagedProduct, PackagedProductExtractTask } from '@velmora/client';
import { numberIn, toTenth } from '@velmora/domain';
import { hasFailed } from '@velmora/domain/hasFailed';
import { userFacingMessage } from '../../shared/errorTexts';
import type { BadgeTone } from '../../shared/views/Badge';

type Task = PackagedProductExtractTask;

export const UNREADABLE_PACKAGE = '识别失败，请换一张更清晰的包装图或营养成分表后重新上传。';

const STATES = new Map([
  ['pending', '等待中'],
  ['queued', '排队中'],
  ['processing', '处理'],
  ['running', '处理'],
  ['done', '已完成'],
  ['failed', '失败'],
  ['cancelled', '已取消'],
  ['timed_out', '已超时'],
  ['violated', '未通过'],
]);
const TYPES = new Map([
  ['food_image', '图片识别'],
  ['food', '图片识别'],
  ['food_text', '文字识别'],
  ['packaged_food', '包装食品识别'],
  ['packaged_product_extract', '包装食品识别'],
  ['packaged_nutrition_label', '营养成分表识别'],
  ['nutrition_label', '营养成分表识别'],
  ['exercise_image', '运动截图识别'],
]);
const INTAKES = new Map([
  ['ingested', '已入库'],
  ['blocked', '需要补充'],
  ['duplicate', '已有同款'],
  ['skipped', '未入库'],
]);
const ACTIONS = new Map([
  ['inserted', '新建商品'],
  ['updated', '更新商品'],
  ['skipped', '未写入'],
  ['merged', '合并更新'],
  ['duplicate', '已有同款'],
]);
const CONVERSIONS = new Map([
  ['converted', '已换算'],
  ['pending', '待换算'],
  ['failed', '换算失败'],
  ['skipped', '无需换算'],
]);

/** A word that isn't known shows as it came. */
const textIn = (texts: Map<string, string>) => (word?: string) => texts.get(word ?? '') ?? (word || '--');
/**
 * These five share one lookup and differ only in their table. A missing or empty word gives '--',
 * and a new status from the service appears untranslated instead of breaking the screen.
 */
export const stateText = textIn(STATES);
export const typeText = textIn(TYPES);
export const intakeText = textIn(INTAKES);
export const actionText = textIn(ACTIONS);
export const conversionText = textIn(CONVERSIONS);

export function stateTone({ status }: Task): BadgeTone {
  // Failure is tested first. Whatever is neither failed nor done, an unknown status included,
  // counts as still under way and is amber.
  if (hasFailed(status)) return 'red';
  return status === 'done' ? 'green' : 'amber';
}

/** Each once, in the order in which the task names them. */
export function picturesOf({ image_paths, image_url, packaged_product }: Task) {
  // The Set keeps the first occurrence, so the task's own photos stay ahead of those named by the
  // product. Trimming has to come before it, or ' b' and 'b' would both remain.
  const all = [...(image_paths ?? []), image_url, ...(packaged_product?.source_image_urls ?? [])];
  return [
    ...new Set(all.map((address) => address?.trim()).filter((address) => address !== undefined)),
  ].filter(Boolean);
}

export const linkedProduct = (product?: ExtractedPackagedProduct) =>
  (product?.packaged_food_id || product?.auto_ingest_result?.packaged_food_id || '').trim();

/** What is read of a product may need a look before it is used. */
export function verdictOn(product: ExtractedPackagedProduct, error?: string) {
  // A product without an intake result has neither status nor reason, and so ends in the second
  // verdict without a warning.
  const { status, reason } = product.auto_ingest_result ?? {};
  if (status === 'ingested') {
    return { title: '已入库包装食品库', text: '系统已经自动关联包装食品库。', warns: false };
  }
  // Any intake result other than 'ingested' warns, 'duplicate' and 'skipped' included.
  return {
    title: '识别结果需要核对',
    text: reason || userFacingMessage(error, '请核对字段后保存。'),
    warns: Boolean(product.auto_ingest_result),
  };
}

/** To one decimal; nothing and 0 are as good as unknown. */
export function amountShown(value: unknown) {
  const amount = numberIn(value);
  return amount ? String(toTenth(amount)) : '--';
}

export function confidenceText({ extract_confidence: share }: ExtractedPackagedProduct) {
  // The share is a fraction of 1, so 0.876 becomes 88%.
  return share && share > 0 ? `${Math.round(share * 100)}%` : '--';
}
