/*
 * Draws a reminder as a speech bubble whose tail points left, with a badge when it stands for
 * several things. The kind of the reminder selects the colours and the hint for screen readers.
 * Before drawing, the free width is turned into a number of characters, by which inLines decides
 * whether to break after the first comma.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { fewestLines, Text } from '../../shared/views/Text';
import { figureFont, radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { HomePetReminder } from './petReminderModel';

/**
 * Besides text and ring, each scheme has one entry per kind of reminder. A new kind needs its
 * colours in both, since the bubble looks them up by that name.
 */
const looks = {
  light: {
    text: '#27483d',
    ring: '#ffffff',
    waiting_record: { backgroundColor: '#fffaf0', borderColor: 'rgba(245, 158, 11, 0.38)' },
    auto_recorded: { backgroundColor: '#effbf6', borderColor: 'rgba(92, 184, 150, 0.26)' },
    recognizing: { backgroundColor: '#ffffff', borderColor: 'rgba(92, 184, 150, 0.26)' },
    meal: { backgroundColor: '#f1faf4', borderColor: 'rgba(47, 143, 111, 0.30)' },
  },
  dark: {
    text: '#e5f5ee',
    ring: '#101716',
    waiting_record: { backgroundColor: '#2b2518', borderColor: 'rgba(251, 191, 36, 0.34)' },
    auto_recorded: { backgroundColor: '#18251f', borderColor: 'rgba(125, 240, 204, 0.24)' },
    recognizing: { backgroundColor: '#18251f', borderColor: 'rgba(125, 240, 204, 0.24)' },
    meal: { backgroundColor: '#172a22', borderColor: 'rgba(112, 196, 149, 0.28)' },
  },
};

/**
 * Limits the bubble in the styles and also enters the count of characters, so both stay in step.
 */
const MOST_WIDTH = 190;
/** What the companion, the mode and the page's edges take. */
const BESIDE = 188;
/**
 * One side from the outer edge to the text: 12 of padding and 1 of border.
 */
const PADDING = 13;
const CHARACTER = 13;

/** Each clause has a line of its own. Where the first one doesn't fit, that would take a third line. */
function inLines(text: string, lineLength: number) {
  // Keeps the text up to and including its first comma, or all of it when there is none. "早餐
  // 12:30，快来看" becomes "早餐 12:30，". Of that, the six narrow characters count as three, which makes
  // 6 in all.
  const clause = text.replace(/，.*/, '，');
  // Digits and blanks are half as wide.
  const { length } = clause.replace(/[ -~]{2}/g, '.');
  // Short texts of up to 12 characters stay as they are. Only the first comma gets a break, since
  // replace with a plain string stops after one.
  return text.length > 12 && length <= lineLength ? text.replace('，', '，\n') : text;
}

export function PetBubble({ reminder, onPress }: { reminder: HomePetReminder; onPress: () => void }) {
  const { isDark } = useColorScheme();
  // What is left after text and ring are the colours by kind, used for bubble and tail alike so
  // that they look like one shape.
  const { text, ring, ...tones } = looks[isDark ? 'dark' : 'light'];
  const { kind, count = 0 } = reminder;
  // A window 360 wide leaves min(190, 172) - 26 = 146, room for 11 characters of 13; from 378 on
  // the maximum width decides, and it is 12.
  const room = Math.min(MOST_WIDTH, useWindowDimensions().width - BESIDE) - 2 * PADDING;
  return (
    <Touchable
      label={reminder.text}
      accessibilityHint={kind === 'meal' ? '打开伙伴对话并带入推荐问题' : '查看识别进度或结果'}
      onPress={onPress}
      style={[styles.bubble, tones[kind]]}
    >
      <View style={[styles.tail, tones[kind]]} />
      <Text size="sm" numberOfLines={3} style={[{ color: text }, fewestLines]}>
        {inLines(reminder.text, Math.floor(room / CHARACTER))}
      </Text>
      {count > 1 ? (
        <View aria-label={`${count}份`} style={[styles.badge, { borderColor: ring }]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * The tail is a square turned by 45 degrees. Its left and bottom edges are the ones that meet in
 * the tip, so only they have a border, and the outline runs on from the bubble.
 */
const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: MOST_WIDTH,
    paddingVertical: 9,
    paddingHorizontal: PADDING - 1,
    borderRadius: radius.lg,
    borderWidth: 1,
  },
  tail: {
    position: 'absolute',
    left: -6,
    top: '50%',
    width: 10,
    height: 10,
    marginTop: -5,
    transform: [{ rotate: '45deg' }],
    borderLeftWidth: 1,
    borderBottomWidth: 1,
  },
  badge: {
    position: 'absolute',
    top: -9,
    right: -7,
    minWidth: 22,
    height: 22,
    paddingHorizontal: 5,
    borderRadius: 11,
    borderWidth: 1,
    backgroundColor: '#f59e0b',
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { color: '#ffffff', fontSize: 12, lineHeight: 16, fontFamily: figureFont.strong },
});
