/*
 * Presents two perks of direct deposits, early pay and cash advances, the second with a small
 * table of deposits and advances. The texts come from the shared copy, the table's figures from
 * `perks` in this module. `Perk` draws a card and `Cell` one half of a table row. The footer's
 * button logs the tap and goes on to the page that explains how it works, while closing goes
 * through `useFinishDrawer`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { DD_CASH_ADVANCE_TEMPTATION } from '@/features/directDeposits/state/directDepositConstants';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Moving } from '@/ui/animation/Moving';
import { Button } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { PageHeading } from '../PageHeading';

const copy = directDepositScreensCopy.DirectDepositPerksScreen;
/**
 * Both texts of `CASH_ADVANCE` are functions that take the amount as `'250'`, without a sign,
 * because the copy puts `<user_currency>` before it. That amount equals the last advance in
 * `perks`, which is written out separately, so the two have to change together.
 */
const { GET_PAID_EARLY, CASH_ADVANCE } = copy.FEATURES;
/**
 * The action and the page are bound once here, so a handler passes only the name of what was
 * pressed.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositPerksScreen);

/** What comes in a month, and the advance that it brings. */
const perks = [
  ['$250', '$150'],
  ['$500', '$200'],
  ['$750', '$250'],
] as const;

/** What there is to gain from pay that comes to the card. */
export default function DirectDepositPerksScreen({ navigation }: ScreenProps) {
  // `leave` takes a callback, and the close tap is logged from within it instead of before the
  // call.
  const leave = useFinishDrawer();
  return (
    <ScreenTemplate
      isTransparentNavbar
      hasCloseButton
      onClose={() => leave(() => logTap('close_btn'))}
      contentContainerStyle={styles.content}
      fixedFooterShadow
      FixedFooter={
        <>
          {!isSmallDevice && (
            <Moving motion="slideInRight" delay={AnimationDurations.short} style={styles.hand}>
              <Image name={ImageName.BLUE_HAND_WITH_DOLLARS} width={84} height={84} />
            </Moving>
          )}
          <Text size={TextSize.FOOTNOTE} lineHeight={16} color={rebrandColors.grey}>
            {copy.FOOTNOTE}
          </Text>
          <Button
            label={copy.CTA}
            onPress={() => {
              // Logging comes first, so the tap is recorded before the navigation begins.
              logTap('primary_btn');
              navigation.navigate(Routes.DirectDepositHowItWorksScreen);
            }}
            style={styles.button}
          />
        </>
      }
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.HEADER_INTRO} />
      <Perk title={GET_PAID_EARLY.HEADER} text={GET_PAID_EARLY.DESCRIPTION} />
      <Perk
        title={CASH_ADVANCE.HEADER(DD_CASH_ADVANCE_TEMPTATION)}
        text={CASH_ADVANCE.DESCRIPTION(DD_CASH_ADVANCE_TEMPTATION)}
      >
        <View style={styles.table}>
          <View style={styles.row}>
            <Cell isHeading>{CASH_ADVANCE.TABLE_HEADER_LEFT}</Cell>
            <Cell isHeading>{CASH_ADVANCE.TABLE_HEADER_RIGHT}</Cell>
          </View>
          {perks.map(([deposit, advance]) => (
            <View
              key={deposit}
              accessible
              aria-label={`Get up to ${advance} cash advance when you deposit ${deposit}`}
              role="img"
              style={[styles.row, styles.line]}
            >
              <Cell>{deposit}</Cell>
              <Cell>{advance}</Cell>
            </View>
          ))}
        </View>
      </Perk>
    </ScreenTemplate>
  );
}

/**
 * Title and text are both rendered with `hasRichText`, since the copy carries marks such as
 * `<user_currency>` that are not meant to be read as they stand. `children` land below the text
 * inside the same card: the cash advance perk passes its table, the other passes nothing.
 */
const Perk = ({ title, text, children }: { title: string; text: string; children?: ReactNode }) => (
  <View style={styles.perk}>
    <Header hasRichText size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD}>
      {title}
    </Header>
    <Text hasRichText lineHeight={20}>
      {text}
    </Text>
    {children}
  </View>
);

/**
 * Only headings are exposed to screen readers. A value is hidden because its row is one accessible
 * element with a whole sentence as its label: the row of `$500` and `$200` is read as "Get up to
 * $200 cash advance when you deposit $500". A new column of values would therefore have to be
 * added to that label too. Leaving out `isHeading` gives a hidden, bold, black value.
 */
const Cell = ({ isHeading, children }: { isHeading?: boolean; children: string }) => (
  <Text
    aria-hidden={!isHeading}
    weight={isHeading ? TextWeight.REGULAR : TextWeight.BOLD}
    color={isHeading ? rebrandColors.grey : rebrandColors.black}
    style={styles.cell}
  >
    {children}
  </Text>
);

/**
 * Heading and value rows share `row`, and each cell has `flex: 1`, so both columns take equal
 * widths and line up without fixed sizes. `line` adds the rule above value rows only. The hand is
 * 84 high and starts 64 above the top of the box it is placed in, which leaves 20 inside; a new
 * picture size needs a new `top` to keep that overlap.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  perk: {
    gap: Spacing.XXS,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.trustyBlue,
  },
  table: { marginTop: Spacing.XXS },
  row: { flexDirection: 'row', gap: Spacing.S, paddingVertical: Spacing.XXS },
  line: { borderTopWidth: 1, borderTopColor: rebrandColors.blueTint3 },
  cell: { flex: 1 },
  // It reaches over the footer's edge.
  hand: { position: 'absolute', right: Spacing.S, top: -64 },
  button: { marginTop: Spacing.XS },
});
