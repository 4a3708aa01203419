import { StyleSheet, View } from 'react-native';
import { PageTint } from '../shared/views/PageTint';
import { Feed } from './feed/Feed';
import { useFeedPreferences } from './filters/useFeedPreferences';

export default function CommunityScreen() {
  const preferences = useFeedPreferences();
  return (
    <View style={styles.screen}>
      <PageTint />
      {preferences ? <Feed preferences={preferences} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
