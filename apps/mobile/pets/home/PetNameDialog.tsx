/*
 * Asks for the companion's name in a dialog and hands it on once it passes the check. The text
 * being typed belongs to the parent: each change goes out through onType and comes back as name.
 * Closing is also up to the parent, through visible.
 */
import { StyleSheet } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { DialogFrame } from '../../shared/overlays/DialogFrame';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Overlay } from '../../shared/overlays/OverlayHost';
import { AppButton } from '../../shared/views/AppButton';
import { useAppear } from '../../shared/views/useAppear';
import { nameFault } from './petHomeModel';

interface PetNameDialogProps {
  visible: boolean;
  name: string;
  onType: (name: string) => void;
  onCancel: () => void;
  /**
   * Receives the name without spaces around it, and only after nameFault found nothing wrong.
   */
  onDone: (name: string) => void;
}

export function PetNameDialog({ visible, name, onType, onCancel, onDone }: PetNameDialogProps) {
  const { alert } = useAppDialog();
  const { progress, gone } = useAppear(visible, 160);
  // Rendering ends with gone and not directly with visible, which leaves useAppear in charge of
  // when the dialog disappears.
  if (gone) return null;

  // Shared by the button and the keyboard's done key. A fault is shown as a warning and onDone
  // isn't called, so the typed text stays to be corrected; submitBehavior keeps the field focused
  // meanwhile.
  const next = () => {
    const fault = nameFault(name);
    if (fault) alert(...fault, 'warning');
    else onDone(name.trim());
  };
  return (
    <Overlay kind="dialog" label="给像素伙伴取名" onDismiss={onCancel}>
      <DialogFrame
        progress={progress}
        kind="info"
        title="给像素伙伴取名"
        message="请输入宠物名字（最多 12 个字）"
        onDismiss={onCancel}
        buttons={
          <>
            <AppButton label="暂不生成" variant="secondary" onPress={onCancel} style={styles.button} />
            <AppButton label="下一步" onPress={next} style={styles.button} />
          </>
        }
      >
        <TextField
          autoFocus
          placeholder="请输入宠物名字"
          short
          maxLength={12}
          returnKeyType="done"
          submitBehavior="submit"
          value={name}
          onChangeText={onType}
          onSubmitEditing={next}
          style={styles.field}
        />
      </DialogFrame>
    </Overlay>
  );
}

/**
 * Equal flex gives the two buttons the same width.
 */
const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginTop: 16 },
  button: { flex: 1 },
});
