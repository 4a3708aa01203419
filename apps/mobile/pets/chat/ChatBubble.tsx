/*
 * Draws one message of the chat with the companion. The person's own messages are a plain tinted
 * bubble on the right. Answers stand beside the avatar and can carry dishes, numbered clues and
 * suggested actions below their text.
 */
import type { PetSummary } from '@velmora/client';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Sprout } from '../Sprout';
import { petName, type PetChatBubble } from './petChatModel';

interface ChatBubbleProps {
  bubble: PetChatBubble;
  /**
   * While it is missing, the avatar's place stays empty but keeps its 30 by 30, so the bubble
   * doesn't move when the avatar appears.
   */
  summary?: PetSummary;
  /** It answers what was asked last. */
  isNew: boolean;
  /** It is being written just now. */
  growing: boolean;
  /** The dishes of an answer. */
  children?: ReactNode;
}

/**
 * Both colour hooks are called before the early return for own messages, so their order is the
 * same for either role.
 */
export function ChatBubble({ bubble, summary, isNew, growing, children }: ChatBubbleProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  // Clues and actions may be left out. As empty lists they have length 0, and neither their block
  // nor its dividing line is drawn.
  const { text, clues = [], actions = [] } = bubble;
  // Read aloud as a single element, with a word in front that tells whose message it is, since the
  // side and colour can't be heard.
  if (bubble.role === 'user') {
    return (
      <View
        accessible
        role="group"
        aria-label={`我：${text}`}
        style={[styles.own, { backgroundColor: isDark ? '#1d4a3a' : '#d8f0e4' }]}
      >
        <Text selectable>{text}</Text>
      </View>
    );
  }
  // The empty object lets the destructuring work without a summary; `pet` and `status` are then
  // undefined.
  const { pet, status } = summary ?? {};
  // Children decide where the avatar stands: with dishes the bubble grows tall, so the avatar is
  // at the top and the tight corner is at the top left; without them both are at the foot. Only
  // the newest answer has the status role. Actions are keyed by their own text, so the texts
  // within one bubble have to differ.
  return (
    <View style={[styles.row, !children && styles.atFoot]}>
      <View accessible role="img" aria-label={`${petName(summary)}说`} style={styles.pet}>
        {summary ? (
          <PetAvatar
            pet={pet}
            size={30}
            mood={status?.mood}
            state={status?.state}
            mealState={status?.meal_state}
          />
        ) : null}
      </View>
      <View
        // Browsers read it out once it is no longer busy.
        role={isNew ? 'status' : undefined}
        aria-busy={growing}
        style={[
          styles.answer,
          children ? styles.tailAbove : styles.tailBelow,
          { backgroundColor: palette.card, borderColor: palette.line },
        ]}
      >
        <Text selectable>
          {text}
          {growing ? (
            <>
              {' '}
              <Sprout size={18} />
            </>
          ) : null}
        </Text>
        {children}
        {clues.length ? (
          <View style={[styles.clues, { borderColor: palette.divider }]}>
            {clues.map((clue, index) => (
              <View key={index} style={styles.clue}>
                <Text size="sm" strong tone="brandText" style={styles.number}>
                  {index + 1}
                </Text>
                <Text size="sm" style={styles.words}>
                  {clue}
                </Text>
              </View>
            ))}
          </View>
        ) : null}
        {actions.length ? (
          <View style={styles.actions}>
            {actions.map((action) => (
              <View key={action} style={[styles.action, { backgroundColor: palette.soft }]}>
                <Text size="sm" tone="textSecondary">
                  {action}
                </Text>
              </View>
            ))}
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The two tail styles follow `answer` in the style list, and so their corner of 4 wins over its
 * larger radius.
 */
const styles = StyleSheet.create({
  own: {
    alignSelf: 'flex-end',
    maxWidth: '84%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: radius.lg,
    borderBottomRightRadius: 4,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  atFoot: { alignItems: 'flex-end' },
  pet: { width: 30, height: 30 },
  answer: {
    flex: 1,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.lg,
  },
  tailBelow: { borderBottomLeftRadius: 4 },
  tailAbove: { borderTopLeftRadius: 4 },
  clues: { marginTop: 10, paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth, gap: 4 },
  clue: { flexDirection: 'row' },
  number: { width: 16 },
  words: { flex: 1 },
  actions: { marginTop: 10, gap: 6, alignItems: 'flex-start' },
  action: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 13 },
});
