/*
 * Draws the card at the top of a person's page: cover, tools, picture, name, short id, counts,
 * motto and whatever actions the caller puts below. It loads nothing itself; the caller hands over
 * the profile and decides through the optional props what can be done. Copying the id goes through
 * a shared hook, and two of the three counts lead to the follow lists.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { type PageProfile, personName, shortId } from './personModel';
import { useCopyUserId } from './useCopyUserId';

interface PersonHeadProps {
  profile: PageProfile;
  /** At the top right, over the cover. */
  tools: ReactNode;
  /** Only on one's own page. */
  onEditMotto?: () => void;
  /** What can be done with this person. */
  children?: ReactNode;
}

/**
 * The edit callback also decides how an empty motto looks: with it, a faded prompt that can be
 * touched; without it, no line at all.
 */
export function PersonHead({ profile, tools, onEditMotto, children }: PersonHeadProps) {
  const copyUserId = useCopyUserId();
  // A motto of spaces only becomes an empty string here and counts as none.
  const motto = profile.motto?.trim();
  // The order of children is the drawing order. The cover and its gradient fill the card and must
  // come first, so that tools and text lie over them. The gradient darkens towards the bottom,
  // which keeps white text readable on bright pictures; without a cover the card's own green
  // shows.
  return (
    <View style={styles.card}>
      {profile.cover_image ? (
        <>
          <Image
            source={profile.cover_image}
            contentFit="cover"
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient
            colors={['rgba(16, 37, 29, 0.34)', 'rgba(16, 37, 29, 0.84)']}
            style={StyleSheet.absoluteFill}
          />
        </>
      ) : null}
      <View style={styles.tools}>{tools}</View>
      <View style={styles.who}>
        <View style={styles.ring}>
          <Avatar size={64} picture={profile.avatar} name={personName(profile)} />
        </View>
        <View style={styles.names}>
          <Text size="xl" role="heading" numberOfLines={1} style={styles.white}>
            {personName(profile)}
          </Text>
          <View style={styles.id}>
            <Text size="xs" numberOfLines={1} style={styles.pale}>{`ID: ${shortId(profile.id)}`}</Text>
            <Touchable
              label="复制用户 ID"
              hitSlop={12}
              onPress={() => copyUserId(profile.id)}
              style={styles.copy}
            >
              <Text size="xs" style={styles.white}>
                复制ID
              </Text>
            </Touchable>
          </View>
        </View>
      </View>
      <Counts profile={profile} />
      {onEditMotto ? (
        <Touchable label="编辑座右铭" hitSlop={10} onPress={onEditMotto}>
          <Text size="sm" numberOfLines={2} style={motto ? styles.white : styles.faded}>
            {motto || '点击编辑资料添加座右铭'}
          </Text>
        </Touchable>
      ) : motto ? (
        <Text size="sm" numberOfLines={2} style={styles.white}>
          {motto}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

function Counts({ profile }: { profile: PageProfile }) {
  const navigation = useNavigation();
  // The counts are missing when the follow stats could not be loaded, and then stand as 0.
  const { id: userId, record_days = 0, followers_count = 0, following_count = 0 } = profile;
  // Takes the list's type and returns the press handler, so the calls below only prepare it. With
  // an empty id a press does nothing, as there is no list to open.
  const open = (type: 'followers' | 'following') => () =>
    userId && navigation.navigate('FollowList', { userId, type });
  return (
    <View style={styles.counts}>
      <Count value={record_days} label="记录天数" />
      <View style={styles.line} />
      <Count value={followers_count} label="被关注" onPress={open('followers')} />
      <View style={styles.line} />
      <Count value={following_count} label="关注" onPress={open('following')} />
    </View>
  );
}

/**
 * The press handler decides the form: the recorded days come without one and stay plain, the two
 * follow counts become buttons.
 */
function Count({ value, label, onPress }: { value: number; label: string; onPress?: () => void }) {
  const text = (
    <>
      <Text style={styles.value}>{value}</Text>
      <Text size="sm" style={styles.pale}>
        {label}
      </Text>
    </>
  );
  if (!onPress) return <View style={styles.count}>{text}</View>;
  // The spoken label joins both texts and counts people, for example "关注，12 人", so it suits only
  // counts of persons.
  return (
    <Touchable label={`${label}，${value} 人`} onPress={onPress} style={styles.count}>
      {text}
    </Touchable>
  );
}

/**
 * Some sizes depend on each other. The ring's radius of 34 is half of the 64 picture plus a border
 * of 2 on both sides; another picture size needs another radius. The card hides its overflow so
 * that the cover keeps to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: spacing.md,
    marginHorizontal: spacing.lg,
    padding: spacing.lg,
    paddingBottom: spacing.xl,
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: '#1f4a3a',
  },
  white: { color: '#ffffff' },
  pale: { color: 'rgba(255, 255, 255, 0.86)' },
  faded: { color: 'rgba(255, 255, 255, 0.66)' },
  tools: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.sm },
  // The picture stands as high as the tools end, the name below them.
  who: { marginTop: -spacing.md, flexDirection: 'row', alignItems: 'flex-end', gap: spacing.md },
  ring: { borderWidth: 2, borderColor: '#ffffff', borderRadius: 34 },
  names: { flex: 1, minWidth: 0 },
  id: { height: 24, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  copy: {
    height: 22,
    borderRadius: 11,
    paddingHorizontal: 9,
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  counts: { marginTop: spacing.sm, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  count: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { color: '#ffffff', fontFamily: figureFont.strong, fontSize: 18, lineHeight: 24 },
  line: { width: 1, height: 14, backgroundColor: 'rgba(255, 255, 255, 0.36)' },
});
