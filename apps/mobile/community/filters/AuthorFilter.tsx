/*
 * Narrows the feed to one friend, found by nickname. With an author already in `filters` it shows
 * only the name and a button to clear it; otherwise it offers a search field and the friends that
 * match. The choice itself lives with the parent and is changed through `onChange`, while the
 * typed name and the last result are local state.
 */
import type { Person } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { TextField } from '../../shared/forms/TextField';
import { useSaving } from '../../shared/forms/useSaving';
import { Avatar } from '../../shared/people/Avatar';
import { AppButton } from '../../shared/views/AppButton';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FeedFilterPreferences } from './feedFilters';

interface AuthorFilterProps {
  filters: FeedFilterPreferences;
  onChange: (changes: Partial<FeedFilterPreferences>) => void;
  /**
   * Takes the search as a function instead of running it first, so the caller decides whether and
   * when it goes ahead.
   */
  needsUser: (action: () => void) => void;
}

/** One friend, whose entries alone are shown. */
export function AuthorFilter({ filters, onChange, needsUser }: AuthorFilterProps) {
  const [name, setName] = useState('');
  // The result is stored with the exact words it was searched for and shown only while the field
  // holds them. After a search for "小", typing "小满" hides the friends, and going back to "小" shows
  // them again without a request.
  const [found, setFound] = useState<{ name: string; friends: Person[] }>();
  const { busy, run } = useSaving('搜索作者失败');
  const { authorId, authorName } = filters;

  // All hooks stand above this early return, since React needs the same hooks in the same order
  // whether or not an author is chosen.
  if (authorId) {
    return (
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {authorName || '已选作者'}
        </Text>
        <AppButton
          small
          variant="secondary"
          label="清除"
          spoken="清除指定作者"
          onPress={() => onChange({ authorId: '', authorName: '' })}
        />
      </View>
    );
  }

  const search = () => {
    const wanted = name.trim().toLowerCase();
    if (!wanted) return;
    needsUser(() =>
      run(async () => {
        const { list = [] } = await apiClient.listFriends();
        // Matching ignores case and accepts any part of the name: "li" finds "Alice". A friend
        // without a nickname never matches.
        const friends = list.filter(({ nickname }) => nickname?.toLowerCase().includes(wanted));
        setFound({ name, friends });
      }),
    );
  };
  const choose = ({ id, nickname }: Person) => {
    // The component stays in place when it switches to the chosen author, so its state is emptied
    // here; otherwise the old words and friends would be back after clearing.
    setName('');
    setFound(undefined);
    // Id and name are changed together, as the id goes into the query and the name is only for
    // display.
    onChange({ authorId: id, authorName: nickname || '用户' });
  };
  // What was found belongs to the words that were looked for.
  const friends = found?.name === name ? found.friends : undefined;
  return (
    <>
      <View style={styles.row}>
        <TextField
          placeholder="输入好友昵称"
          returnKeyType="search"
          value={name}
          onChangeText={setName}
          onSubmitEditing={search}
          style={styles.name}
        />
        <AppButton
          tall
          variant="secondary"
          label="搜索"
          spoken="搜索好友作者"
          disabled={!name.trim()}
          busy={busy}
          onPress={search}
          style={styles.button}
        />
      </View>
      {friends?.map((friend) => (
        <Touchable
          key={friend.id}
          label={`选择${friend.nickname || '用户'}`}
          onPress={() => choose(friend)}
          style={styles.row}
        >
          <Avatar picture={friend.avatar} name={friend.nickname} size={40} />
          <Text numberOfLines={1} style={styles.name}>
            {friend.nickname || '用户'}
          </Text>
          <Text size="sm" tone="brandText">
            选择
          </Text>
        </Touchable>
      ))}
      {friends?.length === 0 ? (
        <Text size="sm" tone="textSecondary">
          好友里没有这个昵称
        </Text>
      ) : null}
    </>
  );
}

/**
 * `minWidth: 0` lets a long nickname shrink and be cut off in a browser, where a flex item would
 * otherwise keep the width of its content and push the button aside.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flex: 1, minWidth: 0 },
  button: { width: 72 },
});
