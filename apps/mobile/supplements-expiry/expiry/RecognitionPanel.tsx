/*
 * Lets a person collect food photos, add a note and start a recognition that fills in cards. The
 * photos, the note and the progress live in `useFoodRecognition`, which is also given `onFound`;
 * the panel itself never calls that callback. Its own state is whether the sheet for choosing a
 * source is open, and what is chosen there goes to the hook's `add`. While there are no photos a
 * large tile invites the first one, afterwards thumbnails take its place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { PhotoSourceSheet } from '../../shared/photos/PhotoSourceSheet';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { PhotoThumbs, THUMB } from '../PhotoThumbs';
import { useExpiryColors } from './expiryColors';
import type { ExpiryDraft } from './expiryDraft';
import { MOST_PHOTOS, useFoodRecognition } from './useFoodRecognition';

/** Turns photos of food into cards that are filled in as far as the photos tell. */
export function RecognitionPanel({ onFound }: { onFound: (drafts: ExpiryDraft[]) => void }) {
  const palette = usePalette();
  const { success } = useExpiryColors();
  // `busy` disables choosing through the plain button and shows progress on the other one.
  // `prefilled` is both the condition and the number of the closing line, so 0 shows nothing.
  const { photos, note, setNote, busy, prefilled, add, remove, recognise } = useFoodRecognition(onFound);
  const [choosing, setChoosing] = useState(false);
  // Reached from four places: the large tile, the small tile behind the thumbnails, the button for
  // choosing again, and the recognition button while there are no photos, so that a recognition
  // isn't started from here with nothing to look at.
  const choose = () => setChoosing(true);
  // Depends on the colour scheme and so can't sit in the static styles; both tiles share it.
  const dashed = { backgroundColor: palette.soft, borderColor: palette.handle };
  return (
    <Card style={styles.card}>
      <View>
        <CardTitle icon="sparkle" title="拍照识别预填" />
        <Text size="sm" tone="textSecondary" style={styles.hint}>
          支持一张图里识别多个食物，也支持多张图一起识别。AI 会先帮你填能看出来的信息，剩下的你再补。
        </Text>
      </View>
      {photos.length ? (
        <PhotoThumbs photos={photos} what="食物图片" onRemove={remove}>
          {photos.length < MOST_PHOTOS ? (
            <Touchable label="继续添加食物图片" onPress={choose} style={[styles.dashed, styles.more, dashed]}>
              <Icon name="plus" size={18} color={palette.textSecondary} />
              <Text size="xs" tone="textSecondary">
                继续加图
              </Text>
            </Touchable>
          ) : null}
        </PhotoThumbs>
      ) : (
        <Touchable
          label="拍照或上传食物"
          accessibilityHint="最多选择五张图片"
          onPress={choose}
          style={[styles.dashed, styles.first, dashed]}
        >
          <Icon name="image-plus" size={28} color={palette.brandText} />
          <Text strong>拍照或上传食物</Text>
          <Text size="sm" tone="textSecondary" style={styles.centred}>
            例如冰箱里的牛奶、水果、熟食、剩菜，最多 5 张。
          </Text>
        </Touchable>
      )}
      <TextField
        multiline
        lines={2}
        label="识别补充说明"
        placeholder="例如：这些都是今晚刚买的 / 里面有已经开封的酸奶"
        maxLength={1000}
        value={note}
        onChangeText={setNote}
      />
      <View style={styles.buttons}>
        <AppButton
          variant="plain"
          label="重新选图"
          spoken="重新选择食物图片"
          disabled={busy}
          onPress={choose}
          style={styles.button}
        />
        <AppButton
          variant="secondary"
          label="识别并预填"
          spoken="识别并预填保质期"
          busy={busy}
          onPress={() => (photos.length ? recognise() : choose())}
          style={styles.button}
        />
      </View>
      {prefilled ? (
        <View style={styles.done}>
          <Icon name="check" size={16} color={success.ink} />
          <SpokenText role="status" size="sm" style={[styles.button, { color: success.ink }]}>
            {`刚刚已预填 ${prefilled} 项，下面缺的信息继续补就行。`}
          </SpokenText>
        </View>
      ) : null}
      <PhotoSourceSheet
        visible={choosing}
        title="拍照或上传食物"
        hint="最多支持 5 张图片一起识别"
        camera={{ spoken: '使用相机拍摄食物', hint: '现在拍摄冰箱或食物包装' }}
        library={{
          label: '从手机相册选择',
          spoken: '从手机相册选择食物图片',
          hint: '可一次选择多张图片',
        }}
        onClose={() => setChoosing(false)}
        onChoose={add}
      />
    </Card>
  );
}

/**
 * `more` has the size of a thumbnail so that the small tile fits into their row; it goes away once
 * `MOST_PHOTOS` is reached. The five in the texts above is written out by hand, so a change of
 * that constant doesn't reach it.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.md },
  // Right below the title, over the whole width.
  hint: { marginTop: -spacing.sm },
  dashed: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  first: { paddingVertical: spacing.xl, paddingHorizontal: spacing.lg, gap: 4 },
  more: { width: THUMB, height: THUMB, gap: 4 },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.md },
  button: { flex: 1 },
  done: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
