/*
 * Shows guests a meal card with a remaining energy figure and two choices, eating out or cooking.
 * The figure goes from the guest day through energyOf to the subtitle, and both buttons lead to
 * the login page, so nothing is fetched or stored here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { IconfontText } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { colors, spacing } from '../../shared/views/theme';
import { energyOf, guestDay } from '../calories/intakeModel';

/** Stands for the next meal until somebody has signed in. */
export function HomeDietRecommendationEntry() {
  const palette = usePalette();
  const navigation = useNavigation();
  // Comes from the guest day's intake data and not from an account; it is rounded only where it is
  // shown.
  const { remaining } = energyOf(guestDay.intakeData);
  // Shared by both buttons, so the choice between them isn't passed on to the login page.
  const signIn = () => navigation.navigate('Login');
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={[styles.disc, { backgroundColor: palette.selected }]}>
          <IconfontText className="iconfont icon-canciguanli" size={20} color={colors.brandDark} />
        </View>
        <View>
          <Text strong role="heading">
            今天吃什么
          </Text>
          <Text size="sm" tone="textSecondary">{`还可吃 ${Math.round(remaining)} kcal`}</Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <AppButton label="外面吃" variant="secondary" onPress={signIn} style={styles.button} />
        <AppButton label="自己做" onPress={signIn} style={styles.button} />
      </View>
    </Card>
  );
}

/**
 * Both buttons have flex 1 and so split the row evenly, whatever their labels. The disc's radius
 * is half its side, which makes it round.
 */
const styles = StyleSheet.create({
  card: { marginTop: spacing.md, padding: spacing.xl },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.md },
  button: { flex: 1 },
});
