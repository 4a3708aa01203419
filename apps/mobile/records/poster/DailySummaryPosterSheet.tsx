/*
 * Shows the day's poster in a sheet and lets the user share it or save it to the gallery. The
 * outer component handles appearing and disappearing; the inner page gathers the data and the
 * avatar, shows the poster and captures it through a ref when a button is pressed. Both buttons go
 * through the same drawing step, which keeps its last picture and reuses it as long as the
 * poster's content is the same. They stay disabled until the data is there and the avatar has
 * settled, and while either action runs the sheet can't be closed.
 */
import type { FoodRecord } from '@velmora/client';
import { useRef, useState } from 'react';
import { ActivityIndicator, Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GALLERY_NAME, saveToGallery } from '../../shared/device/gallery';
import { sharePicture } from '../../shared/device/sharePicture';
import { captureView, type CapturedPicture } from '../../shared/device/viewCapture';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { LayerTitle } from '../../shared/overlays/LayerTitle';
import { Overlay } from '../../shared/overlays/OverlayHost';
import { AlwaysLight, useColorScheme } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useAppear } from '../../shared/views/useAppear';
import { DailySummaryPoster } from './DailySummaryPoster';
import { useDayPoster } from './useDayPoster';
import { usePosterPicture } from './usePosterPicture';

interface DailySummaryPosterSheetProps {
  visible: boolean;
  onClose: () => void;
  /**
   * Besides choosing the day, it goes into the name of the picture file and the title used for
   * sharing.
   */
  date: string;
  records: FoodRecord[];
}

export default function DailySummaryPosterSheet({ visible, ...props }: DailySummaryPosterSheetProps) {
  const { progress, gone } = useAppear(visible);
  // The page stays mounted until `gone`, which leaves time to fade out. Unmounting it then drops
  // the kept picture, so reopening the sheet starts afresh.
  return gone ? null : <PosterPage {...props} progress={progress} />;
}

interface PosterPageProps extends Omit<DailySummaryPosterSheetProps, 'visible'> {
  /**
   * Used directly as the opacity of the whole page.
   */
  progress: Animated.Value;
}

