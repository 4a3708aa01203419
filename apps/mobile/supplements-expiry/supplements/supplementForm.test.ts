/*
 * Checks the pure functions behind the supplement form: what stops a save, what is sent, how a
 * stored supplement becomes a form and how a recognition is merged in. Many cases start from one
 * filled form that has no problem, so the fields a case changes explain its result.
 */
import {
  blankIngredient,
  componentDraft,
  emptyForm,
  formOf,
  formProblem,
  supplementInput,
  validComponents,
  withRecognised,
  type SupplementForm,
} from './supplementForm';

const taurine = { ...blankIngredient(), name: '牛磺酸', amountText: '0.5', unit: 'g' };
const filled: SupplementForm = { ...emptyForm(), name: '牛磺酸', components: [taurine], checked: true };

// The same bad time passes once the schedule is off, and "0." is no valid amount because Number
// turns it into 0.
test.each<[Partial<SupplementForm>, string | undefined]>([
  [{}, undefined],
  [{ name: ' ' }, '请填写补剂名称'],
  [{ time: '8:00' }, '计划时间格式不正确'],
  [{ time: '24:00' }, '计划时间格式不正确'],
  [{ time: '24:00', scheduled: false }, undefined],
  [{ servings: '0' }, '请填写有效的服用份数'],
  [{ servings: '' }, '请填写有效的服用份数'],
  [{ servings: '100.5' }, '请填写有效的服用份数'],
  [{ servings: '0.5' }, undefined],
  [{ components: [{ ...taurine, amountText: '0.' }] }, '请至少填写一项有效成分'],
  [{ checked: false }, '请先核对标签成分'],
])('with %o it says "%s"', (fields, title) => {
  expect(formProblem({ ...filled, ...fields })?.title).toBe(title);
});

test('an ingredient is sent as a number under a code, with what else it carried', () => {
  // The blank draft has an empty code, so the code is made from the name. source is a field the
  // form doesn't edit and must come through unchanged.
  const fish = { ...taurine, name: ' Omega-3 / DHA ', amountText: '2.50', source: 'label' };
  expect(validComponents([fish, blankIngredient()])).toEqual([
    {
      code: 'omega_3_dha',
      name: 'Omega-3 / DHA',
      category: 'functional',
      amount: 2.5,
      unit: 'g',
      source: 'label',
    },
  ]);
});

test('a stored supplement comes back as it was, its picture included', () => {
  const form = formOf({
    id: 's1',
    name: '钙',
    image_url: '/uploads/a.jpg',
    default_servings: 0,
    components: [],
  });
  // Servings of 0 fall back to 1, and an empty component list still gives one row to type in.
  expect(form).toMatchObject({ servings: '1', servingLabel: '1份', scheduled: false, checked: false });
  expect(form.photos).toEqual([{ uri: '/uploads/a.jpg', url: '/uploads/a.jpg' }]);
  expect(form.components).toHaveLength(1);
  expect(supplementInput(form, ['/uploads/a.jpg'])).toMatchObject({
    image_url: '/uploads/a.jpg',
    schedule_time: null,
  });
});

test('a recognition fills what is as it was when it began, and wants everything checked again', () => {
  const found = { name: '鱼油', brand: '', serving_label: '2粒', components: [{ name: 'EPA', amount: 180 }] };
  // The name differs from the form at the start, so the recognised name is dropped; the empty
  // brand is ignored as well.
  const typed = { ...filled, name: '我的鱼油' };
  expect(withRecognised(typed, filled, found)).toMatchObject({
    name: '我的鱼油',
    brand: '',
    servingLabel: '2粒',
    components: [{ name: 'EPA', amountText: '180' }],
    checked: false,
  });
  const added = { ...filled, components: [...filled.components, componentDraft({ name: 'DHA' })] };
  // toBe compares the array itself: after a row was added, the person's own list must survive, not
  // a copy of it.
  expect(withRecognised(added, filled, found).components).toBe(added.components);
  expect(withRecognised(filled, filled, { ...found, components: [] }).components).toBe(filled.components);
});
