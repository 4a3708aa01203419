/*
 * Offers the ways to share a meal: WeChat where the native share is available, a poster, the text
 * share and copying the link. Each option goes through one useSaving, so a running share disables
 * them all, and the sheet closes once that share has settled. A WeChat share that fails closes the
 * sheet early and offers the text share instead. While the sheet is visible it also looks up
 * whether the diary is private, and warns that others couldn't open what is shared.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import type { FoodRecord } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Sheet } from '../../shared/overlays/Sheet';
import { useTextShare } from '../../shared/useTextShare';
import { usePalette } from '../../shared/views/ColorScheme';
import type { IconName } from '../../shared/views/Icon';
import { Notice } from '../../shared/views/Notice';
import { TextLink } from '../../shared/views/TextLink';
import { spacing } from '../../shared/views/theme';
import { isNativeWechatShareAvailable, shareWebpageToWechat } from '../../shared/wechat';
import { FoodShareSheetAction } from './FoodShareSheetAction';
import { buildRecordShareMessage, shareDescription, shareTitle } from './recordShareTexts';
import { useLinkCopy } from './useLinkCopy';

interface RecordShareSheetProps {
  visible: boolean;
  onClose: () => void;
  record: FoodRecord;
  /** Goes on with the poster, once it is ready. */
  onPoster: (record: FoodRecord) => Promise<void>;
}

export function RecordShareSheet({ visible, onClose, record, onPoster }: RecordShareSheetProps) {
  const palette = usePalette();
  const { confirm } = useAppDialog();
  const shareText = useTextShare();
  const copyLink = useLinkCopy();
  // The key of a running share is its option's label, so no two options may have the same label.
  const { busy, busyWith, run } = useSaving<string>('分享失败');

  const navigation = useNavigation();
  const { data: isPrivate } = useQuery({
    queryKey: ['sharing', 'private diary'],
    // Only an explicit false counts as private. While the profile loads, or when the field is
    // missing, no warning shows.
    queryFn: async () => (await apiClient.getUserProfile()).public_records === false,
    enabled: visible,
  });
  const openPrivacy = () => {
    // Closed first, so that the sheet doesn't stay open over the settings.
    onClose();
    navigation.navigate('PrivacySettings');
  };

  const link = apiClient.buildFoodRecordShareUrl(record.id);
  const title = shareTitle(record);
  const shareAsText = () => shareText({ title, message: buildRecordShareMessage(record, link), link });

  // A failure to reach WeChat is handled here and not passed on; only an error from the dialog or
  // the text share gets to run.
  const shareToWechat = async (scene: 'session' | 'timeline') => {
    try {
      await shareWebpageToWechat({
        webpageUrl: link,
        title,
        description: shareDescription(record),
        scene,
      });
    } catch (error) {
      // The sheet goes before the question is asked. The option closes it once more when
      // everything is over, so onClose must bear being called twice in one share.
      onClose();
      const otherwise = await confirm({
        title: '微信分享不可用',
        message: userFacingErrorMessage(error),
        confirmText: '用更多方式',
        cancelText: '取消',
      });
      if (otherwise) await shareAsText();
    }
  };

  // Builds an option whose share closes the sheet whether it succeeds or fails; a rejection still
  // goes on to run after that. The check of visible ignores a press on a sheet that is already
  // closing but still drawn.
  const option = (label: string, icon: IconName, color: string, share: () => Promise<unknown>) => (
    <FoodShareSheetAction
      label={label}
      icon={icon}
      color={color}
      disabled={busy}
      busy={busyWith === label}
      onPress={() => visible && run(() => share().finally(onClose), label)}
    />
  );

  return (
    <Sheet visible={visible} onClose={onClose} title="分享至" centred busy={busy}>
      {isPrivate ? (
        <Notice warns text="你的饮食记录没有公开，别人打不开链接和海报上的二维码。">
          <TextLink label="去公开" spoken="打开隐私设置" onPress={openPrivacy} />
        </Notice>
      ) : null}
      <View style={styles.row}>
        {isNativeWechatShareAvailable() ? (
          <>
            {option('微信好友', 'chat-dots', '#3fae7f', () => shareToWechat('session'))}
            {option('朋友圈', 'users-three', palette.protein, () => shareToWechat('timeline'))}
          </>
        ) : null}
        {option('二维码海报', 'qr-code', palette.fat, () => onPoster(record))}
        {option('更多方式', 'dots-three-bold', '#8b9a94', shareAsText)}
      </View>
      <View style={[styles.row, styles.link, { borderColor: palette.divider }]}>
        {option('复制链接', 'link', '#8b7bd0', () => copyLink(link))}
      </View>
    </Sheet>
  );
}

/**
 * The negative margin widens the row beyond the sheet's content by spacing.sm on both sides. In
 * the link row, paddingTop wins over the paddingVertical of row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -spacing.sm, paddingVertical: spacing.lg },
  link: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: spacing.xl },
});
