/*
 * Draws the page of one section: its name and description at once, and its examples as soon as
 * their code has been loaded. The name is looked up in sections, which supplies both the text and
 * the loader.
 */
import { lazy, Suspense, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sections } from './sections';

/** One section, with what it says of itself. */
export function SectionPage({ name }: { name: string }) {
  // Calling lazy during each render would yield a new component type every time and mount the
  // examples afresh. The state keeps the first one, so a later change of name alters the heading
  // but not the examples; to switch sections, mount a new SectionPage, for instance with a key. An
  // unknown name throws here.
  const [Examples] = useState(() => lazy(sections[name]!.load));
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View>
        <Header size={TextSize.PAGE_TITLE} lineHeight={44} weight={HeaderWeight.BLACK} uppercase>
          {name}
        </Header>
        <Text size={TextSize.BODY} color={colorRoles.content.secondary} style={styles.about}>
          {sections[name]?.about}
        </Text>
      </View>
      <Suspense fallback={<LoadingSpinner style={styles.spinner} />}>
        <Examples />
      </Suspense>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: Spacing.S, paddingTop: Spacing.M, paddingBottom: Spacing.XXL, gap: Spacing.XL },
  about: { marginTop: Spacing.XXXS },
  spinner: { width: 50, height: 50, alignSelf: 'center' },
});
