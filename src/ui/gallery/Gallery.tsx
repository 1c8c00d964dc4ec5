import { type ComponentType, lazy, Suspense, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { typefaces } from '@/platform/typefaces';
import { sharedReducer } from '@/state/shared/reducer';
import { fonts } from '@/ui/fonts';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { bindUserCurrency } from '@/ui/text/userCurrency';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

type Section = { about: string; load: () => Promise<{ default: ComponentType }> };

const sections: Record<string, Section> = {
  Tokens: { about: 'Colours, distances, corners and shadows', load: () => import('./Tokens') },
  Texts: { about: 'Headings, body text, tags and money', load: () => import('./Texts') },
  Icons: { about: 'Drawings and line icons, by their names', load: () => import('./Icons') },
  Pictures: { about: 'Avatars, logos and the app’s own pictures', load: () => import('./Pictures') },
  Animations: { about: 'What moves by itself', load: () => import('./Animations') },
  Buttons: { about: 'Everything made to be pressed', load: () => import('./Buttons') },
  Layouts: { about: 'The page, its header and its footers', load: () => import('./Layouts') },
  Templates: { about: 'Pages with a character of their own', load: () => import('./Templates') },
  Fields: { about: 'What people type, pick and date', load: () => import('./Fields') },
  Choices: { about: 'Ticks, switches, sliders and days', load: () => import('./Choices') },
  Progress: { about: 'How far something has got', load: () => import('./Progress') },
  Notices: { about: 'Short messages in the flow of a page', load: () => import('./Notices') },
  Decorations: { about: 'Eyes, orbits and gradients', load: () => import('./Decorations') },
  Spinners: { about: 'Ways to say “one moment”', load: () => import('./Spinners') },
  Drawers: { about: 'Panels that rise over the page', load: () => import('./Drawers') },
  Lists: { about: 'Rows, and how they open, swipe and end', load: () => import('./Lists') },
  Cards: { about: 'What groups content on a page', load: () => import('./Cards') },
};

bindUserCurrency(() => '£');
const store = createStore(combineReducers({ shared: sharedReducer }));
const pages = Object.fromEntries(Object.entries(sections).map(([name, { load }]) => [name, lazy(load)]));

/** The design system on one page, to be looked at after each change. The address names the open section. */
export function Gallery({ section: first = 'Tokens' }: { section?: string }) {
  const [name, setName] = useState(first in sections ? first : 'Tokens');
  const hasFonts = typefaces.useLoaded(fonts);
  const Page = pages[name]!;

  const open = (section: string) => {
    setName(section);
    window.history.replaceState(null, '', `/gallery/${section}`);
  };

  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <GestureHandlerRootView style={styles.page}>
          <ScrollView
            horizontal
            role="tablist"
            showsHorizontalScrollIndicator={false}
            style={styles.tabs}
            contentContainerStyle={styles.tabRow}
          >
            {Object.keys(sections).map(section => (
              <Tab key={section} name={section} isOpen={section === name} onPress={() => open(section)} />
            ))}
          </ScrollView>
          <ScrollView key={name} contentContainerStyle={styles.content}>
            {hasFonts && (
              <Suspense fallback={<LoadingSpinner style={styles.spinner} />}>
                <View>
                  <Header size={TextSize.PAGE_TITLE} lineHeight={44} weight={HeaderWeight.BLACK} uppercase>
                    {name}
                  </Header>
                  <Text size={TextSize.BODY} color={content.secondary}>
                    {sections[name]?.about}
                  </Text>
                </View>
                <Page />
              </Suspense>
            )}
          </ScrollView>
        </GestureHandlerRootView>
      </Provider>
    </SafeAreaProvider>
  );
}

function Tab({ name, isOpen, onPress }: { name: string; isOpen: boolean; onPress: () => void }) {
  const tab = useRef<View>(null);
  useEffect(() => {
    if (isOpen) (tab.current as unknown as Element).scrollIntoView({ inline: 'center', block: 'nearest' });
  }, [isOpen]);

  return (
    <Pressable ref={tab} role="tab" aria-selected={isOpen} onPress={onPress} style={styles.tab}>
      <View style={[styles.pill, isOpen && styles.openPill]}>
        <Text weight={TextWeight.MEDIUM} color={isOpen ? content.onColor : content.secondary}>
          {name}
        </Text>
      </View>
    </Pressable>
  );
}

const { background, border, content } = colorRoles;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.primary },
  tabs: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderColor: border.opaque },
  tabRow: { paddingHorizontal: Spacing.XS, paddingVertical: Spacing.XXXS },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 2 },
  pill: { paddingHorizontal: Spacing.XS, paddingVertical: 6, borderRadius: 16 },
  openPill: { backgroundColor: background.accent },
  content: { padding: Spacing.S, paddingTop: Spacing.M, paddingBottom: Spacing.XXL, gap: Spacing.XL },
  spinner: { width: 50, height: 50, alignSelf: 'center' },
});
