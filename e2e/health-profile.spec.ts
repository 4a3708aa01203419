/*
 * Drives the health questionnaire and the details page that replaces it once it is completed, and
 * checks each outcome on screen, through the API client of the same person, or both. The tests get
 * an account from `signUp` or `signIn`, put the profile into the state they need, enter by the
 * "我的" tab and then move step by step. Failures and slow analyses are arranged with `fail` or
 * `backend.dev` ahead of the action that has to meet them, so moving those calls changes what is
 * tested.
 */
import type { Page } from '@playwright/test';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, button, heading, tab } from './locators';
import { chooseFiles, foodPicture } from './pictures';

/**
 * Two pictures on purpose: the texts "已上传 2 张" and the count of report images further down depend
 * on the length of this list.
 */
const pages = ['almond', 'apple'].map(foodPicture);

/**
 * The label holds the total as well, so a questionnaire with more or fewer than 12 steps fails at
 * the first wait.
 */
const step = (page: Page, number: number) => page.getByLabel(`第 ${number} 步，共 12 步`);
const next = (page: Page) => button(page, '下一步 ›').tap();

/**
 * Where this ends depends on the profile: with a pending one the questionnaire opens at its saved
 * step, with a completed one the details page does. Callers wait for whichever they expect.
 */
async function openFromMe(page: Page) {
  await page.goto('/');
  await tab(page, /^我的/).tap();
  await expect(button(page, '退出登录')).toBeVisible();
  await button(page, '健康档案').tap();
}

/** Goes on from wherever the questionnaire stands to the given step. */
async function passUntil(page: Page, last: number, from = 1) {
  // Waits for each step before tapping, since the button reads the same on all of them and an
  // early tap would hit the step before. From 3 to 5 it taps on 3 and on 4, then only waits for 5.
  // `from` has to be the step on screen; what a step proposes or already holds is accepted as it
  // is.
  for (let number = from; number < last; number += 1) {
    await expect(step(page, number)).toBeVisible();
    await next(page);
  }
  await expect(step(page, last)).toBeVisible();
}

async function chooseReport(page: Page, opener: string | RegExp) {
  await button(page, opener).tap();
  await chooseFiles(page, '从手机相册选择体检报告', pages);
}

test('a newcomer answers half, comes back to the same step, and the home follows the answers', async ({
  page,
  backend,
  signUp,
  shot,
}) => {
  const me = await signUp();
  await openFromMe(page);
  // The first step proposes nothing, so there is no way on until a choice is made.
  await expect(button(page, '下一步 ›')).toBeDisabled();
  await page.getByRole('radio', { name: '女' }).tap();
  await passUntil(page, 3);
  // What is only proposed so far isn't known of anybody.
  expect((await me.getHealthProfile()).weight).toBeUndefined();
  await page.getByLabel(/^cm输入/).fill('99');
  // 99 cm is too small, and the step can't be left with it; 165 opens the way again.
  await expect(button(page, '下一步 ›')).toBeDisabled();
  await page.getByLabel(/^cm输入/).fill('165');
  // Step 4 asks for the weight and is passed with its proposal, which is where the 60 expected at
  // the end comes from.
  await passUntil(page, 5, 3);
  await button(page, '保存并稍后继续').tap();
  await answer(page, '当前进度已保存');
  await expect(button(page, '记录一餐')).toBeVisible();

  await openFromMe(page);
  await expect(step(page, 5)).toBeVisible();
  await page.getByRole('radio', { name: /^减重/ }).tap();
  await next(page);
  await page.getByRole('radio', { name: /^久坐办公/ }).tap();
  await passUntil(page, 10, 6);
  // Adding an allergen of one's own has to take back "无", as the two contradict each other.
  await page.getByRole('checkbox', { name: '无' }).tap();
  await page.getByLabel('自定义过敏源名称').fill('猕猴桃');
  await button(page, '添加自定义过敏源').tap();
  await expect(page.getByRole('checkbox', { name: '无' })).not.toBeChecked();
  await shot('health-questionnaire');
  await passUntil(page, 12, 10);
  await button(page, '以后再说，直接完成').tap();
  await answer(page, '确认保存', '直接完成');
  await answer(page, '健康档案已更新');

  const profile = await me.getHealthProfile();
  expect(profile).toMatchObject({ height: 165, weight: 60, onboarding_status: 'completed' });
  expect(profile.health_condition).toMatchObject({ allergies: ['猕猴桃'], routine_type: '23:00-07:00' });
  // Losing weight was chosen at step 5, so the target must lie below the energy the body uses in a
  // day.
  const target = (await me.getDashboardTargets()).calorie_target!;
  expect(target).toBeLessThan(profile.tdee!);
  // Nor does the next start greet with it, while the answer is on its way.
  await backend.dev('POST /dev/faults', { operation: 'GET /api/user/health-profile', delay_ms: 2000 });
  await page.reload();
  // The home has to be there first, because a check for something hidden also passes on a page
  // that is still empty.
  await expect(button(page, '目标设置')).toBeVisible();
  await expect(button(page, '去完善')).toBeHidden();
  await expect(page.getByText(`0/${target}`, { exact: true }).filter({ visible: true })).toBeVisible();
  await tab(page, /^我的/).tap();
  await button(page, '健康档案').tap();
  await expect(heading(page, '健康档案详情')).toBeVisible();
});

