/*
 * Asks where a food comes from, in two shapes. Homemade food has just an optional province and
 * city; anything else adds the district, the address and a button to the search screen. That
 * screen returns its choice as a route param, which ShareFormPage writes into the form, so the
 * result reaches this card through `form`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { FormCard } from './FormCard';
import type { FormPartProps } from './formPart';

export function PlaceCard({ form, onChange }: FormPartProps) {
  // The card is no screen and gets no `navigation` prop, hence the hook. The `returnTo` below must
  // be the route name under which the form is open, since the search pops back to it.
  const navigation = useNavigation();
  const isHomemade = form.sourceKind === 'homemade';
  // Both coordinates are needed, and comparing with undefined lets 0 count. Homemade food shows no
  // badge even if the form still holds coordinates from an earlier choice.
  const isOnMap = !isHomemade && form.latitude !== undefined && form.longitude !== undefined;
  return (
    <FormCard
      title={isHomemade ? '所在地区（可选）' : '商家地址'}
      required={!isHomemade}
      meta={isOnMap ? <Badge tone="green" label="已定位" /> : null}
    >
      <View style={styles.search}>
        <Text size="sm" tone="textSecondary" style={styles.hint}>
          {isHomemade
            ? '自制餐食不需要填写商家信息；所在地区可按需补充。'
            : '搜索商家后会回填名称、地址和经纬度。'}
        </Text>
        {isHomemade ? null : (
          <AppButton
            small
            variant="secondary"
            label="搜索地址"
            onPress={() => navigation.navigate('LocationSearch', { returnTo: 'PublicFoodShare' })}
          />
        )}
      </View>
      <FieldGrid>
        <TextField
          label="省份"
          placeholder="如：北京市"
          maxLength={50}
          value={form.province}
          onChangeText={(province) => onChange({ province })}
        />
        <TextField
          label="城市"
          placeholder="如：北京市"
          maxLength={50}
          value={form.city}
          onChangeText={(city) => onChange({ city })}
        />
      </FieldGrid>
      {isHomemade ? null : (
        <>
          <TextField
            label="区县"
            placeholder="如：海淀区"
            maxLength={50}
            value={form.district}
            onChangeText={(district) => onChange({ district })}
          />
          <TextField
            label="详细地址（可选）"
            placeholder="如：XX路XX号"
            maxLength={200}
            value={form.detailAddress}
            onChangeText={(detailAddress) => onChange({ detailAddress })}
          />
        </>
      )}
    </FormCard>
  );
}

/**
 * `hint` takes the width that the button leaves, so its text wraps instead of pushing the button
 * out.
 */
const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  hint: { flex: 1 },
});
