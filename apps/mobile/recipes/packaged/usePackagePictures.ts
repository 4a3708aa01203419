import { useState } from 'react';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { uploadPhoto } from '../../shared/photos/uploadPhoto';
import { usePhotoPicker } from '../../shared/photos/usePhotoPicker';

export const MOST_PICTURES = 3;

/** `uri` is what is shown: the phone's own file where there is one. */
interface PackagePicture {
  url: string;
  uri: string;
}

/** The photos of one packet. Those of one pick are added together or not at all. */
export function usePackagePictures() {
  const { alert } = useAppDialog();
  const choose = usePhotoPicker({ quality: 0.86, cameraRefused: '请允许使用相机拍摄包装。' });
  const [pictures, setPictures] = useState<PackagePicture[]>([]);
  const room = MOST_PICTURES - pictures.length;

  const add = (added: PackagePicture[]) => setPictures((held) => eachOnce([...held, ...added]));
  const isFull = () => {
    if (room > 0) return false;
    alert('图片已满', '一组商品最多 3 张图片，请先移除一张再添加。', 'warning');
    return true;
  };

  return {
    pictures,
    urls: pictures.map(({ url }) => url),
    isFull,
    choose: () => choose('library', room),
    async upload(photos: Awaited<ReturnType<typeof choose>>) {
      const uploaded: PackagePicture[] = [];
      for (const photo of photos) {
        uploaded.push({ uri: photo.uri, url: await uploadPhoto(photo, 'packaged-food.jpg') });
      }
      add(uploaded);
    },
    /** Says whether it was taken. */
    paste(address: string) {
      const url = address.trim();
      if (!/^https?:\/\/[^/\s]+\S*$/i.test(url)) {
        alert('图片地址无效', '请粘贴以 http:// 或 https:// 开头的图片地址。', 'warning');
        return false;
      }
      if (!pictures.some((known) => known.url === url) && isFull()) return false;
      add([{ uri: url, url }]);
      return true;
    },
    remove: (url: string) => setPictures((held) => held.filter((picture) => picture.url !== url)),
    /** Those that a recognition has looked at; what was added meanwhile stays behind them. */
    putFirst: (urls: string[]) =>
      setPictures((held) =>
        eachOnce([
          ...urls.map((url) => held.find((known) => known.url === url) ?? { uri: url, url }),
          ...held,
        ]),
      ),
  };
}

const eachOnce = (pictures: PackagePicture[]) =>
  pictures
    .filter(({ url }, index) => pictures.findIndex((other) => other.url === url) === index)
    .slice(0, MOST_PICTURES);
