/*
 * Lays out the page for one bill or income: a white card on a blue page, with a round icon halfway
 * over the card's top edge, then the title, an optional subtitle and the form passed as children.
 * The footer goes to the screen template, not into the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoryName } from '@/features/money/transactions/transactionRecords';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { BillIcon } from '../cards/BillIcon';

type Props = {
  children: ReactNode;
  icon?: string;
  /** Drawn where there is no `icon`. */
  categoryId: CategoryName;
  /** Whose bill, or pay, it is. */
  pageTitle: string;
  title: string;
  subtitle?: string;
  FixedFooter: ReactNode;
};

/** The page of one bill or income, with its form. */
export const TransactionScreenWrapper = (props: Props) => (
  <ScreenTemplate
    hasBackButton
    title={props.pageTitle}
    headerStyle={styles.bar}
    statusBarStyle={styles.bar}
    headerTitleStyle={styles.pageTitle}
    lowerBackgroundColor={rebrandColors.white}
    style={styles.page}
    contentContainerStyle={styles.content}
    FixedFooter={props.FixedFooter}
  >
    <View style={styles.card}>
      <View style={styles.icon}>
        <BillIcon icon={props.icon} categoryId={props.categoryId} />
      </View>
      <Header centered uppercase size={33} lineHeight={36} weight={HeaderWeight.BOLD}>
        {props.title}
      </Header>
      {Boolean(props.subtitle) && (
        <Text centered size={TextSize.BODY} color={rebrandColors.mehGrey} style={styles.subtitle}>
          {props.subtitle}
        </Text>
      )}
      {props.children}
    </View>
  </ScreenTemplate>
);

/**
 * Half of this, 22, is how far the icon rises above the card. The card's `marginTop` of 22 gives
 * it that room but is written as a plain number, so it has to be changed along with this one. The
 * top padding follows by itself: 22 for the icon's lower half, plus `Spacing.XS` before the title.
 */
const ICON = 44;
const CORNER = 20;

/**
 * `flexGrow` on both the content and the card stretches the white down the page when the form is
 * short. The icon's `overflow: 'hidden'` cuts a square logo to a circle.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.trustyBlue },
  bar: { backgroundColor: rebrandColors.trustyBlue },
  pageTitle: { textTransform: 'uppercase' },
  content: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    marginTop: 22,
    paddingTop: ICON / 2 + Spacing.XS,
    borderRadius: CORNER,
    backgroundColor: rebrandColors.white,
  },
  icon: {
    position: 'absolute',
    top: -ICON / 2,
    alignSelf: 'center',
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ICON / 2,
    overflow: 'hidden',
  },
  subtitle: { paddingTop: Spacing.XXS },
});
