/*
 * Draws the page's header: a way back on the left, the title in the middle and, once a handler is
 * given, a button for the body's figures on the right. The title is taken out of the row's layout,
 * so it stays centred whether or not that button is there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { spacing } from '../../shared/views/theme';

interface MetabolicHeadProps {
  /** Missing as long as the body isn't known. */
  onOpenPhysiology: (() => void) | undefined;
}

export function MetabolicHead({ onOpenPhysiology }: MetabolicHeadProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  // The title comes first so that the buttons are drawn over it and get their touches, since it
  // fills the whole header. The top margin keeps the row below the status bar or notch.
  return (
    <View style={[styles.head, { marginTop: insets.top }]} role="banner">
      <View style={styles.title}>
        <Icon name="flame" size={18} color={palette.brand} />
        <Text size="lg" role="heading">
          当日代谢
        </Text>
      </View>
      <IconButton
        icon="caret-left-bold"
        label="返回"
        size={22}
        color={palette.text}
        onPress={navigation.goBack}
      />
      {onOpenPhysiology ? (
        <Touchable
          label="用户基础数据"
          onPress={onOpenPhysiology}
          hitSlop={6}
          style={[styles.body, { backgroundColor: palette.card, borderColor: palette.line }]}
        >
          <Icon name="user" size={14} color={palette.textSecondary} />
          <Text size="sm" style={styles.words}>
            用户基础数据
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * Only the two buttons take part in space-between, as the title is absolute. With the right one
 * missing, the back button still stays at the start.
 */
const styles = StyleSheet.create({
  head: {
    height: 48,
    paddingRight: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  body: {
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  words: { fontSize: 12 },
});
