/*
 * Lets the user hide or show the companion on the home tab and keeps that choice through the
 * homePet helpers. The React Query cache holds the value the row draws: a change goes there first,
 * then into storage, and is taken back if storing fails.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '../../shared/forms/Toggle';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { getHomePetHidden, setHomePetHidden } from '../../shared/pet/homePet';
import { Text } from '../../shared/views/Text';
import { DressingRow } from './DressingRow';

const HIDDEN = ['pet', 'hidden at home'];

/** Whether the companion is to be seen on the home tab. Its growth goes on either way. */
export function HomeVisibilityRow() {
  // Counts as shown until the stored value has been read.
  const { data: hidden = false } = useQuery({ queryKey: HIDDEN, queryFn: getHomePetHidden });
  const client = useQueryClient();
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('首页展示没有保存');

  // Takes the hidden value, the opposite of what the toggle reports: switching it off gives shown
  // = false and so change(true).
  const change = (next: boolean) =>
    run(async () => {
      // Set before the saving, so the toggle moves at once.
      client.setQueryData(HIDDEN, next);
      try {
        await setHomePetHidden(next);
      } catch (failure) {
        // The toggle always asks for the opposite of what is shown, so !next is the value from
        // before. The error is thrown on for run to deal with.
        client.setQueryData(HIDDEN, !next);
        throw failure;
      }
      if (next) alert('首页宠物已隐藏', '首页不再显示伙伴卡片，数据和成长仍会保留。', 'success');
      else alert('首页宠物已显示', '首页会重新在“伙伴”页展示成长状态、任务和聊天入口。', 'success');
    });

  return (
    <DressingRow
      icon="house"
      tone="green"
      title="首页成长伙伴"
      text={
        hidden ? '当前首页不显示伙伴卡片，数据和成长仍会保留' : '当前首页会在“伙伴”页展示状态、任务和聊天入口'
      }
    >
      <View style={styles.end}>
        <Toggle
          label="首页成长伙伴"
          hint={hidden ? '让成长伙伴重新显示在首页问候区' : '隐藏首页问候区的成长伙伴'}
          on={!hidden}
          disabled={busy}
          onChange={(shown) => change(!shown)}
        />
        <Text size="xs" tone="textSecondary">
          {hidden ? '已隐藏' : '显示中'}
        </Text>
      </View>
    </DressingRow>
  );
}

const styles = StyleSheet.create({ end: { alignItems: 'center', gap: 4 } });
