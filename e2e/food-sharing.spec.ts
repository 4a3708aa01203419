/*
 * Shares foods with the public library and changes them afterwards: a restaurant dish, a home-made
 * meal and a canteen dish. The helpers lead to the form, add photos and pick a place, and the
 * tests decide when to confirm. After publishing, the API client reads the stored food, since lost
 * precision or a missing position wouldn't show on the page. The last test lets a second person
 * change the dish while the first still has it open.
 */
import type { Page } from '@playwright/test';
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { answer, button, choose, tab } from './locators';
import { chooseFiles, foodPicture } from './pictures';
import { pull } from './pull';

/**
 * Starts by loading the app, so the person has to be signed in before this is called.
 */
async function openForm(page: Page) {
  await page.goto('/');
  await tab(page, /^我的/).tap();
  await button(page, '公共食物库').tap();
  await button(page, '分享公共食物').tap();
}

async function addPhotos(page: Page, what: string, ...foods: string[]) {
  await button(page, what).tap();
  await chooseFiles(page, '从相册选择', foods.map(foodPicture));
}

/**
 * Ends with the place selected but not yet taken over. The caller still has to tap "使用该位置", which
 * leaves room for a look at the search page.
 */
async function findPlace(page: Page) {
  await button(page, '搜索地址').tap();
  await page.getByPlaceholder('输入商家名 / 地名搜索').fill('绿野轻食');
  await button(page, '搜索').tap();
  // The search may find several places of that name, and a tap needs exactly one.
  await page
    .getByRole('radio', { name: /^绿野轻食/ })
    .first()
    .tap();
}

