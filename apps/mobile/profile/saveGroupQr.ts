import { Asset } from 'expo-asset';
import groupQr from '../assets/community/velmora-user-group-permanent-20260602.jpg';
import { saveToGallery } from '../shared/device/gallery';

/** Says false when the person doesn't let the app add pictures. */
export async function saveGroupQr() {
  const [picture] = await Asset.loadAsync(groupQr);
  const address = picture?.localUri || picture?.uri;
  if (!address) throw new Error('二维码资源不可用');
  return saveToGallery(address, 'velmora-user-group-qr.jpg');
}
