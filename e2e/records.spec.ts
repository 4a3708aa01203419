/*
 * Checks the day's list, the record page and its edit sheet against meals with known numbers. A
 * test saves a meal through the client, usually opens the list from the home page, changes
 * something there and compares the page with what the backend then holds. The same client also
 * plays the other device, changing or deleting a record while the page still shows its earlier
 * state. Faults laid on single operations delay or fail an answer at a chosen moment, so they are
 * set after the page has loaded what it needs.
 */
import type { Page } from '@playwright/test';
import type { FoodRecordItemPayload, MealType, VelmoraApiClient } from '@velmora/client';
import { apiPerson } from './apiPerson';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, dialog, shown, shownText } from './locators';

const ONE_RECORD = 'GET /api/food-record/{recordId}';
const UPDATE = 'PUT /api/food-record/{recordId}';

/**
 * With a ratio of 100 the intake equals the weight, and the energy is that of the whole portion:
 * half of the rice counts 116 of its 232 kcal. Vitamin C is there to show that an edit doesn't
 * drop a nutrient.
 */
const food = (name: string, weight: number, calories: number): FoodRecordItemPayload => ({
  name,
  weight,
  ratio: 100,
  intake: weight,
  nutrients: { calories, protein: 10, carbs: 20, fat: 5, vitaminCMg: 8 },
});
const rice = food('米饭', 200, 232);
const egg = food('鸡蛋', 50, 72);
const soup = food('番茄汤', 300, 60);

/**
 * The totals are sent as zero, yet rice, egg and soup are expected to show 364 kcal, so the sums
 * have to come from the items.
 */
const eat = (
  me: VelmoraApiClient,
  meal_type: MealType,
  items: FoodRecordItemPayload[],
  image_path?: string,
) =>
  me.saveFoodRecord({
    meal_type,
    items,
    image_path,
    date: today,
    entry_type: 'food_library',
    description: items.map(({ name }) => name).join('、'),
    total_calories: 0,
    total_protein: 0,
    total_carbs: 0,
    total_fat: 0,
    total_weight_grams: 0,
  });

const openRecord = (page: Page, id: string) => page.goto(`/share/food-record/${id}`);

test('today tells what the home tells, meal by meal', async ({ page, signIn, shot }) => {
  const me = await signIn();
  // Soon after midnight the demo account hasn't eaten yet.
  await eat(me, 'lunch', [rice, egg], '/pictures/rice.webp');
  const { records = [] } = await me.getFoodRecordList(today);
  const { intakeData } = await me.getHomeDashboard(today);
  await page.goto('/');
  // The home shows whole numbers while the day's list keeps one decimal: 1234.56 reads 1235 here
  // and 1234.6 in the summary below.
  const eaten = `${Math.round(intakeData.current)}/${Math.round(intakeData.target)}`;
  await expect(shownText(page, eaten)).toBeVisible();

  await button(page, '查看全部').tap();
  const summary = page.getByLabel(/^总摄入 .* 千卡/);
  await expect(summary).toHaveAccessibleName(
    `总摄入 ${Math.round(intakeData.current * 10) / 10} 千卡，目标 ${intakeData.target} 千卡，记录 ${records.length} 条`,
  );
  const times = await button(page, /，\d\d:\d\d，查看记录详情$/).evaluateAll((cards) =>
    cards.map((card) => /\d\d:\d\d/.exec(card.getAttribute('aria-label')!)![0]),
  );
  // Characters 11 to 15 of the record time are hours and minutes, the part the cards show.
  expect(times).toEqual(records.map(({ record_time }) => record_time.slice(11, 16)));
  // The copy matters because sort works in place; without it the array would be compared with
  // itself. Times with two-digit hours sort correctly as text.
  expect(times).toEqual([...times].sort());
  for (const { name } of records.flatMap(({ items = [] }) => items)) {
    await expect(shownText(page, name!).first()).toBeVisible();
  }
  await shot('records-day');

  await button(page, /^预览.*餐食照片/)
    .first()
    .tap();
  await expect(page.getByRole('dialog').getByText('1/1')).toBeVisible();
  // Going back must close the preview and stay on the day, which is why the summary is checked
  // again.
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(summary).toBeVisible();
});

