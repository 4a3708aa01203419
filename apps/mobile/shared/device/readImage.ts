import { File } from 'expo-file-system';

/** The whole picture as text, for the few requests that carry it inside their JSON. */
export const readImageAsBase64DataUrl = async (fileUri: string, mimeType = 'image/jpeg') =>
  `data:${mimeType};base64,${await new File(fileUri).base64()}`;
