/*
 * Shows a meal's poster in a sheet and lets the person share it as a picture or copy its link. The
 * poster drawn on the screen is itself what gets captured, so the share button shows as busy until
 * photo, avatar and identity have settled. Both buttons run their work through one `useSaving`,
 * which disables the two of them while either is at work. Sharing goes from the capture to the
 * share step and then closes the sheet; a failure in either step is told in a dialog and leaves
 * the sheet open.
 */
import type { FoodRecord } from '@velmora/client';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { GALLERY_NAME } from '../../shared/device/gallery';
import { sharePicture } from '../../shared/device/sharePicture';
import { captureView } from '../../shared/device/viewCapture';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Sheet } from '../../shared/overlays/Sheet';
import { photosOf } from '../../shared/photos/photosOf';
import { AppButton } from '../../shared/views/AppButton';
import { AlwaysLight, usePalette } from '../../shared/views/ColorScheme';
import { spacing } from '../../shared/views/theme';
import { shareTitle } from '../share/recordShareTexts';
import { useLinkCopy } from '../share/useLinkCopy';
import { FoodRecordPoster } from './FoodRecordPoster';
import { usePosterIdentity } from './posterQueries';
import { fileNamePart } from './posterTexts';
import { usePosterPicture } from './usePosterPicture';

interface FoodRecordPosterSheetProps {
  visible: boolean;
  onClose: () => void;
  record: FoodRecord;
}

export default function FoodRecordPosterSheet({ visible, onClose, record }: FoodRecordPosterSheetProps) {
  const palette = usePalette();
  const { alert } = useAppDialog();
  const copyLink = useLinkCopy();
  const poster = useRef<View>(null);
  // The word given to `run` names the button at work, so only that one shows it.
  const { busy, busyWith, run } = useSaving<'image' | 'link'>('分享失败');
  const { data: identity, isFetching } = usePosterIdentity();
  // A record without photos passes undefined here, which counts as missing and so as settled at
  // once.
  const photo = usePosterPicture(photosOf(record)[0]);
  const avatar = usePosterPicture(identity?.avatar);
  // Until the identity has arrived the avatar has no address and already counts as settled.
  // Without `!isFetching` a capture could be taken before nickname and avatar are there. If the
  // identity can't be had, fetching ends all the same and the poster goes without it.
  const drawn = photo.settled && avatar.settled && !isFetching;
  const link = apiClient.buildFoodRecordShareUrl(record.id);

  // Takes the title first and gives back a handler for `catch`. The handler returns undefined,
  // which is how `sharePoster` learns that a step failed.
  const tell = (title: string) => (error: unknown) => {
    alert(title, `${userFacingErrorMessage(error)}\n\n可以先直接扫码，或复制链接分享。`, 'danger');
  };
  const sharePoster = async () => {
    const name = `velmora-record-${fileNamePart(record.id)}`;
    // After a failed capture `picture` is undefined, so the share step is skipped and only one
    // dialog appears.
    const picture = await captureView(poster, name).catch(tell('海报生成失败'));
    const outcome =
      picture && (await sharePicture(shareTitle(record), picture).catch(tell('海报分享不可用')));
    // Without an outcome the sheet stays open, so that the QR code and the link, which the dialog
    // suggests, are still at hand.
    if (!outcome) return;
    onClose();
    if (outcome === 'saved') alert('已保存', `海报已保存到${GALLERY_NAME}，可以从那里发给朋友。`, 'success');
  };

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title="二维码海报"
      busy={busy}
      footer={
        <View style={styles.buttons}>
          <AppButton
            tall
            label="分享海报"
            busy={!drawn || busyWith === 'image'}
            disabled={busy}
            onPress={() => run(sharePoster, 'image')}
            style={styles.button}
          />
          <AppButton
            tall
            label="复制链接"
            variant="ghost"
            busy={busyWith === 'link'}
            disabled={busy}
            onPress={() => run(() => copyLink(link).finally(onClose), 'link')}
            style={[styles.button, styles.outlined, { borderColor: palette.brand }]}
          />
        </View>
      }
    >
      <View style={[styles.stage, { backgroundColor: palette.track }]}>
        <View style={styles.corners}>
          <AlwaysLight>
            <FoodRecordPoster
              ref={poster}
              record={record}
              photo={photo}
              nickname={identity?.nickname ?? ''}
              avatar={avatar}
              link={link}
            />
          </AlwaysLight>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  stage: { marginHorizontal: -spacing.xl, paddingVertical: spacing.md, alignItems: 'center' },
  // Only on the screen: the file has none.
  corners: { width: '100%', maxWidth: 375, borderRadius: 12, overflow: 'hidden' },
  buttons: { flexDirection: 'row', gap: spacing.md },
  button: { flex: 1 },
  outlined: { borderWidth: 1 },
});
