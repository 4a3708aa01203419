/*
 * Draws the top of the signed-in user's page: a large button with picture, name and day count that
 * opens 'ProfileSettings', and a small button that copies the user's id. The two are siblings, the
 * second laid over the first by absolute position, so that each keeps its own press. HeadBones
 * stands in for the button while the profile loads and shares headStyles with it, which keeps the
 * row's height and columns alike in both states.
 */
import { useNavigation } from '@react-navigation/native';
import type { UserProfile } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { copyText } from '../shared/device/clipboard';
import { useTellFailure } from '../shared/forms/useTellFailure';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { Avatar } from '../shared/people/Avatar';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Bone, Loading } from '../shared/views/LoadStates';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { shortUserId } from './profileModel';
import { useRecordDays } from './profileQueries';

/** Who is signed in, and for how many days they have kept their diary. */
export function OwnHead({ profile }: { profile: UserProfile }) {
  const navigation = useNavigation();
  const palette = usePalette();
  const days = useRecordDays();
  // A nickname that is missing, empty or made of blanks falls back to the placeholder, as the
  // trimmed result is then falsy.
  const name = profile.nickname?.trim() || '用户昵称';
  // With ?? a count of 0 is shown as 0 and the dash stands for a count not yet known. The dash
  // itself stays unseen: the pill is drawn at zero opacity until then, which holds its place in
  // the line, and the spoken text leaves the count out.
  const recorded = `已记录 ${days ?? '–'} 天`;
  return (
    <View>
      <Touchable
        label="打开个人主页"
        spoken={days === undefined ? name : `${name}，${recorded}`}
        onPress={() => navigation.navigate('ProfileSettings')}
        style={headStyles.person}
      >
        <Avatar onGreen picture={profile.avatar} name={name} size={64} />
        <View style={[headStyles.words, styles.words]}>
          <View style={styles.names}>
            <Text size={name.length > 8 ? 'lg' : 'xl'} role="heading" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <View
              style={[
                styles.days,
                { backgroundColor: palette.card, borderColor: palette.line },
                days === undefined && styles.unknown,
              ]}
            >
              <Text size="xs" tone="brandText" numberOfLines={1}>
                {recorded}
              </Text>
            </View>
          </View>
          <View style={styles.link}>
            <Text size="sm" tone="textSecondary">
              个人主页
            </Text>
            <Icon name="caret-right-bold" size={12} color={palette.textSecondary} />
          </View>
        </View>
      </Touchable>
      {profile.id ? <CopyId id={profile.id} /> : null}
    </View>
  );
}

/**
 * Mounted just for a profile with a truthy id, so id can be used here without a check.
 */
function CopyId({ id }: { id: string }) {
  const palette = usePalette();
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const copy = async () => {
    try {
      // The success dialog waits for the copy to finish; if it rejects, the catch reports the
      // failure and no success is shown. The full id is copied, while the dialog shows what
      // shortUserId makes of it.
      await copyText(id);
      alert('已复制用户 ID', shortUserId(id), 'success');
    } catch (error) {
      tellFailure('复制失败', error);
    }
  };
  // The button is 20 points high, so hitSlop widens the area that takes a press: 8 points above
  // and 16 below.
  return (
    <Touchable label="复制ID" onPress={copy} hitSlop={{ top: 8, bottom: 16 }} style={styles.copy}>
      <Icon name="copy" size={14} color={palette.textSecondary} />
      <Text size="sm" tone="textSecondary">
        复制ID
      </Text>
    </Touchable>
  );
}

/**
 * The face bone repeats the 64 points of the avatar, so the words beside it do not shift when the
 * profile arrives.
 */
export function HeadBones() {
  return (
    <Loading style={headStyles.person}>
      <Bone style={styles.face} />
      <View style={[headStyles.words, styles.lines]}>
        <Bone style={{ width: 132, height: 20 }} />
        <Bone style={{ width: 96 }} />
      </View>
    </Loading>
  );
}

/**
 * Shared by OwnHead and HeadBones. The gap of 14 and the padding also enter the position of the
 * copy button below, so a change here has to be made there too.
 */
export const headStyles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: spacing.xs, minHeight: 72 },
  words: { flex: 1, gap: 3 },
});

/**
 * Width set aside for the link's words and arrow. The copy button starts at padding 4-side value
 * plus 64 for the avatar, 14 for the gap and these 78, that is 156 points past spacing.xs; longer
 * link words would run under it.
 */
const PAGE_LINK = 78;
/**
 * Used twice, as the padding under the link and in the bottom offset of the copy button, which
 * keeps the two on one line.
 */
const BELOW_LINK = 6;

const styles = StyleSheet.create({
  words: { alignSelf: 'flex-end', paddingBottom: BELOW_LINK },
  // The companion's sprout reaches up beside a long name, below which the days then stand.
  names: {
    paddingRight: 60,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.sm,
    rowGap: 3,
  },
  name: { maxWidth: '100%' },
  days: {
    height: 20,
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    // For three digits: the name's line must not break once they are known.
    minWidth: 84,
    paddingHorizontal: spacing.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
  unknown: { opacity: 0 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 20 },
  // Stands in the line of the link, but is a button of its own.
  copy: {
    position: 'absolute',
    left: spacing.xs + 64 + 14 + PAGE_LINK,
    bottom: spacing.xs + BELOW_LINK,
    height: 20,
    paddingHorizontal: spacing.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
  },
  face: { width: 64, height: 64, borderRadius: 32 },
  lines: { gap: 12 },
});
