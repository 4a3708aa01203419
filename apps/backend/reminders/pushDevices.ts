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
  context.own(pushDevices).put({
    id: context.own(pushDevices).find({ installation_id })?.id,
    installation_id,
    token: text(token),
    project_id: text(project_id),
    platform: text(platform),
  });
}

export function unbindDevice(context: PersonalContext, installationId: string) {
  const bound = context.own(pushDevices).removeAll({ where: { installation_id: installationId } });
  if (!bound) throw refuse(404, '这台设备没有开启提醒');
}
