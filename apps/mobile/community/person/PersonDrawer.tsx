/*
 * Draws the lower part of a person's page: tabs for entries and favourites, and below them the
 * chosen list or the reason why there is none. A deleted account is named first, then a block,
 * then a missing id, and the list is mounted only if none of these holds. A notice about privacy
 * stands above the content and does not replace it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from '../../shared/views/ColorScheme';
import { LineTabs } from '../../shared/views/LineTabs';
import { EmptyList } from '../../shared/views/LoadStates';
import { Notice } from '../../shared/views/Notice';
import { TextLink } from '../../shared/views/TextLink';
import { spacing } from '../../shared/views/theme';
import { PersonEntries } from './PersonEntries';
import { PersonFavourites } from './PersonFavourites';
import type { PersonPage, PersonTab } from './personModel';

const FEED = { key: 'feed', label: '最新动态' } as const;
const FAVOURITES = { key: 'collections', label: '食物收藏' } as const;

interface PersonDrawerProps {
  page: PersonPage;
  isOwn: boolean;
}

/** What the person has shared, on white paper that reaches to the end of the page. */
export function PersonDrawer({ page, isOwn }: PersonDrawerProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const { profile, block, gone, hidden } = page;
  // Others see the favourites when the flag is exactly true; a profile that lacks it counts as not
  // shared.
  const tabs = isOwn || profile.public_favorite_recipes === true ? [FEED, FAVOURITES] : [FEED];
  const [chosen, setChosen] = useState<PersonTab>('feed');
  // The choice may point to a tab that is gone after a reload, for example when favourites stop
  // being public; the feed is shown then.
  const { key, label } = tabs.find((tab) => tab.key === chosen) ?? FEED;
  // Both lists take the same props, so the tab merely picks the component.
  const Content = key === 'feed' ? PersonEntries : PersonFavourites;
  return (
    <View
      style={[
        styles.drawer,
        { backgroundColor: palette.sheet, borderColor: palette.line, paddingBottom: insets.bottom + 24 },
      ]}
    >
      <View style={[styles.handle, { backgroundColor: palette.handle }]} />
      <LineTabs options={tabs} selected={key} onSelect={setChosen} />
      {hidden?.includes(key) ? (
        <View style={styles.hidden}>
          <Notice icon="lock" text={`${key === 'feed' ? '动态和饮食记录' : label}仅自己可见`}>
            <TextLink label="隐私设置" onPress={() => navigation.navigate('PrivacySettings')} />
          </Notice>
        </View>
      ) : null}
      {gone ? (
        <EmptyList text={`该用户已注销，${key === 'feed' ? '动态' : label}不可见`} />
      ) : block?.blocked_either ? (
        <EmptyList text="内容不可见" />
      ) : profile.id ? (
        <Content userId={profile.id} isOwn={isOwn} />
      ) : (
        // Asked for without an author, the feed would answer with everybody's.
        <EmptyList text={`暂无${key === 'feed' ? '动态' : label}`} />
      )}
    </View>
  );
}

/**
 * The drawer grows to fill a short page, and the negative side margin pushes the hairline borders
 * at left and right just past the edge.
 */
const styles = StyleSheet.create({
  drawer: {
    flexGrow: 1,
    marginTop: spacing.md,
    marginHorizontal: -StyleSheet.hairlineWidth,
    paddingHorizontal: spacing.xl,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    borderWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: 0,
  },
  hidden: { marginTop: spacing.lg },
  handle: { width: 36, height: 4, borderRadius: 2, marginTop: spacing.sm, alignSelf: 'center' },
});
