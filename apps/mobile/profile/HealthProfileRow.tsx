/*
 * Renders one list row whose press passes through needsUser before a route is picked and opened.
 */
import { useNavigation } from '@react-navigation/native';
import { useNeedsUser } from '../shared/useNeedsUser';
import { ProfileListItem } from './ProfileListItem';
import { useKnownProfile } from './profileQueries';

/** Leads to the questionnaire until it has been filled in. */
export function HealthProfileRow() {
  const navigation = useNavigation();
  const needsUser = useNeedsUser('ProfileTab');
  const knownProfile = useKnownProfile();
  // The profile is asked for at the press, not at render. With no known profile the optional chain
  // gives undefined, which counts as unfinished and opens 'HealthProfile'.
  const open = () =>
    navigation.navigate(knownProfile()?.onboarding_completed ? 'HealthProfileView' : 'HealthProfile');
  return (
    <ProfileListItem
      first
      opens
      icon="heartbeat"
      tone="green"
      title="健康档案"
      onPress={() => needsUser(open)}
    />
  );
}
