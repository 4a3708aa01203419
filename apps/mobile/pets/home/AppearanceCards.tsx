/*
 * Lays out the looks a companion can take in up to two cards, generated ones above built-in ones.
 * Both lists come from the pet, and a card is left out when its list is empty. One
 * useAppearanceChoice serves both cards, so a choice under way in one also blocks the other.
 */
import type { Pet, PetAppearanceCandidate } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { useAppearanceChoice } from '../useAppearanceChoice';
import { AppearanceChoice } from './AppearanceChoice';
import { candidatesOf, isWorn, styleLine } from './petHomeModel';

/** The generated looks while there is a choice among them, and always the built-in ones. */
export function AppearanceCards({ pet }: { pet: Pet | undefined }) {
  const { generated, builtIn } = candidatesOf(pet);
  const { choosing, choose } = useAppearanceChoice({
    failed: '选择外观失败',
    done: ['宠物已选择', '成长伙伴外观已更新。'],
  });
  // What both cards hand to a look. Busy is true for the one look being chosen, disabled for all
  // of them: while 'b' is being saved, 'b' shows the spinner and neither 'a' nor 'c' can be
  // pressed.
  const choice = (candidate: PetAppearanceCandidate) => ({
    candidate,
    worn: isWorn(candidate, pet),
    busy: choosing === candidate.id,
    disabled: choosing !== undefined,
    onChoose: () => choose(candidate.id),
  });
  return (
    <>
      {generated.length ? (
        <Card style={styles.card}>
          <View style={styles.title}>
            <CardTitle
              title={pet?.needs_selection ? '三选一伙伴' : '免费重新匹配'}
              hint="系统先默认使用第一个候选，首页不会被打断。你可以在这里挑一个真正顺眼的伙伴。"
            />
          </View>
          <View style={styles.row}>
            {generated.map((candidate) => (
              <AppearanceChoice
                key={candidate.id}
                {...choice(candidate)}
                line={styleLine(candidate)}
                width="33.33%"
              />
            ))}
          </View>
        </Card>
      ) : null}
      {builtIn.length ? (
        <Card style={styles.card}>
          <View style={styles.title}>
            <CardTitle title="常用形象">
              <Text size="sm" tone="textSecondary">
                内置 · 免费
              </Text>
            </CardTitle>
          </View>
          <View style={styles.row}>
            {builtIn.map((candidate) => (
              <AppearanceChoice key={candidate.id} {...choice(candidate)} hops width="20%" />
            ))}
          </View>
        </Card>
      ) : null}
    </>
  );
}

/**
 * Three looks of 33.33% or five of 20% fill a row, and further ones wrap to the next. The later
 * paddingBottom wins over paddingVertical, so only the top gets spacing.lg. The title's own 10
 * adds to the card's 10, which sets the words 20 from the edge while the looks begin at 10.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: spacing.lg, paddingBottom: 10, paddingHorizontal: 10 },
  title: { paddingHorizontal: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
});
