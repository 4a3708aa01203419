/*
 * Stands in the profile's head for someone not signed in: the whole row is one button that leads
 * to signing in. It takes its layout from the styles in OwnHead, so a change there moves both.
 */
import { StyleSheet, View } from 'react-native';
import { useNeedsUser } from '../shared/session/useNeedsUser';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';
import { GreenDisc } from './GreenDisc';
import { headStyles } from './OwnHead';

export function GuestHead() {
  const palette = usePalette();
  // The callback passed on press is empty, because signing in is the whole purpose and no action
  // has to follow it.
  const needsUser = useNeedsUser('ProfileTab');
  return (
    <Touchable label="点击登录" onPress={() => needsUser(() => {})} style={headStyles.person}>
      <GreenDisc icon="user" size={64} />
      <View style={headStyles.words}>
        <View style={styles.title}>
          <Text size="xl" role="heading">
            点击登录
          </Text>
          <Icon name="caret-right-bold" size={16} color={palette.hint} />
        </View>
        <Text size="sm" tone="textSecondary">
          登录后同步饮食与健康数据
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
