/*
 * Checks how this device is bound to the signed-in person for push reminders, how it is let go at
 * sign-out, and where a tapped reminder leads. The real binding code runs here against mocks of
 * the push device, the API client and the stored sign-in. They share the map `memory`: its 'user'
 * entry is the person signed in, and the binding code keeps its own keys beside it. Before each
 * test the map is emptied, u1 is signed in and the session is switched on.
 */
import { VelmoraApiError } from '@velmora/client';
import { apiClient } from '../apiClient';
import { push } from '../device/push';
import { memory } from '../testing/memoryStore';
import {
  enableReminderDevice,
  forgetReminderDevice,
  refreshReminderDevice,
  reminderDestination,
  revokeReminderDevice,
  setReminderSessionActive,
} from './reminders';

// Jest lifts these mocks above the imports, so the factories fetch the store with `require` when
// they run instead of using the imported `memory`.
jest.mock('../device/keyValueStore', () => ({
  keyValueStore: require('../testing/memoryStore').memoryStore,
}));
jest.mock('../device/uuid', () => ({ newUuid: () => 'installation-1' }));
jest.mock('../device/tokenStorage', () => ({
  getStoredUserId: async () => require('../testing/memoryStore').memory.get('user') ?? null,
  hasStoredToken: async () => require('../testing/memoryStore').memory.has('user'),
}));
jest.mock('../device/push', () => ({
  push: {
    obstacle: jest.fn(),
    hasPermission: jest.fn(async () => true),
    askPermission: jest.fn(async () => {}),
    prepareChannel: async () => {},
    projectId: () => 'project-1',
    token: jest.fn(async () => 'token-1'),
    showInForeground: jest.fn(),
    dismissAll: jest.fn(async () => {}),
    forgetLastTap: jest.fn(),
    dropToken: jest.fn(async () => {}),
  },
}));
jest.mock('../apiClient', () => ({
  apiClient: {
    getReminderSettings: jest.fn(async () => ({ push_available: true, preferences: { enabled: true } })),
    registerPushDevice: jest.fn(async () => {}),
    unregisterPushDevice: jest.fn(async () => {}),
  },
}));

const phone = jest.mocked(push);
const backend = jest.mocked(apiClient);
/**
 * The foreground rule is handed over once, while the reminders module loads. It has to be picked
 * up here, because `beforeEach` clears the recorded calls.
 */
const wantedInForeground = phone.showInForeground.mock.calls[0]![0];

beforeEach(() => {
  // Clears recorded calls but keeps the functions given to `jest.fn`, so permission is still
  // granted by default.
  jest.clearAllMocks();
  memory.clear();
  memory.set('user', 'u1');
  // The flag lives in the module and outlasts a test; after one that revokes or forgets, enabling
  // would be refused.
  setReminderSessionActive(true);
});
afterEach(() => jest.useRealTimers());

test('a device is bound once, kept fresh, and let go with the person', async () => {
  await enableReminderDevice();
  await refreshReminderDevice();
  const device = { token: 'token-1', project_id: 'project-1', platform: 'android' };
  expect(backend.registerPushDevice.mock.calls).toEqual([
    ['installation-1', device],
    ['installation-1', device],
  ]);

  await revokeReminderDevice();
  expect(backend.unregisterPushDevice).toHaveBeenCalledWith('installation-1');
  // The session flag is off by now, so this refresh returns at once and the count stays at two.
  await refreshReminderDevice();
  expect(backend.registerPushDevice).toHaveBeenCalledTimes(2);
  await expect(enableReminderDevice()).rejects.toThrow('请先登录后开启提醒');
});

test('a silent refresh neither asks for permission nor registers people without reminders', async () => {
  phone.hasPermission.mockResolvedValueOnce(false);
  await refreshReminderDevice();
  expect(backend.getReminderSettings).not.toHaveBeenCalled();

  backend.getReminderSettings.mockResolvedValueOnce({
    push_available: false,
    preferences: { enabled: true } as never,
  });
  // Reminders are switched on in this answer; `push_available: false` alone is enough to stop the
  // registration.
  await refreshReminderDevice();
  expect(phone.askPermission).not.toHaveBeenCalled();
  expect(backend.registerPushDevice).not.toHaveBeenCalled();
});

// Each row sets its one-time answers in a function, so they are queued only when that row runs.
// Permission is refused twice because it is read before asking and again afterwards.
test.each([
  [() => phone.obstacle.mockReturnValueOnce('这里不能接收提醒'), '这里不能接收提醒'],
  [
    () => phone.hasPermission.mockResolvedValueOnce(false).mockResolvedValueOnce(false),
    '系统通知未允许，请在系统设置中开启通知',
  ],
  [
    () => phone.token.mockRejectedValueOnce(new Error('no service')),
    '当前设备无法连接推送服务，请检查 Google 服务和网络后重试',
  ],
])('what stands in the way is said (%#)', async (stand, text) => {
  stand();
  await expect(enableReminderDevice()).rejects.toThrow(text);
  expect(backend.registerPushDevice).not.toHaveBeenCalled();
});