test('two foods go one right after the other, then the meal, and the home follows', async ({
  page,
  backend,
  signUp,
}) => {
  const me = await signUp();
  await eat(me, 'lunch', [rice, egg, soup]);
  await page.goto('/');
  await button(page, '查看全部').tap();
  const summary = page.getByLabel(/^总摄入/);
  // 232 for the rice, 72 for the egg and 60 for the soup.
  await expect(summary).toHaveAccessibleName(/^总摄入 364 千卡/);

  // The list's own reload comes late and must not bring back what has gone.
  await backend.dev('POST /dev/faults', { operation: 'GET /api/food-record/list', delay_ms: 700 });
  await button(page, '删除食物米饭').tap();
  await answer(page, '删除食物', '删除');
  // The egg takes its place.
  await expect(shownText(page, '米饭')).toBeHidden();
  await button(page, '删除食物鸡蛋').tap();
  await answer(page, '删除食物', '删除');
  await expect(summary).toHaveAccessibleName(/^总摄入 60 千卡/);
  // Longer than the 700 ms delay, so the late reload has had time to arrive. Without this pause
  // the two checks below could pass before it does any harm.
  await page.waitForTimeout(900);
  await expect(shownText(page, '米饭')).toBeHidden();
  await expect(shownText(page, '鸡蛋')).toBeHidden();
  const [left] = (await me.getFoodRecordList(today)).records!;
  // The description still names all three foods, since deleting a food leaves that text alone,
  // while the energy follows what is left.
  expect(left).toMatchObject({ meal_type: 'lunch', description: '米饭、鸡蛋、番茄汤', total_calories: 60 });
  expect(left!.items).toMatchObject([{ name: '番茄汤', nutrients: { vitaminCMg: 8 } }]);

  await button(page, '删除食物番茄汤').tap();
  // Removing the last food asks a different question, because the whole record goes with it and
  // the day becomes empty.
  await answer(page, '最后一个食物', '删除');
  await expect(shownText(page, '这一天还没有饮食记录')).toBeVisible();
  await button(page, '返回').tap();
  await expect(shownText(page, '暂无今日餐食')).toBeVisible();
});

test('a deletion that fails leaves everything as it was', async ({ page, signUp, fail }) => {
  const me = await signUp();
  await eat(me, 'lunch', [rice, egg]);
  await page.goto('/');
  await button(page, '查看全部').tap();
  // The delay keeps the deletion under way long enough to see the other button disabled. Failing
  // without end means that a repeated request can't rescue it.
  await fail(UPDATE, { delay_ms: 600, times: Infinity });
  await button(page, '删除食物米饭').tap();
  await answer(page, '删除食物', '删除');
  // One at a time.
  await expect(button(page, '删除食物鸡蛋')).toBeDisabled();
  await expect(dialog(page, '删除失败')).toContainText('服务暂时不可用，请稍后重试');
  await answer(page, '删除失败');
  await expect(shownText(page, '米饭')).toBeVisible();
  await expect(button(page, '删除食物鸡蛋')).toBeEnabled();
});

test('what another device has deleted leaves the list when one tries to delete it here', async ({
  page,
  signUp,
  expectErrors,
}) => {
  expectErrors(/status of 404/);
  const me = await signUp();
  const { id } = await eat(me, 'lunch', [rice, egg]);
  await page.goto('/');
  await button(page, '查看全部').tap();
  // The list must have loaded the meal before it is deleted elsewhere, or there would be no button
  // left to tap.
  await expect(shownText(page, '米饭')).toBeVisible();
  await me.deleteFoodRecord(id);
  await button(page, '删除食物米饭').tap();
  await answer(page, '删除食物', '删除');
  await expect(dialog(page, '删除失败')).toContainText('这条饮食记录不存在或已被删除');
  await answer(page, '删除失败');
  await expect(shownText(page, '这一天还没有饮食记录')).toBeVisible();
});

