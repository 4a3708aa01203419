import type { PetAvatarImages } from '@velmora/client';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import nobody from '../../assets/pets/none.svg';
import { colors } from '../views/theme';
import { useReducedMotion } from '../views/useReducedMotion';
import { defaultFrames, petFrames, type PetFrames } from './petFrames';
import { petMoodLabel, petStateLabel } from './petLabels';

type Frame = keyof PetFrames;

const sizes = { small: 54, medium: 82, large: 132 };

interface PetAvatarProps {
  pet?: (PetAvatarImages & { name?: string | null }) | null;
  size?: keyof typeof sizes | number;
  mood?: string;
  state?: string;
  mealState?: string;
  /** A companion hops now and then; the pet blinks either way. */
  motion?: 'static' | 'companion';
  /** It lies behind another page, which its movements would only slow down. */
  covered?: boolean;
  /** Its picture has come. */
  onDrawn?: () => void;
}

export function PetAvatar({
  pet,
  size = 'medium',
  motion = 'static',
  covered,
  onDrawn,
  ...status
}: PetAvatarProps) {
  const { mood, state = '', mealState = '' } = pet ? status : {};
  const side = typeof size === 'number' ? size : sizes[size];
  const frames = pet ? petFrames(pet) : { idle: nobody };
  const label = [pet?.name || '成长伙伴', petMoodLabel(mood), petStateLabel(state)].join('，');
  return (
    <View accessible role="img" aria-label={label} style={[{ width: side, height: side }, stateLooks[state]]}>
      <LivingPet
        // Another pet starts anew: its loops, and what is known of its pictures.
        key={JSON.stringify(frames)}
        frames={frames}
        hops={motion === 'companion'}
        covered={covered}
        restingShape={mealShapes[mealState]}
        onDrawn={onDrawn}
      />
    </View>
  );
}

interface LivingPetProps {
  frames: PetFrames;
  hops: boolean;
  covered?: boolean;
  restingShape?: ViewStyle['transform'];
  onDrawn?: () => void;
}

function LivingPet({ frames, hops, covered, restingShape, onDrawn }: LivingPetProps) {
  const still = useReducedMotion();
  const [loaded, setLoaded] = useState<Frame[]>([]);
  const [failed, setFailed] = useState<Frame[]>([]);

  // A picture that isn't there yet, or never comes, would leave a gap: the pet moves only with those it has.
  const moves = !still && !covered;
  const eyes = useCycle(blinking, moves && loaded.includes('blink'));
  const phase = useCycle(hopping, moves && hops && loaded.includes('squash') && loaded.includes('jump'));
  const lift = useLift(phase === 'jump');
  const current = phase === 'idle' ? eyes : phase;

  // Only the first picture loads with the screen. The others follow and stay, ready to be shown.
  const others: Frame[] = hops && frames.squash && frames.jump ? ['blink', 'squash', 'jump'] : ['blink'];
  const followers =
    still || !loaded.includes('idle')
      ? []
      : others.filter((frame) => frames[frame] && !failed.includes(frame));

  const shape = phase === 'squash' ? squashed : phase === 'jump' ? [{ translateY: lift }] : restingShape;
  return (
    <Animated.View style={[styles.pet, { transform: shape ?? [] }]}>
      {['idle' as const, ...followers].map((frame) => (
        <Image
          key={frame}
          source={failed.includes(frame) ? defaultFrames.idle : frames[frame]}
          contentFit="contain"
          accessibilityLabel=""
          loading="eager"
          onLoad={() => {
            if (frame === 'idle') onDrawn?.();
            if (!failed.includes(frame)) setLoaded((before) => [...before, frame]);
          }}
          onError={() => setFailed((before) => [...before, frame])}
          style={[StyleSheet.absoluteFill, { opacity: frame === current ? 1 : 0 }]}
        />
      ))}
    </Animated.View>
  );
}

type Step<Value> = readonly [Value, duration: number];
const JUMP_MS = 430;
const blinking: Step<'idle' | 'blink'>[] = [
  ['idle', 2800],
  ['blink', 170],
];
const hopping: Step<'idle' | 'squash' | 'jump'>[] = [
  ['idle', 5200],
  ['squash', 120],
  ['jump', JUMP_MS],
];

/** Goes round the steps while it runs; otherwise rests on the first. */
function useCycle<Value>(steps: Step<Value>[], running: boolean): Value {
  const [at, setAt] = useState(0);
  useEffect(() => {
    if (!running) return;
    const timer = setTimeout(() => setAt((at + 1) % steps.length), steps[at]![1]);
    return () => clearTimeout(timer);
  }, [steps, running, at]);
  if (!running && at !== 0) setAt(0);
  return steps[running ? at : 0]![0];
}

/** Up and down again in the time of a jump. */
function useLift(jumping: boolean) {
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!jumping) return;
    const move = (toValue: number, easing: (time: number) => number) =>
      Animated.timing(height, {
        toValue,
        duration: JUMP_MS / 2,
        easing,
        useNativeDriver: Platform.OS !== 'web',
      });
    const jump = Animated.sequence([move(-6, Easing.out(Easing.quad)), move(0, Easing.in(Easing.quad))]);
    jump.start();
    return () => jump.reset();
  }, [jumping, height]);
  return height;
}

const squashed = [{ scaleX: 1.04 }, { scaleY: 0.94 }];
const fed = [{ scale: 1.04 }];
const mealShapes: Record<string, ViewStyle['transform']> = {
  hungry: [{ scaleX: 0.94 }, { scaleY: 0.9 }],
  fed,
  satisfied: fed,
};

const tired: ViewStyle = { opacity: 0.72 };
// A shadow that follows the drawing: iOS has it as the view's shadow, the others as a filter.
const glow: ViewStyle = Platform.select({
  ios: {
    shadowColor: colors.orange,
    shadowOpacity: 0.24,
    shadowRadius: 12,
    shadowOffset: { width: 0, height: 0 },
  },
  default: { filter: `drop-shadow(0 0 12px ${colors.orange}3d)` },
});
const stateLooks: Record<string, ViewStyle> = {
  low_power: tired,
  hibernating: tired,
  deep_sleep: tired,
  warming: glow,
};

const styles = StyleSheet.create({
  // The feet stay on the ground while the body changes its shape.
  pet: { flex: 1, transformOrigin: 'bottom' },
});
