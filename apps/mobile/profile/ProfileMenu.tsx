/*
 * Builds the card of menu rows for guests and signed-in users alike. Most rows come from the pages
 * table, whose routes also form the Badges type, so a count can be given just for a route that has
 * a row. OwnMenu adds the count of due foods and passes it down; without it the rows fall back to
 * no badge. Rows about the user go through needsUser, while the colour scheme and 'About' rows act
 * at once.
 */
import { useNavigation } from '@react-navigation/native';
import { useNeedsUser } from '../shared/session/useNeedsUser';
import { Card } from '../shared/views/Card';
import { useColorScheme } from '../shared/views/ColorScheme';
import { ProfileListItem, type ProfileListItemProps } from './ProfileListItem';
import { useDueFoods, useKnownProfile } from './profileQueries';

/** The same rows for everybody: those about oneself lead a guest to sign in. */
export function ProfileMenu({ badges }: { badges?: Badges }) {
  const navigation = useNavigation();
  const needsUser = useNeedsUser('ProfileTab');
  const knownProfile = useKnownProfile();
  const { isDark, toggleScheme } = useColorScheme();

  // Reads the profile when called, so the choice rests on what is known at the press; an unknown
  // profile leads to 'HealthProfile'.
  const openHealthProfile = () =>
    navigation.navigate(knownProfile()?.onboarding_completed ? 'HealthProfileView' : 'HealthProfile');
  // In the mapped rows route is taken out before the spread, so it serves as key, badge lookup and
  // target without reaching the row as a prop.
  return (
    <Card>
      <ProfileListItem
        first
        icon="heartbeat"
        tone="green"
        title="健康档案"
        onPress={() => needsUser(openHealthProfile)}
      />
      {pages.map(({ route, ...row }) => (
        <ProfileListItem
          key={route}
          {...row}
          badge={badges?.[route]}
          onPress={() => needsUser(() => navigation.navigate(route))}
        />
      ))}
      <ProfileListItem
        icon={isDark ? 'sun' : 'moon-stars'}
        tone="slate"
        title={isDark ? '切换到浅色模式' : '切换到深色模式'}
        onPress={toggleScheme}
      />
      <ProfileListItem
        icon="info"
        tone="gold"
        title="关于我们"
        onPress={() => navigation.navigate('About')}
      />
    </Card>
  );
}

/**
 * Kept apart from ProfileMenu so that useDueFoods runs just where this component is mounted; the
 * guest page uses ProfileMenu directly.
 */
export function OwnMenu() {
  return <ProfileMenu badges={{ Expiry: useDueFoods() }} />;
}

/**
 * The order here is the order on screen. as const keeps each route as a literal type, which Badges
 * needs, and satisfies still checks titles, icons and tones against the row's props.
 */
const pages = [
  { route: 'Expiry', title: '食物保质期', icon: 'hourglass', tone: 'gold' },
  { route: 'PetHome', title: '我的宠物', icon: 'paw', tone: 'purple' },
  { route: 'PublicFood', title: '公共食物库', icon: 'storefront', tone: 'blue' },
  { route: 'CampusCanteen', title: '校园食堂', icon: 'graduation-cap', tone: 'slate' },
  { route: 'UserGroup', title: '加入用户群', icon: 'chats', tone: 'purple' },
  { route: 'AboutFeedback', title: '意见反馈', icon: 'chat-dots', tone: 'green' },
  { route: 'ReminderSettings', title: '消息提醒', icon: 'alarm', tone: 'green' },
  { route: 'RecordSettings', title: '记录设置', icon: 'sliders', tone: 'gold' },
  { route: 'AccountSecurity', title: '账号安全', icon: 'user', tone: 'blue' },
  { route: 'PrivacySettings', title: '隐私设置', icon: 'lock', tone: 'green' },
] as const satisfies (Pick<ProfileListItemProps, 'title' | 'icon' | 'tone'> & { route: string })[];

/**
 * Every route is optional, so { Expiry: 2 } is enough and a misspelt route fails to compile.
 */
type Badges = Partial<Record<(typeof pages)[number]['route'], number>>;