test('signing out while the push token is on its way binds nobody', async () => {
  let arrive = (_token: string) => {};
  phone.token.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const leaveMeanwhile = async () => {
    // Waits until the binding step has asked for the token. Leaving any earlier would fail the
    // first sign-in check, which has a different message.
    while (!phone.token.mock.calls.length) await Promise.resolve();
    // Revoking switches the session off at once, but its unbinding queues behind the enabling
    // step. The token must therefore arrive before `leaving` is awaited.
    const leaving = revokeReminderDevice();
    arrive('late');
    await leaving;
  };
  await Promise.all([
    expect(enableReminderDevice()).rejects.toThrow('账号状态已改变，请重新进入提醒设置'),
    leaveMeanwhile(),
  ]);
  expect(backend.registerPushDevice).not.toHaveBeenCalled();
});

test('a push service that never answers is given up after 20 s', async () => {
  jest.useFakeTimers();
  phone.token.mockReturnValueOnce(new Promise(() => {}));
  // The expectation is attached before the clock moves, so the rejection finds a handler. The
  // async advance also lets promises settle, which the timer needs because it is set only after
  // several awaited steps.
  await Promise.all([
    expect(enableReminderDevice()).rejects.toThrow('当前设备无法连接推送服务'),
    jest.advanceTimersByTimeAsync(20_000),
  ]);
});

// With no answer or a 500 the device may still be bound, so signing out is held back. With 401,
// 404 or 410 a retry can't help, so the person may go.
test.each([
  [new TypeError('Network request failed'), false],
  [new VelmoraApiError('服务器忙', 500, null), false],
  [new VelmoraApiError('登录已失效', 401, null), true],
  [new VelmoraApiError('设备不存在', 404, null), true],
  [new VelmoraApiError('账号已注销', 410, null), true],
])('unbinding that fails with %s lets people sign out: %s', async (failure, leaves) => {
  // Stores the owner key; without it, unbinding would skip the request that is meant to fail.
  await enableReminderDevice();
  backend.unregisterPushDevice.mockRejectedValueOnce(failure);
  const left = revokeReminderDevice();
  if (leaves) await left;
  else await expect(left).rejects.toThrow('暂时无法解绑本机提醒，登录状态已保留。请联网后再退出。');
  // After a failure the owner stays stored, so the next attempt asks the backend again.
  expect(memory.has('mobile_push_bound_owner_v1')).toBe(!leaves);
  // The backend may go on sending, so nothing must arrive here any more.
  expect(phone.dropToken).toHaveBeenCalledTimes(leaves ? 1 : 0);
});

test('a sign-in that the backend has ended is forgotten without asking it', async () => {
  await enableReminderDevice();
  await forgetReminderDevice();
  expect(backend.unregisterPushDevice).not.toHaveBeenCalled();
  expect(phone.dropToken).toHaveBeenCalledTimes(1);
  expect(phone.dismissAll).toHaveBeenCalledTimes(1);
  expect(memory.has('mobile_push_bound_owner_v1')).toBe(false);
  // The 'user' entry is still there; the refusal comes from the session flag alone.
  await expect(enableReminderDevice()).rejects.toThrow('请先登录后开启提醒');
});

test('a device bound to nobody is left without asking the backend', async () => {
  await revokeReminderDevice();
  expect(backend.unregisterPushDevice).not.toHaveBeenCalled();
});

const reminder = { source: 'velmora-reminder', user_id: 'u1' };

// Rows that lead nowhere each break one condition: a meal other than the three main ones, a day
// that February lacks, another person, or another source.
test.each([
  [{ ...reminder, route: 'Expiry' }, { route: 'Expiry' }],
  [
    { ...reminder, route: 'MealSuggestions', meal_type: 'dinner' },
    { route: 'MealSuggestions', params: { mealType: 'dinner' } },
  ],
  [{ ...reminder, route: 'MealSuggestions', meal_type: 'morning_snack' }, undefined],
  [
    { ...reminder, route: 'DayRecord', date: '2026-02-28' },
    { route: 'DayRecord', params: { date: '2026-02-28' } },
  ],
  [{ ...reminder, route: 'DayRecord', date: '2026-02-30' }, undefined],
  [{ ...reminder, route: 'Expiry', user_id: 'u2' }, undefined],
  [{ ...reminder, route: 'Expiry', source: 'other' }, undefined],
])('a tap on %o leads to %o', async (data, destination) => {
  expect(await reminderDestination({ id: 'tap', data })).toEqual(destination);
});

test("somebody else's reminder isn't shown while the app is open", async () => {
  expect(await wantedInForeground(reminder)).toBe(true);
  expect(await wantedInForeground({ ...reminder, user_id: 'u2' })).toBe(false);
  // Pushes from other sources are shown without checking whom they are for.
  expect(await wantedInForeground({ source: 'campaign' })).toBe(true);
  setReminderSessionActive(false);
  expect(await wantedInForeground(reminder)).toBe(false);
});
