/*
 * Takes packaged foods through the form that adds them to the shared library: photos, recognition,
 * mending by hand, and later correction by others. The tests drive the pages and use the backend's
 * dev routes to decide when a recognition ends and how. Stored products are read back through the
 * API client, since the page alone does not prove what was saved. A recognition stays pending
 * until the finish route is called, so each test submits first and finishes afterwards.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answer, button, dialog, heading } from './locators';
import { chooseFiles, demoPicture } from './pictures';

const UPLOAD = 'POST /api/upload-analyze-image-file';

/**
 * Needs somebody signed in whose history holds the tomato beef meal still waiting to be recorded.
 * The form is reached from that entry, past a first dialog that offers types of meals and is
 * closed.
 */
async function openForm(page: Page) {
  await page.goto('/analyze-history');
  await button(page, /^番茄牛腩饭.*等待记录$/).tap();
  await button(page, '上传公共食物库').tap();
  await dialog(page, '选择公共餐食类型').getByRole('button', { name: '关闭' }).last().tap();
  await button(page, /^包装食品，/).tap();
  await expect(heading(page, '预包装零食补库')).toBeVisible();
}

async function pickPhotos(page: Page, names: string[]) {
  await chooseFiles(page, '从相册上传包装图', names.map(demoPicture));
}

test('a photographed packet fills the form, is mended, found by search and recorded', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  const me = await signIn();
  await openForm(page);
  await button(page, '提交商品识别').tap();
  await answer(page, '请先上传图片');

  // One of the pick is lost, so all of it is.
  await fail(UPLOAD);
  await pickPhotos(page, ['shoe', 'mountain']);
  await answer(page, '上传包装图片失败');
  await expect(page.getByText('0/3')).toBeVisible();
  // The same two photos go through now, which shows that the failed attempt left nothing behind
  // that would count twice.
  await pickPhotos(page, ['shoe', 'mountain']);
  await expect(page.getByText('2/3')).toBeVisible();
  // Going back with photos in the form raises a question, and staying has to keep the form open.
  await page.goBack();
  await button(page, '继续填写').tap();

  await page.getByLabel('商品名称').fill('玉米薄脆');
  await button(page, '提交商品识别').tap();
  await answer(page, '已提交');
  // Asked before the finish route is called, so there is no result to fill in yet.
  await button(page, '刷新回填').tap();
  await answer(page, '还在分析中');
  await pickPhotos(page, ['moon']);
  await expect(page.getByText('3/3')).toBeVisible();
  await backend.dev('POST /dev/analysis/finish');
  await button(page, '刷新回填').tap();
  await answer(page, '已回填');
  // A photo that was added meanwhile stays.
  await expect(page.getByText('3/3')).toBeVisible();
  await expect(page.getByLabel('品牌', { exact: true })).toHaveValue('田小禾');
  await expect(page.getByText('已自动入库包装食品库。')).toBeVisible();
  await shot('packaged-filled');

  await page.getByLabel('热量 kcal').fill('510');
  await page.getByLabel('口味').fill('香辣');
  await page.getByLabel('营养基准 g').fill('0');
  // The focus leaves the field with the zero, and the complaint has to appear without an attempt
  // to save.
  await page.getByLabel('口味').focus();
  await expect(page.getByText('营养口径必须大于 0').first()).toBeVisible();
  await page.getByLabel('营养基准 g').fill('100');
  await button(page, '返回').last().tap();
  // The recognition has stored the product already, but the figures typed since then are not
  // saved, so leaving asks first.
  await answer(page, '放弃这件商品？', '继续填写');
  await button(page, '保存').tap();
  await answer(page, '已保存');

  await page.goto('/');
  await button(page, '记录一餐').tap();
  await button(page, /食物库输入/).tap();
  await page.getByLabel('搜索食物').fill('玉米薄脆');
  const found = button(page, /^添加田小禾 玉米薄脆/);
  await expect(found).toHaveCount(1);
  // 510 kcal per 100 g make 178.5 kcal for the packet of 35 g, shown rounded as 179. The recorded
  // meal must show the same figure.
  await expect(found).toContainText('179 kcal / 35g');
  await found.tap();
  await button(page, '保存本餐').tap();
  await answer(page, '已保存', '查看记录');
  await expect(page.getByLabel('总热量 179 千卡')).toBeVisible();
  // One title with the flavour in it means that saving changed the product the recognition had
  // stored and did not add a second one.
  const { results = [] } = await me.searchManualFood('田小禾', 30, { source: 'packaged_food' });
  expect(results.map(({ title }) => title)).toEqual(['田小禾 玉米薄脆 香辣']);
});

test('what the recognition has stored itself is left without a question', async ({
  page,
  backend,
  signIn,
}) => {
  await signIn();
  await openForm(page);
  await pickPhotos(page, ['shoe']);
  await expect(page.getByText('1/3')).toBeVisible();
  await button(page, '提交商品识别').tap();
  await answer(page, '已提交');
  await backend.dev('POST /dev/analysis/finish');
  await button(page, '刷新回填').tap();
  await answer(page, '已回填');
  await expect(page.getByText('已自动入库包装食品库。')).toBeVisible();
  await button(page, '返回').last().tap();
  // Had a question come up, the form would still stand behind it and this would fail.
  await expect(heading(page, '预包装零食补库')).toHaveCount(0);
});