test('what another device has changed in a meal outlives a change here', async ({ page, signUp }) => {
  const me = await signUp();
  const { id } = await eat(me, 'lunch', [rice, egg, soup]);
  const foods = async () =>
    (await me.getFoodRecordById(id)).record.items!.map(({ name, weight }) => `${name} ${weight}`);
  await page.goto('/');
  await button(page, '查看全部').tap();
  await expect(shownText(page, '米饭')).toBeVisible();
  // The other device puts the egg first and halves the soup while the page still shows the old
  // order. Deleting by position would now remove the egg, and writing back the page's own copy
  // would restore 300 g of soup.
  await me.updateFoodRecord(id, { items: [egg, rice, { ...soup, weight: 150 }] });
  await button(page, '删除食物米饭').tap();
  await answer(page, '删除食物', '删除');
  await expect(shownText(page, '米饭')).toBeHidden();
  expect(await foods()).toEqual(['鸡蛋 50', '番茄汤 150']);

  await button(page, /^午餐，.*查看记录详情$/).tap();
  await button(page, '修改这条饮食记录').tap();
  // Changed again while the sheet is open, with the soup at 200 g and the rice back. Saving must
  // apply just the egg's new weight to this newer state, as the expected list shows.
  await me.updateFoodRecord(id, { items: [egg, { ...soup, weight: 200 }, rice] });
  await page.getByRole('dialog').getByLabel('估算重量 g').first().fill('60');
  await button(page, '保存记录修改').tap();
  await answer(page, '已保存');
  expect(await foods()).toEqual(['鸡蛋 60', '番茄汤 200', '米饭 200']);
});

test('share and energy change the totals while one types, the weight only the grams', async ({
  page,
  signUp,
  fail,
  shot,
}) => {
  const me = await signUp();
  const { id } = await eat(me, 'lunch', [rice, egg]);
  await openRecord(page, id);
  await button(page, '修改这条饮食记录').tap();

  const sheet = page.getByRole('dialog');
  const first = sheet.getByRole('group', { name: '食物 1' });
  const energy = sheet.getByRole('group', { name: /^热量 / });
  await expect(energy).toHaveAccessibleName('热量 304 kcal');
  await first.getByRole('radio', { name: '50%' }).tap();
  // Half of the rice is 116, and the egg adds its 72.
  await expect(energy).toHaveAccessibleName('热量 188 kcal');
  await first.getByLabel('估算重量 g').fill('300');
  // Half of 300 g is 150 g, but the energy stays at 116: a new weight doesn't rescale the
  // nutrients.
  await expect(first.getByText('实际摄入 150g · 热量 116 kcal')).toBeVisible();
  await first.getByLabel('热量 kcal').fill('400.5');
  // Half of 400.5 is 200.25, which with the egg makes 272.25, shown as 272.
  await expect(energy).toHaveAccessibleName('热量 272 kcal');
  await sheet.getByRole('radio', { name: '晚餐' }).tap();
  await sheet.getByLabel('记录描述').fill('  加了一勺油 ');
  await shot('records-edit');

  // Fails the first save, and the second tap sends the same entries successfully. In between, the
  // field must still hold 400.5 as typed, not a rounded value.
  await fail(UPDATE);
  await button(page, '保存记录修改').tap();
  await answer(page, '保存失败');
  await expect(first.getByLabel('热量 kcal')).toHaveValue('400.5');
  await button(page, '保存记录修改').tap();
  await answer(page, '已保存');
  await expect(sheet).toHaveCount(0);
  // The sheet went while its answer lay over it; a keyboard goes on from where it opened.
  await expect(button(page, '修改这条饮食记录')).toBeFocused();

  await page.reload();
  await expect(page.getByLabel('总热量 272 千卡')).toBeVisible();
  await expect(shownText(page, '加了一勺油')).toBeVisible();
  await expect(shownText(page, '晚餐')).toBeVisible();
  const { record } = await me.getFoodRecordById(id);
  // Moving the meal from lunch to dinner must not move it to another day.
  expect(record.record_time.slice(0, 10)).toBe(today);
  expect(record.items).toMatchObject([
    { ratio: 50, intake: 150, nutrients: { vitaminCMg: 8 } },
    { ratio: 100 },
  ]);
});

