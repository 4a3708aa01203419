/*
 * Checks that one change runs at a time, that a failure frees the hook for another try, and which
 * dialog tells of it. The real failure hook runs beneath `useSaving`; only the dialogs and the
 * session are mocked.
 */
import { act, renderHook } from '@testing-library/react-native';
import { VelmoraApiError } from '@velmora/client';
import { useSaving } from './useSaving';

const mockAlert = jest.fn();
const mockShowDialog = jest.fn();
jest.mock('../overlays/DialogProvider', () => ({
  useAppDialog: () => ({ alert: mockAlert, showDialog: mockShowDialog }),
}));
/**
 * One shared object, changed before the hook is rendered, so that each case gets its own signed-in
 * state.
 */
const mockSession = { isAuthenticated: true };
jest.mock('../session/AuthProvider', () => ({ useAuth: () => mockSession }));

test('saves once however often it is tapped, names the row, tells a failure and can be tried again', async () => {
  const { result } = renderHook(() => useSaving<string>('保存失败', '请检查网络后重试'));
  let refuse = (_reason: Error) => {};
  // The promise stays open until the test calls `refuse`, which leaves time to look at the busy
  // state.
  const save = jest.fn(() => new Promise((_done, reject) => void (refuse = reject)));

  await act(async () => {
    // Both calls come from the same render, where `busy` is still false. Only the ref inside the
    // hook can turn the second away, and `busyWith` must keep the first row.
    result.current.run(save, 'row 1');
    result.current.run(save, 'row 2');
  });
  expect(save).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ busy: true, busyWith: 'row 1' });

  await act(async () => refuse(new Error('Network request failed')));
  expect(mockAlert).toHaveBeenCalledWith('保存失败', '请检查网络后重试', 'danger');
  expect(result.current.busy).toBe(false);

  await act(async () => void result.current.run(save));
  expect(save).toHaveBeenCalledTimes(2);
});

test.each([
  ['who was signed out elsewhere is offered to sign in again', true, mockShowDialog],
  ['a refused sign-in is just told', false, mockAlert],
])('%s', async (_what, isAuthenticated, told) => {
  mockSession.isAuthenticated = isAuthenticated;
  const { result } = renderHook(() => useSaving('保存失败'));
  [mockAlert, mockShowDialog].forEach((dialog) => dialog.mockClear());
  // `run` catches the rejection itself, so waiting for it doesn't throw here.
  await act(() => result.current.run(() => Promise.reject(new VelmoraApiError('登录已失效', 401, null))));
  // Comparing the list of dialogs that were called also proves that the other one stayed silent.
  expect([mockAlert, mockShowDialog].filter((dialog) => dialog.mock.calls.length)).toEqual([told]);
});
