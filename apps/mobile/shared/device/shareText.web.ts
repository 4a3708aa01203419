/*
 * Offers the text to the browser's share sheet, or copies it where there is none.
 */
import { copyText } from './clipboard';

type ShareText = typeof import('./shareText').shareText;

/** Not every browser can share; then the text is copied. */
export const shareText: ShareText = async ({ title, message, link }) => {
  if (!navigator.share) {
    // A link already within the message isn't added twice.
    await copyText(link && !message.includes(link) ? `${message}\n${link}` : message);
    return 'copied';
  }
  try {
    await navigator.share({ title, text: message, url: link });
    return 'shared';
  } catch (failure) {
    // Closing the sheet rejects with this name.
    if (failure instanceof Error && failure.name === 'AbortError') return 'dismissed';
    throw failure;
  }
};
