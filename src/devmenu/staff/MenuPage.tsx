/*
 * Gives the pages of the menu their common shape: a column of content, cards that group it, and an
 * optional footer fixed at the bottom. MenuPage passes the title and the header's buttons on to
 * ScreenTemplate and adds the spacing; MenuCard goes inside it as a child.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Snackbars } from '@/notices/Snackbars';
import { Card } from '@/ui/cards/Card';
import { ScreenTemplate, type ScreenTemplateProps } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * The back button is on by default, but the props are spread after it, so a page can pass
 * hasBackButton={false} to drop it.
 */
type Props = Pick<ScreenTemplateProps, 'hasBackButton' | 'hasCloseButton' | 'scrollViewProps'> & {
  title: string;
  children?: ReactNode;
  /** Buttons that stay at the bottom. Snackbars show above them. */
  footer?: ReactNode;
};

/** A page of the menu, with a way back. */
export function MenuPage({ children, footer, ...props }: Props) {
  // With no footer, the content adds this inset to its own bottom padding, so that its end stays
  // clear of the screen's edge.
  const { bottom } = useSafeArea();
  return (
    <ScreenTemplate
      hasBackButton
      {...props}
      contentContainerStyle={[styles.content, !footer && { paddingBottom: bottom + Spacing.S }]}
      FixedFooter={
        footer && (
          <Snackbars>
            <View style={styles.footer}>{footer}</View>
          </Snackbars>
        )
      }
      fixedFooterShadow
    >
      {children}
    </ScreenTemplate>
  );
}

/** What belongs together on such a page, under what it is about. */
export const MenuCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <Card style={styles.card}>
    {title && (
      <Text centered size={TextSize.BODY} weight={TextWeight.MEDIUM}>
        {title}
      </Text>
    )}
    {children}
  </Card>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Spacing.S, padding: Spacing.S },
  footer: { gap: Spacing.XXS, paddingBottom: Spacing.S },
  card: { gap: Spacing.S, padding: Spacing.S },
});
