/*
 * Chooses between two views of a section by the window's width: a desk with framed phones, or the
 * section itself. The frames load this same gallery again, at the width of a phone, and so get the
 * second view. The store, safe area and gesture root wrap both.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { typefaces } from '@/platform/typefaces';
import { sharedReducer } from '@/state/shared/reducer';
import { fonts } from '@/ui/fonts';
import { bindUserCurrency } from '@/ui/text/userCurrency';
import { colorRoles } from '@/ui/tokens/colors';
import { Desk } from './Desk';
import { SectionPage } from './SectionPage';
import { SectionTabs } from './SectionTabs';
import { sections } from './sections';

// Runs on loading, before anything renders, so texts that ask for the user's currency find one.
bindUserCurrency(() => '£');
const store = createStore(combineReducers({ shared: sharedReducer }));

/** The design system, to be looked at after each change. The address names the open section. */
export function Gallery({ section = 'Tokens' }: { section?: string }) {
  // An unknown section falls back to Tokens. Later changes of the prop have no effect, as it is
  // only the starting value.
  const [name, setName] = useState(section in sections ? section : 'Tokens');
  const hasFonts = typefaces.useLoaded(fonts);
  // True inside a phone on the desk, where tabs would repeat those at its side.
  const isFramed = window.top !== window;
  const isWide = useWindowDimensions().width > 600;

  // Replaces the address without a reload or a new history entry, so going back leaves the gallery
  // instead of stepping through the sections seen.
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
              {hasFonts && <SectionPage key={name} name={name} />}
            </>
          )}
        </GestureHandlerRootView>
      </Provider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorRoles.background.primary },
});
