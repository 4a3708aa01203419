/*
 * Records five meals by different ways in, then checks that home, the day's list, the statistics
 * and the community pages agree on them. Each way ends back at home, where the next one starts.
 * The expected energy comes from the backend's dashboard, and the counts are the earlier ones plus
 * five, so meals that were there before do no harm.
 */
import type { Page } from '@playwright/test';
import { today } from './clock';
import { expect, test } from './fixtures';
import { answer, back, button, choose, heading, shownText, tab } from './locators';
import { chooseFiles, foodPicture } from './pictures';

async function openRecordSheet(page: Page, entry: string) {
  await button(page, '记录一餐').tap();
  await button(page, entry).tap();
}

test('meals from five sources make one day, which every page tells alike', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  // Triples the time limit, as five recordings and six pages take long.
  test.slow();
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const before = (await me.getFoodRecordList(today)).records!.length;
  const rank = async () => (await me.communityGetCheckinLeaderboard()).list!.find(({ is_me }) => is_me)!;
  const { checkin_count: checkins } = await rank();
  await page.goto('/');

  await openRecordSheet(page, '我的收藏');
  await button(page, '记录减脂虾仁饭').tap();
  await button(page, '确认记录').tap();
  await answer(page, '已记录', '回到首页');

  await tab(page, /^我的/).tap();
  await button(page, '校园食堂').tap();
  await button(page, /^一键记录，/)
    .first()
    .tap();
  await choose(page, '晚餐');
  await button(page, '保存本餐').tap();
  await answer(page, '已保存', '回到首页');

  await openRecordSheet(page, '食物库输入');
  await page.getByLabel('搜索食物').fill('牛奶');
  await button(page, /^添加.*牛奶/)
    .first()
    .tap();
  await button(page, '保存本餐').tap();
  await answer(page, '已保存', '回到首页');

  await openRecordSheet(page, '文本输入');
  await page.getByRole('textbox', { name: '食物描述' }).fill('米饭200克');
  // Must come before the tap, since it sets up only the analysis that follows.
  await backend.dev('POST /dev/analysis/next', { seconds: 1 });
  await button(page, '开始分析').tap();
  await button(page, '确认记录').tap();
  await button(page, /^确认保存到/).tap();
  await answer(page, '已记录到当天饮食。', '回到首页');

  await button(page, '记录一餐').tap();
  await chooseFiles(page, '相册上传', foodPicture('rice'));
  // The foods are given here, eggs included, and name the post that is expected at the top of the
  // feed below.
  await backend.dev('POST /dev/analysis/next', { foods: '米饭200克，两个鸡蛋', seconds: 1 });
  await button(page, '提交食物分析').tap();
  await expect(heading(page, '识别结果')).toBeVisible();
  await button(page, '记录').tap();
  await button(page, '保存记录').tap();
  await answer(page, '已记录到当天饮食。', '回到首页');

  const { intakeData } = await me.getHomeDashboard(today);
  // Home shows whole numbers and the list one decimal: 1234.56 would be 1235 here and 1234.6
  // there.
  const eaten = Math.round(intakeData.current);
  await expect(shownText(page, `${eaten}/${Math.round(intakeData.target)}`)).toBeVisible();
  await shot('one-day-home');
  await button(page, '查看全部').tap();
  await expect(page.getByLabel(/^总摄入/)).toHaveAccessibleName(
    new RegExp(`^总摄入 ${Math.round(intakeData.current * 10) / 10} 千卡，.*记录 ${before + 5} 条$`),
  );
  await shot('one-day-list');
  await back(page);

  await tab(page, '分析').tap();
  await tab(page, '热量分布').tap();
  await expect(page.getByLabel(`，${eaten}千卡`)).toBeVisible();
  await shot('one-day-stats');
  await button(page, '代谢分析').tap();
  await expect(page.getByLabel(/^吸收功率峰值/)).toBeVisible();
  await shot('one-day-metabolic');
  await back(page);

  await tab(page, '圈子').tap();
  // The meal recorded last has to lead the feed.
  await expect(button(page, '查看动态详情').first()).toHaveText(/^米饭、鸡蛋/);
  await button(page, '打开本周打卡排行榜').tap();
  await expect(page.getByText(`· ${checkins! + 5}次`)).toBeVisible();
});
