/*
 * Plays the pet's animation on fake timers and checks which picture can be seen at which moment.
 * The pictures are found in the rendered tree and told by hand that they have loaded, since the
 * pet moves only with loaded ones. A film then steps the clock and notes each change of the
 * picture at full opacity. The remaining tests cover failed pictures, reduced motion and the
 * spoken label.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { PetAvatar } from './PetAvatar';
import { isSupportedBuiltinPetAvatar } from './petFrames';
import { petMoodLabel, petStateLabel } from './petLabels';

type Props = ComponentProps<typeof PetAvatar>;
/**
 * The blank squash address is trimmed away to nothing, and without a squash there is no hop, even
 * though a jump is given.
 */
const remote = {
  pixel_avatar_url: 'https://pets/idle.png',
  pixel_avatar_blink_url: 'https://pets/blink.png',
  pixel_avatar_squash_url: ' ',
  pixel_avatar_jump_url: 'https://pets/jump.png',
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Picture {
  type: unknown;
  props: { source: { uri?: string; testUri?: string }[]; style: { opacity: number } };
}

const pictures = (): Picture[] =>
  screen.UNSAFE_root.findAll((node: Picture) => String(node.type).includes('ExpoImage'));
/**
 * Loaded pictures stay mounted on top of each other, and opacity alone decides which is seen.
 * Remote ones carry a uri, bundled ones a testUri.
 */
const shown = () => {
  const [source] = pictures().find(({ props }) => props.style.opacity === 1)!.props.source;
  return (source!.uri ?? source!.testUri)!.split('/').pop();
};
const arrive = () => {
  for (const picture of pictures()) fireEvent(picture as never, 'load', { nativeEvent: {} });
};

async function show(props: Props) {
  render(<PetAvatar {...props} />);
  await act(async () => {});
  arrive(); // the first picture, which lets the others follow
  // The pictures mounted by the first round load here, so their loops can begin. Idle loads a
  // second time, which only repeats it in a list asked with includes.
  arrive();
}

/** Every picture shown within eight seconds, with the moment it came. */
function film() {
  const frames: string[] = [];
  let last: string | undefined;
  // The steps must stay small. A loop sets its next timeout only after act has rendered the last
  // change, so longer steps would make the loops drift.
  for (let time = 0; time <= 8000; time += 10) {
    const now = shown();
    if (now !== last) frames.push(`${time} ${now}`);
    last = now;
    act(() => void jest.advanceTimersByTime(10));
  }
  return frames;
}

test('a companion blinks, and hops now and then', async () => {
  await show({ pet: {}, motion: 'companion' });
  // Blinking repeats every 2800 + 170 = 2970 ms, hence the second blink at 2970 + 2800 = 5770. The
  // hop runs on a clock of its own: 5200, then 120 of squash and 430 of jump, until 5750.
  expect(film()).toEqual([
    '0 sorin-01-idle.svg',
    '2800 sorin-01-blink.svg',
    '2970 sorin-01-idle.svg',
    '5200 sorin-01-squash.svg',
    '5320 sorin-01-jump.svg',
    '5750 sorin-01-idle.svg',
    '5770 sorin-01-blink.svg',
    '5940 sorin-01-idle.svg',
  ]);
});

test.each<[string, Props, string[]]>([
  ['no pet', { motion: 'companion' }, ['none.svg']],
  [
    'a drawn one',
    { pet: { builtin_avatar_id: ' mipo-01 ', ...remote }, motion: 'companion' },
    ['mipo-01.svg', 'mipo-01-blink.svg'],
  ],
  ['an unknown one', { pet: { builtin_avatar_id: 'mipo-02' } }, ['sorin-01-idle.svg', 'sorin-01-blink.svg']],
  ['one that cannot squash', { pet: remote, motion: 'companion' }, ['idle.png', 'blink.png']],
])('%s uses the pictures it has', async (_, props, expected) => {
  // Sets are compared, so only which pictures appear matters, not when.
  await show(props);
  expect(new Set(film().map((frame) => frame.split(' ')[1]))).toEqual(new Set(expected));
});

test('nothing moves when less motion is wished for', async () => {
  const wishForLess = (wish: boolean) =>
    act(() => {
      for (const [event, tell] of (AccessibilityInfo.addEventListener as jest.Mock).mock.calls) {
        if (event === 'reduceMotionChanged') tell(wish);
      }
    });
  // Told before the pet is rendered, and taken back at the end so that it can't reach a later
  // test.
  wishForLess(true);
  await show({ pet: {}, motion: 'companion' });
  expect(film()).toEqual(['0 sorin-01-idle.svg']);
  wishForLess(false);
});

test('a picture that fails is replaced until the pet has another', async () => {
  render(<PetAvatar pet={remote} />);
  await act(async () => {});
  fireEvent(pictures()[0] as never, 'error', { nativeEvent: {} });
  expect(shown()).toBe('sorin-01-idle.svg');
  // The new address changes the key of the inner component, which forgets the failure with the
  // rest of its state.
  screen.rerender(<PetAvatar pet={{ ...remote, pixel_avatar_url: 'https://pets/new.png' }} />);
  expect(shown()).toBe('new.png');
});

test('the pet is named with its mood and state', () => {
  render(<PetAvatar pet={{ name: '米团' }} mood="sleepy" state="low_power" />);
  expect(screen.getByLabelText('米团，状态：犯困，能量偏低')).toBeOnTheScreen();
  expect([petMoodLabel('excited'), petMoodLabel(''), petStateLabel('excited')]).toEqual([
    '状态：excited',
    '状态：平稳',
    '活跃',
  ]);
  expect([' mipo-01 ', 'mipo-02', undefined].map(isSupportedBuiltinPetAvatar)).toEqual([true, false, false]);
});