function PosterPage({ onClose, date, records, progress }: PosterPageProps) {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { isDark } = useColorScheme();
  const { alert } = useAppDialog();
  const data = useDayPoster(date, records);
  // The avatar's source is known once the data is there; until then this is called with undefined,
  // since a hook can't be skipped.
  const avatar = usePosterPicture(data?.avatar);
  const poster = useRef<View>(null);
  // `of` records the content from which the picture was made, and so tells whether it still fits.
  const [made, setMade] = useState<{ of: string; picture: CapturedPicture }>();
  const sharing = useSaving('分享失败');
  const saving = useSaving('保存图片失败');
  // Either action blocks both buttons, so two captures never run side by side.
  const busy = sharing.busy || saving.busy;

  /** One file serves sharing and saving, until the poster shows something else. */
  const drawPicture = async () => {
    // Compares by content, so a new but equal data object doesn't cause another capture.
    // `avatar.missing` is part of it because the avatar isn't in `data` but changes what is drawn.
    // The key is taken before the capture: if the data changes meanwhile, the next press draws
    // again.
    const of = JSON.stringify([data, avatar.missing]);
    if (made?.of === of) return made.picture;
    const picture = await captureView(poster, `velmora-daily-${date}`);
    setMade({ of, picture });
    return picture;
  };
  const tellSaved = () => alert('已保存', `今日卡片已保存到${GALLERY_NAME}。`, 'success');
  const share = async () => {
    // Sharing can end in the picture being saved instead; just that outcome needs a message here.
    const outcome = await sharePicture(`${date} 今日卡片`, await drawPicture());
    if (outcome === 'saved') await tellSaved();
  };
  const save = async () => {
    const { uri, fileName } = await drawPicture();
    // A false answer is met with a hint about the photo permission. Errors aren't caught here but
    // reject the promise handed to `saving.run`.
    if (await saveToGallery(uri, fileName)) await tellSaved();
    else await alert('无法保存图片', '请在系统设置中允许禾屿添加图片到相册。', 'warning');
  };

  // Serves the close button and the overlay's own dismissal alike, so neither can unmount the
  // poster in the middle of a capture.
  const close = () => {
    if (!busy) onClose();
  };
  // Capturing before the avatar has settled would put an unfinished footer into the file.
  const waiting = busy || !data || !avatar.settled;
  // The rounded corners and the forced light scheme wrap the poster from outside its ref. While
  // there is no data a spinner takes its place, and the ref is then empty.
  return (
    <Overlay kind="sheet" label="分享饮食记录" onDismiss={close}>
      <Animated.View style={[styles.page, { opacity: progress }]}>
        <View
          style={[
            styles.header,
            { paddingTop: Math.max(insets.top, 12), backgroundColor: isDark ? '#111827' : '#ffffff' },
          ]}
        >
          <LayerTitle size="lg" style={{ color: isDark ? '#f8fafc' : '#111827' }}>
            分享饮食记录
          </LayerTitle>
        </View>
        <Touchable label="关闭分享饮食记录" disabled={busy} onPress={close} style={styles.close}>
          <Icon name="close" size={20} color="#ffffff" />
        </Touchable>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.stage, width < 375 && styles.narrow]}
        >
          {data ? (
            <View style={styles.corners}>
              <AlwaysLight>
                <DailySummaryPoster ref={poster} data={data} avatar={avatar} />
              </AlwaysLight>
            </View>
          ) : (
            <ActivityIndicator color="#ffffff" aria-label="正在准备今日卡片" />
          )}
        </ScrollView>
        <View style={[styles.channels, { paddingBottom: Math.max(insets.bottom, 14) + 14 }]}>
          <Channel
            label="分享"
            spoken="分享今日饮食图片"
            icon="share"
            color="#07c160"
            disabled={waiting}
            busy={sharing.busy}
            onPress={() => sharing.run(share)}
          />
          <Channel
            label="保存图片"
            spoken="保存今日饮食图片"
            icon="download"
            color="#2563eb"
            disabled={waiting}
            busy={saving.busy}
            onPress={() => saving.run(save)}
          />
        </View>
      </Animated.View>
    </Overlay>
  );
}

interface ChannelProps {
  label: string;
  /**
   * The longer wording for screen readers; `label` is the short text seen under the disc.
   */
  spoken: string;
  icon: IconName;
  color: string;
  disabled: boolean;
  busy: boolean;
  onPress: () => void;
}

/**
 * `press` carries what remains, `disabled` and `onPress`, to the touchable. `disabled` applies to
 * both channels at once, whereas `busy` puts the spinner on the one that was pressed.
 */
const Channel = ({ label, spoken, icon, color, busy, ...press }: ChannelProps) => (
  <Touchable {...press} label={spoken} aria-busy={busy} style={styles.channel}>
    <View style={[styles.disc, { backgroundColor: color }]}>
      {busy ? (
        <ActivityIndicator size="small" color="#ffffff" />
      ) : (
        <Icon name={icon} size={22} color="#ffffff" />
      )}
    </View>
    <Text size="sm" style={styles.white}>
      {label}
    </Text>
  </Touchable>
);

/**
 * The page and its bars stay dark in either scheme; just the header follows it, through inline
 * colours. `narrow` is listed after `stage` where they are used, so that its smaller side padding
 * wins on windows under 375.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: '#0a0a0a' },
  header: { paddingBottom: 10, alignItems: 'center' },
  close: {
    width: 44,
    height: 44,
    borderRadius: 22,
    marginLeft: spacing.lg,
    marginVertical: spacing.sm,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#333333',
  },
  stage: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: spacing.lg, paddingBottom: spacing.md },
  narrow: { paddingHorizontal: spacing.sm },
  // Only on the screen: in the file they would be holes, which some apps fill with black.
  corners: { width: '100%', maxWidth: 380, alignSelf: 'center', borderRadius: 28, overflow: 'hidden' },
  channels: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 56,
    paddingTop: spacing.sm,
    backgroundColor: '#000000',
  },
  channel: { width: 88, alignItems: 'center', gap: spacing.sm },
  disc: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  white: { color: '#ffffff' },
});
