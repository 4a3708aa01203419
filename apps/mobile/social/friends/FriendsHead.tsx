/*
 * Lays out what stands above the rows of the friends page: the title with a refresh button, the
 * tabs, the name search, and a heading with the number of rows. It keeps no state: the tab, the
 * query and the refresh come from the parent, and changes go back through the callbacks.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SearchField } from '../../shared/forms/SearchField';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { PageTitle } from '../../shared/views/PageTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { type FriendLists, type FriendTab, friendTabs } from './friendsModel';
import { FriendTabs } from './FriendTabs';

interface FriendsHeadProps {
  /** Missing until they are known. */
  lists?: FriendLists;
  /**
   * Besides choosing the tab, this is looked up in friendTabs for the heading, so that heading and
   * tab share one label.
   */
  tab: FriendTab;
  onTab: (tab: FriendTab) => void;
  query: string;
  onQuery: (query: string) => void;
  /** How many rows the list below shows. */
  listed?: number;
  /**
   * While this is true the button shows a spinner and is disabled, so it can't start a second
   * refresh.
   */
  refreshing: boolean;
  onRefresh: () => void;
}

/**
 * The search field belongs to the friends tab and goes away once the friends are known to be none.
 * While `lists` is missing, the optional chain gives undefined, which isn't 0, so the field is
 * already there during loading.
 */
export function FriendsHead({
  lists,
  tab,
  onTab,
  query,
  onQuery,
  listed,
  refreshing,
  onRefresh,
}: FriendsHeadProps) {
  const palette = usePalette();
  // `listed` is compared with undefined and not just tested for truth: an empty result still reads
  // "0 项", and only an unknown number leaves the text out.
  return (
    <View style={styles.head}>
      <PageTitle title="我的食友" hint="找到同伴，也能随时管理请求与隐私">
        <Touchable
          label="刷新好友数据"
          aria-busy={refreshing}
          disabled={refreshing}
          hitSlop={2}
          onPress={onRefresh}
          style={[styles.refresh, { backgroundColor: palette.card, borderColor: palette.line }]}
        >
          {refreshing ? (
            <ActivityIndicator size="small" color={palette.brand} />
          ) : (
            <Icon name="retry" size={18} color={palette.textSecondary} />
          )}
        </Touchable>
      </PageTitle>
      <FriendTabs lists={lists} selected={tab} onSelect={onTab} />
      {tab === 'friends' && lists?.friends.length !== 0 ? (
        <SearchField
          value={query}
          onChange={onQuery}
          placeholder="搜索好友昵称"
          hint="输入好友昵称筛选当前列表"
          style={styles.search}
        />
      ) : null}
      <View style={styles.title}>
        <Text size="lg" role="heading">
          {friendTabs.find(({ key }) => key === tab)?.label}
        </Text>
        {listed === undefined ? null : <Text size="sm" tone="textSecondary">{`${listed} 项`}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: spacing.sm },
  refresh: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  search: { marginTop: 4 },
  title: {
    marginTop: spacing.sm,
    marginBottom: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
