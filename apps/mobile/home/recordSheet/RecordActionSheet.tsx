/*
 * Draws the sheet that offers the ways to record a meal and leads to the page for the one chosen.
 * The tiles and rows come from captureTiles and quickEntries, and every tap ends in open with the
 * entry's key. It closes the sheet first, then sends guests to the login and others to the
 * matching page, passing the day and a guessed meal type where the page records a meal.
 */
import { useNavigation } from '@react-navigation/native';
import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { useAuth } from '../../shared/session/AuthProvider';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { palettes, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { captureTiles, quickEntries, type RecordEntryKey } from './recordEntries';

/**
 * Taken from the light palette whatever the scheme, because the sheet's surface is fixed to white;
 * colours of a dark scheme could be unreadable on it.
 */
const { text, hint, divider, textSecondary } = palettes.light;

interface RecordActionSheetProps {
  visible: boolean;
  onClose: () => void;
  /** The day that what is recorded belongs to, if somebody has picked one. */
  date?: string;
}

/** All the ways to record a meal. */
export default function RecordActionSheet({ visible, onClose, date }: RecordActionSheetProps) {
  const navigation = useNavigation();
  const { isAuthenticated } = useAuth();

  // The tests on entry exclude each other, so one tap navigates at most once. A new key needs its
  // own test here, or its tap would merely close the sheet.
  const open = (entry: RecordEntryKey) => {
    // A second tap finds the sheet on its way out.
    if (!visible) return;
    // Comes before the login check, so that the sheet doesn't stay open over the login page
    // either.
    onClose();
    // The choice isn't carried along: after logging in, the user has to pick an entry again.
    if (!isAuthenticated) return navigation.navigate('Login');
    // Worked out at the tap and not while drawing, so a sheet left open past a mealtime still gets
    // the current guess. An undefined date means that no day was picked.
    const meal = { date, mealType: inferDefaultMealTypeFromLocalTime() };
    // The entry's key doubles as the source parameter, so renaming either key also changes what
    // the Analyze page receives.
    if (entry === 'camera' || entry === 'library') navigation.navigate('Analyze', { source: entry, ...meal });
    if (entry === 'text') navigation.navigate('TextRecord', meal);
    if (entry === 'manual') navigation.navigate('ManualRecord', meal);
    if (entry === 'recipes') navigation.navigate('Recipes');
    if (entry === 'history') navigation.navigate('AnalyzeHistory');
  };

  return (
    <Sheet visible={visible} label="记录饮食" closeLabel="关闭记录菜单" onClose={onClose} surface="#ffffff">
      <View style={styles.tiles}>
        {captureTiles.map(({ key, title, icon, tone }) => (
          <Touchable
            key={key}
            label={title}
            onPress={() => open(key)}
            style={[styles.tile, { backgroundColor: tone.fill, borderColor: tone.line }]}
          >
            <View style={[styles.badge, { backgroundColor: tone.badge }]}>
              <Icon name={icon} size={20} color={tone.ink} />
            </View>
            <Text strong style={{ color: tone.ink }}>
              {title}
            </Text>
          </Touchable>
        ))}
      </View>
      {quickEntries.map((entry, index) => (
        <Touchable
          key={entry.key}
          label={entry.title}
          spoken={entry.hint}
          onPress={() => open(entry.key)}
          style={styles.row}
        >
          <Icon name={entry.icon} size={20} color={textSecondary} />
          <View style={[styles.about, index > 0 && styles.line]}>
            <View style={styles.words}>
              <Text style={styles.title}>{entry.title}</Text>
              <Text size="xs" style={styles.hint}>
                {entry.hint}
              </Text>
            </View>
            <Icon name="caret-right-bold" size={14} color="#cbd5e1" />
          </View>
        </Touchable>
      ))}
    </Sheet>
  );
}

/**
 * With a basis of 45% two tiles fit in a row and a third wraps, so four tiles make two rows. The
 * dividing line belongs to about and not to row, so it starts after the icon.
 */
const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.sm,
    paddingTop: spacing.md,
    paddingBottom: 8,
  },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    padding: spacing.md,
    borderRadius: radius.md,
    borderWidth: 1,
    gap: 6,
  },
  badge: { width: 32, height: 32, borderRadius: radius.sm, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  about: { flex: 1, height: 56, flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: divider },
  words: { flex: 1 },
  title: { color: text },
  hint: { color: hint },
});
