import type { StyleProp, ViewStyle } from 'react-native';
import { AppButton } from '../views/AppButton';
import { useAuth } from './AuthProvider';
import { wantSignIn } from './pendingDestination';

/** The way out for somebody whose sign-in the backend no longer knows; trying again can't help them. */
export function SignInAgainButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { forgetSignIn } = useAuth();
  const leave = () => {
    wantSignIn();
    forgetSignIn();
  };
  return <AppButton label="重新登录" variant="secondary" onPress={leave} style={style} />;
}
