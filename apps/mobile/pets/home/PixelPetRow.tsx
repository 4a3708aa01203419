/*
 * Runs the making of a pixel pet from one row: a press opens the name dialog, its answer goes to
 * generate, and the pet that comes back opens the preview. The name being typed is kept here,
 * outside the dialog, and takes precedence over the pet's present name. An emptied field stays
 * empty, because only undefined falls back to that name.
 */
import type { Pet } from '@velmora/client';
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { DressingRow } from './DressingRow';
import { hasPixelPicture } from './petHomeModel';
import { PetNameDialog } from './PetNameDialog';
import { PixelPetPreview } from './PixelPetPreview';
import { usePixelPet } from './usePixelPet';

/** A companion that looks like somebody: name, consent, photo, preview. */
export function PixelPetRow({ pet }: { pet: Pet | undefined }) {
  const palette = usePalette();
  const [naming, setNaming] = useState(false);
  /** Outlives a failure, so that nobody types it twice. */
  const [typed, setTyped] = useState<string>();
  // The typed name is dropped only once a pet has been made.
  const { generating, generate, preview, closePreview } = usePixelPet(pet, () => setTyped(undefined));
  return (
    <>
      <DressingRow
        first
        icon="sparkle"
        tone="purple"
        title="专属像素分身"
        text="用一张清晰人像生成你的像素伙伴"
        label={generating ? '正在生成专属像素分身' : '生成专属像素分身'}
        hint="选择一张清晰人像，生成同步到首页和聊天的像素伙伴"
        disabled={generating}
        onPress={() => setNaming(true)}
      >
        {generating ? (
          <ActivityIndicator size="small" color={palette.brand} />
        ) : (
          <Text strong tone="brandText">
            {hasPixelPicture(pet) ? '重新生成' : '生成'}
          </Text>
        )}
      </DressingRow>
      <PetNameDialog
        visible={naming}
        name={typed ?? pet?.name ?? ''}
        onType={setTyped}
        onCancel={() => {
          setNaming(false);
          // Cancelling forgets the draft, so the next opening starts from the pet's own name.
          setTyped(undefined);
        }}
        onDone={(name) => {
          // The name dialog closes before generate asks for consent. The draft stays, so refusing
          // or picking no photo doesn't lose it.
          setNaming(false);
          generate(name);
        }}
      />
      <PixelPetPreview pet={preview} onClose={closePreview} />
    </>
  );
}
