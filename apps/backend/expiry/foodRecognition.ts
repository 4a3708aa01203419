/*
 * Answers which foods a person has at home, from up to five pictures and an optional note.
 * `recogniseFood` checks the input, then merges what `foodInNote` reads with what `seenIn` derives
 * from a hash of each picture. Results are gathered in a map by food, so two pictures with the
 * same food give one item.
 */
import { createHash } from 'node:crypto';
import type { ExpiryRecognitionItem, FoodExpiryRoutes } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { pictureContent } from '../analysis/pictureContent';
import { recogniseAtOnce } from '../analysis/plannedOutcome';
import { allFoods, type Food } from '../food/foodTable';
import { ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { foodInNote } from './foodInNote';
import { foodsAtHome } from './keeping';

type Body = FoodExpiryRoutes['POST /api/expiry/recognize']['body'];

const MOST_PICTURES = 5;

/** What lies on the pictures or is named in the note, each food once. */
export function recogniseFood(context: PersonalContext, body: Unchecked<Body>) {
  const pictures = list(body.image_urls, (address) => ownPicture(context, address));
  if (!pictures.length) throw refuse(400, '请先选择食物图片');
  if (pictures.length > MOST_PICTURES) throw refuse(400, `一次最多识别 ${MOST_PICTURES} 张食物图片`);
  const words =
    optional(body.additional_context, (value) => text(value, '补充说明最多 1000 个字', 1000)) ?? '';
  // The checks stand before this call, so bad input is refused even where a planned result
  // replaces the work below.
  return recogniseAtOnce(context, 'food_expiry', () => {
    const found = new Map<Food, ExpiryRecognitionItem>();
    // The note goes in first and wins over the pictures, and an earlier picture wins over a later
    // one. The keys are compared as objects, so both sources must hand out the same `Food` object
    // for a food.
    for (const [food, item] of foodInNote(words, context.today())) found.set(food, item);
    for (const picture of pictures) {
      for (const [food, item] of seenIn(pictureContent(context, picture), context.today())) {
        if (!found.has(food)) found.set(food, item);
      }
    }
    return { items: [...found.values()] };
  });
}

/** One to four foods. Nobody looks at the picture: its bytes choose, so that the same one always shows the same. */
function seenIn(picture: Uint8Array | string, today: string) {
  const bytes = createHash('sha256').update('fridge').update(picture).digest();
  const count = 1 + (bytes[0]! % 4);
  return Array.from({ length: count }, (_, index): [Food, ExpiryRecognitionItem] => {
    // Every food takes four bytes of its own after the first: 1 to 4, then 5 to 8. Four foods end
    // at byte 16, well within the 32 of the digest.
    const [which = 0, sure = 0, dated = 0, counted = 0] = bytes.subarray(1 + index * 4);
    const { id, category, days, storage, quantity } = foodsAtHome[which % foodsAtHome.length]!;
    // Each id in `foodsAtHome` has to exist in the food table, or reading the name below throws.
    const food = allFoods().find((known) => known.id === id)!;
    const hasDate = dated % 2 === 0;
    const hasQuantity = counted % 3 > 0;
    const missing_fields = [...(hasQuantity ? [] : ['quantity_note']), ...(hasDate ? [] : ['expire_date'])];
    // Confidence runs from 0.70 to 0.98, as the remainder is at most 28. An item has either a date
    // or suggested days marked as an estimate, and `missing_fields` names what is left to fill in.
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
