/*
 * Follows a supplement from the catalogue or a photographed label into the cabinet, and from there
 * into the record of a day. Each test but the last starts with a new account, whose cabinet is
 * empty. Results are checked on the page and, in those same tests, also at the backend, where a
 * doubled or lost entry would show. The form asks for the label to be confirmed before it saves,
 * so the tests tick that box on the way.
 */
import { addDays } from '@velmora/domain';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, day, heading, tab } from './locators';
import { loseAnswer } from './loseAnswer';
import { chooseFiles, foodPicture } from './pictures';

const CHECKED = '我已核对名称、标签每份用量、计划剂量和全部标签成分';

test('from the catalogue into the cabinet, with one tap into the day, and out of it again', async ({
  page,
  signUp,
  shot,
}) => {
  const me = await signUp();
  // Asks the backend at each call. If the nutrient is missing the result is undefined, which fails
  // the comparison and does not pass for 0.
  const vitaminC = async () => (await me.getHomeDashboard(today)).intakeData.micros?.vitaminCMg;
  await page.goto('/');
  await button(page, '还没有补剂计划，去补剂柜添加').tap();
  await expect(page.getByText('补剂柜还是空的')).toBeVisible();
  await shot('supplements-empty');
  await button(page, '添加第一件补剂').tap();
  await button(page, '从公共补剂库选择').tap();
  await page.getByPlaceholder('搜索维生素、矿物质或功能成分').fill('维c');
  // Waits until the search has put vitamin C first. Before that, the list could still be the
  // unfiltered one.
  await expect(button(page, /^选用/).first()).toHaveAccessibleName('选用维生素 C');
  await shot('supplement-catalogue');
  await button(page, '选用维生素 C').tap();

  // Typed one by one, as "0." on its way must not become 0.
  const amount = page.getByLabel('含量');
  // Cleared first, because pressSequentially adds to the text that is already in the field.
  await amount.fill('');
  await amount.pressSequentially('0.5');
  await expect(amount).toHaveValue('0.5');
  await button(page, '保存到补剂柜').tap();
  // The first attempt is refused as the label is not confirmed yet; the typed amount must survive
  // that for the second.
  await answer(page, '请先核对标签成分');
  await page.getByRole('checkbox', { name: CHECKED }).tap();
  await button(page, '保存到补剂柜').tap();
  await expect(button(page, /^维生素 C，每次 1片 · 计划 08:00/)).toBeVisible();

  await page.goBack();
  await shot('supplements-home');
  await button(page, '记录一次维生素 C').tap();
  await expect(button(page, '今日计划已完成')).toBeVisible();
  // One piece holds 0.5 and one was taken, so the day counts 0.5. After the record is deleted the
  // same figure must be back at 0.
  expect(await vitaminC()).toMatchObject({ supplement_current: 0.5 });
  await button(page, '营养概览').tap();
  await expect(button(page, /^维C/)).toContainText('0.5');

  await button(page, '打开补剂柜').tap();
  await expect(button(page, '维生素 C今日已记')).toBeDisabled();
  await tab(page, '今日记录').tap();
  await shot('supplement-intakes');
  await button(page, '删除维生素 C记录').tap();
  await answer(page, '删除记录', '删除');
  await expect(page.getByText('今天还没有记录')).toBeVisible();
  await page.goBack();
  await expect(button(page, '记录一次维生素 C')).toBeVisible();
  expect(await vitaminC()).toMatchObject({ supplement_current: 0 });
});

test('front and back of a label are read together, and what was typed meanwhile stays', async ({
  page,
  backend,
  signUp,
  shot,
}) => {
  const me = await signUp();
  await page.goto('/');
  await button(page, '打开补剂柜').tap();
  await button(page, '添加第一件补剂').tap();
  await button(page, '联合识别标签').tap();
  await chooseFiles(page, '从相册选择', ['almond', 'milk'].map(foodPicture));
  await expect(page.getByText('2/3 张')).toBeVisible();

  // The delay keeps the recognition running while a name is typed. It is set before the tap,
  // together with the result that the analysis will give.
  await backend.dev('POST /dev/faults', {
    operation: 'POST /api/supplements/label/recognize',
    delay_ms: 800,
  });
  await backend.dev('POST /dev/analysis/next', {
    kind: 'supplement_label',
    result: {
      name: '标签上的名字',
      components: [
        { code: 'epa', name: 'EPA', category: 'functional', amount: 180, unit: 'mg' },
        { code: 'selenium', name: '硒', category: 'nutrient', amount: 20, unit: 'mcg' },
      ],
    },
  });
  await button(page, '联合识别标签').tap();
  await page.getByLabel('名称', { exact: true }).fill('我的鱼油');
  await expect(page.getByText('已综合 2 张标签识别出 2 项成分，请逐项核对每份含量。')).toBeVisible();
  // The label brought another name, 标签上的名字, but what was typed during the wait has priority. The
  // components are taken from the label all the same.
  await expect(page.getByLabel('名称', { exact: true })).toHaveValue('我的鱼油');
  await shot('supplement-label');
  // Going back with unsaved entries raises a question; choosing to continue must leave the form
  // filled, as it is saved right after.
  await page.goBack();
  await button(page, '继续填写').tap();
  await page.getByRole('checkbox', { name: CHECKED }).tap();
  await button(page, '保存到补剂柜').tap();
  await expect(heading(page, '我的补剂柜')).toBeVisible();
  const [saved] = await me.listSupplements();
  expect(saved).toMatchObject({ name: '我的鱼油', components: [{ name: 'EPA' }, { name: '硒' }] });
  // Both photographs have to be stored with the supplement, not just the one read last.
  expect(saved!.image_urls).toHaveLength(2);
});

