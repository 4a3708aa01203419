import { type PrivateMessage, VelmoraApiError } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { picker } from '../../shared/device/picker';
import { KeyboardSpace } from '../../shared/forms/KeyboardSpace';
import { MessageInput } from '../../shared/forms/MessageInput';
import { useOneAtATime } from '../../shared/forms/useSaving';
import { uploadPhoto } from '../../shared/photos/uploadPhoto';
import { BottomBar } from '../../shared/views/BottomBar';
import { usePalette } from '../../shared/views/ColorScheme';
import { IconButton } from '../../shared/views/IconButton';
import type { ChatNews } from './useChatNews';

interface ChatBarProps {
  userId: string;
  news: ChatNews;
  onSent: (message: PrivateMessage) => void;
  onFocus: () => void;
}

/** Writes to one person, a text or a picture at a time. */
export function ChatBar({ userId, news, onSent, onFocus }: ChatBarProps) {
  const { textSecondary } = usePalette();
  const [text, setText] = useState('');
  const { busyWith, run } = useOneAtATime<'text' | 'picture'>(() => {});

  const sendText = () => {
    const content = text.trim();
    if (!content) return;
    const send = async () => {
      onSent(await apiClient.sendPrivateMessage(userId, content));
      // What has been written meanwhile is the next message.
      setText((now) => (now.startsWith(text) ? now.slice(text.length) : now));
    };
    run(() => news.attempt('发送失败', send), 'text');
  };

  const sendPicture = async () => {
    const [photo] = await picker.choosePhotos({ quality: 0.85, limit: 1 });
    if (!photo) return;
    const imageUrl = await uploadPhoto(photo, 'private-message.jpg');
    const send = () => apiClient.sendPrivateMessage(userId, { contentType: 'image', imageUrl });
    // Without an answer it may have arrived. Chosen once more it would be another picture; sent again it is the same.
    const sendAgain = (error: unknown) => {
      if (error instanceof VelmoraApiError) throw error;
      return send();
    };
    onSent(await send().catch(sendAgain));
  };

  return (
    <>
      <BottomBar>
        <IconButton
          icon="image"
          size={24}
          color={textSecondary}
          label={busyWith === 'picture' ? '正在发送图片' : '选择图片'}
          busy={busyWith === 'picture'}
          disabled={busyWith !== undefined}
          style={styles.picture}
          onPress={() => run(() => news.attempt('图片发送失败', sendPicture), 'picture')}
        />
        <MessageInput
          keySends
          label="私信内容"
          maxLength={1000}
          value={text}
          onChange={setText}
          onFocus={onFocus}
          sending={busyWith === 'text'}
          ready={Boolean(text.trim()) && busyWith !== 'picture'}
          sendLabel={busyWith === 'text' ? '正在发送消息' : '发送消息'}
          onSend={sendText}
        />
      </BottomBar>
      <KeyboardSpace />
    </>
  );
}

// The sign stands at the edge of the page, and its field for the finger reaches over it.
const styles = StyleSheet.create({ picture: { marginLeft: -10, marginRight: -6, alignSelf: 'flex-end' } });
