/*
 * Gives a receipt screen its frame: headings, a panel with the rows, closing notes and a place for
 * snackbars. The screen reads its own receipt from the store and tells the page through isHeld
 * whether it has it. On opening, the page dispatches the screen's request if there is a loan id
 * and nothing is held; the panel shows a spinner until the receipt comes back through the screen
 * as children. The row and note pieces are shared by the screens, so that their receipts look
 * alike.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Snackbars } from '@/notices/Snackbars';
import { snackbarsDismiss } from '@/notices/snackbarsSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AnyAction } from '@/state/reducer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Spinner } from '@/ui/spinners/DashboardSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { selectIsReceiptsLoading } from './receiptsSlice';

type Props = {
  header: string;
  subHeader: string;
  loanId?: string;
  /**
   * Decides two things: whether opening asks for the receipt, and whether the children may take
   * the spinner's place. It has to describe the receipt of this loanId, not just of some loan.
   */
  isHeld: boolean;
  /** Asks for the receipt. */
  request: (loanId: string) => AnyAction;
  /** What stands on the receipt. */
  children: ReactNode;
  /** Stands below it, also while the receipt is still to come. */
  Closing: ReactNode;
};

/** The frame of both receipts. Each is fetched once, and then kept as long as the app runs. */
export function ReceiptPage({ header, subHeader, loanId, isHeld, request, children, Closing }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Selected without a loan id, so it speaks for receipts in general and not for this one.
  const isLoading = useAppSelector(selectIsReceiptsLoading);
  // True for the first render, which therefore shows the spinner even when the receipt is already
  // held. Opening the page clears it.
  const [isFirstDisplay, setIsFirstDisplay] = useState(true);
  useLeaveUnless(loanId);
  useOnOpen(() => {
    setIsFirstDisplay(false);
    // A held receipt isn't asked for again, so going back to the same loan costs no request. The
    // check of loanId also narrows its type to the string that request needs.
    if (loanId && !isHeld) dispatch(request(loanId));
  });
  // Snackbars live in the store and would outlast the page, so they are dismissed as it is about
  // to be removed. addListener returns its own unsubscribe function, which the effect passes on as
  // its clean-up.
  useEffect(
    () => navigation.addListener('beforeRemove', () => dispatch(snackbarsDismiss())),
    [navigation, dispatch],
  );

  return (
    <View style={styles.page}>
      <ScreenTemplate hasCloseButton contentContainerStyle={styles.content}>
        <Header uppercase weight={HeaderWeight.BLACK} size={TextSize.LARGE_TITLE} lineHeight={34}>
          {header}
        </Header>
        <Text size={TextSize.BODY}>{subHeader}</Text>
        <View style={styles.receipt}>
          {isFirstDisplay || isLoading || !isHeld ? <Spinner style={styles.spinner} /> : children}
        </View>
        <View style={styles.divider} />
        {Closing}
      </ScreenTemplate>
      <View style={styles.snackbars}>
        <Snackbars />
      </View>
    </View>
  );
}

/**
 * The children are either plain text or an element that brings its own text style, such as
 * Currency.
 */
type RowProps = { title: string; description?: string; children: ReactNode };

/**
 * A bare string has to be inside a Text in React Native, so it is wrapped here and gets the common
 * style. An element is rendered as it is, in the right half of the row.
 */
export const ReceiptRow = ({ title, description, children }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.title}>
      <Text>{title}</Text>
      {description && (
        <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
          {description}
        </Text>
      )}
    </View>
    <View style={styles.value}>
      {typeof children === 'string' ? (
        <Text weight={TextWeight.MEDIUM} style={styles.valueText}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  </View>
);

/**
 * The children are put inside one Text, so a sentence and a link after it run on as one paragraph.
 * They should be strings or nested texts, not blocks with a layout of their own.
 */
export const ReceiptNote = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.note}>
    <Text weight={TextWeight.BOLD} size={TextSize.BODY}>
      {title}
    </Text>
    <Text hasRichText lineHeight={20} color={rebrandColors.textSubdued}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Spacing.S, padding: Spacing.S },
  receipt: {
    gap: Spacing.S,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  spinner: { alignSelf: 'center', width: 44, height: 44, marginVertical: Spacing.M },
  divider: { height: 1, backgroundColor: rebrandColors.border },
  snackbars: { marginHorizontal: Spacing.S },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.XS },
  title: { width: '50%', gap: 2 },
  value: { flex: 1, alignItems: 'flex-end' },
  valueText: { textAlign: 'right' },
  note: { gap: Spacing.XXS },
});
