/*
 * Shows the form for one supplement, blank for a new one or filled from the stored one when the
 * route carries an id. A stored supplement is loaded first and the form is mounted once the data
 * is there, because the form's state takes its starting values on the first render. That one state
 * object, from useSupplementForm, is handed down to the cards, which read and change the form
 * through it. The bar at the bottom saves it, and a failed load leaves the page.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { BasicsCard } from './BasicsCard';
import { ComponentsCard } from './ComponentsCard';
import { ScheduleCard } from './ScheduleCard';
import { emptyForm, formOf, type SupplementForm } from './supplementForm';
import { SupplementPage } from './SupplementPage';
import { storedSupplement } from './supplementQueries';
import { useSupplementForm, type SupplementFormState } from './useSupplementForm';
import { WaysToAdd } from './WaysToAdd';

export default function SupplementEditScreen({ route }: ScreenProps<'SupplementEdit'>) {
  // An id that is missing, empty or just spaces ends up falsy here, so the screen opens as a new
  // supplement.
  const itemId = route.params?.itemId?.trim();
  return (
    <SupplementPage>{itemId ? <StoredForm itemId={itemId} /> : <Form initial={emptyForm} />}</SupplementPage>
  );
}

function StoredForm({ itemId }: { itemId: string }) {
  const stored = useQuery(storedSupplement(itemId));
  const { leave } = useOwnPlace();
  useFailureAlert('加载补剂失败', stored, { firstToo: true });
  const { data: supplement, isError } = stored;
  // Leaving is a side effect, so it waits for an effect and doesn't happen during render. Without
  // data the loading label stays up until the page is gone.
  useEffect(() => {
    if (isError) leave();
  }, [isError, leave]);
  // The form must not mount before the supplement is here: formOf runs for the first state, and a
  // later value of initial would be ignored.
  return supplement ? (
    <Form itemId={itemId} initial={() => formOf(supplement)} />
  ) : (
    <Loading label="正在加载补剂" />
  );
}

/**
 * While saving, the cards fade and take no touches and the button shows as busy; the state's
 * change refuses edits during that time too.
 */
function Form({ initial, itemId }: { initial: () => SupplementForm; itemId?: string }) {
  const state = useSupplementForm(initial, itemId);
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <View style={[styles.cards, state.saving && styles.locked]}>
          <WaysToAdd state={state} isNew={!itemId} />
          <BasicsCard state={state} />
          <ScheduleCard state={state} />
          <ComponentsCard state={state} />
          <CheckRow state={state} />
        </View>
        <Text size="xs" tone="textSecondary" style={styles.note}>
          本功能仅用于营养与成分记录，不提供诊断、处方或停药建议。
        </Text>
      </ScrollView>
      <BottomBar>
        <AppButton tall label="保存到补剂柜" busy={state.saving} onPress={state.save} style={styles.save} />
      </BottomBar>
    </>
  );
}

/**
 * Ticks through change and not edit: edit sets checked back to false after its changes, so the box
 * could not be ticked with it. Removing a label photo, for example, goes through edit and clears
 * the tick again.
 */
function CheckRow({ state: { form, change } }: { state: SupplementFormState }) {
  const palette = usePalette();
  const { checked } = form;
  const text = '我已核对名称、标签每份用量、计划剂量和全部标签成分';
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      label={text}
      onPress={() => change({ checked: !checked })}
    >
      <Card style={styles.check}>
        <View
          style={[
            styles.box,
            checked
              ? { backgroundColor: palette.brand, borderColor: palette.brand }
              : { borderColor: palette.hint },
          ]}
        >
          {checked ? <Icon name="check-bold" size={14} color="#ffffff" /> : null}
        </View>
        <Text size="sm" style={styles.checkText}>
          {text}
        </Text>
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  cards: { gap: spacing.md },
  locked: { opacity: 0.7, pointerEvents: 'none' },
  note: { textAlign: 'center' },
  save: { flex: 1 },
  check: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.lg },
  box: {
    width: 24,
    height: 24,
    borderRadius: 8,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checkText: { flex: 1 },
});
