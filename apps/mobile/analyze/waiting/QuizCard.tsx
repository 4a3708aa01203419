/*
 * Puts one quiz at a time on a card, with its answers side by side. A tap stores the place of an
 * answer; from then on the right one is marked, a wrong choice is crossed and the explanation
 * appears. Place and choice live in the card's own state, so they are lost when it unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { GlassCard } from './GlassCard';
import { WAITING_QUIZZES } from './waitingTexts';

/** Something to think about while the analysis runs. */
export function QuizCard() {
  const [index, setIndex] = useState(0);
  // Undefined until an answer is tapped, as place 0 is an answer too. A further tap may still
  // change it.
  const [chosen, setChosen] = useState<number>();
  const quiz = WAITING_QUIZZES[index]!;
  // The remainder leads from the last quiz back to the first: with three of them, 2 goes to (2 +
  // 1) % 3 = 0. The choice has to be cleared along with it, else the next quiz would open already
  // solved.
  const next = () => {
    setIndex((index + 1) % WAITING_QUIZZES.length);
    setChosen(undefined);
  };
  return (
    <GlassCard>
      <View style={styles.head}>
        <Text size="sm" tone="textSecondary" style={styles.eyebrow}>
          {quiz.eyebrow}
        </Text>
        <Touchable label="换一个" onPress={next} style={styles.next}>
          <Text size="sm" tone="textSecondary">
            换一个
          </Text>
        </Touchable>
      </View>
      <Text strong>{quiz.title}</Text>
      <View style={styles.options}>
        {quiz.options.map((option, place) => (
          <QuizOption
            key={option}
            label={option}
            right={chosen !== undefined && place === quiz.answerIndex}
            chosen={place === chosen}
            onPress={() => setChosen(place)}
          />
        ))}
      </View>
      {chosen === undefined ? null : (
        <SpokenText role="status" size="sm" tone="textSecondary" style={styles.reveal}>
          {quiz.reveal}
        </SpokenText>
      )}
    </GlassCard>
  );
}

interface QuizOptionProps {
  label: string;
  right: boolean;
  chosen: boolean;
  onPress: () => void;
}

/**
 * If the answer is at place 1 and place 0 was tapped, 0 is `wrong`, 1 is `right` and the others
 * stay plain. The label says in words what colour and icon show, as these don't reach a screen
 * reader.
 */
function QuizOption({ label, right, chosen, onPress }: QuizOptionProps) {
  const palette = usePalette();
  const wrong = chosen && !right;
  const borderColor = right ? palette.brandText : wrong ? palette.over : palette.line;
  return (
    <Touchable
      label={`${label}${chosen ? '，已选' : ''}${right ? '，正确答案' : ''}`}
      onPress={onPress}
      style={[styles.option, { borderColor }, right && { backgroundColor: palette.selected }]}
    >
      {right ? <Icon name="check-bold" size={14} color={palette.brandText} /> : null}
      {wrong ? <Icon name="close" size={14} color={palette.over} /> : null}
      <Text size="sm" strong={right || chosen} numberOfLines={1}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The negative margins of `next` keep its touch target 44 high while it takes up only 44 - 24 = 20
 * in the head.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  eyebrow: { flex: 1 },
  next: { height: 44, marginVertical: -12, justifyContent: 'center', paddingLeft: 16 },
  options: { flexDirection: 'row', gap: 8, marginTop: 12 },
  option: {
    flex: 1,
    height: 44,
    borderRadius: radius.md,
    borderWidth: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
  },
  reveal: { marginTop: 12 },
});
