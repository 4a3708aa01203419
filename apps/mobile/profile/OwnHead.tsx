import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/Card';
import { Figure } from '../shared/Figure';
import { Bone, LoadFailed, Loading } from '../shared/LoadStates';
import { PetAvatar } from '../shared/PetAvatar';
import { Text } from '../shared/Text';
import { spacing } from '../shared/theme';
import { Avatar } from '../shared/Avatar';
import { useOwnProfile, useRecordDays } from './profileQueries';

/** Who is signed in, and for how many days they have kept their diary. */
export function OwnHead() {
  const { data: profile, error, refetch } = useOwnProfile();
  const { data: days } = useRecordDays();
  if (!profile) {
    return error ? (
      <Card>
        <LoadFailed error={error} onRetry={refetch} />
      </Card>
    ) : (
      <HeadBones />
    );
  }

  const name = profile.nickname?.trim() || '用户昵称';
  return (
    <>
      <View style={styles.person}>
        <Avatar picture={profile.avatar} name={name} size={72} />
        <View style={styles.words}>
          <Text size="xl" role="heading" numberOfLines={1}>
            {name}
          </Text>
          {profile.motto ? (
            <Text size="sm" tone="textSecondary" numberOfLines={2}>
              {profile.motto}
            </Text>
          ) : null}
        </View>
      </View>
      <Card style={styles.days}>
        <View style={styles.words}>
          <Text size="sm" tone="textSecondary">
            已记录
          </Text>
          <Figure size={32} value={days ?? '–'} unit="天" />
          <Text size="sm" tone="textSecondary">
            {days === 0 ? '从今天的第一餐开始吧' : '每一餐都算数'}
          </Text>
        </View>
        <PetAvatar pet={{}} size={88} />
      </Card>
    </>
  );
}

function HeadBones() {
  return (
    <Loading style={styles.bones}>
      <View style={styles.person}>
        <Bone style={styles.face} />
        <View style={[styles.words, styles.lines]}>
          <Bone style={{ width: 132, height: 20 }} />
          <Bone style={{ width: 188 }} />
        </View>
      </View>
      <Card style={styles.days}>
        <View style={[styles.words, styles.lines]}>
          <Bone style={{ width: 44 }} />
          <Bone style={{ width: 76, height: 28 }} />
          <Bone style={{ width: 108 }} />
        </View>
      </Card>
    </Loading>
  );
}

const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    padding: spacing.xs,
    marginBottom: spacing.xs,
  },
  words: { flex: 1, gap: 2 },
  face: { width: 72, height: 72, borderRadius: 36 },
  days: { flexDirection: 'row', alignItems: 'center', padding: spacing.xl, minHeight: 132 },
  bones: { gap: spacing.md },
  lines: { gap: 10 },
});
