import { useFonts } from 'expo-font';
import { type ComponentType, lazy, Suspense, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { sharedReducer } from '@/state/shared/reducer';
import { fonts } from '@/ui/fonts';
import { bindUserCurrency } from '@/ui/text/userCurrency';

/** The sections of the gallery, each a page of components in all their states. */
const sections: Record<string, () => Promise<{ default: ComponentType }>> = {
  Tokens: () => import('./Tokens'),
  Texts: () => import('./Texts'),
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
export function Gallery({ section: first }: { section?: string }) {
  const [section, setSection] = useState(first);
  const Page = section ? pages[section] : undefined;
  const [hasFonts] = useFonts(fonts);

  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <GestureHandlerRootView style={styles.page}>
          <ScrollView horizontal style={styles.tabs} contentContainerStyle={styles.tabRow}>
            {Object.keys(sections).map(name => (
              <Pressable key={name} onPress={() => setSection(name)} style={styles.tab}>
                <Text style={name === section && styles.selected}>{name}</Text>
              </Pressable>
            ))}
          </ScrollView>
          <ScrollView contentContainerStyle={styles.content}>
            <Suspense fallback={<Text>…</Text>}>{hasFonts && Page && <Page />}</Suspense>
          </ScrollView>
        </GestureHandlerRootView>
      </Provider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  tabs: { flexGrow: 0, flexShrink: 0 },
  tabRow: { padding: 8 },
  tab: { padding: 8, minHeight: 44, justifyContent: 'center' },
  selected: { fontWeight: 'bold', textDecorationLine: 'underline' },
  content: { padding: 16 },
});
