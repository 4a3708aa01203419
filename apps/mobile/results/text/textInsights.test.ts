/*
 * Checks which texts a told meal yields, and in what order.
 */
import { textInsights } from './textInsights';

const task = { id: 't1', task_type: 'food_text', status: 'done' as const };
/**
 * Entries without text fall out here, so a task with nothing told gives an empty list.
 */
const told = (fields: object) => textInsights({ ...task, ...fields }).flatMap(({ text }) => text ?? []);

test.each([
  [{}, []],
  [{ text_input: '%E7%B1%B3%E9%A5%AD', payload: { text: '面' } }, ['米饭']],
  [{ text_input: '100% 果汁' }, ['100% 果汁']],
  [{ text_input: '米饭', result: { description: ' 一碗米饭 ' } }, ['一碗米饭']],
  [{ payload: { original_text: '粥', food_amount: '半碗' } }, ['粥', '补充说明：半碗']],
])('of %j is shown %j', (fields, texts) => {
  expect(told(fields)).toEqual(texts);
});
