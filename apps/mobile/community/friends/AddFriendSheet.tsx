/*
 * Draws the sheet in which a person looks for others by nickname or phone number and sends them
 * friend requests. The outer component keeps the way of searching, the inner one the typed words,
 * and useFriendSearch turns both into results, errors and sending state. Typing searches nothing
 * by itself: the button or the keyboard's search key has to start it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Segments } from '../../shared/views/Segments';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { FoundFriendRow } from './FoundFriendRow';
import { useFriendSearch, type FriendSearchType } from './useFriendSearch';

/**
 * Wording of the text field for each way of searching. The keys have to match FriendSearchType, as
 * the current type is used to look the texts up.
 */
const ways = {
  nickname: { label: '好友昵称', placeholder: '输入昵称' },
  telephone: { label: '手机号', placeholder: '输入手机号' },
} as const;

export function AddFriendSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // Held outside the sheet's content, so the chosen way of searching outlasts a closing that
  // throws the typed words away.
  const [searchType, setSearchType] = useState<FriendSearchType>('nickname');
  return (
    <Sheet
      visible={visible}
      title="添加好友"
      hint="通过昵称或手机号找到食友"
      closeLabel="关闭添加好友"
      onClose={onClose}
    >
      <FriendSearch searchType={searchType} onSearchType={setSearchType} />
    </Sheet>
  );
}

interface FriendSearchProps {
  searchType: FriendSearchType;
  /**
   * Changing the way keeps the keyword but makes the current answer count as not asked for, so the
   * results vanish until the next start.
   */
  onSearchType: (type: FriendSearchType) => void;
}

/** Lies inside the sheet, so that each opening begins with an empty search. */
function FriendSearch({ searchType, onSearchType }: FriendSearchProps) {
  const palette = usePalette();
  const [keyword, setKeyword] = useState('');
  // The list has three states: undefined people means nothing has been asked or answered yet and
  // shows the invitation, an empty array shows that nobody matched, and a filled one shows the
  // rows. While one request is on its way, sendingId marks its row as busy and disables the add
  // button in all rows. The search button is off for a blank keyword, but the keyboard key still
  // calls start, which is how the hint to enter something can appear.
  const search = useFriendSearch(searchType, keyword);
  return (
    <View style={styles.search}>
      <Segments
        label="查找方式"
        options={[
          { key: 'nickname', label: '昵称', spoken: '按昵称搜索', icon: 'user' },
          { key: 'telephone', label: '手机号', spoken: '按手机号搜索', icon: 'phone' },
        ]}
        selected={searchType}
        onSelect={onSearchType}
      />
      <View style={styles.row}>
        <TextField
          aria-label={ways[searchType].label}
          accessibilityHint="输入后点击搜索"
          placeholder={ways[searchType].placeholder}
          keyboardType={searchType === 'telephone' ? 'phone-pad' : 'default'}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          value={keyword}
          onChangeText={setKeyword}
          onSubmitEditing={search.start}
          before={<Icon name="magnifier" size={18} color={palette.hint} style={styles.sign} />}
          style={styles.field}
        />
        <AppButton
          tall
          label="搜索"
          spoken={search.searching ? '正在搜索好友' : '搜索好友'}
          disabled={!keyword.trim()}
          busy={search.searching}
          onPress={search.start}
          style={styles.button}
        />
      </View>
      {search.error ? (
        <View style={[styles.error, { backgroundColor: palette.dangerSoft }]}>
          <Icon name="warning-circle" size={16} color={palette.dangerText} />
          <SpokenText size="sm" tone="dangerText" style={styles.field}>
            {search.error}
          </SpokenText>
        </View>
      ) : null}
      {search.people?.length ? (
        <View>
          {search.people.map((person, index) => (
            <FoundFriendRow
              key={person.id}
              person={person}
              first={index === 0}
              sending={search.sendingId === person.id}
              disabled={search.sendingId !== undefined}
              onAdd={() => search.sendRequest(person.id)}
            />
          ))}
        </View>
      ) : (
        <View style={styles.none}>
          <Icon name="user" size={28} color={palette.hint} />
          <Text strong>{search.people ? '没有找到匹配用户' : '查找一位食友'}</Text>
          <Text size="sm" tone="textSecondary" style={styles.center}>
            {search.people ? '可以检查关键词，或换一种搜索方式' : '搜索结果只会显示与你输入内容匹配的用户'}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The field style serves both the input and the error text; a minWidth of 0 lets them shrink
 * beside their neighbours instead of pushing them out of the row.
 */
const styles = StyleSheet.create({
  search: { gap: spacing.md },
  row: { flexDirection: 'row', gap: spacing.sm },
  field: { flex: 1, minWidth: 0 },
  sign: { marginRight: spacing.sm },
  button: { width: 72 },
  error: { padding: spacing.md, borderRadius: 12, flexDirection: 'row', gap: spacing.sm },
  // As high as two people, so that the sheet hardly grows when somebody is found.
  none: { minHeight: 144, alignItems: 'center', justifyContent: 'center', gap: 4 },
  center: { textAlign: 'center' },
});
