import { useNavigation } from '@react-navigation/native';
import type { TabName } from '../navigation/routes';
import { useAuth } from './AuthProvider';

/** Does what needs an account, or leads a guest to sign in and then back to this tab. */
export function useNeedsUser(backTo: TabName) {
  const { isAuthenticated } = useAuth();
  const navigation = useNavigation();
  return (action: () => void) => {
    if (isAuthenticated) action();
    else navigation.navigate('Login', { redirectTab: backTo });
  };
}