test('filled in again, only what was changed changes', async ({ page, signIn }) => {
  const me = await signIn();
  // The routine is free text here, unlike the "23:00-07:00" the questionnaire itself yields, so
  // passing that step untouched must not rewrite it.
  await me.updateHealthProfile({
    allergies: ['seafood'],
    health_notes: '膝盖做过手术',
    execution_mode: 'strict',
    routine_type: '23:00 睡，07:00 起',
  });
  // Both snapshots are taken after the preparation and before the page opens; the comparisons at
  // the end rest on them.
  const before = await me.getHealthProfile();
  const targets = await me.getDashboardTargets();
  await openFromMe(page);
  await button(page, '重新填写').tap();
  await answer(page, '将前往答题页面', '继续');
  await passUntil(page, 3);
  await page.getByLabel(/^cm输入/).fill('166');
  await next(page);
  await expect(page.getByLabel(/^kg输入/)).toHaveValue(String(before.weight));
  await passUntil(page, 10, 4);
  // Seafood is stored and therefore ticked, so this tap removes it. Nothing is left, which is
  // saved as "none".
  await page.getByRole('checkbox', { name: '海鲜' }).tap();
  await next(page);
  await expect(page.getByRole('textbox', { name: /^例如/ })).toHaveValue('膝盖做过手术');
  // The step lets 9999 pass; it is refused only when everything is saved on the last step. That is
  // why the test goes one step back to correct it.
  await page.getByLabel(/^蛋白质目标/).fill('9999');
  await next(page);
  await button(page, '以后再说，直接完成').tap();
  await answer(page, '确认保存', '直接完成');
  await answer(page, '蛋白质目标需在');
  await button(page, '上一步').tap();
  await page.getByLabel(/^蛋白质目标/).fill('100');
  await next(page);
  await button(page, '以后再说，直接完成').tap();
  await answer(page, '确认保存', '直接完成');
  await answer(page, '健康档案已更新');

  // The whole profile is compared, so a field changed by accident fails too. The two energy
  // figures follow from the height and are only checked to be numbers.
  expect(await me.getHealthProfile()).toEqual({
    ...before,
    height: 166,
    bmr: expect.any(Number),
    tdee: expect.any(Number),
    health_condition: { ...before.health_condition, allergies: ['none'] },
  });
  expect(await me.getDashboardTargets()).toEqual({ ...targets, protein_target: 100 });
  await button(page, '健康档案').tap();
  await expect(button(page, '过敏源，无')).toBeVisible();
});

test('lab reports are read while one is elsewhere, and read again after a failure', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  const me = await signIn();
  await openFromMe(page);
  // This applies to the next analysis, so it precedes the upload. The 60 seconds keep it running
  // until the test ends it by hand.
  await backend.dev('POST /dev/analysis/next', { outcome: 'refused', message: '看不清文字', seconds: 60 });
  await chooseReport(page, /^上传体检报告/);
  await answer(page, '已提交识别');
  await expect(page.getByText('已上传 2 张报告，识别完成后会自动刷新。')).toBeVisible();
  await page.goBack();
  await expect(button(page, '退出登录')).toBeVisible();
  // Ends while another page is open; the failure must be found on coming back.
  await backend.dev('POST /dev/analysis/finish');
  await button(page, '健康档案').tap();
  await button(page, '报告结果，识别失败，请重试').tap();
  await expect(page.getByRole('dialog').getByText('看不清文字')).toBeVisible();
  // The pictures outlive the failure, so they can be read again without being chosen anew.
  await expect(page.getByRole('img', { name: /^第 \d 张体检报告/ })).toHaveCount(2);

  await backend.dev('POST /dev/analysis/next', { seconds: 60 });
  await button(page, '重新识别当前报告').tap();
  await answer(page, '已重新提交');
  await expect(page.getByText('新报告识别中')).toBeVisible();
  // This time the report page stays open and has to notice the end by itself.
  await backend.dev('POST /dev/analysis/finish');
  await expect(heading(page, '提取指标')).toBeVisible();
  await shot('health-report');
  const { indicators = [] } = (await me.getHealthProfile()).health_condition!.report_extract!;
  for (const { name } of indicators) await expect(page.getByText(name!, { exact: true })).toBeVisible();
  await button(page, '完成').tap();
  await expect(page.getByText('报告识别完成，结果已刷新。')).toBeVisible();
});

