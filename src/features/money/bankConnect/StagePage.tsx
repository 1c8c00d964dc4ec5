/*
 * Lays out a full-screen page with scrolling content and an optional footer that stays put
 * underneath. Other props pass through to ScreenTemplate, but templateType and style come after
 * them in the JSX and so win over anything spread in. The content keeps clear of the top edge of
 * the screen, the footer of the bottom one.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScreenTemplate, type ScreenTemplateProps, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';

type Props = Omit<ScreenTemplateProps, 'templateType' | 'FixedFooter' | 'style'> & {
  backgroundColor?: string;
  /** Stays below the content, which scrolls where the screen is too low for it. */
  footer?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A full page of the way to a bank. */
export const StagePage = ({
  backgroundColor,
  footer,
  footerStyle,
  contentStyle,
  children,
  ...template
}: Props) => (
  <ScreenTemplate {...template} templateType={TemplateTypes.FULLSCREEN} style={{ backgroundColor }}>
    <View style={styles.page}>
      <ScrollView
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
      >
        <SafeArea edges={['top']} style={[styles.grow, contentStyle]}>
          {children}
        </SafeArea>
      </ScrollView>
      {footer && (
        <SafeArea edges={['bottom']} style={[styles.footer, footerStyle]}>
          {footer}
        </SafeArea>
      )}
    </View>
  </ScreenTemplate>
);

/**
 * Both flexGrow entries are needed: they stretch short content to the full height, which gives a
 * contentStyle with 'space-between' room to spread.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  grow: { flexGrow: 1 },
  footer: { paddingTop: Spacing.S, paddingHorizontal: Spacing.S },
});
