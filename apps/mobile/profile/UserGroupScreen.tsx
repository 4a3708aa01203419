/*
 * Shows the QR code of the user group, with ways to enlarge it and to save it to the photo
 * library. The small picture and the enlarged one use the same image, and a single flag opens and
 * closes the latter. Saving is left to useSaveGroupQr, which joins the file work to the busy state
 * and the dialogs, so the screen itself just passes saving and save to its button.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import groupQr from '../assets/community/velmora-user-group-permanent-20260602.jpg';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { AppButton } from '../shared/views/AppButton';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { EnlargedPicture } from './EnlargedPicture';
import { saveGroupQr } from './saveGroupQr';

export default function UserGroupScreen() {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  // Set by a press on the code and cleared by the picture's onClose; the overlay stays in the tree
  // and is told through visible.
  const [enlarged, setEnlarged] = useState(false);
  const { saving, save } = useSaveGroupQr();
  // The enlarged picture is a sibling of the ScrollView, not part of its content, so it is not
  // bound to the page's padding or scroll position. The bottom inset is added to 32, so the last
  // card can be scrolled clear of the screen's edge.
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
      >
        <View style={styles.head}>
          <Text size="sm" tone="brandText">
            禾屿交流群
          </Text>
          <Text size="xl" role="heading">
            一起把禾屿做得更好用
          </Text>
          <Text size="sm" tone="textSecondary" style={styles.lead}>
            反馈识别问题、提功能建议，也可以看看其他用户怎么记录饮食。
          </Text>
        </View>
        <Card style={styles.card}>
          <View style={styles.title}>
            <Text size="lg" role="heading" style={styles.grow}>
              禾屿用户群
            </Text>
            <View style={[styles.tag, { backgroundColor: palette.selected }]}>
              <Text size="xs" tone="brandText">
                永久有效
              </Text>
            </View>
          </View>
          <Text size="sm" tone="textSecondary">
            日常反馈、功能建议和使用交流
          </Text>
          <Touchable label="放大二维码" onPress={() => setEnlarged(true)} style={styles.qr}>
            <Image source={groupQr} resizeMode="contain" style={styles.picture} alt="禾屿用户群二维码" />
          </Touchable>
          <Text size="sm" tone="textSecondary" style={styles.caption}>
            这是当前唯一用户群二维码，可长期使用
          </Text>
          <AppButton tall label="保存到本地" busy={saving} onPress={save} />
        </Card>
        <Card style={styles.card}>
          <Text strong>加入方式</Text>
          <Text size="sm" tone="textSecondary" style={styles.hint}>
            点击二维码可放大查看；保存到本地后，可以在微信中识别二维码加入用户群。
          </Text>
        </Card>
      </ScrollView>
      <EnlargedPicture
        source={groupQr}
        label="禾屿用户群二维码"
        visible={enlarged}
        onClose={() => setEnlarged(false)}
      />
    </View>
  );
}

/**
 * Gives the screen a flag and one function to call. The texts handed to useSaving are for a save
 * that throws, whereas a refused permission is an ordinary result and has its own dialog.
 */
function useSaveGroupQr() {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('保存失败', '暂时无法保存二维码，请长按二维码截图后再试。');
  return {
    saving: busy,
    // saveGroupQr has two normal outcomes: a truthy result brings the success dialog, a falsy one
    // the request to allow access to the album. A thrown error reaches neither alert, as it is not
    // caught here and passes to run.
    save: () =>
      run(async () => {
        // The button is free again before the dialog is closed, so nothing waits for it.
        if (await saveGroupQr()) alert('已保存到本地', '用户群二维码已保存到相册。', 'success');
        else alert('需要相册权限', '请允许保存图片到相册后再试。', 'warning');
      }),
  };
}

/**
 * The picture has a fixed square of 256 points and is fitted with "contain", so the code is shown
 * whole and undistorted. grow lets the card's title take the free width, which puts the tag at the
 * right edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.xl, gap: spacing.md },
  head: { gap: spacing.xs, paddingHorizontal: spacing.xs, marginBottom: spacing.sm },
  // Breaks into two lines of much the same length.
  lead: { maxWidth: 266 },
  card: { padding: spacing.xl },
  title: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  tag: { height: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
  qr: { alignSelf: 'center', marginTop: spacing.xl },
  picture: { width: 256, height: 256, borderRadius: radius.md },
  caption: { marginTop: spacing.md, marginBottom: spacing.xl, textAlign: 'center' },
  hint: { marginTop: spacing.xs },
});
