import type { StyleProp, ViewStyle } from 'react-native';
import { AppButton } from '../views/AppButton';
import { useSignInAgain } from './signInAgain';

export const SignInAgainButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <AppButton label="重新登录" variant="secondary" onPress={useSignInAgain()} style={style} />
);
