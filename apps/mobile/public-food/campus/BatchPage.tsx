/*
 * The form for publishing many campus dishes at once. The place, floor, window and note are
 * entered once for the whole batch, and each chosen photo becomes a row with texts of its own. One
 * hook holds the batch and does the uploading and publishing; the components here display its
 * state and call back into it. The user settles the shared details, adds photos, describes the
 * dishes and then publishes.
 */
import type { CampusCollectorScope } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { FormScroll } from '../../shared/forms/FormScroll';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { CollectedDishRow } from './CollectedDishRow';
import { MAX_COLLECTOR_BATCH_DISHES, scopeRefusal } from './collectorBatch';
import { CollectorPlace } from './CollectorPlace';
import { useCollectorBatch } from './useCollectorBatch';

/**
 * `scopes` are the places this collector may publish to. They go to the hook and also to the
 * refusal check, which can turn down a level of the place for lying outside them.
 */
export function BatchPage({ scopes }: { scopes: CampusCollectorScope[] }) {
  const batch = useCollectorBatch(scopes);
  // School, campus and canteen are starred as required, while floor and window are free text that
  // may stay empty. Publishing needs at least one dish and waits for running uploads, because a
  // photo still on its way can't be part of the batch yet.
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <Card style={styles.card}>
        <CardTitle title="本次公共信息">
          <Badge large tone="green" label="已授权批量通道" />
        </CardTitle>
        <View style={styles.fields}>
          <CollectorPlace
            choice={batch.choice}
            onChange={batch.setChoice}
            refusalOf={(choice, level) => scopeRefusal(scopes, choice, level)}
            fields={[
              { level: 'location', label: '学校 *' },
              { level: 'site', label: '校区 *' },
              { level: 'canteen', label: '食堂 *' },
            ]}
          />
          <FieldGrid>
            <TextField
              label="楼层"
              placeholder="可不填"
              maxLength={50}
              value={batch.floor}
              onChangeText={(floor) => batch.change({ floor })}
            />
            <TextField
              label="窗口"
              placeholder="可不填"
              maxLength={100}
              value={batch.window}
              onChangeText={(window) => batch.change({ window })}
            />
          </FieldGrid>
          <TextField
            multiline
            lines={2}
            label="本批次备注（可选）"
            placeholder="来源或采集说明"
            maxLength={500}
            value={batch.note}
            onChangeText={(note) => batch.change({ note })}
          />
        </View>
      </Card>
      <DishesCard batch={batch} />
      <AppButton
        tall
        label="批量立即发布"
        busy={batch.publishing}
        disabled={!batch.dishes.length || batch.uploading}
        onPress={batch.submitBatch}
      />
    </FormScroll>
  );
}

/**
 * Takes the whole batch object from its parent instead of calling the hook again, which would
 * create a second, separate batch.
 */
function DishesCard({ batch }: { batch: ReturnType<typeof useCollectorBatch> }) {
  const { dishes, uploading, room } = batch;
  // Locks both ways of adding photos, during an upload and once the batch is full. Only the camera
  // button shows the spinner, although the upload may have come from the library.
  const locked = uploading || room <= 0;
  // Rows are keyed and addressed by photo id, not by position. If the second of three dishes is
  // removed, the third is renumbered to 2 but keeps its texts. The rows are disabled during
  // publishing, so what is being sent can't be changed on screen.
  return (
    <Card style={styles.card}>
      <CardTitle title={`菜品照片 · ${dishes.length}/${MAX_COLLECTOR_BATCH_DISHES}`} />
      <View style={styles.buttons}>
        <AppButton
          variant="secondary"
          label="拍照"
          spoken="拍摄一道菜"
          icon={(color) => <Icon name="camera" size={18} color={color} />}
          busy={uploading}
          disabled={locked}
          onPress={() => batch.chooseBatchImages('camera')}
          style={styles.grow}
        />
        <AppButton
          variant="secondary"
          label="多选"
          spoken="从相册多选菜品照片"
          icon={(color) => <Icon name="images" size={18} color={color} />}
          disabled={locked}
          onPress={() => batch.chooseBatchImages('library')}
          style={styles.grow}
        />
      </View>
      {dishes.length ? (
        <View style={styles.dishes}>
          {dishes.map(({ photo, texts }, index) => (
            <CollectedDishRow
              key={photo.id}
              photo={photo}
              number={index + 1}
              texts={texts}
              disabled={batch.publishing}
              onChange={(changes) => batch.describe(photo.id, changes)}
              onRemove={() => batch.remove(photo)}
            />
          ))}
        </View>
      ) : (
        <Text size="sm" tone="textSecondary" style={styles.empty}>
          选择多张图片后，会自动生成多条待填写菜品。
        </Text>
      )}
    </Card>
  );
}

/**
 * `grow` gives both photo buttons an equal share of the row.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingBottom: 32, gap: spacing.md },
  card: { padding: spacing.xl },
  fields: { gap: spacing.md },
  buttons: { flexDirection: 'row', gap: spacing.sm },
  grow: { flex: 1 },
  dishes: { marginTop: spacing.lg, gap: spacing.lg },
  empty: { marginTop: spacing.md },
});
