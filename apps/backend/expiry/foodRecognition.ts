import { createHash } from 'node:crypto';
import type { ExpiryRecognitionItem, FoodExpiryRoutes } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { readCount } from '../analysis/countInWords';
import { pictureContent } from '../analysis/pictureContent';
import { recogniseAtOnce } from '../analysis/plannedOutcome';
import { toldIn } from '../food/foodsInText';
import { allFoods, type Food } from '../food/foodTable';
import { ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { foodsAtHome, keepingOf } from './keeping';

type Body = FoodExpiryRoutes['POST /api/expiry/recognize']['body'];

const MOST_PICTURES = 5;

/** What lies on the pictures or is named in the note, each food once. */
export function recogniseFood(context: PersonalContext, body: Unchecked<Body>) {
  const pictures = list(body.image_urls, (address) => ownPicture(context, address));
  if (!pictures.length) throw refuse(400, '请先选择食物图片');
  if (pictures.length > MOST_PICTURES) throw refuse(400, `一次最多识别 ${MOST_PICTURES} 张食物图片`);
  const words =
    optional(body.additional_context, (value) => text(value, '补充说明最多 1000 个字', 1000)) ?? '';
  return recogniseAtOnce(context, 'food_expiry', () => {
    const found = new Map<Food, ExpiryRecognitionItem>();
    for (const { food, name, said } of foodsInNote(words)) found.set(food, told(food, name, said));
    for (const picture of pictures) {
      for (const [food, item] of seenIn(pictureContent(context, picture), context.today())) {
        if (!found.has(food)) found.set(food, item);
      }
    }
    return { items: [...found.values()] };
  });
}

/** Each with what is said of it: "牛奶，昨天开封；酸奶没开". */
function foodsInNote(words: string) {
  const foods: { food: Food; name: string; said: string }[] = [];
  for (const clause of words.split(/[，,。；;\n]/)) {
    const named = toldIn(clause).mentions.map(({ food, name }) => ({ food, name, said: clause }));
    if (named.length) foods.push(...named);
    else if (foods.length) foods.at(-1)!.said += `，${clause}`;
  }
  return foods;
}

const DAYS_OPENED = 3;

const SPAN = '([\\d一二两三四五六七八九十半]+)\\s*个?(天|日|周|星期|礼拜|月)';
const DAYS_IN: Record<string, number> = { 周: 7, 星期: 7, 礼拜: 7, 月: 30 };
const NAMED_DAYS: [word: string, days: number][] = [
  ['大前天', -3],
  ['前天', -2],
  ['昨', -1],
  ['大后天', 3],
  ['后天', 2],
  ['明', 1],
  ['今', 0],
];

/** "两天", "一周", "后天": how far from today. */
function daysIn(said: string) {
  const [, count, unit = ''] = new RegExp(SPAN).exec(said) ?? [];
  if (count) return Math.round(readCount(count) * (DAYS_IN[unit] ?? 1));
  return NAMED_DAYS.find(([word]) => said.includes(word))?.[1];
}

/** How many days ago a packet was opened; nothing where it is closed. */
function openedAgo(said: string) {
  const opened = /[^,，。；;]*(?:开封|拆封|打开|开了|开的|已开|拆了|拆开|[吃喝用]了)[^,，。；;]*/.exec(
    said,
  )?.[0];
  if (!opened || /[没未][^喝吃用]{0,2}[开拆打]/.test(opened)) return undefined;
  return Math.abs(daysIn(opened) ?? 0);
}

const ENDS =
  /到期|过期|保质期|还有|还剩|还能|再放|之前|以前|[必得]|[要该]吃|[吃喝用]掉|[吃喝用]完|尽快|赶紧|最好|坏/;

/** What the writer knows of its end, or of its age. */
function daysLeft(said: string, usual: number) {
  const clauses = said.split(/[,，。；;\n]/);
  const end = clauses.find((clause) => ENDS.test(clause) && (daysIn(clause) ?? -1) >= 0);
  if (end) return daysIn(end)!;
  const bought = clauses.find((clause) => /买|做|放了/.test(clause) && daysIn(clause) !== undefined);
  return bought ? Math.max(0, usual - Math.abs(daysIn(bought)!)) : undefined;
}

const DAYS_FROZEN = 60;

/** The note says what there is, seldom until when it keeps. */
function told(food: Food, name: string, said: string): ExpiryRecognitionItem {
  const { category, ...usual } = keepingOf(food);
  const isFrozen = /冻/.test(said.replace(name, ''));
  const storage = isFrozen ? 'frozen' : /冰箱|冷藏/.test(said) ? 'refrigerated' : usual.storage;
  const days = isFrozen ? Math.max(usual.days, DAYS_FROZEN) : usual.days;
  const left = daysLeft(said, days);
  const ago = openedAgo(said);
  // What needs no fridge is dry, and keeps as long when it is open.
  const isOpened = ago !== undefined && storage === 'refrigerated';
  const daysOpened = Math.min(days, DAYS_OPENED);
  return {
    food_name: name,
    category,
    storage_type: storage,
    suggested_days: left ?? (isOpened ? Math.max(0, daysOpened - ago) : days),
    expire_date_is_estimated: true,
    recognition_basis:
      left !== undefined
        ? `按补充说明里写的时间估算。`
        : isOpened
          ? `补充说明里写着${name}已开封，开封后按 ${daysOpened} 天估算。`
          : `补充说明里提到了${name}，到期日按通常能放的天数估算。`,
    missing_fields: ['quantity_note', 'expire_date'],
  };
}

/** One to four foods. Nobody looks at the picture: its bytes choose, so that the same one always shows the same. */
function seenIn(picture: Uint8Array | string, today: string) {
  const bytes = createHash('sha256').update('fridge').update(picture).digest();
  const count = 1 + (bytes[0]! % 4);
  return Array.from({ length: count }, (_, index): [Food, ExpiryRecognitionItem] => {
    const [which = 0, sure = 0, dated = 0, counted = 0] = bytes.subarray(1 + index * 4);
    const { id, category, days, storage, quantity } = foodsAtHome[which % foodsAtHome.length]!;
    const food = allFoods().find((known) => known.id === id)!;
    const hasDate = dated % 2 === 0;
    const hasQuantity = counted % 3 > 0;
    const missing_fields = [...(hasQuantity ? [] : ['quantity_note']), ...(hasDate ? [] : ['expire_date'])];
    const item: ExpiryRecognitionItem = {
      food_name: food.name,
      category,
      storage_type: storage,
      source_type: 'ai',
      confidence: (70 + (sure % 29)) / 100,
      ...(hasQuantity && { quantity_note: quantity }),
      ...(hasDate
        ? { expire_date: addDays(today, days) }
        : {
            suggested_days: days,
            expire_date_is_estimated: true,
            recognition_basis: `没有拍到包装上的日期，按${food.name}通常能放的天数估算。`,
          }),
      missing_fields,
    };
    return [food, item];
  });
}