test('a dish from a restaurant is shared with photos and a place that was searched for', async ({
  page,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openForm(page);
  await addPhotos(page, '添加食物图片', 'almond', 'apple');
  await page.getByLabel('食物名称').fill('鸡胸能量碗');
  await page.getByLabel('热量 kcal').last().fill('486');
  await choose(page, '4 星');
  await button(page, '发布到公共库').tap();
  // Everything but the place is filled in, so this refusal is about the place alone, and the form
  // must survive it and the search that follows.
  await answer(page, '请补充外食位置');

  await findPlace(page);
  await shot('location-search');
  await button(page, '使用该位置').tap();

  // The same form, with all that was typed.
  await expect(page.getByLabel('食物名称')).toHaveValue('鸡胸能量碗');
  await expect(page.getByLabel('商家名称（可选）')).toHaveValue(/绿野轻食/);
  await expect(page.getByText('已定位')).toBeVisible();
  await shot('share-food');
  await button(page, '发布到公共库').tap();
  await answer(page, '确认提交', '确定提交');
  await expect(page.getByText('商家信息')).toBeVisible();

  const [shared] = (await me.listMyPublicFoods()).list ?? [];
  expect(shared).toMatchObject({ food_name: '鸡胸能量碗', total_calories: 486, taste_rating: 4 });
  expect(shared?.image_paths).toHaveLength(2);
  // A position above zero shows that the coordinates came along with the name of the place.
  expect(shared?.latitude).toBeGreaterThan(0);

  // Nothing is left that could be published twice.
  await page.goBack();
  // Back leads to the page before the form, not to the filled form itself.
  await expect(button(page, '分享公共食物')).toBeVisible();
});

test('a home-made meal is shared without a place, and an edit of its tags leaves its figures alone', async ({
  page,
  signIn,
}) => {
  const me = await signIn();
  await openForm(page);
  await addPhotos(page, '添加食物图片', 'avocado');
  await choose(page, '自制');
  await page.getByLabel('食物名称').fill('牛油果拌饭');
  // Three decimals would reveal it if the later edit saved a rounded figure.
  await page.getByLabel('蛋白质 g').last().fill('21.375');
  await button(page, '发布到公共库').tap();
  await answer(page, '确认提交', '确定提交');
  await expect(page.getByRole('heading', { name: '牛油果拌饭' })).toBeVisible();

  // Asks the backend at each call, so the food before and after an edit can be compared.
  const mine = async () =>
    (await me.listMyPublicFoods()).list?.find((food) => food.food_name === '牛油果拌饭');
  const before = await mine();
  expect(before).toMatchObject({ total_protein: 21.375, user_tags: ['自制'] });
  await button(page, '更多食物操作').tap();
  await button(page, '编辑食物').tap();
  // Nothing has been changed yet, so there is nothing to save.
  await expect(button(page, '保存修改')).toBeDisabled();
  await button(page, '清淡').tap();
  await button(page, '保存修改').tap();
  await answer(page, '确认保存', '保存');
  await expect(page.getByText('清淡')).toBeVisible();
  // The time of the last change is bound to differ, so it is taken out before the comparison.
  const { updated_at: _, ...after } = (await mine())!;
  // toEqual treats an undefined property like an absent one, so setting updated_at to undefined
  // matches the object without it. Everything else except the tags must be the same as before.
  expect(after).toEqual({ ...before, updated_at: undefined, user_tags: ['自制', '清淡'] });

  // It was bought after all.
  await button(page, '更多食物操作').tap();
  await button(page, '编辑食物').tap();
  // A bought meal needs a place, which the home-made one went without.
  await choose(page, '外卖/堂食');
  await findPlace(page);
  await button(page, '使用该位置').tap();
  await button(page, '保存修改').tap();
  await answer(page, '确认保存', '保存');
  await expect(page.getByText('商家信息')).toBeVisible();
  expect((await mine())!.latitude).toBeGreaterThan(0);
});

test('a canteen dish is listed by its window, gets photos, and keeps a price that somebody else corrects', async ({
  page,
  backend,
  signIn,
  expectErrors,
  shot,
}) => {
  // The save from an outdated form is answered with 409, which the browser logs as an error.
  expectErrors(/status of 409/);
  const me = await signIn();
  await page.goto('/');
  await tab(page, /^我的/).tap();
  await button(page, '校园食堂').tap();
  await button(page, '补充校园菜品').tap();
  await addPhotos(page, '添加菜品图片', 'apple');
  await page.getByLabel('菜品名称').fill('苹果烤鸡');
  await page.getByLabel('学校').fill('云溪大学');
  await page.getByLabel('食堂', { exact: true }).fill('第一食堂');
  await page.getByLabel('窗口（可选）').fill('盖浇饭窗口');
  await page.getByLabel('价格', { exact: true }).fill('16');
  await shot('share-dish');
  await button(page, '提交并后台分析').tap();
  await answer(page, '确认提交', '确定提交');
  await expect(page.getByText('营养信息正在精确分析，完成后自动更新。')).toBeVisible();

  // The names that were typed are those of a window in the directory.
  const [canteen] = await me.getDiningLocationCanteens((await me.getDiningLocationSites('yunxi'))[0]!.id);
  const windows = await me.getDiningCanteenWindows(canteen!.id);
  const windowId = windows.find(({ name }) => name === '盖浇饭窗口')?.id;
  // The list is narrowed to the window's id, so the dish turns up only if the typed names were
  // matched to that window.
  const { list = [] } = await me.listPublicFoods({ windowId, sortBy: 'latest' });
  const dish = list.find(({ food_name }) => food_name === '苹果烤鸡')!;

  // One photo of the possible five is there already, which leaves 4.
  await button(page, '追加实拍，还可添加 4 张').tap();
  await chooseFiles(page, '从相册选择', ['almond', 'avocado'].map(foodPicture));
  await answer(page, '感谢共建');
  await button(page, '查看更新记录').tap();
  await expect(page.getByText('更新菜品照片')).toBeVisible();
  await shot('dish-revisions');

  // The form has to be open before the other person's correction, so that it still rests on the
  // older version of the dish.
  await button(page, '修正校园菜品资料').tap();
  await page.getByLabel('价格', { exact: true }).fill('18');
  const other = apiPerson(backend.address).client;
  await other.registerWithPassword({ phone: '13912345678', password: 'a-new-diary' });
  // The price becomes 17 while 18 stands unsaved in the open form.
  await other.correctCampusFood(dish.id, { base_version: 2, patch: { price: 17 } });
  await button(page, '保存修改').tap();
  await answer(page, '确认保存', '保存');
  await shot('correction-refused');
  await answer(page, '保存失败');
  // Pulling down would throw away the typed 18, so the page asks first.
  await pull(page);
  await answer(page, '重新加载？', '重新加载');
  // The other person's 17 has survived, and the refused 18 is gone.
  await expect(page.getByLabel('价格', { exact: true })).toHaveValue('17');
});
