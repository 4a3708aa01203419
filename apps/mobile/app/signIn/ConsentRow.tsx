/*
 * Shows the consent line of the sign-in page: a round checkbox with its text, then links to the
 * two documents. The row keeps no state; a press goes to the parent, which passes the new value
 * back. The links stand outside the pressable part, so opening a document doesn't tick the box.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { TextLink } from '../../shared/views/TextLink';
import { Touchable } from '../../shared/views/Touchable';

interface ConsentRowProps {
  /**
   * Sets the fill, the check mark and what a screen reader is told, so the three can't disagree.
   */
  agreed: boolean;
  /**
   * Called without a value: the parent has to flip its own state.
   */
  onToggle: () => void;
}

export function ConsentRow({ agreed, onToggle }: ConsentRowProps) {
  const palette = usePalette();
  // Both documents are routes for everyone, so a guest can read them before agreeing.
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <Touchable
        label="同意《用户协议》和《隐私政策》"
        role="checkbox"
        aria-checked={agreed}
        onPress={onToggle}
        style={styles.agree}
      >
        <View
          style={[
            styles.box,
            agreed
              ? { backgroundColor: palette.brand, borderColor: palette.brand }
              : { borderColor: palette.hint },
          ]}
        >
          {agreed ? <Icon name="check-bold" size={11} color="#ffffff" /> : null}
        </View>
        <Text size="sm" tone="textSecondary">
          我已阅读并同意
        </Text>
      </Touchable>
      <TextLink label="《用户协议》" role="link" onPress={() => navigation.navigate('Agreements')} />
      <TextLink
        label="《隐私政策》"
        role="link"
        onPress={() => navigation.navigate('PrivacyPolicy')}
        style={styles.second}
      />
    </View>
  );
}

/**
 * The pressable part is 44 high around a box of 18, which leaves room for a finger. The radius of
 * 9 is half the box and makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', marginTop: 8 },
  agree: { height: 44, paddingLeft: 8, flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The two book-title marks bring half an empty character each.
  second: { marginLeft: -7 },
  box: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
