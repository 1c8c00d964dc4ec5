import { type ComponentType, lazy, Suspense, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { typefaces } from '@/platform/typefaces';
import { sharedReducer } from '@/state/shared/reducer';
import { fonts } from '@/ui/fonts';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextWeight } from '@/ui/text/Text';
import { bindUserCurrency } from '@/ui/text/userCurrency';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/** The sections of the gallery, each a page of components in all their states. */
const sections: Record<string, () => Promise<{ default: ComponentType }>> = {
  Tokens: () => import('./Tokens'),
  Texts: () => import('./Texts'),
  Icons: () => import('./Icons'),
  Pictures: () => import('./Pictures'),
  Animations: () => import('./Animations'),
  Buttons: () => import('./Buttons'),
  Layouts: () => import('./Layouts'),
  Templates: () => import('./Templates'),
  Fields: () => import('./Fields'),
  Choices: () => import('./Choices'),
  Progress: () => import('./Progress'),
  Notices: () => import('./Notices'),
  Decorations: () => import('./Decorations'),
  Spinners: () => import('./Spinners'),
  Drawers: () => import('./Drawers'),
  Lists: () => import('./Lists'),
  Cards: () => import('./Cards'),
};

bindUserCurrency(() => '£');
const store = createStore(combineReducers({ shared: sharedReducer }));
const pages = Object.fromEntries(Object.entries(sections).map(([name, load]) => [name, lazy(load)]));

/** The design system on one page, to be looked at after each change. The address names the open section. */
export function Gallery({ section: first = 'Tokens' }: { section?: string }) {
  const [section, setSection] = useState(first);
  const hasFonts = typefaces.useLoaded(fonts);
  const Page = pages[section];

  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <GestureHandlerRootView style={styles.page}>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.tabs}
            contentContainerStyle={styles.tabRow}
          >
            {Object.keys(sections).map(name => (
              <Tab key={name} name={name} isOpen={name === section} onPress={() => setSection(name)} />
            ))}
          </ScrollView>
          <ScrollView key={section} contentContainerStyle={styles.content}>
            <Suspense fallback={<LoadingSpinner style={styles.spinner} />}>
              {hasFonts && Page && <Page />}
            </Suspense>
          </ScrollView>
        </GestureHandlerRootView>
      </Provider>
    </SafeAreaProvider>
  );
}

const Tab = ({ name, isOpen, onPress }: { name: string; isOpen: boolean; onPress: () => void }) => (
  <Pressable accessibilityRole="tab" aria-selected={isOpen} onPress={onPress} style={styles.tab}>
    <View style={[styles.pill, isOpen && styles.openPill]}>
      <Text weight={TextWeight.MEDIUM} color={isOpen ? content.onColor : content.secondary}>
        {name}
      </Text>
    </View>
  </Pressable>
);

const { background, border, content } = colorRoles;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.primary },
  tabs: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderColor: border.opaque },
  tabRow: { paddingHorizontal: Spacing.XS, paddingVertical: Spacing.XXXS },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 2 },
  pill: { paddingHorizontal: Spacing.XS, paddingVertical: 6, borderRadius: 16 },
  openPill: { backgroundColor: background.accent },
  content: { padding: Spacing.S, paddingBottom: Spacing.XXL },
  spinner: { width: 50, height: 50, alignSelf: 'center' },
});
