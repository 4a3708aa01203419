/*
 * Searches posts and users by keyword, with a tab for each. The text being typed and the search
 * being shown are separate states: `begin` makes a search out of the words, by way of `needsUser`,
 * and the counts and results follow `search`. Before the first search an empty state takes the
 * place of the results.
 */
import type { CommunitySearchTab } from '@velmora/client';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SearchField } from '../shared/forms/SearchField';
import type { ScreenProps } from '../shared/navigation/routes';
import { useNeedsUser } from '../shared/session/useNeedsUser';
import { LineTabs } from '../shared/views/LineTabs';
import { spacing } from '../shared/views/theme';
import { SearchEmptyState } from './search/SearchEmptyState';
import { SearchHistory } from './search/SearchHistory';
import { type Search, useFoundCounts } from './search/searchQueries';
import { ContentResults, UserResults } from './search/SearchResults';
import { useSearchHistory } from './search/useSearchHistory';

/** Searches only when told to: typing alone sends nothing. */
export default function CommunitySearchScreen({ route }: ScreenProps<'CommunitySearch'>) {
  const asked = route.params?.keyword ?? '';
  const [text, setText] = useState(asked);
  // A keyword from the route is the first search, as number 0; a blank one leaves the page
  // waiting.
  const [search, setSearch] = useState<Search | undefined>(
    asked.trim() ? { keyword: asked.trim(), number: 0 } : undefined,
  );
  const [tab, setTab] = useState<CommunitySearchTab>('content');
  const needsUser = useNeedsUser('CommunityTab');
  const counts = useFoundCounts(search);
  const { history, removeHistoryItem, clearHistory } = useSearchHistory();

  const begin = (words: string) => {
    const wanted = words.trim();
    if (!wanted) return;
    Keyboard.dismiss();
    // The number becomes the `key` of the results, so asking for the same words again, say number
    // 1 after 0, mounts a fresh list. `last` is read when the update runs, not when this callback
    // is made.
    needsUser(() => setSearch((last) => ({ keyword: wanted, number: (last?.number ?? 0) + 1 })));
  };
  return (
    <View style={styles.screen}>
      <View style={styles.head}>
        <SearchField
          withButton
          placeholder="搜索动态内容或用户..."
          value={text}
          onChange={setText}
          onSearch={() => begin(text)}
        />
        <SearchHistory
          history={history}
          onSearch={(word) => {
            setText(word);
            setTab('content');
            // Passes the word itself, since `text` still holds the old one in this render.
            begin(word);
          }}
          onRemove={removeHistoryItem}
          onClear={clearHistory}
        />
      </View>
      <LineTabs
        wide
        options={[
          { key: 'content', label: '动态内容', count: countText(counts.content) },
          { key: 'users', label: '用户', count: countText(counts.users) },
        ]}
        selected={tab}
        onSelect={setTab}
      />
      {!search ? (
        <SearchEmptyState icon="magnifier" title="输入关键词搜索" text="搜索公开动态或可被搜索到的用户" />
      ) : tab === 'content' ? (
        <ContentResults key={search.number} search={search} onOnlyPeople={() => setTab('users')} />
      ) : (
        <UserResults key={search.number} search={search} />
      )}
    </View>
  );
}

/**
 * 100 shows as '99+' and 99 as itself, while 0 becomes undefined, so the tab is given no count.
 */
const countText = (count: number) => (count > 99 ? '99+' : count || undefined);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { paddingHorizontal: spacing.lg, paddingTop: spacing.md, paddingBottom: spacing.sm },
});
