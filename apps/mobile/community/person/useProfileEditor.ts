/*
 * Keeps the draft behind the profile editor and carries out its uploads and its save. The draft
 * starts from the loaded profile, changes through the fields and through finished uploads, and on
 * saving goes to the server and then into the cached own page. Each upload and the save have a
 * busy state of their own.
 */
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { readImageAsBase64DataUrl } from '../../shared/device/readImage';
import { useFields } from '../../shared/forms/useFields';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoPicker } from '../../shared/photos/usePhotoPicker';
import type { PageProfile } from './personModel';
import { usePersonPageChange } from './personQueries';

/**
 * Absent values become empty strings, so the fields always have a text to show.
 */
const draftOf = ({ nickname = '', motto = '', avatar = '', cover_image = '' }: PageProfile) => ({
  nickname,
  motto,
  avatar,
  cover_image,
});

type ProfileImage = 'avatar' | 'cover_image';

export function useProfileEditor(profile: PageProfile, open: boolean, onClose: () => void) {
  const { alert } = useAppDialog();
  const changePage = usePersonPageChange();
  const cameraRefused = '请在系统设置中允许澄曜禾屿使用相机后重试。';
  // Both pickers are hooks and must be created on every render, whichever picture is chosen later.
  // Only the avatar is cropped to a square.
  const pickers = {
    avatar: usePhotoPicker({ quality: 0.84, square: true, cameraRefused }),
    cover_image: usePhotoPicker({ quality: 0.84, cameraRefused }),
  };
  const uploads = {
    avatar: useSaving('上传头像失败'),
    cover_image: useSaving('上传背景失败'),
  };
  const saving = useSaving('保存资料失败');

  const [draft, change] = useFields(() => draftOf(profile));
  // What a load brings while somebody writes must not write over it.
  const [known, setKnown] = useState(profile);
  // Sets state while rendering, which is allowed only because the comparison ends it: once the
  // profile is known, the next pass skips this block.
  if (!open && known !== profile) {
    setKnown(profile);
    change(draftOf(profile));
  }

  return {
    draft,
    change,
    /** Which of the two pictures is on its way. */
    uploading: (['avatar', 'cover_image'] as const).find((image) => uploads[image].busy),
    saving: saving.busy,

    async pickProfileImage(image: ProfileImage) {
      // Leaving the library without a choice gives no photo and ends here, before any busy state.
      const [photo] = await pickers[image]('library');
      if (!photo) return;
      await uploads[image].run(async () => {
        const base64Image = await readImageAsBase64DataUrl(photo.uri, photo.mimeType);
        const upload = image === 'avatar' ? apiClient.uploadUserAvatar : apiClient.uploadUserCoverImage;
        // The draft changes only after the upload has answered, so a failure keeps the former
        // picture.
        change({ [image]: (await upload({ base64Image })).imageUrl });
      });
    },

    save() {
      const nickname = draft.nickname.trim();
      if (!nickname) return void alert('请输入昵称', undefined, 'warning');
      return saving.run(async () => {
        // A motto that was cleared is sent as an empty string, which then also replaces the old
        // one in the cached page below.
        const sent = { ...draft, nickname, motto: draft.motto.trim() };
        const saved = await apiClient.updateUserProfile(sent);
        // The answer has neither the counts of followers nor what was emptied.
        changePage((page) => ({ ...page, profile: { ...page.profile, ...sent, ...saved } }));
        // Reached only after a successful save; on failure the sheet stays open with the draft
        // intact.
        onClose();
        alert('已保存', '个人资料已更新', 'success');
      });
    },
  };
}
