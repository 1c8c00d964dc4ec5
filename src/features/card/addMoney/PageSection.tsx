import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  title: string;
  /** At the other end of the title's line. */
  Link?: ReactNode;
  children?: ReactNode;
};

/** A part of one of the card's pages, under a title of its own. */
export const PageSection = ({ title, Link, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Header uppercase size={22} weight={HeaderWeight.BOLD}>
        {title}
      </Header>
      {Link}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Spacing.XS, marginTop: Spacing.XS },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
