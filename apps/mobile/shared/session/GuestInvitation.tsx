import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { EmptyList } from '../views/LoadStates';

/** Stands in place of what only signed-in people can load. Behind the sign-in lies the same page again. */
export function GuestInvitation({ text }: { text: string }) {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <EmptyList
        text={text}
        hint="登录后会回到这里"
        action={{ label: '去登录', onPress: () => navigation.navigate('Login') }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', paddingBottom: 80 } });
