/*
 * Lists what has to be photographed or filmed again and why, and leads back to the capture screen.
 * The round decides the wording, as a video or as a set of photos, and supplies the requirements.
 * The button replaces this screen with the capture screen, handing it the meal and what
 * retakeCapture makes of the round.
 */
import type { MealType } from '@velmora/client';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import cameraSweepInTheDark from '../../assets/capture/camera-sweep-dark.svg';
import cameraSweep from '../../assets/capture/camera-sweep.svg';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { RoundHead } from './RoundHead';
import { retakeCapture, type PrecisionRound } from './roundModel';
import { RoundPage } from './RoundPage';

/**
 * Looked up by the role of a requirement, so each role a round can hold needs an entry here;
 * without one the heading would stay empty.
 */
const names = { video: '环绕视频', top_down: '俯拍', oblique_45: '45° 斜拍', both: '两个角度' };

interface RetakeRoundProps {
  round: PrecisionRound;
  /**
   * Goes back to the capture screen unchanged, so the new pictures count for the same meal type
   * and date.
   */
  meal: { mealType?: MealType; date?: string };
}

/** Says what was wrong with the pictures, and takes those again. */
export function RetakeRound({ round, meal }: RetakeRoundProps) {
  const palette = usePalette();
  // Picks the version of the camera drawing that suits the scheme. The drawing appears only with
  // requirements for a video.
  const { isDark } = useColorScheme();
  // The capture is worked out when the button is pressed. If only the view from above is to be
  // retaken, it carries an empty place for that one and the address of the side view, which
  // needn't be taken again.
  const ownPlace = useOwnPlace();
  return (
    <RoundPage
      actions={
        <AppButton
          tall
          label={round.isVideo ? '改用双角度重拍' : '按要求重拍'}
          spoken={round.isVideo ? '按要求重新采集' : undefined}
          icon={(color) => <Icon name="camera" size={18} color={color} />}
          onPress={() => ownPlace.replace('Analyze', { ...meal, ...retakeCapture(round) })}
          style={styles.button}
        />
      }
    >
      <RoundHead
        round={round}
        title={round.isVideo ? '这段视频需要重录' : '这组照片需要重拍'}
        hint="画面质量是估重门槛"
      />
      <Card style={styles.card}>
        <Text size="lg" role="heading">
          重拍要求
        </Text>
        {round.requirements.map(({ role, reason, guidance }, index) => (
          <View key={`${index} ${role}`} style={styles.requirement}>
            {role === 'video' ? (
              <View style={[styles.drawing, { backgroundColor: palette.soft }]}>
                <Image
                  source={isDark ? cameraSweepInTheDark : cameraSweep}
                  contentFit="contain"
                  style={styles.sweep}
                />
              </View>
            ) : null}
            <Text strong>{names[role]}</Text>
            <Text>{reason}</Text>
            <Text size="sm" tone="textSecondary" style={styles.guidance}>
              {guidance}
            </Text>
          </View>
        ))}
      </Card>
    </RoundPage>
  );
}

/**
 * The drawing is 156 high in a box of 172, which leaves 8 above and below it.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  requirement: { marginTop: spacing.md },
  drawing: {
    height: 172,
    borderRadius: radius.md,
    marginBottom: spacing.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sweep: { width: 250, height: 156 },
  guidance: { marginTop: 2 },
  button: { flex: 1 },
});
