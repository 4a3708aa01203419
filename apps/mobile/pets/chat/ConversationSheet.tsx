/*
 * Lists the recent conversations in a sheet, where one can be opened or a new one begun. The sheet
 * only reports what was pressed; the owner decides what is shown, loads the conversation and
 * closes the sheet. The list has its own query, with an alert when it fails.
 */
import type { PetChatSession } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Bone, EmptyList, LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { sessionLine, sessionTime, sessionTitle } from './petChatModel';
import { useConversationList } from './petChatQueries';

interface ConversationSheetProps {
  visible: boolean;
  /** The id of the one on the page. */
  current: string;
  /** One of them is on its way. */
  opening: boolean;
  /**
   * Gets the id of the pressed row, also when that conversation is already the one on the page.
   */
  onOpen: (id: string) => void;
  onNew: () => void;
  onClose: () => void;
}

export function ConversationSheet({
  visible,
  current,
  opening,
  onOpen,
  onNew,
  onClose,
}: ConversationSheetProps) {
  const list = useConversationList(visible);
  useFailureAlert('读取最近对话失败', list);
  // The list shows one of four things: rows, the note that there are none, the failure with a
  // retry, or three placeholders. Failure and placeholders both require that no data is there, so
  // rows already loaded stay when a later request fails. `opening` dims the list to 0.6 and marks
  // it busy, but doesn't disable the rows.
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title="最近对话"
      footer={
        <AppButton
          tall
          variant="secondary"
          label="新对话"
          icon={(color) => <Icon name="plus" size={16} color={color} />}
          onPress={onNew}
        />
      }
    >
      <View aria-busy={opening} style={[styles.list, opening && styles.waiting]}>
        {list.data?.map((session) => (
          <Row
            key={session.id}
            session={session}
            current={session.id === current}
            onPress={() => onOpen(session.id)}
          />
        ))}
        {list.data?.length === 0 ? <EmptyList text="还没有历史对话" /> : null}
        {!list.data && list.isError ? <LoadFailed error={list.error} onRetry={list.refetch} /> : null}
        {!list.data && !list.isError ? (
          <Loading style={styles.bones}>
            {[0, 1, 2].map((row) => (
              <Bone key={row} style={styles.bone} />
            ))}
          </Loading>
        ) : null}
      </View>
    </Sheet>
  );
}

interface RowProps {
  session: PetChatSession;
  /**
   * Marks the row for screen readers as well as by background and title colour.
   */
  current: boolean;
  onPress: () => void;
}

function Row({ session, current, onPress }: RowProps) {
  const palette = usePalette();
  // The three texts are worked out once, as they are both drawn and joined into the spoken label.
  const [title, line, time] = [sessionTitle(session), sessionLine(session), sessionTime(session)];
  // The label leaves out a line that equals the title, and `filter(Boolean)` drops whatever is
  // empty: with the same title and line, only title and time are read out. A session without an id
  // can't be pressed, as `onOpen` would have nothing to go by.
  return (
    <Touchable
      label={[title, line !== title && line, time].filter(Boolean).join('，')}
      aria-current={current}
      disabled={!session.id}
      onPress={onPress}
      style={[styles.row, current && { backgroundColor: palette.selected }]}
    >
      <View style={styles.words}>
        <Text strong numberOfLines={1} tone={current ? 'brandText' : 'text'}>
          {title}
        </Text>
        <Text size="sm" tone="textSecondary" numberOfLines={1}>
          {line}
        </Text>
      </View>
      <Text size="xs" tone="textSecondary">
        {time}
      </Text>
    </Touchable>
  );
}

/**
 * The list reaches past the sheet's content by `spacing.md` on both sides, and the rows pad by the
 * same amount. Their texts so stay in line with the rest, while the selected background extends
 * further out.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: -spacing.md, paddingBottom: spacing.md },
  waiting: { opacity: 0.6 },
  row: {
    minHeight: 60,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  words: { flex: 1 },
  bones: { gap: spacing.sm, paddingHorizontal: spacing.md },
  bone: { height: 52, borderRadius: radius.md },
});
