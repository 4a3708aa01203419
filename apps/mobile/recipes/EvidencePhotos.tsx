/*
 * Shows the evidence photos chosen so far as tiles and, on demand, a sheet that asks where further
 * ones should come from. Both parts work on the one evidence object that the caller passes in: the
 * add tile opens the sheet through setChoosing, the sheet hands its result to add, and removing a
 * tile goes to remove. No state is kept here.
 */
import { PhotoSourceSheet } from '../shared/photos/PhotoSourceSheet';
import { PhotoTiles } from '../shared/photos/PhotoTiles';
import { SpokenText } from '../shared/views/SpokenText';
import { spacing } from '../shared/views/theme';
import { MOST_EVIDENCE, type Evidence } from './useEvidence';

interface EvidencePhotosProps {
  evidence: Evidence;
  /** What a screen reader calls them. */
  what: string;
  addSpoken?: string;
  /**
   * Stands between the tiles and the sheet; an empty text counts as none.
   */
  error?: string;
  disabled: boolean;
  /** Which photos help, after how many there may still be. */
  advice: string;
  /**
   * The hint for the sheet's camera choice, as the library's hint is fixed below.
   */
  camera: string;
}

export function EvidencePhotos({
  evidence,
  what,
  addSpoken,
  error,
  disabled,
  advice,
  camera,
}: EvidencePhotosProps) {
  return (
    <>
      <PhotoTiles
        photos={evidence.photos}
        most={MOST_EVIDENCE}
        what={what}
        addSpoken={addSpoken}
        disabled={disabled}
        onAdd={() => evidence.setChoosing(true)}
        onRemove={evidence.remove}
      />
      {error ? (
        <SpokenText size="xs" tone="over" style={styles.error}>
          {error}
        </SpokenText>
      ) : null}
      <PhotoSourceSheet
        visible={evidence.choosing}
        title="添加证据图片"
        hint={`还可以添加 ${evidence.room} 张，${advice}`}
        camera={{ hint: camera, spoken: '拍照添加证据图片' }}
        library={{ hint: '一次最多选择剩余张数', spoken: '从相册选择证据图片' }}
        onClose={() => evidence.setChoosing(false)}
        onChoose={evidence.add}
      />
    </>
  );
}

const styles = { error: { marginTop: spacing.sm } } as const;
