/*
 * Draws the Spend tab as a scrolling column of pieces. `useSpendFacts` gathers the state,
 * `choosePieces` turns it into an ordered list of names, and `useSpendPieces` supplies the element
 * for each name. The credit-builder tip is apart from that list: it lies over the page, outside
 * the scroll view, and reports its height back.
 */
import { Fragment, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCreditBuilderTip } from '@/features/card/state/cardHooks';
import { Section } from '@/navigation/joinedFeatures';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { SpendScreenHeader } from './SpendScreenHeader';
import { choosePieces, getUpsellVariant } from './spendRules';
import { useSpendFacts } from './useSpendFacts';
import { useCardTutorial, useSpendFocus } from './useSpendFocus';
import { useSpendPieces } from './useSpendPieces';

declare module '@/navigation/routes' {
  interface RouteParams {
    SpendScreen: { openCreditBuilderTutorialModal?: boolean };
  }
}

type Props = ScreenProps<'SpendScreen'>;

/** The money overview. Its parts belong to other features; the page says which of them show. */
export default function SpendScreen({ route: { params } }: Props) {
  const { top } = useSafeArea();
  const page = useRef<ScrollView>(null);
  // Turned off while a piece is being dragged, so that the page does not scroll along with the
  // finger.
  const [canScroll, setCanScroll] = useState(true);
  const [tipHeight, setTipHeight] = useState(0);

  const facts = useSpendFacts();
  const { creditBuilderTip: tip, hasSeenCreditBuilderTip, canSeeCreditBuilderTips } = useCreditBuilderTip();
  useSpendFocus(facts.isViewingCard);
  useCardTutorial(params);

  // Set only when the chosen account is one of the upsell placeholders. White then needs a US user
  // too, the same condition under which `choosePieces` shows the upsell explainer.
  const variant = getUpsellVariant(facts.selectedAccountId);
  const backgroundColor = variant && facts.isUSUser ? rebrandColors.white : rebrandColors.trustyBlue;

  // The pieces get callbacks instead of the scroll view itself. The ref is empty until the view is
  // mounted, hence the optional call.
  const pieces = useSpendPieces(facts, {
    onDrag: isDragged => setCanScroll(!isDragged),
    showEnd: () => page.current?.scrollToEnd(),
  });
  // A visit that asks for the tutorial holds the tip back, so the two do not compete. While this
  // is false, the last measured height adds nothing to the padding.
  const isTipShown =
    facts.isViewingCard &&
    !params?.openCreditBuilderTutorialModal &&
    !hasSeenCreditBuilderTip &&
    canSeeCreditBuilderTips;

  return (
    <View style={[styles.page, { backgroundColor }]}>
      <ScrollView
        ref={page}
        scrollEnabled={canScroll}
        style={{ backgroundColor }}
        contentContainerStyle={[
          styles.content,
          // The tip lies over the end of the page, which can be scrolled out from under it.
          { paddingTop: top, paddingBottom: Spacing.L + (isTipShown ? tipHeight : 0) },
        ]}
      >
        <SpendScreenHeader backgroundColor={backgroundColor} />
        {choosePieces(facts).map(name => (
          <Fragment key={name}>{pieces[name]}</Fragment>
        ))}
      </ScrollView>
      {isTipShown && tip && (
        <Section name="CreditBuilderTipInfoPanel" {...tip} onHeightChange={setTipHeight} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: Spacing.S, paddingHorizontal: Spacing.S },
});
