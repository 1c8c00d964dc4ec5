import { type ComponentType, lazy, Suspense, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { sharedReducer } from '@/state/shared/reducer';

/** The sections of the gallery, each a page of components in all their states. */
const sections: Record<string, () => Promise<{ default: ComponentType }>> = {};

const store = createStore(combineReducers({ shared: sharedReducer }));
const pages = Object.fromEntries(Object.entries(sections).map(([name, load]) => [name, lazy(load)]));

/** The design system on one page, to be looked at after each change. The address names the open section. */
export function Gallery({ section: first }: { section?: string }) {
  const [section, setSection] = useState(first);
  const Page = section ? pages[section] : undefined;

  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <View style={styles.page}>
          <ScrollView horizontal style={styles.tabs} contentContainerStyle={styles.tabRow}>
            {Object.keys(sections).map(name => (
              <Pressable key={name} onPress={() => setSection(name)} style={styles.tab}>
                <Text style={name === section && styles.selected}>{name}</Text>
              </Pressable>
            ))}
          </ScrollView>
          <ScrollView contentContainerStyle={styles.content}>
            <Suspense fallback={<Text>…</Text>}>{Page && <Page />}</Suspense>
          </ScrollView>
        </View>
      </Provider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  tabs: { flexGrow: 0 },
  tabRow: { padding: 8 },
  tab: { padding: 8, minHeight: 44, justifyContent: 'center' },
  selected: { fontWeight: 'bold', textDecorationLine: 'underline' },
  content: { padding: 16 },
});
