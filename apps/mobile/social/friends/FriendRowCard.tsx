/*
 * Draws one row of the friends screen as a `PersonCard`, by its kind: a friend, somebody blocked,
 * or a request sent or received. The cards keep no state of their own. Taps go to the shared
 * `actions` or, for a friend, to `onManage` and the private chat, and what is under way is read
 * back from `actions`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useNow } from '../../shared/useClock';
import { AppButton } from '../../shared/views/AppButton';
import { Badge, type BadgeTone } from '../../shared/views/Badge';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { PersonCard } from '../PersonCard';
import { blockDate, type FriendRow, requestAge } from './friendsModel';
import { RoundAction } from './RoundAction';
import type { FriendActions } from './useFriendActions';

interface FriendRowCardProps {
  row: FriendRow;
  actions: FriendActions;
  onManage: (row: FriendRow) => void;
}

export function FriendRowCard({ row, actions, onManage }: FriendRowCardProps) {
  // Stands before the switch because a hook has to run on each render, whichever kind the row is,
  // though only a blocked person's date needs it here.
  const now = useNow();
  switch (row.kind) {
    case 'friend':
      return <FriendCard row={row} onManage={() => onManage(row)} />;
    // `busyWith(row)` names the action running for this row and picks the button that shows it;
    // `actions.busy` disables the buttons of other rows as well, so a second action can't be
    // started from them meanwhile.
    case 'block':
      return (
        <PersonCard {...who(row)} line={blockDate(row.block, now)}>
          <AppButton
            small
            variant="secondary"
            label="解除"
            spoken={`解除对${row.name}的拉黑`}
            busy={actions.busyWith(row) === 'unblock'}
            disabled={actions.busy}
            onPress={() => actions.ask('unblock', row)}
          />
        </PersonCard>
      );
    // Both kinds of request, 'sent' and 'received', end here; `RequestCard` tells them apart.
    default:
      return <RequestCard row={row} actions={actions} />;
  }
}

/**
 * Picks just the fields that `PersonCard` knows, so the rest of a row isn't spread into its props.
 */
const who = ({ userId, name, picture }: FriendRow) => ({ userId, name, picture });

function FriendCard({ row, onManage }: { row: FriendRow; onManage: () => void }) {
  const navigation = useNavigation();
  const palette = usePalette();
  // Without a user id there is no chat to open, so that button is disabled; the menu can still be
  // opened.
  const { userId, name } = row;
  return (
    <PersonCard
      {...who(row)}
      sign={<Icon name="caret-right-bold" size={12} color={palette.hint} />}
      line={
        <View style={styles.friend}>
          <View style={[styles.dot, { backgroundColor: palette.brand }]} />
          <Text size="sm" tone="textSecondary">
            好友
          </Text>
        </View>
      }
    >
      <AppButton
        small
        variant="secondary"
        label="私信"
        spoken={`给${name}发私信`}
        disabled={!userId}
        icon={(color) => <Icon name="chat" size={15} color={color} />}
        onPress={() => navigation.navigate('PrivateChat', { userId, nickname: name })}
      />
      <IconButton
        icon="dots-three-vertical-bold"
        label={`管理好友${name}`}
        color={palette.textSecondary}
        onPress={onManage}
        style={styles.more}
      />
    </PersonCard>
  );
}

/**
 * Holds settled requests only. A status that isn't listed falls back to `waiting`, so an
 * unfamiliar one from the backend still gets a badge.
 */
const pills: Record<string, { label: string; tone: BadgeTone }> = {
  accepted: { label: '已同意', tone: 'green' },
  rejected: { label: '已拒绝', tone: 'red' },
};
const waiting = { label: '等待中', tone: 'amber' } as const;

interface RequestCardProps {
  /**
   * Narrows the union to the rows that carry a request, so `row.request` can be read below without
   * a check.
   */
  row: Extract<FriendRow, { request: unknown }>;
  actions: FriendActions;
}

function RequestCard({ row, actions }: RequestCardProps) {
  const { kind, name, status } = row;
  // Decides with `kind` what can be done. Pending and received: two round buttons, no badge.
  // Pending and sent: the amber badge, and the withdrawal in the footer, where it takes no room
  // from the name. Settled, either way: only the badge. Accepting calls `actions.accept` directly,
  // whereas rejecting and withdrawing go through `actions.ask`.
  const pending = status === 'pending';
  const { label, tone } = pills[status] ?? waiting;
  return (
    <PersonCard
      {...who(row)}
      line={requestAge(row.request.created_at, useNow())}
      footer={
        pending && kind === 'sent' ? (
          <AppButton
            small
            variant="plain"
            label="撤销申请"
            spoken={`撤销对${name}的好友申请`}
            busy={actions.busyWith(row) === 'cancel'}
            disabled={actions.busy}
            onPress={() => actions.ask('cancel', row)}
            style={styles.cancel}
          />
        ) : null
      }
    >
      {pending && kind === 'received' ? (
        <>
          <RoundAction
            danger
            icon="close-bold"
            label={`拒绝${name}的好友申请`}
            busy={actions.busyWith(row) === 'reject'}
            disabled={actions.busy}
            onPress={() => actions.ask('reject', row)}
          />
          <RoundAction
            icon="check-bold"
            label={`接受${name}的好友申请`}
            busy={actions.busyWith(row) === 'accept'}
            disabled={actions.busy}
            onPress={() => actions.accept(row)}
          />
        </>
      ) : (
        <View accessible role="img" aria-label={`状态：${label}`}>
          <Badge large label={label} tone={tone} />
        </View>
      )}
    </PersonCard>
  );
}

/**
 * The negative margins of `more` pull the icon button into the card's right padding and closer to
 * its neighbour, which leaves the name more width.
 */
const styles = StyleSheet.create({
  cancel: { alignSelf: 'flex-start' },
  friend: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  more: { marginRight: -spacing.sm, marginLeft: -4 },
});
