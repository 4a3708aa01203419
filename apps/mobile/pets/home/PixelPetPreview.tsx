/*
 * Shows a newly made pet in a success dialog while the caller passes one, and leaves closing to
 * the caller through onClose. Once pet turns undefined the dialog is on its way out, and nothing
 * is rendered when useAppear reports gone. Both buttons close it, and one of them also goes to the
 * home tab.
 */
import { useNavigation } from '@react-navigation/native';
import type { Pet } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { DialogFrame } from '../../shared/overlays/DialogFrame';
import { Overlay } from '../../shared/overlays/OverlayHost';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import { useAppear } from '../../shared/views/useAppear';

export function PixelPetPreview({ pet, onClose }: { pet: Pet | undefined; onClose: () => void }) {
  const navigation = useNavigation();
  const { progress, gone } = useAppear(pet !== undefined, 160);
  // The dialog can still be on screen after pet has become undefined, so the avatar draws this
  // value instead of pet.
  const shown = useLast(pet);
  if (gone) return null;

  const goHome = () => {
    onClose();
    // With pop, a MainTabs screen already in the stack is returned to instead of a second one
    // being pushed.
    navigation.navigate('MainTabs', { screen: 'HomeTab' }, { pop: true });
  };
  return (
    <Overlay kind="dialog" label="专属像素分身已生成" onDismiss={onClose}>
      <DialogFrame
        progress={progress}
        kind="success"
        title="专属像素分身已生成"
        message="已经保存并同步到首页，这是你的新伙伴。"
        onDismiss={onClose}
        buttons={
          <>
            <AppButton label="留在这里" variant="secondary" onPress={onClose} style={styles.button} />
            <AppButton label="回首页看看" onPress={goHome} style={styles.button} />
          </>
        }
      >
        <View style={styles.pet}>
          <PetAvatar pet={shown} size={156} motion="companion" />
        </View>
      </DialogFrame>
    </Overlay>
  );
}

const styles = StyleSheet.create({ pet: { marginTop: 16 }, button: { flex: 1 } });
