/*
 * Chooses between one's own homepage and somebody else's by the id in the route. The route's
 * action also holds whether account deletion is open, so that state lives in the navigation
 * parameters.
 */
import type { ScreenProps } from '../../shared/navigation/routes';
import { useUserId } from '../../shared/session/useUserId';
import { Homepage } from './Homepage';
import { OwnHomepage } from './OwnHomepage';
import { PersonActions } from './PersonActions';
import { PersonHead } from './PersonHead';
import { ShareTool } from './ShareTool';

export default function ProfileSettingsScreen({ navigation, route }: ScreenProps<'ProfileSettings'>) {
  const ownId = useUserId();
  const { userId, action } = route.params ?? {};
  // One's own id leads to the own page just as a missing id does. For others, the id as key makes
  // a new homepage for each person, so no state carries over.
  return !userId || userId === ownId ? (
    <OwnHomepage
      deletingAccount={action === 'delete-account'}
      onDeleteAccount={(wanted) =>
        navigation.setParams({ userId, action: wanted ? 'delete-account' : undefined })
      }
    />
  ) : (
    <Homepage
      key={userId}
      userId={userId}
      head={(page, reload) => (
        <PersonHead profile={page.profile} tools={<ShareTool profile={page.profile} />}>
          {page.gone ? null : <PersonActions userId={userId} page={page} reload={reload} />}
        </PersonHead>
      )}
    />
  );
}
