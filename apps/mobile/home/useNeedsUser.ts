import { useNavigation } from '@react-navigation/native';
import { useAuth } from '../shared/AuthProvider';

/** Does what needs an account, or leads a guest to sign in and back here. */
export function useNeedsUser() {
  const { isAuthenticated } = useAuth();
  const navigation = useNavigation();
  return (action: () => void) => {
    if (isAuthenticated) action();
    else navigation.navigate('Login', { redirectTab: 'HomeTab' });
  };
}
