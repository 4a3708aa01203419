/*
 * Opens the form for a circle post, a new one or the one the route names. A query gets the
 * beginning: the stored draft for a new post, the published record for an existing one. Until that
 * arrives placeholders stand in, and a failure shows a page with a retry. Then the composer mounts
 * and useCirclePost owns the state; the cards show its values and report edits through one
 * `change`, and the bottom bar starts publishing or saving a draft.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { FormBones } from '../../shared/forms/FormBones';
import { FormScroll } from '../../shared/forms/FormScroll';
import type { ScreenProps } from '../../shared/navigation/routes';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Icon } from '../../shared/views/Icon';
import { PageFailed } from '../../shared/views/PageFailed';
import { spacing } from '../../shared/views/theme';
import { postFormOf, type StoredPostForm } from './circlePostForm';
import { NutritionCard } from './NutritionCard';
import { PicturesCard } from './PicturesCard';
import { readPostDraft } from './postDraft';
import { useCirclePost } from './useCirclePost';
import { WordsCard } from './WordsCard';

export default function CirclePostEditScreen({ route }: ScreenProps<'CirclePostEdit'>) {
  // A missing or blank id ends as undefined, which means a new post everywhere below: '  ' is
  // trimmed to '' and then replaced.
  const postId = route.params?.postId?.trim() || undefined;
  // What was loaded goes before an error. During a retry `isFetching` is true, so the placeholders
  // come back in place of the failure page.
  const { data, error, isFetching, refetch } = useBeginning(postId);
  return data ? (
    <Composer key={postId} initial={data} postId={postId} />
  ) : error && !isFetching ? (
    <PageFailed
      title="动态加载失败"
      hint={userFacingErrorMessage(error, '动态加载失败')}
      error={error}
      retry={{ label: '重新加载', spoken: '重新加载动态' }}
      onRetry={refetch}
    />
  ) : (
    <FormBones label={postId ? '正在读取动态' : '正在读取本机草稿'} heights={[168, 260, 88]} />
  );
}

/** With what the form is filled once, when the page opens. */
const useBeginning = (postId?: string) =>
  useQuery({
    queryKey: ['community', 'composer', postId],
    // readPostDraft turns a failed read into an empty post, so the failure page is for posts
    // loaded from the backend. The infinite `staleTime` stops a refetch from bringing new
    // beginnings under a form in use, and `gcTime` 0 drops the result once the page is gone, so
    // the next opening reads afresh.
    queryFn: async () => {
      if (!postId) return readPostDraft();
      return postFormOf((await apiClient.communityGetContext(postId, 'circle_post')).item?.record);
    },
    staleTime: Infinity,
    gcTime: 0,
  });

/**
 * Mounted with `postId` as its key, so another post gets a form of its own instead of the texts
 * typed for the one before.
 */
function Composer({ initial, postId }: { initial: StoredPostForm; postId?: string }) {
  const post = useCirclePost(initial, postId);
  // `locked` goes to all three cards alike, since words, pictures and nutrition are sent together
  // as one input.
  const { form, change, locked, publishing, drafting } = post;
  return (
    <>
      <FormScroll contentContainerStyle={styles.page}>
        <PicturesCard pictures={post.pictures} locked={locked} />
        <WordsCard {...form} onChange={change} locked={locked} empty={!post.hasContent} />
        <NutritionCard {...form} onChange={change} locked={locked} />
      </FormScroll>
      <BottomBar>
        {postId ? null : (
          <AppButton
            tall
            variant="secondary"
            label="存草稿"
            spoken="保存动态草稿"
            icon={(color) => <Icon name="save" size={18} color={color} />}
            busy={drafting}
            disabled={!post.canSaveDraft}
            onPress={post.saveDraft}
            style={styles.draft}
          />
        )}
        <AppButton
          tall
          label={postId ? '保存修改' : '发布动态'}
          spoken={postId ? '保存动态修改' : '发布动态'}
          icon={(color) => <Icon name={postId ? 'check' : 'send'} size={18} color={color} />}
          busy={publishing}
          disabled={!post.canPublish}
          onPress={post.publish}
          style={styles.publish}
        />
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  draft: { flex: 1 },
  publish: { flex: 1.5 },
});
