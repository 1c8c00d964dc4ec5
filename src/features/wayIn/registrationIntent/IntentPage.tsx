/*
 * Lays out a dark page that scrolls, with the heading first, then the caller's content. Its
 * padding keeps that content clear of the logo's height at the top and of the caller's footer at
 * the bottom.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FenuLogo, LOGO_HEIGHT } from '@/ui/pictures/FenuLogo';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  header: string;
  /** What the floating footer covers, in points. */
  footerHeight: number;
  children: ReactNode;
};

/** The dark page of the steps between signing up and connecting a bank. */
export function IntentPage({ header, footerHeight, children }: Props) {
  // The inset is added here, so `footerHeight` must not include it: a bottom inset of 34 and a
  // footer of 180 make a padding of 214.
  const { top, bottom } = useSafeArea();
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + LOGO_HEIGHT + Spacing.L, paddingBottom: bottom + footerHeight },
        ]}
      >
        <Header
          size={TextSize.MODAL_TITLE}
          lineHeight={54}
          weight={HeaderWeight.BOLD}
          uppercase
          centered
          color={colorRoles.content.inversePrimary}
        >
          {header}
        </Header>
        {children}
        <FenuLogo invertedColors noShadow />
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the page while longer content can still outgrow it and
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorRoles.background.inversePrimary },
  content: { flexGrow: 1, alignItems: 'center', gap: Spacing.S, paddingHorizontal: Spacing.S },
});
