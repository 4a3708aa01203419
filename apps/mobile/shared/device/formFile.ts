/** A phone's uploads name the file; its system reads it while sending. */
export const formFile = async (uri: string, name: string, type: string) =>
  ({ uri, name, type }) as unknown as Blob;
