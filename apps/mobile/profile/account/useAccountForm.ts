/*
 * Holds the typed phone and password fields, checks them through accountForm on each render, and
 * saves them. A save sends the request, merges the new phone and password flag into the cached
 * profile, empties the fields and then reloads. While anything is typed, the leave guard is told
 * that there is unsaved work. Errors stay hidden until their field has been touched.
 */
import type { UserProfile } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { onlyDigits } from '../../shared/forms/smsCode';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { orDoneBefore } from '../../shared/session/signInRefused';
import { useProfileSave } from '../profileQueries';
import { accountForm, plainPhone, typedPhone, untouched, type AccountField } from './accountForm';

/** The phone and the password of the account, as they are being changed. */
export function useAccountForm(profile: UserProfile, reload: () => Promise<unknown>) {
  const { alert } = useAppDialog();
  const saveProfile = useProfileSave();
  const [fields, change] = useFields(untouched);
  const [touched, setTouched] = useState<AccountField[]>([]);
  const { busy: saving, run } = useSaving('保存失败', '请稍后重试');
  const form = accountForm(profile, fields);

  useLeaveGuard({
    unsaved: form.dirty,
    busy: saving,
    title: '放弃账号设置？',
    message: '尚未保存的手机号或密码修改会丢失。',
    confirmText: '放弃修改',
    cancelText: '继续编辑',
  });

  const save = () =>
    run(async () => {
      const { phone, password } = form.request;
      await saveProfile(async () => {
        // The second function tries to sign in with the new phone and password and turns the
        // outcome into true or false, so a refused sign-in doesn't throw from here.
        await orDoneBefore(apiClient.setAccountPassword(form.request), () =>
          apiClient.loginWithPassword({ phone, password }).then(
            () => true,
            () => false,
          ),
        );
        // useProfileSave merges this over the cached profile, so the form compares against the new
        // phone without waiting for the reload.
        return { ...profile, telephone: phone, has_password: true };
      });
      // Reached only after a successful save; a failure leaves the typed fields and the touched
      // list as they were.
      change(untouched);
      setTouched([]);
      // The time of the new password comes from the backend.
      reload();
      await alert('已保存', '之后可以使用手机号和密码登录 APP。', 'success');
    });

  return {
    ...form,
    fields,
    saving,
    save,
    // Without the touched check, an untouched form would open with its password errors already
    // showing.
    errorOf: (field: AccountField) => (touched.includes(field) ? form.errors[field] : undefined),
    touch: (field: AccountField) => setTouched((before) => [...new Set([...before, field])]),
    change(field: AccountField, text: string) {
      // Writing 13900000002 as "139 0000 0002" gives the same plain phone and keeps the code;
      // changing one digit empties it.
      if (field === 'code') change({ code: onlyDigits(text, 6) });
      else if (field !== 'phone') change({ [field]: text });
      // A code proves only the number that it was sent to.
      else change({ phone: typedPhone(text), ...(plainPhone(text) !== form.phone && { code: '' }) });
    },
  };
}

export type AccountFormState = ReturnType<typeof useAccountForm>;
