import { useNavigation } from '@react-navigation/native';
import { EmptyList } from '../shared/views/LoadStates';

/** For a guest who came to a page that belongs to people who are signed in. */
export function SignInFirst({ text }: { text: string }) {
  const navigation = useNavigation();
  return (
    <EmptyList
      text={text}
      action={{
        label: '去登录',
        onPress: () => navigation.navigate('Login', { redirectTab: 'CommunityTab' }),
      }}
    />
  );
}
