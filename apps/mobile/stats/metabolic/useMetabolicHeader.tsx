/*
 * Puts a title with a flame, and a link to the body's figures once they are known, into the header
 * of the current screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderLink } from '../../shared/views/HeaderLink';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { colors } from '../../shared/views/theme';

/** The way to the body's figures is missing as long as they aren't known. */
export function useMetabolicHeader(known: boolean, openPhysiology: () => void) {
  const navigation = useNavigation();
  // A layout effect sets the header before the screen is painted. Callers should keep
  // openPhysiology stable, as a new function sets the options again.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: Title,
      headerRight: () => (known ? <HeaderLink label="用户基础数据" onPress={openPhysiology} /> : null),
    });
  }, [navigation, known, openPhysiology]);
}

/**
 * Defined outside the hook so that its identity stays the same between renders; the navigator
 * passes the screen's title as children.
 */
const Title = ({ children }: { children: string }) => (
  <View style={styles.title}>
    <Icon name="flame" size={18} color={colors.brand} />
    <Text size="lg" role="heading" level={1}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({ title: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
