/*
 * Draws one notification as a card that opens what it is about, with the portrait of whoever
 * caused it laid over the left side. Words and time come from the helpers in `notificationTexts`,
 * and the callbacks leave navigation to the parent. An unread one differs by background, border, a
 * dot and an addition to the spoken label, so the state isn't told by colour alone.
 */
import type { CommunityNotification } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { useNow } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { notificationTimeLabel, notificationWords } from './notificationTexts';

interface NotificationCardProps {
  notification: CommunityNotification;
  onOpen: () => void;
  onOpenActor: (userId: string) => void;
}

export function NotificationCard({ notification, onOpen, onOpenActor }: NotificationCardProps) {
  const palette = usePalette();
  const { actor, is_read: isRead, created_at } = notification;
  const { title, body, letter } = notificationWords(notification);
  // The label depends on the time passed in: the same notification reads '23小时前' at first and
  // shows a date once a full day has gone by.
  const time = notificationTimeLabel(created_at, useNow());
  // Built once because either of two wrappers below may hold it. A nickname of spaces only falls
  // back to the letter.
  const portrait = (
    <Avatar size={40} picture={actor?.avatar} name={actor?.nickname?.trim() || letter} onGreen={!isRead} />
  );
  // Without an id there is no profile to open, so the portrait goes into a plain view whose
  // `pointerEvents: 'none'` lets a tap reach the card beneath. The constant also keeps the checked
  // id narrowed inside the press callback.
  const actorId = actor?.id;
  return (
    <View>
      <Touchable label={`${title}，${body}，${time}${isRead ? '' : '，未读'}`} onPress={onOpen}>
        <Card
          style={[styles.card, !isRead && { backgroundColor: palette.selected, borderColor: palette.brand }]}
        >
          <View style={styles.title}>
            <Text strong numberOfLines={2} style={styles.words}>
              {title}
            </Text>
            {isRead ? null : <View style={[styles.dot, { backgroundColor: palette.danger }]} />}
          </View>
          <Text size="sm" tone="textSecondary" numberOfLines={2}>
            {body}
          </Text>
          <Text size="sm" tone="textSecondary">
            {time}
          </Text>
        </Card>
      </Touchable>
      {actorId ? (
        <Touchable
          label={`查看${actor.nickname || '用户'}的主页`}
          hitSlop={4}
          onPress={() => onOpenActor(actorId)}
          style={styles.portrait}
        >
          {portrait}
        </Touchable>
      ) : (
        <View style={[styles.portrait, styles.inert]}>{portrait}</View>
      )}
    </View>
  );
}

/**
 * The left padding of 64 keeps the text clear of the portrait, which starts at `spacing.md` and is
 * 40 wide. A larger portrait needs more padding.
 */
const styles = StyleSheet.create({
  // The portrait is a button of its own and lies over the card, not in it.
  card: { padding: spacing.md, paddingLeft: 64, gap: 2 },
  portrait: { position: 'absolute', left: spacing.md, top: spacing.md },
  inert: { pointerEvents: 'none' },
  title: { flexDirection: 'row', gap: spacing.sm },
  words: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 7 },
});
