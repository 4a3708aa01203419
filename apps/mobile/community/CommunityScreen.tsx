// Other modules run when they are first used. This large one runs with this page's, which is while people
// still look at another page, and not after they have tapped.
import '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { PageTint } from '../shared/views/PageTint';
import { Feed } from './feed/Feed';
import { useFeedBeginning } from './feed/useFeed';
import { useFeedPreferences } from './filters/useFeedPreferences';

export default function CommunityScreen() {
  const preferences = useFeedPreferences();
  const ready = useFeedBeginning(preferences);
  return (
    <View style={styles.screen}>
      <PageTint />
      {preferences && ready ? <Feed preferences={preferences} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
