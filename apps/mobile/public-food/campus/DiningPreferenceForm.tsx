/*
 * Asks whether somebody is a student and, if so, at which school, and saves the answers to the
 * health profile. The fields start from stored, while saved follows what was last sent with
 * success; the difference between them tells the leave guard whether something would be lost. A
 * single message serves the check for a missing school, the school card and failed saves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { FormScroll } from '../../shared/forms/FormScroll';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useOneAtATime } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { Notice } from '../../shared/views/Notice';
import { Segments } from '../../shared/views/Segments';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { preferenceChanges, type DiningPreference } from './diningPreference';
import { SchoolCard } from './SchoolCard';

const ANSWERS = [
  { key: 'yes', label: '是学生' },
  { key: 'no', label: '非学生' },
] as const;

export function DiningPreferenceForm({ stored }: { stored: DiningPreference }) {
  const { alert } = useAppDialog();
  const [preference, change] = useFields(stored);
  // Moves on after each successful save. Compared with stored instead, the form would still count
  // as unsaved after saving.
  const [saved, setSaved] = useState(stored);
  const [message, setMessage] = useState('');
  const saving = useOneAtATime((error) => setMessage(userFacingErrorMessage(error)));
  const { isStudent, school } = preference;

  // Comparing JSON texts goes by content and not by identity, though the order of the keys counts
  // as well.
  useLeaveGuard({
    unsaved: JSON.stringify(preference) !== JSON.stringify(saved),
    busy: saving.busy,
    title: '放弃这次修改？',
    message: '新的就餐偏好还没有保存。',
    confirmText: '放弃',
    cancelText: '继续编辑',
  });

  function save() {
    // A student needs a school, others don't. An unanswered question can't get this far, because
    // isStudent is then undefined and the button disabled.
    if (isStudent && !school) {
      setMessage('请选择学校后保存');
      return;
    }
    // Clears the last refusal or failure, so that it doesn't stand beside a new attempt.
    setMessage('');
    saving.run(async () => {
      await apiClient.updateHealthProfile(preferenceChanges(preference));
      // Takes the same preference that was sent. If the request throws, this line isn't reached,
      // and the guard goes on warning.
      setSaved(preference);
      alert('已保存', '就餐偏好已与小程序共用的健康档案同步。', 'success');
    });
  }
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <Text size="xl" role="heading">
        你目前是学生吗？
      </Text>
      <View style={styles.answers}>
        <Segments
          brand
          label="学生身份"
          options={ANSWERS}
          selected={isStudent === undefined ? undefined : isStudent ? 'yes' : 'no'}
          disabled={saving.busy}
          onSelect={(answer) => {
            // Passes on the answer alone and doesn't clear a school chosen before. What is sent of
            // it for somebody who is no student is up to preferenceChanges.
            change({ isStudent: answer === 'yes' });
            setMessage('');
          }}
        />
      </View>
      {isStudent ? (
        <SchoolCard preference={preference} disabled={saving.busy} onChange={change} onMessage={setMessage} />
      ) : null}
      <Text size="sm" tone="textSecondary">
        身份与就餐偏好只用于相关餐食检索，不代表你拥有某校园的入校或就餐资格。非学生选项不会自动推荐仅限校内的食堂。
      </Text>
      {message ? <Notice warns text={message} /> : null}
      <AppButton
        tall
        label="保存就餐偏好"
        busy={saving.busy}
        disabled={isStudent === undefined}
        onPress={save}
      />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingBottom: 32, gap: spacing.lg },
  answers: { marginTop: -spacing.xs },
});
