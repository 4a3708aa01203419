import { VelmoraApiError } from '@velmora/client';
import { isCalendarDay } from '@velmora/domain';
import { apiClient } from '../apiClient';
import { keyValueStore } from '../device/keyValueStore';
import { push, type NotificationTap } from '../device/push';
import { getStoredUserId, hasStoredToken } from '../device/tokenStorage';
import { newUuid } from '../device/uuid';
import type { Routes } from '../navigation/routes';

const INSTALLATION = 'mobile_push_installation_v1';
const OWNER = 'mobile_push_bound_owner_v1';
const TOKEN_PATIENCE_MS = 20_000;

type ReminderDestination =
  | { route: 'Expiry' }
  | { route: 'MealSuggestions'; params: Routes['MealSuggestions'] }
  | { route: 'DayRecord'; params: Routes['DayRecord'] };

/** Takes effect at once, also for a binding step that is under way. */
let sessionActive = false;

/** Binding steps run one after the other, whatever becomes of each. */
let lastStep: Promise<unknown> = Promise.resolve();

function enqueue<Result>(step: () => Promise<Result>) {
  const result = lastStep.then(step);
  lastStep = result.catch(() => {});
  return result;
}

export function setReminderSessionActive(active: boolean) {
  sessionActive = active;
}

export const hasNotificationPermission = () => push.hasPermission();

/** Binds this device to the signed-in person and may ask for permission. */
export const enableReminderDevice = () => enqueue(() => registerCurrentDevice(true));

/** Keeps the binding fresh in silence, for people who have reminders on. */
export const refreshReminderDevice = () =>
  enqueue(async () => {
    if (!sessionActive || !(await push.hasPermission())) return;
    const { push_available: available, preferences } = await apiClient.getReminderSettings();
    if (available && preferences?.enabled && sessionActive) await registerCurrentDevice(false);
  });

/** Comes before every sign-out: a phone must not go on showing somebody else's reminders. */
export function revokeReminderDevice() {
  sessionActive = false;
  return enqueue(unbind);
}

/** For a sign-in that the backend has ended and that can't unbind anything any more. */
export function forgetReminderDevice() {
  sessionActive = false;
  return enqueue(async () => {
    if (await keyValueStore.get(OWNER)) await push.dropToken();
    await forgetBinding();
  }).catch(() => {});
}

async function registerCurrentDevice(interactive: boolean) {
  const userId = await getStoredUserId();
  if (!userId || !sessionActive || !(await hasStoredToken())) throw new Error('请先登录后开启提醒');
  const obstacle = push.obstacle();
  if (obstacle) throw new Error(obstacle);
  await push.prepareChannel('velmora-reminders', '饮食与保质期提醒');
  if (interactive && !(await push.hasPermission())) await push.askPermission();
  if (!(await push.hasPermission())) throw new Error('系统通知未允许，请在系统设置中开启通知');
  const projectId = push.projectId();
  if (typeof projectId !== 'string' || !projectId) throw new Error('当前安装包缺少推送项目配置');
  const installation = await installationId();
  const token = await pushToken(projectId);
  // The token can take its time, and the person may have left meanwhile.
  if (!sessionActive || (await getStoredUserId()) !== userId)
    throw new Error('账号状态已改变，请重新进入提醒设置');
  // The service knows every installation by this platform, iPhones too; the token tells where it is.
  await apiClient.registerPushDevice(installation, { token, project_id: projectId, platform: 'android' });
  await keyValueStore.set(OWNER, userId);
}

async function installationId() {
  const known = await keyValueStore.get(INSTALLATION);
  if (known) return known;
  const made = newUuid();
  await keyValueStore.set(INSTALLATION, made);
  return made;
}

async function pushToken(projectId: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('timeout')), TOKEN_PATIENCE_MS);
  });
  try {
    return await Promise.race([push.token(projectId), patience]);
  } catch {
    throw new Error('当前设备无法连接推送服务，请检查 Google 服务和网络后重试');
  } finally {
    clearTimeout(timer);
  }
}

async function unbind() {
  const [userId, owner, installation] = await Promise.all([
    getStoredUserId(),
    keyValueStore.get(OWNER),
    keyValueStore.get(INSTALLATION),
  ]);
  try {
    if (userId && owner === userId && installation) {
      await apiClient.unregisterPushDevice(installation).catch(async (failure) => {
        if (!isUnknownHere(failure)) throw failure;
        // The backend may have kept the binding and go on sending this person's reminders.
        await push.dropToken();
      });
    }
    await forgetBinding();
  } catch {
    sessionActive = true;
    throw new Error('暂时无法解绑本机提醒，登录状态已保留。请联网后再退出。');
  }
}

async function forgetBinding() {
  await keyValueStore.remove(OWNER);
  await push.dismissAll();
  push.forgetLastTap();
}

/** A dead token or a deleted account can't unbind, and must not keep anybody signed in. */
const isUnknownHere = (failure: unknown) =>
  failure instanceof VelmoraApiError && [401, 404, 410].includes(failure.status);

async function isForCurrentPerson(data: NotificationTap['data']) {
  if (!sessionActive || !(await hasStoredToken())) return false;
  return data.user_id === (await getStoredUserId());
}

/** Where a tapped reminder leads; nowhere when it isn't ours or isn't for this person. */
export async function reminderDestination({
  data,
}: NotificationTap): Promise<ReminderDestination | undefined> {
  if (data.source !== 'velmora-reminder' || !(await isForCurrentPerson(data))) return undefined;
  const { route, meal_type: mealType, date } = data;
  if (route === 'Expiry') return { route };
  if (
    route === 'MealSuggestions' &&
    (mealType === 'breakfast' || mealType === 'lunch' || mealType === 'dinner')
  ) {
    return { route, params: { mealType } };
  }
  if (route === 'DayRecord' && typeof date === 'string' && isCalendarDay(date))
    return { route, params: { date } };
  return undefined;
}

push.showInForeground(async (data) => data.source !== 'velmora-reminder' || (await isForCurrentPerson(data)));
