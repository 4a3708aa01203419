/*
 * Checks that the town's foods alone are enough to suggest meals to somebody who eats no meat or
 * no animal products. Only that part is filled in, and the person asking is not the demo account.
 */
import { TestBackend } from '../testing/testBackend';
import { fillDemoData } from './demoData';
import { townFoods } from './townFoods';

test.each([['vegetarian'], ['vegan']])('somebody %s finds lunch and dinner in the library', async (diet) => {
  const backend = new TestBackend();
  fillDemoData(backend.services, { phone: '13800000001', password: 'correct horse' }, [townFoods]);
  const me = await backend.person('13800000002');
  await me.updateHealthProfile({ diet_preference: [diet] });
  for (const meal_type of ['lunch', 'dinner'] as const) {
    const { recommendations = [] } = await me.previewMeals({ meal_type });
    expect(recommendations.length).toBeGreaterThan(1);
    // Keeps a mere snack from passing as lunch or dinner.
    for (const { calories } of recommendations) expect(calories).toBeGreaterThan(300);
  }
  await backend.remove();
});
