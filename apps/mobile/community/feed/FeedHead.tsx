/*
 * Draws what scrolls above the entries: the ranking, the quick bar or a hint to sign in, and the
 * tools and shortcuts of the feed. Whether someone is signed in decides which parts appear, and
 * most taps go through `needsUser` before they navigate. The news and the filter's summary come
 * from the owner, which also opens the filter drawer and the friend sheet, so the head holds no
 * state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '../../shared/session/AuthProvider';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { Chip } from '../../shared/views/Chip';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { SectionTitle } from '../../shared/views/SectionTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { QuickBar } from './QuickBar';
import { RankingBanner, RankPreview, spokenRanking } from './RankingBanner';
import type { TabNews } from './tabQueries';

interface FeedHeadProps {
  news: TabNews;
  needsUser: (action: () => void) => void;
  /** What narrows the feed. */
  filter?: string;
  /**
   * Called without `needsUser`: the filters open for everyone, and the drawer is given `needsUser`
   * itself.
   */
  onFilter: () => void;
  /**
   * Reached only from the quick bar, which is drawn just for those signed in.
   */
  onAddFriend: () => void;
}

/** Everything above the entries. */
export function FeedHead({ news, needsUser, filter, onFilter, onAddFriend }: FeedHeadProps) {
  const { isAuthenticated } = useAuth();
  const navigation = useNavigation();
  const palette = usePalette();
  // Asks for the user itself instead of through `needsUser`, since the login has to be told that
  // the editor is the destination and not the tab.
  const publish = () =>
    isAuthenticated
      ? navigation.navigate('CirclePostEdit')
      : navigation.navigate('Login', { redirectTo: 'CirclePostEdit' });
  // The banner shows for everyone, but the preview of the ranking only for those signed in. The
  // button in the hint hands `needsUser` an empty action: it is drawn only for those signed out,
  // and being led to the login is all it is for. The link to the food library navigates directly,
  // because it isn't there for anyone else. Two of the chips share one screen: `mode` tells
  // sharing in public from adding a campus dish.
  return (
    <View style={styles.head}>
      <RankingBanner
        spoken={spokenRanking(news.ranking.data)}
        onPress={() =>
          needsUser(() => navigation.navigate('CheckinLeaderboard', { section: 'user', ranking: 'checkin' }))
        }
      >
        {isAuthenticated ? <RankPreview ranking={news.ranking} /> : null}
      </RankingBanner>

      <View style={styles.below}>
        {isAuthenticated ? (
          <QuickBar unread={news.unread} onAddFriend={onAddFriend} />
        ) : (
          <Card style={styles.hint}>
            <Text size="sm" tone="textSecondary" style={styles.hintText}>
              登录后可添加好友、点赞和评论
            </Text>
            <AppButton small label="去登录" spoken="去登录使用圈子互动" onPress={() => needsUser(() => {})} />
          </Card>
        )}
      </View>

      <SectionTitle
        text="公开动态"
        link={
          isAuthenticated
            ? { label: '食物库', onPress: () => navigation.navigate('PublicFood', { mode: 'all' }) }
            : undefined
        }
      />
      <View style={styles.tools}>
        <Touchable
          label="搜索动态内容或用户"
          onPress={() => needsUser(() => navigation.navigate('CommunitySearch'))}
          hitSlop={2}
          style={[styles.search, { backgroundColor: palette.card, borderColor: palette.line }]}
        >
          <Icon name="magnifier" size={16} color={palette.textSecondary} />
          <Text size="sm" numberOfLines={1} style={[styles.searchText, { color: palette.hint }]}>
            搜索动态内容或用户...
          </Text>
        </Touchable>
        <Touchable label={filter ? `筛选：${filter}` : '更多筛选'} onPress={onFilter} style={styles.filter}>
          <Icon
            name={filter ? 'funnel-fill' : 'funnel'}
            size={16}
            color={filter ? palette.brandText : palette.textSecondary}
          />
          <Text size="sm" tone={filter ? 'brandText' : 'text'} numberOfLines={1} style={styles.filterText}>
            {filter ?? '更多筛选'}
          </Text>
        </Touchable>
        <AppButton
          label="发布"
          icon={(color) => <Icon name="note-pencil" size={16} color={color} />}
          onPress={publish}
          style={styles.publish}
        />
      </View>
      <View style={styles.chips}>
        <ShortcutChip label="校园餐" onPress={() => needsUser(() => navigation.navigate('CampusCanteen'))} />
        <ShortcutChip
          label="分享食物"
          onPress={() => needsUser(() => navigation.navigate('PublicFoodShare', { mode: 'public' }))}
        />
        <ShortcutChip
          label="补校园餐"
          onPress={() => needsUser(() => navigation.navigate('PublicFoodShare', { mode: 'campus' }))}
        />
      </View>
    </View>
  );
}

/**
 * A chip with the icon the shortcuts have in common; asking for the user is left to the caller's
 * `onPress`.
 */
function ShortcutChip({ label, onPress }: { label: string; onPress: () => void }) {
  const { brandText } = usePalette();
  return (
    <Chip label={label} icon={<Icon name="fork-knife" size={14} color={brandText} />} onPress={onPress} />
  );
}

/**
 * The search field is 40 high and its `hitSlop` adds 2 above and below, so it can be tapped over
 * 44 like the filter beside it. That one ends at a width of 128 and its text may shrink: a long
 * summary is cut instead of squeezing the search field, which takes whatever width is left.
 */
const styles = StyleSheet.create({
  head: { paddingBottom: spacing.md },
  // The title of the feed follows closer than others: the first entry shall be seen.
  below: { marginTop: spacing.md, marginBottom: -spacing.md },
  hint: {
    padding: spacing.md,
    paddingLeft: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  hintText: { flex: 1 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  search: {
    flex: 1,
    minWidth: 0,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    paddingHorizontal: 13,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
  },
  searchText: { flex: 1 },
  filter: { height: 44, maxWidth: 128, flexDirection: 'row', alignItems: 'center', gap: 4 },
  filterText: { flexShrink: 1 },
  publish: { minHeight: 40, borderRadius: 20, gap: 5 },
  chips: { marginTop: spacing.md, flexDirection: 'row', gap: spacing.sm },
});
