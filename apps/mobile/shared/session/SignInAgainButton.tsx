/*
 * Raises signInAsked alone: the session number stays, and with it the pages keyed by it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AppButton } from '../views/AppButton';
import { useAuth } from './AuthProvider';

export const SignInAgainButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <AppButton label="重新登录" variant="secondary" onPress={useAuth().signInAgain} style={style} />
);