test('a tap whose answer was lost counts once, and so does a supplement', async ({
  page,
  signUp,
  expectErrors,
}) => {
  expectErrors(/ERR_FAILED/);
  const me = await signUp();
  await page.goto('/');
  await button(page, '打开补剂柜').tap();
  await button(page, '添加第一件补剂').tap();
  await button(page, '从公共补剂库选择').tap();
  await button(page, '选用叶酸').tap();
  await page.getByRole('checkbox', { name: CHECKED }).tap();
  // The pattern ends at supplements, so it meets the request that saves and not longer paths such
  // as label/recognize.
  await loseAnswer(page, /\/api\/supplements$/);
  await button(page, '保存到补剂柜').tap();
  await answer(page, '保存失败');
  // The person sees a failure and tries again although the backend has already saved. The repeated
  // request must be recognised as the same one, so that one entry results and not two.
  await button(page, '保存到补剂柜').tap();
  await expect(button(page, /^叶酸，/)).toHaveCount(1);

  await page.goBack();
  await loseAnswer(page, /\/intakes$/);
  await button(page, '记录一次叶酸').tap();
  await answer(page, '记录补剂失败');
  await button(page, '记录一次叶酸').tap();
  await expect(button(page, '今日计划已完成')).toBeVisible();
  // Counted at the backend as well, since the page could hide a double intake behind a plan that
  // is completed.
  expect((await me.getSupplementDashboard()).intakes).toHaveLength(1);
  expect(await me.listSupplements()).toHaveLength(1);
});

test('a cabinet that could not be loaded never looks empty', async ({ page, backend, signIn, fail }) => {
  await signIn();
  await page.goto('/');
  // What is recorded counts for today, so another day only tells what is planned.
  await expect(button(page, '记录一次维生素 D3')).toBeVisible();
  await day(page, addDays(today, 1)).tap();
  await expect(page.getByText('复合维生素 · 每次 1粒')).toBeVisible();
  await expect(button(page, /^记录一次/)).toBeHidden();

  const operation = 'GET /api/supplements/dashboard';
  // Fails until it is lifted, so the error stays on the page long enough to see that the text of
  // an empty cabinet is absent.
  await fail(operation, { times: Infinity });
  await button(page, '打开补剂柜').tap();
  await expect(page.getByText('补剂柜没有加载出来')).toBeVisible();
  await expect(page.getByText('补剂柜还是空的')).toBeHidden();
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').tap();
  await expect(button(page, /^维生素 D3，/)).toBeVisible();

  // The cabinet is on the page by now. The form still opens, as it loads from another operation,
  // and the failed refresh on the way back must keep the list that was shown.
  await fail(operation, { times: Infinity });
  await button(page, /^维生素 D3，/).tap();
  await expect(page.getByLabel('名称', { exact: true })).toHaveValue('维生素 D3');
  await page.goBack();
  await answer(page, '加载补剂柜失败');
  await expect(button(page, /^维生素 D3，/)).toBeVisible();

  // A form without what is stored would overwrite it.
  await backend.dev('DELETE /dev/faults');
  // Now the request behind the form fails while the dashboard works again, so the two failures are
  // seen apart. The form must not stay open with its save button.
  await fail('GET /api/supplements', { times: Infinity });
  await button(page, /^维生素 D3，/).tap();
  await answer(page, '加载补剂失败');
  await expect(button(page, '保存到补剂柜')).toBeHidden();
  await expect(button(page, /^维生素 D3，/)).toBeVisible();
});
