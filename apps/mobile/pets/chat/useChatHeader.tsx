import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderLink } from '../../shared/views/HeaderLink';
import { Text } from '../../shared/views/Text';

interface ChatHeader {
  name: string;
  listOpen: boolean;
  answering: boolean;
  onList: () => void;
  onNew: () => void;
}

/** Whose chat it is, and the ways to other conversations. */
export function useChatHeader({ name, listOpen, answering, onList, onNew }: ChatHeader) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      title: `和${name}聊聊`,
      headerTitle: Title,
      headerRight: () => (
        <>
          <View style={styles.first}>
            <HeaderLink label="最近" active={listOpen} disabled={answering} onPress={onList} />
          </View>
          <HeaderLink label="新对话" disabled={answering} onPress={onNew} />
        </>
      ),
    });
  }, [navigation, name, listOpen, answering, onList, onNew]);
}

const Title = ({ children }: { children: string }) => (
  <Text size="lg" role="heading" level={1} numberOfLines={1} style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  // The words stand closer than they are wide to the finger.
  first: { marginRight: -10 },
  // What stands at the right is so much wider than the arrow's place.
  title: { paddingLeft: 19 },
});
