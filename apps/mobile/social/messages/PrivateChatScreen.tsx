/*
 * Shows the conversation with one other person, or the app's notices when that person is the
 * system. Chat gathers the history, the scroll place, the blocking state and the message actions
 * from hooks and hands them to the head, the list, the input bar and the sheets. The hooks and the
 * input bar share one news object for their results, which this screen shows. A message that is
 * held or a picture that is tapped is kept in state here, and that state opens the action sheet or
 * the preview.
 */
import { useNavigation } from '@react-navigation/native';
import type { PrivateMessage } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '../../shared/forms/useSaving';
import type { ScreenProps } from '../../shared/navigation/routes';
import { Toast } from '../../shared/overlays/Toast';
import { PhotoPreview } from '../../shared/photos/PhotoPreview';
import { useUserId } from '../../shared/session/useUserId';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { EmptyList } from '../../shared/views/LoadStates';
import { Notice } from '../../shared/views/Notice';
import { PageFailed } from '../../shared/views/PageFailed';
import { Spoken } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { ChatBar } from './ChatBar';
import { ChatBones } from './ChatBones';
import { ChatHead } from './ChatHead';
import { ChatMessages } from './ChatMessages';
import { MessageActionSheet } from './MessageActionSheet';
import { MessageRow } from './MessageRow';
import { isSelfMessage, messageContent, privateMessageKey } from './privateMessages';
import { useBlocking } from './useBlocking';
import { useChatHistory } from './useChatHistory';
import { useChatNews } from './useChatNews';
import { useOtherPerson, useOwnAvatar } from './useChatPeople';
import { useChatPlace } from './useChatPlace';
import { useMessageActions } from './useMessageActions';

/** A link may lead from one person's chat to another's, which begins with nothing typed or opened. */
export default function PrivateChatScreen({ route: { params } }: ScreenProps<'PrivateChat'>) {
  // A changed key makes React mount a new Chat. Otherwise found would keep the key from the chat
  // before, and the newest message of the next one would be read out as if it had just come.
  return <Chat key={params.userId} {...params} />;
}