test('the profile is saved also when its report cannot be read now', async ({ page, signIn, fail, shot }) => {
  const me = await signIn();
  // Pending together with a draft step opens the questionnaire right at its last page.
  await me.updateHealthProfile({ onboarding_status: 'pending', onboarding_draft_step: 12 });
  await openFromMe(page);
  await chooseReport(page, '上传体检报告图片');
  await answer(page, '已上传 2 张报告图片');
  await shot('health-questionnaire-report');
  // Set after the upload, so that only the start of the analysis fails and not the pictures.
  await fail('POST /api/user/health-profile/submit-report-extraction-task', { times: Infinity });
  await button(page, '确认并开启分析').tap();
  await answer(page, '确认保存', '保存并分析');
  await answer(page, '报告分析没有开始');
  expect((await me.getHealthProfile()).onboarding_completed).toBe(true);
});

test('a field is changed by itself; what is wrong or fails stays in its sheet', async ({
  page,
  backend,
  signIn,
  fail,
}) => {
  await signIn();
  const suggestions = () => page.waitForResponse(/diet\/recommendations\/preview/);
  // The first load of the home asks for suggestions too. Unless that answer is used up here, it
  // could pass for the one awaited after the change.
  const first = suggestions();
  await page.goto('/');
  await first;
  await tab(page, /^我的/).tap();
  await button(page, '健康档案').tap();
  await button(page, /^出生日期/).tap();
  // One year ahead of today, for example 2027 in 2026, so the birth date lies in the future.
  await page.getByLabel('年', { exact: true }).fill(String(Number(today.slice(0, 4)) + 1));
  await button(page, '保存修改').tap();
  await answer(page, '日期不正确');
  // Only the year is typed; month and day stay as stored, hence 1990-04-18 below.
  await page.getByLabel('年', { exact: true }).fill('1990');
  await fail('PUT /api/user/health-profile', { message: '服务正在维护', times: Infinity });
  await button(page, '保存修改').tap();
  await answer(page, '服务正在维护');
  await backend.dev('DELETE /dev/faults');
  // What the home proposes to eat rests on the profile.
  const others = suggestions();
  // The sheet is still open after two refusals, so the same button saves without typing again. The
  // listener above must already be waiting by now, or a quick answer would be missed.
  await button(page, '保存修改').tap();
  await answer(page, '出生日期已更新');
  await expect(button(page, '出生日期，1990-04-18')).toBeVisible();
  await others;
});

test('without the profile nothing can be answered, and a lost draft keeps the step', async ({
  page,
  backend,
  signIn,
  fail,
}) => {
  const me = await signIn();
  await me.updateHealthProfile({ onboarding_status: 'pending', onboarding_draft_step: 2 });
  await fail('GET /api/user/health-profile', { message: '服务正在维护', times: Infinity });
  await openFromMe(page);
  await expect(page.getByText('服务正在维护')).toBeVisible();
  await expect(button(page, '下一步 ›')).toBeHidden();
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').tap();
  await expect(step(page, 2)).toBeVisible();

  await fail('PUT /api/user/health-profile', { message: '服务正在维护', times: Infinity });
  await page.getByLabel(/^岁输入/).fill('40');
  // Leaving a step saves the draft. When that fails, the step and the typed 40 must both remain.
  await next(page);
  await answer(page, '保存草稿失败');
  await expect(step(page, 2)).toBeVisible();
  await expect(page.getByLabel(/^岁输入/)).toHaveValue('40');
});
