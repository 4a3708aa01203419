/*
 * Lets somebody search for a school by name and then pick one of its campuses. The query and the
 * schools found live here, while the chosen school and campus belong to the parent and change
 * through onChange. Choosing a school switches on the directory query for its campuses, whose
 * result fills the second group. Hints and search failures go out through onMessage; a failure to
 * read campuses is shown in the card itself.
 */
import { useMutation } from '@tanstack/react-query';
import type { DiningLocation } from '@velmora/client';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { DiningPreference } from './diningPreference';
import { EntryRow } from './EntryRow';
import { useDirectory } from './useDirectory';

interface SchoolCardProps {
  preference: DiningPreference;
  disabled: boolean;
  /**
   * Carries just the fields that change, so the parent has to merge them into the preference it
   * holds.
   */
  onChange: (changes: Partial<DiningPreference>) => void;
  /** A hint or failure for the line below; empty text takes the last one away. */
  onMessage: (message: string) => void;
}

/** A school is found by its name; its campuses then stand below. */
export function SchoolCard({
  preference: { school, campus },
  disabled,
  onChange,
  onMessage,
}: SchoolCardProps) {
  const [query, setQuery] = useState('');
  // Stays as it was when a search fails, since only a success replaces it.
  const [schools, setSchools] = useState<DiningLocation[]>([]);
  const search = useMutation({
    mutationFn: (keyword: string) =>
      apiClient.searchDiningLocations({ keyword, type: 'university', limit: 20 }),
  });
  // The last argument holds the query back until there is a school, as campuses can't be listed
  // without one.
  const campuses = useDirectory('site', { type: 'university', location: school }, school !== undefined);

  function searchSchools() {
    const keyword = query.trim();
    // Counted after trimming: a single character with spaces around it is still refused, and no
    // request is sent.
    if (keyword.length < 2) {
      onMessage('请输入至少两个字的学校名称');
      return;
    }
    Keyboard.dismiss();
    // Takes away the message of an earlier attempt before the new search can report its own.
    onMessage('');
    // Only the latest search is heard of again.
    search.mutate(keyword, {
      // An empty result is stored too, so the schools of the previous search don't stay beside the
      // message that none was found.
      onSuccess(found) {
        setSchools(found);
        if (!found.length) onMessage('未找到学校，请核对名称后重试。');
      },
      onError: (error) => onMessage(userFacingErrorMessage(error)),
    });
  }
  // Choosing a school clears the campus in the same change, because the old campus lies in the old
  // school. The line on top joins what is there: `当前：未选择` without a school, both names with a dot
  // between them once a campus is chosen. A school without campuses simply gets no second group.
  return (
    <Card style={styles.card}>
      <Text size="lg" role="heading">
        学校与校区
      </Text>
      <Text>{`当前：${[school?.name ?? '未选择', campus?.name].filter(Boolean).join(' · ')}`}</Text>
      <TextField
        aria-label="学校名称"
        placeholder="输入学校名称"
        maxLength={80}
        returnKeyType="search"
        editable={!disabled}
        value={query}
        onChangeText={setQuery}
        onSubmitEditing={searchSchools}
      />
      <AppButton
        variant="secondary"
        label="搜索学校"
        busy={search.isPending}
        disabled={disabled}
        onPress={searchSchools}
      />
      {schools.length ? (
        <View role="radiogroup" aria-label="学校">
          {schools.map((found, index) => (
            <EntryRow
              first={index === 0}
              key={found.id}
              name={found.name}
              hint={[found.province, found.city].filter(Boolean).join(' · ')}
              on={found.id === school?.id}
              disabled={disabled}
              onPress={() => onChange({ school: found, campus: undefined })}
            />
          ))}
        </View>
      ) : null}
      {campuses.data?.length ? (
        <View role="radiogroup" aria-label="校区">
          <Text size="sm" tone="textSecondary">
            校区
          </Text>
          {campuses.data.map((site, index) => (
            <EntryRow
              first={index === 0}
              key={site.id}
              name={site.name}
              on={site.id === campus?.id}
              disabled={disabled}
              onPress={() => onChange({ campus: site })}
            />
          ))}
        </View>
      ) : null}
      {campuses.error ? (
        <SpokenText size="sm" tone="warmText">
          校区读取失败，可保存学校偏好后重试。
        </SpokenText>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { padding: spacing.xl, gap: spacing.md } });