function Chat({ userId, nickname }: ScreenProps<'PrivateChat'>['route']['params']) {
  const navigation = useNavigation();
  const ownId = useUserId();
  const other = useOtherPerson(userId, nickname);
  const me = { name: '我', avatar: useOwnAvatar() };
  // Loading older messages and blocking report through this object: a failure ends up in the
  // Notice, a success in the Toast.
  const news = useChatNews();
  const chat = useChatHistory(userId);
  const newest = chat.history?.messages.at(-1);
  const newestKey = newest && privateMessageKey(newest);
  const place = useChatPlace(newestKey);
  const known = useBlocking(userId, other.name, news, chat.reload);
  // A deleted account counts as blocked whatever the server says, so Apart takes the place of the
  // ChatBar. The rest of the known status is left out on purpose of this one field, while busy and
  // the two actions stay.
  const blocking = other.isGone ? { ...known, status: { blocked_either: true } } : known;
  const older = useOneAtATime(() => {});
  const actions = useMessageActions(news, chat.remove);
  // The message whose actions are open; undefined closes the sheet.
  const [held, setHeld] = useState<PrivateMessage>();
  const [picture, setPicture] = useState<string>();
  // The preview takes its photo from lastPicture, but picture alone decides through start whether
  // it is open.
  const lastPicture = useLast(picture);

  const { isSystem } = other;
  // While ownId isn't known this is false for every message, and they all stand on the other
  // person's side.
  const isMine = (message: PrivateMessage) => isSelfMessage(message, ownId);
  const { history, error } = chat;
  const [found, setFound] = useState<string>();
  // Keeps the key of the message that was newest when the history first arrived. It is set while
  // rendering, which React allows for a component's own state, and the check for undefined keeps
  // it from looping. An empty chat stores an empty string, not undefined, so that its first
  // message counts as new.
  if (history && found === undefined) setFound(newestKey ?? '');
  // When the chat opened with m5 as its newest message, nothing is spoken; once m6 is the newest,
  // the keys differ and Spoken gets its text.
  const isNew = newest && found !== undefined && newestKey !== found;
  // The order of the cases in the body matters. Messages come first, so a chat with a deleted
  // account stays readable and a later error doesn't hide what was loaded. An empty history is
  // known to be empty only once it exists; before that it is either an error or still loading,
  // which shows ChatBones.
  return (
    <>
      {isSystem ? null : <ChatHead person={other} blocking={blocking} />}
      <View style={styles.body}>
        {history?.messages.length ? (
          <ChatMessages
            history={history}
            place={place}
            loadingOlder={older.busy}
            onLoadOlder={() => older.run(() => news.attempt('历史消息加载失败', chat.loadOlder))}
          >
            {(message) => (
              <MessageRow
                message={message}
                mine={isMine(message)}
                author={isMine(message) ? me : other}
                onOpenAuthor={() => navigation.navigate('PublicProfile', { userId })}
                onHold={() => setHeld(message)}
                onOpenPicture={setPicture}
              />
            )}
          </ChatMessages>
        ) : other.isGone ? (
          <PageFailed icon="user" title="对方已注销账号" hint="已无法再给对方发消息" />
        ) : history ? (
          <EmptyList
            text={isSystem ? '暂无系统消息' : '开始聊天吧'}
            hint={isSystem ? '审核结果和通知会出现在这里' : '发一条消息，开启你们的对话'}
          />
        ) : error ? (
          <PageFailed
            title="会话暂时没有加载出来"
            error={error}
            retry={{ label: '重新加载' }}
            onRetry={chat.reload}
          />
        ) : (
          <ChatBones />
        )}
        {news.failure ? (
          <View style={styles.notice}>
            <Notice warns text={news.failure} onClose={news.close} />
          </View>
        ) : null}
        {place.hasNews ? (
          <View style={styles.news}>
            <AppButton
              small
              label="有新消息"
              icon={(color) => <Icon name="arrow-down" size={14} color={color} />}
              onPress={place.goToEnd}
            />
          </View>
        ) : null}
        <Spoken
          text={
            isNew ? `${isMine(newest) ? '我' : other.name}：${messageContent(newest) || '新消息'}` : undefined
          }
        />
        <Toast text={news.success} top={spacing.md} />
      </View>
      {isSystem ? null : blocking.status?.blocked_either ? (
        <Apart />
      ) : (
        <ChatBar
          userId={userId}
          news={news}
          onFocus={place.goToEnd}
          onSent={(message) => {
            // The sent message joins the list at once instead of with the next poll, and then the
            // list is asked to go to its end.
            chat.add(message);
            place.goToEnd();
          }}
        />
      )}
      <MessageActionSheet message={held} isMine={isMine} onClose={() => setHeld(undefined)} {...actions} />
      <PhotoPreview
        photos={lastPicture ? [lastPicture] : []}
        start={picture ? 0 : undefined}
        label={() => '私信图片预览'}
        onClose={() => setPicture(undefined)}
      />
    </>
  );
}

/**
 * Stands in for the ChatBar when either one has blocked the other or the account is gone. The text
 * fits all of these and doesn't say which it is.
 */
function Apart() {
  const { textSecondary } = usePalette();
  return (
    <BottomBar>
      <View style={styles.apart}>
        <Icon name="prohibit" size={18} color={textSecondary} />
        <Text tone="textSecondary">已无法继续发送消息</Text>
      </View>
    </BottomBar>
  );
}

/**
 * The notice and the button for new messages lie over the list, so the messages don't shift when
 * one of them appears or goes.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  notice: { position: 'absolute', top: spacing.md, left: spacing.lg, right: spacing.lg },
  news: { position: 'absolute', alignSelf: 'center', bottom: bottomBarRoom },
  apart: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
});
