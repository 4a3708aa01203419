/*
 * Plays a night through with a faked clock, from two minutes before midnight to the next morning.
 * The navigation is replaced by a stub that keeps the listener, so a test decides when the home
 * comes into view.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSelectedDay } from './useSelectedDay';

let comeIntoView = () => {};
// The stub reads navigation only when the hook asks for it, by which time the const below is set.
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => navigation,
}));
const navigation = {
  addListener: (_event: string, listener: () => void) => {
    comeIntoView = listener;
    return () => {};
  },
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 21, 23, 58) }));
afterEach(() => jest.useRealTimers());

/**
 * The clock has to be set first, as the listener reads it.
 */
const nextMorning = () => {
  jest.setSystemTime(new Date(2026, 4, 22, 7));
  act(() => comeIntoView());
};

test('the home that showed today shows the new day in the morning, but not in front of a reader', () => {
  const { result, rerender } = renderHook(() => useSelectedDay());
  jest.setSystemTime(new Date(2026, 4, 22, 0, 1));
  rerender({});
  expect(result.current.date).toBe('2026-05-21');
  nextMorning();
  expect(result.current).toMatchObject({ today: '2026-05-22', date: '2026-05-22' });
});

test.each([
  ['2026-05-20', '2026-05-20'],
  // Back on today, it moves along again.
  ['2026-05-21', '2026-05-22'],
])('whoever looks at %s finds %s in the morning', (picked, found) => {
  const { result } = renderHook(() => useSelectedDay());
  // Leaves today first, so that picking the 21st is a real return to it.
  act(() => result.current.selectDate('2026-05-19'));
  act(() => result.current.selectDate(picked));
  expect(result.current.date).toBe(picked);
  nextMorning();
  expect(result.current).toMatchObject({ today: '2026-05-22', date: found });
});
