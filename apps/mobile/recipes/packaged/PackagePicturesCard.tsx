/*
 * Collects the package photos for recognition, from the album or from a pasted address. The photo
 * list and the running task live in the shared state; only the address being typed is kept here.
 * The first photos fill the three labelled slots, and RecognitionPanel below works on the same
 * state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import back from '../../assets/packaged/pack-back.png';
import close from '../../assets/packaged/pack-close.png';
import front from '../../assets/packaged/pack-front.png';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Icon } from '../../shared/views/Icon';
import { spacing } from '../../shared/views/theme';
import { PackagePhotoSlot } from './PackagePhotoSlot';
import { RecognitionPanel } from './RecognitionPanel';
import type { PackagedFoodState } from './usePackagedFood';
import { MOST_PICTURES } from './usePackagePictures';

/**
 * The order matters: slots are matched to photos by position, so the first photo appears under the
 * first label whatever it shows. Labels also serve as keys and must differ.
 */
const SLOTS = [
  { label: '正面包装', hint: '品牌、品名、口味', example: front },
  { label: '营养成分表', hint: '能量、蛋白质、脂肪', example: back },
  { label: '净含量/配料', hint: '看不清时补拍', example: close },
];

export function PackagePicturesCard({ state }: { state: PackagedFoodState }) {
  const [address, setAddress] = useState('');
  // Any running task disables the album button, but only an upload makes it show as busy.
  const { photos, busyWith } = state;
  const count = photos.pictures.length;
  return (
    <Card style={styles.card}>
      <CardTitle title="包装图片" hint="正面、营养表、净含量或配料细节。">
        <Badge large tone={count ? 'green' : 'grey'} label={`${count}/${MOST_PICTURES}`} />
      </CardTitle>
      <View style={styles.slots}>
        {SLOTS.map((slot, index) => {
          // Undefined once the photos run out, which leaves the slot with its example. The remove
          // button exists only when there is a uri, so the fallback for a missing url serves the
          // types. The uri is displayed, while removal goes by url.
          const picture = photos.pictures[index];
          return (
            <PackagePhotoSlot
              key={slot.label}
              {...slot}
              uri={picture?.uri}
              onRemove={() => photos.remove(picture?.url ?? '')}
            />
          );
        })}
      </View>
      <AppButton
        label="从相册上传包装图"
        busy={busyWith === 'upload'}
        disabled={busyWith !== undefined}
        icon={(color) => <Icon name="images" size={18} color={color} />}
        onPress={state.pick}
      />
      <View style={styles.row}>
        <TextField
          placeholder="也可粘贴图片地址"
          autoCapitalize="none"
          autoCorrect={false}
          inputMode="url"
          value={address}
          onChangeText={setAddress}
          style={styles.field}
        />
        <AppButton
          tall
          variant={address.trim() ? 'secondary' : 'plain'}
          label="添加"
          spoken="添加图片地址"
          disabled={!address.trim()}
          onPress={() => {
            // The field is cleared only if the address was accepted; otherwise it stays there to
            // be corrected.
            if (photos.paste(address)) setAddress('');
          }}
        />
      </View>
      <RecognitionPanel state={state} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.sm },
  slots: { flexDirection: 'row', gap: spacing.sm, marginBottom: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.sm },
  field: { flex: 1 },
});
