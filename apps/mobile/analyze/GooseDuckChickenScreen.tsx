/*
 * Judges whether the one picture shows goose, duck or chicken. The picture comes from the camera
 * or the library by way of a sheet, goes to the classifier's hook, and is judged together with the
 * clue when the button is pressed. The hook holds the picture, the answer and whether it is
 * judging, while the screen keeps only the clue and whether the sheet is open.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, type ScrollView, StyleSheet, View } from 'react-native';
import { FormScroll } from '../shared/forms/FormScroll';
import { TextField } from '../shared/forms/TextField';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { PhotoSourceSheet } from '../shared/photos/PhotoSourceSheet';
import { usePhotoPicker, type PhotoSource } from '../shared/photos/usePhotoPicker';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../shared/views/BottomBar';
import { Card } from '../shared/views/Card';
import { CardTitle } from '../shared/views/CardTitle';
import { PaletteProvider, useColorScheme, usePalette } from '../shared/views/ColorScheme';
import { Notice } from '../shared/views/Notice';
import { spacing } from '../shared/views/theme';
import { AnswerCard } from './classifier/AnswerCard';
import { Hero } from './classifier/Hero';
import { PictureCard } from './classifier/PictureCard';
import { PICTURE_HINT } from './classifier/topic';
import { useClassifier } from './classifier/useClassifier';
import { WarmInk } from './classifier/WarmInk';

/** Whose leg is it? One picture, one answer, and nothing of it goes into the diary. */
export default function GooseDuckChickenScreen() {
  // Taken from outside this screen's own provider. Only the background is exchanged below, and all
  // other colours stay as they are for everything within.
  const usual = usePalette();
  const { isDark } = useColorScheme();
  // The warm tone is for the light scheme alone; in the dark one the usual background remains.
  const background = isDark ? usual.background : '#fdfaf5';
  const { alert } = useAppDialog();
  const pick = usePhotoPicker({ quality: 0.88, cameraRefused: '请允许 App 拍摄图片后再进行专线识别。' });
  const { picture, answer, judging, show, judge } = useClassifier();
  const [clue, setClue] = useState('');
  const [choosing, setChoosing] = useState(false);
  // Needed to scroll to the answer once it has been laid out, as its height isn't known before.
  const page = useRef<ScrollView>(null);

  // Only the first photo counts. If the picker gives none back, the picture shown so far stays;
  // taking it away is left to the card, which calls show without a photo.
  const choose = async (source: PhotoSource) => {
    const [photo] = await pick(source);
    if (photo) show(photo);
  };
  // The button can be pressed without a picture, and then says what is missing. It is disabled
  // only while judging, so that a second press doesn't start another round. The clue may be empty.
  const start = () =>
    picture ? judge(picture, clue) : alert('请先上传一张图片', `${PICTURE_HINT}。`, 'warning');

  return (
    <PaletteProvider value={{ ...usual, background }}>
      <View style={styles.screen}>
        <FormScroll ref={page} contentContainerStyle={styles.page}>
          <Hero />
          <PictureCard picture={picture} onChoose={() => setChoosing(true)} onRemove={() => show()} />
          <Card style={styles.clue}>
            <CardTitle title="补充线索" />
            <TextField
              multiline
              lines={2}
              maxLength={120}
              aria-label="补充线索"
              placeholder="例如：这是校门口买的、外皮偏甜、带竹签、看起来像烤腿..."
              value={clue}
              onChangeText={setClue}
            />
          </Card>
          <WarmInk>
            <Notice
              title="当前是单纯识别通道"
              text="这条通道只判断鹅 / 鸭 / 鸡，不进入普通食物分析、营养回算或饮食记录结果页。"
            />
          </WarmInk>
          {answer ? (
            // It comes below what is in view.
            <View onLayout={() => page.current?.scrollToEnd()}>
              <AnswerCard answer={answer} />
            </View>
          ) : null}
        </FormScroll>
        <BottomBar>
          <AppButton
            tall
            label="开始专线识别"
            disabled={judging}
            icon={judging ? (color) => <ActivityIndicator size="small" color={color} /> : undefined}
            onPress={start}
            style={styles.start}
          />
        </BottomBar>
        <PhotoSourceSheet
          visible={choosing}
          title="选择图片"
          camera={{ hint: '拍下要识别的那只腿' }}
          library={{ hint: '选一张已有的图片' }}
          onClose={() => setChoosing(false)}
          onChoose={choose}
        />
      </View>
    </PaletteProvider>
  );
}

/**
 * The bar lies over the end of the page, so the padding below adds its room to the usual gap.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom + spacing.lg, gap: 12 },
  clue: { padding: spacing.xl },
  start: { flex: 1 },
});