test('a failed and a blocked recognition tell what to do', async ({ page, backend, signIn, shot }) => {
  const me = await signIn();
  // The outcome is set before the task is submitted, since it applies to the next recognition of
  // this kind. The history is opened last, when the task is already finished.
  const recognise = async (next: object) => {
    await backend.dev('POST /dev/analysis/next', { kind: 'packaged_product_extract', ...next });
    const imageUrls = [`${backend.address}/pictures/shoe.webp`];
    await me.submitPackagedProductExtractTask({ imageUrls, recognizedNameHint: '椰子脆片' });
    await backend.dev('POST /dev/analysis/finish');
    await page.goto('/analyze-history');
  };
  await recognise({ outcome: 'failed', message: '照片反光，看不清净含量。' });
  await button(page, /^包装食品识别/)
    .first()
    .tap();
  await expect(page.getByText('照片反光，看不清净含量。')).toBeVisible();
  await expect(page.getByText('未完成')).toBeVisible();
  await shot('packaged-failed');
  await button(page, '重新上传').tap();
  await expect(heading(page, '预包装零食补库')).toBeVisible();

  await recognise({ outcome: 'blocked' });
  await button(page, /^椰子脆片/).tap();
  await expect(page.getByText('缺少字段：净含量、规格')).toBeVisible();
  await shot('packaged-blocked');
  await button(page, '用结果补库').tap();
  await answer(page, '已回填');
  // The result fills the form but cannot supply the net weight, so saving has to wait for the
  // figure typed below.
  await expect(page.getByText('需商品名、图片和净含量')).toBeVisible();
  await page.getByLabel('净含量 g').fill('40');
  await button(page, '保存').tap();
  await answer(page, '已保存');
  // Nothing is left to lose.
  await button(page, '返回').last().tap();
  await expect(page.getByText('缺少字段：净含量、规格')).toBeVisible();
});

test('a label for 35 g in kJ corrects a product once it is approved', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  // Kept to show later that a proposal alone changes nothing, and that approval leaves alone what
  // the label does not state.
  const before = await me.getPackagedFoodItem('potato-crisps-2');
  await openForm(page);
  await page.getByLabel('搜索零食库').fill('原味薯片');
  await button(page, '搜索').tap();
  // Several products answer to this name; the second in the list has to be potato-crisps-2, whose
  // values are compared below.
  await button(page, /^浪小咸 原味薯片/)
    .nth(1)
    .tap();
  await button(page, '纠正这条包装食品信息').tap();
  await page.getByRole('radio', { name: '其他问题' }).tap();
  await page.getByRole('radio', { name: '千焦' }).tap();
  // The figures as printed for 35 g, with the energy in kJ. The fibre is left empty on purpose.
  const printed = {
    '营养口径(g) *': '35',
    能量: '750',
    '蛋白质(g)': '2.1',
    '碳水(g)': '17.5',
    '脂肪(g)': '12.6',
    '膳食纤维(g)': '',
    '糖(g)': '0.7',
    '钠(mg)': '175',
  };
  for (const [label, figure] of Object.entries(printed)) {
    await page.getByLabel(label, { exact: true }).fill(figure);
  }
  await button(page, '提交包装食品纠错提案').tap();
  // The refused proposal shows its reason in two places.
  await expect(page.getByText('选择“其他问题”时请补充说明')).toHaveCount(2);
  await page.getByLabel('问题说明 *').fill('包装换新了');
  await shot('packaged-correction');
  await button(page, '提交包装食品纠错提案').tap();
  await answer(page, '纠错提案已提交', '返回任务');
  await expect(button(page, '纠正这条包装食品信息')).toBeVisible();

  // The proposal is handed in but not yet approved, so the product must be the same in every
  // field.
  expect(await me.getPackagedFoodItem('potato-crisps-2')).toEqual(before);
  await backend.dev('POST /dev/reviews', { approve: true, kind: 'packaged_correction' });
  const after = await me.getPackagedFoodItem('potato-crisps-2');
  // 750 kJ are about 179.3 kcal for 35 g, and divided by 0.35 about 512.2 kcal for 100 g. Sodium
  // goes the same way: 175 mg / 0.35 = 500 mg.
  expect(after.kcal_per_100g).toBeCloseTo(750 / 4.184 / 0.35);
  expect(after.sodium_mg_per_100g).toBeCloseTo(500);
  // The empty fibre field is stored as 0, while calcium and potassium, which were not filled in,
  // keep their former values.
  expect(after).toMatchObject({
    fiber_per_100g: 0,
    calcium_mg_per_100g: before.calcium_mg_per_100g,
    potassium_mg_per_100g: before.potassium_mg_per_100g,
  });
});
