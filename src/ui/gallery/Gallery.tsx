import { lazy, Suspense, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { typefaces } from '@/platform/typefaces';
import { sharedReducer } from '@/state/shared/reducer';
import { fonts } from '@/ui/fonts';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { bindUserCurrency } from '@/ui/text/userCurrency';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { Desk } from './Desk';
import { SectionTabs } from './SectionTabs';
import { sections } from './sections';

bindUserCurrency(() => '£');
const store = createStore(combineReducers({ shared: sharedReducer }));
const pages = Object.fromEntries(Object.entries(sections).map(([name, { load }]) => [name, lazy(load)]));

/** The design system, to be looked at after each change. The address names the open section. */
export function Gallery({ section = 'Tokens' }: { section?: string }) {
  const [name, setName] = useState(section in sections ? section : 'Tokens');
  const hasFonts = typefaces.useLoaded(fonts);
  const isFramed = window.top !== window;
  const isWide = useWindowDimensions().width > 600;

  const open = (next: string) => {
    setName(next);
    window.history.replaceState(null, '', `/gallery/${next}`);
  };

  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <GestureHandlerRootView style={styles.page}>
          {isWide ? (
            <Desk open={name} onOpen={open} />
          ) : (
            <>
              {!isFramed && <SectionTabs open={name} onOpen={open} />}
              {hasFonts && <Page key={name} name={name} />}
            </>
          )}
        </GestureHandlerRootView>
      </Provider>
    </SafeAreaProvider>
  );
}

function Page({ name }: { name: string }) {
  const Examples = pages[name]!;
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
  page: { flex: 1, backgroundColor: colorRoles.background.primary },
  content: { padding: Spacing.S, paddingTop: Spacing.M, paddingBottom: Spacing.XXL, gap: Spacing.XL },
  about: { marginTop: Spacing.XXXS },
  spinner: { width: 50, height: 50, alignSelf: 'center' },
});
