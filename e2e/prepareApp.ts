import { webExport } from '../tools/webExport.mjs';

/** Journeys run through the production app, or through the one that a development server offers. */
export default async function prepareApp() {
  if (!process.env.APP_ORIGIN) process.env.WEB_DIR ??= await webExport();
}
