/*
 * Shows a single tip over the Spend tab, with a framed copy of the card offer and an arrow. On
 * opening, it requests the place of the real offer from the tutorial slice and reads the answer
 * through a selector, drawing at a usual height until then. Frame, tip and arrow all follow from
 * the one element built here, so they shift together when the place comes in.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useRecordAndDismissAwarenessPrompt } from '@/features/card/state/awarenessPrompt';
import { selectHasNoBuilderCardNoSubscription } from '@/features/card/state/cardSelectors';
import { AccountConstants } from '@/features/money/accounts/spendTab/cardStack';
import {
  getTutorialElements,
  selectTutorialElement,
  type TutorialElement,
  TutorialElementId,
} from '@/features/shell/tutorial/tutorialSlice';
import { useOnLeave, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectDisplayVordaSpendTabAwarenessPrompt } from '@/state/shared/selectors';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { scaleOnCard } from '../card/useCardScale';
import { CreditBuilderCardUpsellCard } from '../offers/CreditBuilderCardUpsellCard';
import { ElementWrap } from './ElementWrap';
import type { TutorialStageMap } from './spendTutorial';
import { noSubscriptionTutorialCopy as copy } from './spendTutorialCopy';
import { TutorialPage } from './TutorialPage';
import { TutorialTip } from './TutorialTip';

const elementId = TutorialElementId.CBC_NO_SUBSCRIPTION_CARD_UPSELL;
/**
 * Of this, just arrowPosition has an effect here: the tip reads it, and 'left' puts the tip below
 * the element. The arrow's place and turn, and the frame's padding, are given separately below.
 */
const map: TutorialStageMap = {
  elementId,
  elementPadding: { top: 0, right: 0, bottom: 0, left: 0 },
  arrowPosition: 'left',
  arrowRotation: 0,
};
/**
 * Negative values pull the frame inwards: -10 above and below start it 10 points lower and make it
 * 20 shorter, while 2 at both sides makes it 4 wider.
 */
const framePadding = { top: -10, right: 2, bottom: -10, left: 2 };

/** Where the offer is drawn while the one on the tab can't be seen, in points. */
const USUAL_TOP = 65;

/** Points at the offer of the card, once. */
export default function CreditBuilderNoSubscriptionTutorialScreen() {
  const navigation = useStackNavigation();
  const { width } = useWindowDimensions();
  const isDue = useAppSelector(selectDisplayVordaSpendTabAwarenessPrompt);
  const dismissPrompt = useRecordAndDismissAwarenessPrompt();
  // Whichever way out is taken, also that of the offer: the tab would open it again.
  useOnLeave(() => {
    // Opened when the prompt isn't due, the page leaves the record as it is.
    if (isDue) dismissPrompt();
  });

  // A link opens it for anybody.
  const isMeant = useAppSelector(selectHasNoBuilderCardNoSubscription);
  const dispatch = useAppDispatch();
  useOnOpen(() => {
    if (isMeant) dispatch(getTutorialElements.request([elementId]));
    else navigation.goBack();
  });

  const offer = useAppSelector(state => selectTutorialElement(state, elementId));
  // An offer without a place yet, without width, or starting above the page's upper edge gets the
  // usual height. A y of 0 still counts as a place.
  const y = offer?.width && offer.y >= 0 ? offer.y : USUAL_TOP;
  const height = width * AccountConstants.CREDIT_CARD_RATIO;
  // Only y comes from the offer on the tab; the size follows from the window. At a width of 390
  // the element starts at x 10 and is 370 wide, but its height is the ratio of the full 390.
  const element: TutorialElement = { id: elementId, x: 10, y, width: width - 20, height };
  return (
    <TutorialPage
      // On narrow phones the tip comes closer.
      arrow={{ x: (width / 5) * scaleOnCard(width), y: y + height + 20, rotation: 35 }}
      onClose={() => navigation.navigate(Routes.SpendScreen)}
    >
      <ElementWrap element={element} padding={framePadding}>
        <CreditBuilderCardUpsellCard isInPrompt />
      </ElementWrap>
      <TutorialTip rightAlign element={element} map={map} marginTop={75}>
        {copy.CBC_UPSELL_TUTORIAL_TIP}
      </TutorialTip>
      <Text size={TextSize.FOOTNOTE} color={rebrandColors.white} style={styles.disclaimer}>
        {copy.TUTORIAL_DISCLAIMER}
      </Text>
    </TutorialPage>
  );
}

const styles = StyleSheet.create({
  disclaimer: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 20, paddingBottom: 40 },
});
