/*
 * Shows the sheet in which one edits one's own profile: picture, cover, nickname and motto, with
 * the id to copy and the way to deleting the account. All editing state comes from the editor
 * hook; the fields show its draft and hand every change back to it. Picking a picture uploads it
 * and puts the result in the draft, and saving sends the draft as a whole. What is running decides
 * which controls are locked.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Sheet } from '../../shared/overlays/Sheet';
import { Avatar } from '../../shared/people/Avatar';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { PageProfile } from './personModel';
import { useCopyUserId } from './useCopyUserId';
import { useProfileEditor } from './useProfileEditor';

interface ProfileEditorProps {
  /**
   * The draft starts from this profile, and the id is read from it directly because it cannot be
   * edited. Without an id the whole id row is left out.
   */
  profile: PageProfile;
  visible: boolean;
  /**
   * Called from two sides: by the sheet when it is dismissed, and by the editor hook after a
   * successful save.
   */
  onClose: () => void;
  onDeleteAccount: () => void;
}

/** What others see of oneself. Only "保存" changes it. */
export function ProfileEditor({ profile, visible, onClose, onDeleteAccount }: ProfileEditorProps) {
  const palette = usePalette();
  const copyUserId = useCopyUserId();
  // The hook needs to know whether the sheet is open, because it takes over a newly loaded profile
  // only while it is closed.
  const editor = useProfileEditor(profile, visible, onClose);
  const { draft, change, uploading, saving } = editor;
  // Locks saving, deleting and both pictures during a save or an upload. Saving in the middle of
  // an upload would send the draft with the old picture address. The text fields look at the save
  // alone, so one can go on writing while a picture uploads.
  const busy = saving || uploading !== undefined;
  // The sheet is told of a running save only, not of uploads. The save button likewise spins for a
  // save but is merely disabled during an upload, whose spinner sits on the picture concerned.
  return (
    <Sheet
      visible={visible}
      title="编辑资料"
      closeLabel="关闭编辑资料"
      busy={saving}
      onClose={onClose}
      footer={
        <>
          <AppButton tall label="保存" busy={saving} disabled={busy} onPress={editor.save} />
          <Touchable label="注销账号" disabled={busy} onPress={onDeleteAccount} style={styles.delete}>
            <Text size="sm" tone="danger">
              注销账号
            </Text>
          </Touchable>
        </>
      }
    >
      <View style={styles.form}>
        <Touchable
          label="更换头像"
          disabled={busy}
          onPress={() => editor.pickProfileImage('avatar')}
          style={styles.avatar}
        >
          <Avatar size={80} picture={draft.avatar} name={draft.nickname} />
          <CameraSign busy={uploading === 'avatar'} style={styles.onAvatar} />
        </Touchable>
        <View>
          <Text size="sm" tone="textSecondary" style={styles.label}>
            主页背景图
          </Text>
          <Touchable
            label="更换主页背景图"
            disabled={busy}
            onPress={() => editor.pickProfileImage('cover_image')}
            style={[styles.cover, { backgroundColor: palette.soft, borderColor: palette.line }]}
          >
            {draft.cover_image ? (
              <Image
                source={draft.cover_image}
                contentFit="cover"
                accessibilityLabel=""
                style={StyleSheet.absoluteFill}
              />
            ) : (
              <Text size="sm" tone="textSecondary">
                点击选择背景图
              </Text>
            )}
            <CameraSign busy={uploading === 'cover_image'} style={styles.onCover} />
          </Touchable>
        </View>
        <TextField
          label="昵称"
          placeholder="请输入昵称"
          editable={!saving}
          value={draft.nickname}
          onChangeText={(nickname) => change({ nickname })}
        />
        <TextField
          counted
          label="座右铭"
          placeholder="写一句你的座右铭（最多30字）"
          maxLength={30}
          editable={!saving}
          value={draft.motto}
          onChangeText={(motto) => change({ motto })}
        />
        {profile.id ? (
          <View style={styles.id}>
            <View style={styles.words}>
              <Text size="sm" tone="textSecondary">
                用户ID
              </Text>
              <Text size="sm" selectable>
                {profile.id}
              </Text>
            </View>
            <AppButton small variant="plain" label="复制" onPress={() => copyUserId(profile.id)} />
          </View>
        ) : null}
      </View>
    </Sheet>
  );
}

/** Says that a touch brings another picture. */
function CameraSign({ busy, style }: { busy: boolean; style: ViewStyle }) {
  // The spinner takes the camera's place only on the picture being uploaded, since each sign
  // compares the upload's name with its own. The border has the sheet's colour, so the sign looks
  // cut out of the picture, and the caller's style comes last to place it.
  const palette = usePalette();
  return (
    <View style={[styles.camera, { backgroundColor: palette.brand, borderColor: palette.sheet }, style]}>
      {busy ? (
        <ActivityIndicator size="small" color="#ffffff" />
      ) : (
        <Icon name="camera" size={16} color="#ffffff" />
      )}
    </View>
  );
}

/**
 * The camera sign is a circle, its radius of 16 being half of 32. On the avatar it sticks out by 4
 * at the corner, but on the cover it must sit inside, by 8, because the cover cuts off whatever
 * overflows.
 */
const styles = StyleSheet.create({
  form: { gap: spacing.lg, paddingTop: spacing.xs },
  avatar: { alignSelf: 'center' },
  camera: {
    position: 'absolute',
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  onAvatar: { right: -4, bottom: -4 },
  onCover: { right: 8, bottom: 8 },
  label: { marginBottom: 6 },
  cover: {
    height: 120,
    borderRadius: radius.md,
    borderWidth: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  id: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, minWidth: 0 },
  delete: { height: 44, marginTop: spacing.xs, alignItems: 'center', justifyContent: 'center' },
});
