/*
 * Screen for adding expiry reminders or changing a stored one. An item in the route fills the form
 * at once, an id alone is loaded first, and without either an empty draft is opened. useExpiryForm
 * then holds the drafts, and the cards, the templates and the recognition panel hand their changes
 * to it. Whether the form offers the controls for adding or those for editing depends on itemId
 * alone.
 */
import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import type { ScreenProps } from '../../shared/navigation/routes';
import { AppButton, type AppButtonProps } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Card } from '../../shared/views/Card';
import { Chip } from '../../shared/views/Chip';
import { Icon } from '../../shared/views/Icon';
import { Loading, LoadFailed } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import {
  createEmptyExpiryDraft,
  expiryDraftFromItem,
  fromExpiryTemplate,
  type ExpiryDraft,
} from './expiryDraft';
import { ExpiryDraftCard } from './ExpiryDraftCard';
import { storedExpiryItem, UNREACHABLE } from './expiryQueries';
import { EXPIRY_TEMPLATES } from './expiryTables';
import { RecognitionPanel } from './RecognitionPanel';
import { useExpiryForm } from './useExpiryForm';

export default function ExpiryEditScreen({ route }: ScreenProps<'ExpiryEdit'>) {
  const { item } = route.params ?? {};
  // A blank id is trimmed to an empty string and so counts as none.
  const itemId = route.params?.itemId?.trim();
  if (itemId && !item) return <StoredForm itemId={itemId} />;
  // Form takes a function that makes the draft, hence createEmptyExpiryDraft is passed uncalled.
  // An item without an id fills the form but is handled as a new one.
  return <Form itemId={itemId} initial={item ? () => expiryDraftFromItem(item) : createEmptyExpiryDraft} />;
}

function StoredForm({ itemId }: { itemId: string }) {
  const { data: item, error, isFetching, refetch } = useQuery(storedExpiryItem(itemId));
  // Comes before the error check: a failed refetch leaves the earlier data in place, and the open
  // form must not give way to the failure card.
  if (item) return <Form itemId={itemId} initial={() => expiryDraftFromItem(item)} />;
  // The failure card waits until fetching has stopped, so a retry shows the loader. The disabled
  // bar keeps its place below either of them.
  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        {error && !isFetching ? (
          <Card style={styles.failed}>
            <LoadFailed
              title="加载失败"
              hint={userFacingErrorMessage(error, UNREACHABLE)}
              error={error}
              retry={{ label: '重试', spoken: '重新加载保质期条目' }}
              onRetry={refetch}
            />
          </Card>
        ) : (
          <Loading label="正在加载保质期条目" />
        )}
      </View>
      <SaveBar disabled {...SAVE_CHANGES} />
    </View>
  );
}

/**
 * Shared by the loading view and the form, so the bar reads the same before and after the item
 * arrives.
 */
const SAVE_CHANGES = { label: '保存修改', spoken: '保存保质期修改' };

const SaveBar = (props: AppButtonProps) => (
  <BottomBar>
    <AppButton tall {...props} style={styles.save} />
  </BottomBar>
);

function Form({ initial, itemId }: { initial: () => ExpiryDraft; itemId?: string }) {
  const form = useExpiryForm(initial, itemId);
  const { drafts, attempted, busy } = form;
  // The templates are offered only while this is the sole draft and was entered by hand, as a pick
  // is written into it.
  const [only] = drafts;
  // A name of spaces doesn't count. With three drafts of which two are named the button says 2;
  // with none it says 1 instead of 0, but is disabled.
  const named = drafts.filter(({ foodName }) => foodName.trim()).length;
  const count = Math.max(1, named);
  const saveNew = { label: `保存 ${count} 项提醒`, spoken: `保存 ${count} 项保质期提醒` };
  // While busy the cards are dimmed and take no touches. They are keyed by clientId, so removing
  // one leaves the others' views with their own drafts; the last remaining card can't be removed.
  return (
    <View style={styles.screen}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <View style={[styles.cards, busy && styles.locked]}>
          {itemId ? null : <RecognitionPanel onFound={form.addRecognised} />}
          {!itemId && only?.sourceType === 'manual' && drafts.length === 1 ? (
            <Templates onPick={(changes) => form.edit(only.clientId, changes)} />
          ) : null}
          {drafts.map((draft, index) => (
            <ExpiryDraftCard
              key={draft.clientId}
              draft={draft}
              index={index}
              attempted={attempted}
              onChange={(changes) => form.edit(draft.clientId, changes)}
              onRemove={drafts.length > 1 ? () => form.remove(draft.clientId) : undefined}
            />
          ))}
          {itemId ? null : (
            <AppButton
              variant="secondary"
              label="手动再加一项"
              spoken="手动再添加一项保质期提醒"
              icon={(color) => <Icon name="plus-bold" size={14} color={color} />}
              onPress={form.add}
            />
          )}
        </View>
      </ScrollView>
      <SaveBar {...(itemId ? SAVE_CHANGES : saveNew)} busy={busy} disabled={!named} onPress={form.save} />
    </View>
  );
}

/**
 * Passes on only the template's changes; the caller chooses the draft. Names serve as keys, so
 * they must be unique among the templates.
 */
function Templates({ onPick }: { onPick: (changes: Partial<ExpiryDraft>) => void }) {
  return (
    <Card style={styles.templates}>
      <Text strong role="heading">
        常用模板
      </Text>
      <View style={styles.chips}>
        {EXPIRY_TEMPLATES.map((template) => (
          <Chip
            key={template.name}
            label={template.name}
            spoken={`使用${template.name}模板`}
            onPress={() => onPick(fromExpiryTemplate(template))}
          />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom },
  cards: { gap: spacing.md },
  locked: { opacity: 0.7, pointerEvents: 'none' },
  failed: { margin: spacing.lg },
  save: { flex: 1 },
  templates: { padding: spacing.xl, gap: spacing.md },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