test('an answer that comes late changes the page, not what is being typed', async ({
  page,
  backend,
  signUp,
}) => {
  const me = await signUp();
  const { id } = await eat(me, 'lunch', [rice, egg]);
  await page.goto('/');
  await button(page, '查看全部').tap();
  // The day's list knows the record, so it stands there while its newest state is on its way.
  await backend.dev('POST /dev/faults', { operation: ONE_RECORD, delay_ms: 1200 });
  await button(page, /^午餐，.*查看记录详情$/).tap();
  await button(page, '修改这条饮食记录').tap();
  const name = page.getByRole('dialog').getByLabel('名称').first();
  await name.fill('炒饭');
  // Written while the page's own request for the record is held back for 1200 ms, so that the late
  // answer brings a new description under the open sheet.
  await me.updateFoodRecord(id, { description: '在别的设备上写的' });
  // Attached rather than visible, because the edit sheet lies over the page.
  await expect(page.getByText('在别的设备上写的').first()).toBeAttached();
  await expect(name).toHaveValue('炒饭');

  // What was typed goes with the sheet.
  await button(page, '取消修改').tap();
  await button(page, '修改这条饮食记录').tap();
  await expect(name).toHaveValue('米饭');
  await expect(page.getByRole('dialog').getByLabel('记录描述')).toHaveValue('在别的设备上写的');

  await backend.dev('DELETE /dev/faults');
  // The record changes once more behind the open sheet, and closing it must be enough for the page
  // to show the new text.
  await me.updateFoodRecord(id, { description: '后来又改了' });
  await button(page, '取消修改').tap();
  await expect(shownText(page, '后来又改了')).toBeVisible();
});

test('a deleted record is told as deleted, and its page closes', async ({ page, signUp, expectErrors }) => {
  expectErrors(/status of 404/);
  const me = await signUp();
  const { id } = await eat(me, 'lunch', [rice]);
  await page.goto('/');
  await button(page, '查看全部').tap();
  await button(page, /^午餐，.*查看记录详情$/).tap();
  await button(page, '删除这条饮食记录').tap();
  await answer(page, '确定删除这条饮食记录吗？', '取消');
  // Read from the backend, since a cancelled question must leave the record itself in place, not
  // just its page.
  expect((await me.getFoodRecordById(id)).record.id).toBe(id);
  await button(page, '删除这条饮食记录').tap();
  await answer(page, '确定删除这条饮食记录吗？', '删除');
  await expect(dialog(page, '记录已删除')).toBeVisible();
  await answer(page, '已删除');
  await expect(button(page, '删除这条饮食记录')).toHaveCount(0);
  await expect(shownText(page, '这一天还没有饮食记录')).toBeVisible();
  // Hands the link to the running app, without the reload that a goto would cause.
  await page.evaluate((link) => openLink(link), `velmora://food-record/${id}`);
  await expect(shownText(page, '暂无记录详情')).toBeVisible();
});

test("a record that is gone or somebody else's is told in a plain sentence", async ({
  page,
  backend,
  signIn,
  expectErrors,
  shot,
}) => {
  expectErrors(/status of 404/, /ERR_/);
  // A second person who exists through the client alone; the browser later signs in as somebody
  // else.
  const other = apiPerson(backend.address).client;
  await other.registerWithPassword({ phone: '13912345679', password: 'not-your-diary' });
  // With public records switched off, the record is closed to the person who signs in next.
  await other.updateUserProfile({ public_records: false });
  const theirs = await eat(other, 'lunch', [rice]);
  await signIn();
  await page.goto('/');
  // The app has to be up before openLink can be called in the page.
  await expect(button(page, '查看全部')).toBeVisible();
  // A record that belongs to someone else and one that never existed must read the same, so the
  // page doesn't give away which of the two it is. Trying again would change neither, hence no
  // retry button.
  for (const id of [theirs.id, 'never-was']) {
    await page.evaluate((link) => openLink(link), `velmora://food-record/${id}`);
    await expect(shownText(page, '暂无记录详情')).toBeVisible();
    await expect(shownText(page, '这条饮食记录不存在或已被删除')).toBeVisible();
    await expect(shown(page, '重试')).toBeHidden();
  }
  await shot('records-gone');

  // Comes last because nothing after it could reach the backend. This time trying again may help,
  // so the button has to be there.
  await backend.stop();
  await page.evaluate((link) => openLink(link), 'velmora://food-record/another');
  await expect(shown(page, '重试')).toBeVisible();
});
