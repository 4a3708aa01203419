/*
 * Lays out a long text as one scrolling page: heading, date line, then titled sections of
 * selectable paragraphs. The text comes in as plain data, so a new document needs an object and no
 * layout of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';

export interface LegalDocument {
  title: string;
  /** The whole line, as it is shown. */
  updatedAt: string;
  /**
   * Titles serve as React keys within the document and paragraphs within their section, so neither
   * may repeat among its siblings.
   */
  sections: { title: string; paragraphs: string[] }[];
}

export function LegalDocumentScreen({ document }: { document: LegalDocument }) {
  // The bottom inset is added to 40 points of padding, so an inset of 34 leaves 74 below the last
  // paragraph.
  const insets = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 40 }]}
    >
      <Text size="xl" role="heading">
        {document.title}
      </Text>
      <Text size="sm" tone="textSecondary" style={styles.updated}>
        {document.updatedAt}
      </Text>
      {document.sections.map(({ title, paragraphs }) => (
        <View key={title} style={styles.section}>
          <Text size="lg" role="heading">
            {title}
          </Text>
          {paragraphs.map((paragraph) => (
            <Text key={paragraph} selectable style={styles.paragraph}>
              {paragraph}
            </Text>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.xl, paddingTop: spacing.xl },
  updated: { marginTop: spacing.xs },
  section: { marginTop: 32, gap: spacing.md },
  // Long reading needs more air between its lines than a row's name.
  paragraph: { lineHeight: 25 },
});
