/*
 * Asks where additional photos should come from, taking its visibility, the room left and both
 * actions from the contribution it is given.
 */
import { PhotoSourceSheet } from '../../shared/photos/PhotoSourceSheet';
import type { PhotoContribution } from './usePhotoContribution';

export const ContributionSheet = ({ contribution }: { contribution: PhotoContribution }) => (
  <PhotoSourceSheet
    visible={contribution.asking}
    title="追加真实照片"
    hint={`选择照片来源，还可补充 ${contribution.room} 张。`}
    camera={{ hint: '现在拍一张' }}
    library={{ hint: '可以一次选择多张' }}
    onClose={contribution.close}
    onChoose={contribution.contribute}
  />
);
