/*
 * Shows the video step of the analysis from the `capture` object alone and keeps no state of its
 * own. Without a video it invites the user to film or pick one; with a video it shows the player,
 * three buttons and, below them, what the state calls for. Taps go back through `choose`, `retry`
 * and `remove`, and the changed `video`, `work` and `upload` come in with a later render.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSpoken } from '../../shared/device/useSpoken';
import { lazyScreen } from '../../shared/navigation/lazyScreen';
import { AppButton, type AppButtonProps } from '../../shared/views/AppButton';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { LazyPart } from '../LazyPart';
import { KeyFrames } from './KeyFrames';
import type { VideoCapture } from './useVideoCapture';

// Few meals are filmed.
const VideoPlayer = lazyScreen(() => import('../../shared/device/VideoPlayer'));

/** Takes one sweep over the food, and shows what was found in it. */
export function PrecisionVideoCapture({ capture }: { capture: VideoCapture }) {
  const palette = usePalette();
  const { video, upload, work, choose, retry, remove } = capture;
  const stage = work && (work.stage === 'compressing' ? '压缩' : '上传与提取关键帧');
  // The percentage is left out, so the spoken text changes with the stage and not with each step
  // of progress. This hook has to stand before the early return, because React needs the same
  // hooks in the same order at each render.
  useSpoken(stage && `正在${stage}`);
  if (!video) return <NoVideo onChoose={choose} />;
  // Below the buttons comes one of three things: running work, else the key frames, else a button
  // to try again, as after a failure. The bar doesn't go under 2, so work at 1% still shows a
  // sliver while the text says 1%. The player is keyed by uri, so it is made anew when the video
  // is replaced or when compression swaps in a smaller file.
  return (
    <Card style={styles.card}>
      <Head />
      <View style={[styles.player, { backgroundColor: palette.soft }]}>
        <LazyPart fallback={null}>
          <VideoPlayer key={video.uri} uri={video.uri} label="已选择的食物短视频" style={styles.fill} />
        </LazyPart>
      </View>
      <View style={styles.buttons}>
        <VideoButton
          icon="camera"
          label="重新录制"
          disabled={Boolean(work)}
          onPress={() => choose('camera')}
        />
        <VideoButton
          icon="image"
          label="替换视频"
          disabled={Boolean(work)}
          onPress={() => choose('library')}
        />
        <VideoButton icon="trash" label="移除" danger disabled={Boolean(work)} onPress={remove} />
      </View>
      {work ? (
        <View style={[styles.work, { backgroundColor: palette.soft }]}>
          <View style={styles.stage}>
            <ActivityIndicator size="small" color={palette.brand} />
            <Text size="sm">{`${stage} ${work.percent}%`}</Text>
          </View>
          <Bar label="视频处理进度" progress={Math.max(2, work.percent)} />
        </View>
      ) : upload ? (
        <KeyFrames frames={upload.keyframes} durationMs={upload.duration_ms} />
      ) : (
        <AppButton
          label="重新处理视频"
          variant="secondary"
          icon={(color) => <Icon name="refresh" size={18} color={color} />}
          onPress={retry}
          style={styles.retry}
        />
      )}
    </Card>
  );
}

/**
 * Shared by the empty and the filled card, so the heading stays the same when a video arrives.
 */
function Head() {
  const palette = usePalette();
  return (
    <View style={styles.head}>
      <View style={styles.headTitle}>
        <Icon name="film-strip" size={20} color={palette.textSecondary} />
        <Text size="lg" role="heading">
          环绕短视频
        </Text>
      </View>
      <Text size="sm" tone="textSecondary">
        自然扫过每种食物，尽量包含一帧全景和一帧侧面
      </Text>
    </View>
  );
}

/**
 * The limits in the hint are written out by hand: 2 seconds, 12 seconds and 8MB repeat the
 * constants in `videoModel` and have to change together with them.
 */
function NoVideo({ onChoose }: { onChoose: VideoCapture['choose'] }) {
  const palette = usePalette();
  return (
    <Card style={styles.card}>
      <Head />
      <View style={[styles.empty, { borderColor: palette.handle }]}>
        <View style={[styles.disc, { backgroundColor: palette.selected }]}>
          <Icon name="video" size={26} color={palette.brandText} />
        </View>
        <Text strong style={styles.title}>
          录制食物短视频
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.hint}>
          建议 4–8 秒，至少 2 秒；最长 12 秒、上传最大 8MB
        </Text>
        <View style={styles.sources}>
          <AppButton
            label="录制"
            variant="secondary"
            icon={(color) => <Icon name="camera" size={18} color={color} />}
            onPress={() => onChoose('camera')}
            style={styles.source}
          />
          <AppButton
            label="从相册选择"
            variant="secondary"
            icon={(color) => <Icon name="image" size={18} color={color} />}
            onPress={() => onChoose('library')}
            style={styles.source}
          />
        </View>
      </View>
    </Card>
  );
}

/**
 * Just these three props pass through to `AppButton`; its variant and style are settled in
 * `VideoButton`.
 */
interface VideoButtonProps extends Pick<AppButtonProps, 'label' | 'disabled' | 'onPress'> {
  icon: IconName;
  danger?: boolean;
}

/**
 * The spread comes first, so the variant, icon and style set after it win. `danger` changes both
 * the variant and the background.
 */
function VideoButton({ icon, danger, ...props }: VideoButtonProps) {
  const palette = usePalette();
  return (
    <AppButton
      {...props}
      variant={danger ? 'plainDanger' : 'plain'}
      icon={(color) => <Icon name={icon} size={17} color={color} />}
      style={[styles.button, danger && { backgroundColor: palette.dangerSoft }]}
    />
  );
}

/**
 * The player's box has a fixed height, so the buttons below don't move while the player is still
 * being loaded. The three buttons share one row evenly through `flex: 1`, with little padding to
 * leave room for their labels.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  head: { marginBottom: spacing.md },
  headTitle: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  player: { height: 178, borderRadius: radius.md, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  buttons: { flexDirection: 'row', gap: spacing.sm, marginTop: 10 },
  button: { flex: 1, paddingHorizontal: 2, gap: 6 },
  work: { marginTop: spacing.lg, padding: spacing.lg, borderRadius: radius.md, gap: spacing.md },
  stage: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  retry: { marginTop: spacing.lg },
  empty: {
    alignItems: 'center',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xl,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.md,
  },
  disc: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: spacing.md },
  hint: { marginTop: 2, maxWidth: 176, textAlign: 'center' },
  sources: { alignSelf: 'stretch', flexDirection: 'row', gap: 10, marginTop: spacing.lg },
  source: { flex: 1, paddingHorizontal: 4 },
});
