/*
 * Ties an installation of the app to the person who gets reminders there. Binding clears the
 * installation for everybody before storing it anew, so it has one owner at most.
 */
import type { PushDevice } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

export const pushDevices = collection<PushDevice & { installation_id: string }>('push_devices');

export function bindDevice(
  context: PersonalContext,
  installationId: string,
  { token, project_id, platform }: Unchecked<PushDevice>,
) {
  const installation_id = text(installationId, undefined, 64);
  // Only the phone itself knows its id. Whoever held it before gets no reminders there any more.
  context.all(pushDevices).removeAll({ where: { installation_id } });
  context.own(pushDevices).put({
    installation_id,
    token: text(token),
    project_id: text(project_id),
    platform: text(platform),
  });
}

export function unbindDevice(context: PersonalContext, installationId: string) {
  // Looks only among the person's own devices: a phone that has passed to somebody else gives a
  // 404 here and stays bound to them.
  const bound = context.own(pushDevices).removeAll({ where: { installation_id: installationId } });
  if (!bound) throw refuse(404, '这台设备没有开启提醒');
}
