/*
 * Lets a person fill the supplement form from the public catalogue or from label photos, and
 * starts the recognition of those photos. The one thing it keeps itself is whether the photo sheet
 * is open; photos, hint and progress live in the form state it is given. Photos come in through
 * addPhotos and are taken out through edit, and recognise turns them into field values.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PhotoSourceSheet } from '../../shared/photos/PhotoSourceSheet';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Icon } from '../../shared/views/Icon';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { PhotoThumbs } from '../PhotoThumbs';
import { FieldButton } from './FieldButton';
import { SUPPLEMENT_LABEL_IMAGE_LIMIT } from './supplementForm';
import type { SupplementFormState } from './useSupplementForm';

/** What fills the form without typing: the catalogue, for a new supplement, and photos of the label. */
export function WaysToAdd({ state, isNew }: { state: SupplementFormState; isNew: boolean }) {
  // A template picked in the catalogue reaches the form through pendingSupplementTemplate, when
  // the edit page gets focus again.
  const navigation = useNavigation();
  // Set by two buttons: the one that adds photos, and the recognise button when there is no photo
  // to read yet.
  const [choosing, setChoosing] = useState(false);
  const { form, hint, recognising, edit } = state;
  const { photos } = form;
  // Two photos leave room for 1; three leave 0, which disables the button and changes its label.
  // It doesn't go below 0, as the photo list is cut to the limit wherever the form takes photos
  // in.
  const room = SUPPLEMENT_LABEL_IMAGE_LIMIT - photos.length;
  return (
    <Card style={styles.card}>
      <CardTitle
        title={isNew ? '选择添加方式' : '重新识别标签'}
        hint={
          isNew
            ? '可以从公共补剂库选择；拍标签建议使用正面＋成分表两张，最多 3 张。'
            : '重新拍摄 1–3 张瓶身标签后，请再次核对全部内容。'
        }
      />
      {isNew ? (
        <FieldButton
          icon="book-open"
          label="从公共补剂库选择"
          onPress={() => navigation.navigate('SupplementCatalog')}
        />
      ) : null}
      <FieldButton
        icon="camera"
        label={room ? `添加标签图片（还可 ${room} 张）` : `已添加 ${SUPPLEMENT_LABEL_IMAGE_LIMIT} 张`}
        disabled={!room}
        onPress={() => setChoosing(true)}
      />
      {photos.length ? (
        <PhotoThumbs
          photos={photos}
          what="标签图片"
          onRemove={(index) => edit((now) => ({ photos: now.photos.filter((_, at) => at !== index) }))}
        >
          <Text size="sm" tone="textSecondary" style={styles.count}>
            {`${photos.length}/${SUPPLEMENT_LABEL_IMAGE_LIMIT} 张`}
          </Text>
        </PhotoThumbs>
      ) : null}
      <AppButton
        variant="secondary"
        label="联合识别标签"
        icon={(color) => <Icon name="sparkle" size={18} color={color} />}
        busy={recognising}
        onPress={() => (photos.length ? state.recognise() : setChoosing(true))}
      />
      {hint ? (
        <SpokenText size="sm" tone="brandText" role="status">
          {hint}
        </SpokenText>
      ) : null}
      <PhotoSourceSheet
        visible={choosing}
        title="添加标签图片"
        hint="建议选择包装正面和 Supplement Facts / 成分表，最多 3 张。"
        camera={{ label: '拍一张标签', hint: '拍完可继续添加下一张' }}
        library={{ label: '从相册选择', hint: '可一次选择剩余张数' }}
        onClose={() => setChoosing(false)}
        onChoose={state.addPhotos}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.sm },
  count: { flex: 1, textAlign: 'right' },
});
