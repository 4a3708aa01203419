/*
 * Takes an uploaded file from a multipart form or from a data URL in a JSON body, and hands it to
 * the checks for its kind of media. Only the form also returns the other fields, as `body`.
 */
import type { FastifyError, FastifyRequest } from 'fastify';
import { checkMedia, MEDIA, type MediaKind, mediaFromDataUrl } from './media';
import { Refusal, refuse } from './refusal';

/** From a form or, as some operations send it, from inside JSON; base64 takes a third more room. */
export async function readFile(request: FastifyRequest, kind: MediaKind) {
  if (request.isMultipart()) {
    return readForm(request, kind).catch((error: FastifyError | Refusal) => {
      // Refusals already carry their sentence; only errors from parsing the form are translated.
      if (error instanceof Refusal) throw error;
      const tooLarge = error.code === 'FST_REQ_FILE_TOO_LARGE';
      throw tooLarge ? refuse(413, MEDIA[kind].tooLarge) : refuse(400, '文件没有传完整，请重新上传');
    });
  }
  // Object() turns a missing body into an empty object, so reading the field can't throw.
  const { base64Image } = Object(request.body) as { base64Image?: unknown };
  return { file: mediaFromDataUrl(kind, base64Image) };
}

async function readForm(request: FastifyRequest, kind: MediaKind) {
  const body: Record<string, unknown> = {};
  let bytes: Buffer | undefined;
  const limits = { fileSize: MEDIA[kind].mostBytes, files: 1, fields: 20, fieldSize: 10_000 };
  // Each part must be read before the next one comes. A repeated field name keeps its last value.
  for await (const part of request.parts({ limits })) {
    if (part.type === 'field') body[part.fieldname] = part.value;
    else bytes = await part.toBuffer();
  }
  if (!bytes) throw refuse(400, '请选择要上传的文件');
  return { body, file: checkMedia(kind, bytes) };
}
