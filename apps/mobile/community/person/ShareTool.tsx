/*
 * Puts a share button in the page's head that builds the text from the profile at the moment of
 * the press.
 */
import { useTextShare } from '../../shared/useTextShare';
import { HeadTool } from './HeadButton';
import { type PageProfile, profileShareText } from './personModel';

export function ShareTool({ profile }: { profile: PageProfile }) {
  const share = useTextShare();
  return <HeadTool icon="share" label="分享个人主页" onPress={() => share(profileShareText(profile))} />;
}
