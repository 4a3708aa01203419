import { Share } from 'react-native';

export interface SharedText {
  title: string;
  message: string;
  link?: string;
}

/** Opens the system's share sheet. Only an iPhone tells that it was dismissed. */
export async function shareText({
  title,
  message,
  link,
}: SharedText): Promise<'shared' | 'copied' | 'dismissed'> {
  const { action } = await Share.share({ title, message, url: link }, { dialogTitle: title });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}
