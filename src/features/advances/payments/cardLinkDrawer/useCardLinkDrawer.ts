/*
 * Keeps the card as the field reports it and turns a press of the button into a linkCard request.
 * The purposes decide between three paths: both at once, advances alone or subscription alone.
 * Each logs the press and gives up without a complete card, and the two single ones also try the
 * encryption before they send. All of them end in request, which hands finishLink along for the
 * success. Loading flags come from the store, while the card error and the disabled button are
 * local and are cleared by the next change of the card.
 */
import { useState } from 'react';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectSalaryAdvanceIsLoading } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { buildStagingCardData } from '@/features/advances/salaryAdvance/stagingTestCards';
import { selectIsSubscriptionsLoading } from '@/features/plus/subscription/subscriptionSlice';
import { navigatorRemoveWhere } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectSynapsePublicKey } from '@/state/shared/selectors';
import { useOnOpen } from '@/utils/hooks';
import { encryptSynapseCardData } from '../linking/cardEncryption';
import { linkCard } from '../paymentActions';
import { CardLinkingIntent, CardLinkPurpose } from '../paymentEnums';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import type { CardData } from '../paymentRecords';
import { selectPaymentMethodsLoading } from '../paymentsSlice';
import type { CardLinkDrawerParams } from './cardLinkDrawerParams';

const { ADD_NEW, CONFIRM_EXISTING } = CardLinkingIntent;
const { [ADD_NEW]: addNew, [CONFIRM_EXISTING]: confirmExisting } = paymentMethodsCopy.CardLinkDrawer;

const pageName = Routes.CardLinkDrawer;
const log = (event: string, details: object = {}) => logEventDeprecated(event, { pageName, ...details });

/** Once another card is linked, nobody is to stand before the one whose address didn't fit. */
const doneWithNewCard: RouteName[] = [Routes.CardLinkDrawer, Routes.AddressMismatchDrawer];

/** The card as it is typed, and the link that it asks for. All of it goes with the drawer. */
export function useCardLinkDrawer(params: Partial<CardLinkDrawerParams>) {
  // Without a purpose, submit runs its callback and links nothing.
  const { cardLinkPurpose = [], cardLinkingIntent = ADD_NEW } = params;
  const dispatch = useAppDispatch();
  const [card, setCard] = useState<CardData>();
  const [hasCardError, setHasCardError] = useState(false);
  // Says nothing of whether the card is complete. It turns true after a card that didn't match and
  // after a link that did well.
  const [isPrimaryCtaDisabled, setIsPrimaryCtaDisabled] = useState(false);
  const isSubscriptionLoading = useAppSelector(selectIsSubscriptionsLoading);
  const isLinking = useAppSelector(selectPaymentMethodsLoading);
  const isAdvanceLoading = useAppSelector(selectSalaryAdvanceIsLoading);
  const synapseKey = useAppSelector(selectSynapsePublicKey);

  // Logs the params as they were given, so one that was left out shows as undefined and not as its
  // default.
  useOnOpen(() =>
    log(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_DRAWER_LOAD, {
      cardLinkPurpose: params.cardLinkPurpose,
      cardLinkingIntent: params.cardLinkingIntent,
    }),
  );

  // Clearing both flags lets a corrected card be sent again. The event carries only whether the
  // input is complete, nothing of the card.
  const changeCard = (report: CardData) => {
    const inputComplete = Boolean(report.complete);
    log(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_DRAWER_INPUT_CHANGE, { inputComplete });
    setCard(report);
    setHasCardError(false);
    setIsPrimaryCtaDisabled(false);
  };

  /** Runs while the link does well, before anybody hears of it. */
  const finishLink = () => {
    params.onSuccessCallback?.();
    params.onSubmitCallback?.();
    // Goes by route name, so it takes in the drawer for the first card as well as this one. Other
    // uses of the drawer leave the routes alone.
    if (params.confirmAddressVariant) navigatorRemoveWhere(({ name }) => doneWithNewCard.includes(name));
    // Keeps the same card from being sent a second time while the drawer is still there.
    setIsPrimaryCtaDisabled(true);
  };

  // Since more is spread last, a path can replace what stands before it, as linkBoth does with the
  // purposes.
  const request = (cardData: CardData, cardLinkIntent: CardLinkingIntent, more: object = {}) =>
    dispatch(
      linkCard.request({
        cardLinkPurpose,
        cardLinkIntent,
        cardData,
        onSuccessGoToRoute: params.onSuccessGoToRoute,
        onSuccessNavigation: params.onSuccessNavigation,
        onSuccessSnackbarLabel: paymentMethodsCopy.CardLinkDrawer[cardLinkingIntent].SUCCESS,
        onSuccessCallback: finishLink,
        ...more,
      }),
    );

  /** Whether the card can be encrypted at all. What comes of it is not sent: the link does it anew. */
  async function canBeEncrypted(cardData: CardData) {
    // The encryption answers undefined for a missing number or a key that fails instead of
    // throwing, so this one test covers both and the user gets a message.
    if (await encryptSynapseCardData(synapseKey, buildStagingCardData(cardData))) return true;
    dispatch(snackbarShow({ text: addNew.ERRORS.DEFAULT, type: SnackbarType.ERROR }));
    return false;
  }

  // Skips the trial encryption, needs a postal code, and sends ADD_NEW whatever the drawer's
  // intent is.
  function linkBoth(cardData?: CardData) {
    log(AnalyticEvents.PAYMENT_METHODS_LINK_SALARY_ADVANCE_AND_SUBSCRIPTION_CARD_SUBMIT_PRESS);
    if (!cardData?.postalCode) return;
    const both = [CardLinkPurpose.SUBSCRIPTION, CardLinkPurpose.SALARY_ADVANCE];
    request(cardData, ADD_NEW, { cardLinkPurpose: both });
  }

  async function linkForAdvances(cardData?: CardData) {
    log(AnalyticEvents.PAYMENT_METHODS_LINK_SALARY_ADVANCE_CARD_SUBMIT_PRESS);
    if (!cardData) return;
    const requiredData = { inputComplete: true, paymentCardData: true };
    log(AnalyticEvents.PAYMENT_METHODS_LINK_SALARY_ADVANCE_CARD_SUBMIT_ENCRYPT, { requiredData });
    if (!(await canBeEncrypted(cardData))) return;
    log(AnalyticEvents.PAYMENT_METHODS_LINK_SALARY_ADVANCE_CARD_SUBMIT_REQUEST, {
      requiredData: { ...requiredData, encryptedCardData: true },
      testSide: 'b_side',
    });
    // The variant has asked for the address already, so a mismatch is not to lead to mending it
    // once more.
    request(cardData, ADD_NEW, { shouldHandleAvsErrors: !params.confirmAddressVariant });
  }

  async function linkForSubscription(cardData?: CardData) {
    log(AnalyticEvents.PAYMENT_METHODS_LINK_SUBSCRIPTION_CARD_SUBMIT_PRESS, { cardLinkingIntent });
    if (!cardData) return;
    const isConfirming = cardLinkingIntent === CONFIRM_EXISTING;
    // Has three values: undefined when nothing is to be confirmed, otherwise true or false. A card
    // ending in 4242 against last4Digits '4444' gives false. When last4Digits is left out, the
    // comparison is with the text "undefined", which no card matches.
    const last4DigitsMatch = isConfirming ? cardData.last4 === String(params.last4Digits) : undefined;
    if (isConfirming) {
      log(AnalyticEvents.PAYMENT_METHODS_LINK_SUBSCRIPTION_CARD_SUBMIT_MATCH, {
        requiredData: { last4DigitsMatch },
      });
    }
    // Compares with false, because undefined must pass for a new card. A mismatch ends here,
    // before anything is encrypted or requested.
    if (last4DigitsMatch === false) {
      setHasCardError(true);
      setIsPrimaryCtaDisabled(true);
      const text = confirmExisting.ERRORS.CARD_DID_NOT_MATCH;
      dispatch(snackbarShow({ text, type: SnackbarType.ERROR }));
      return;
    }
    const requiredData = { last4DigitsMatch, inputComplete: true, paymentCardData: true };
    log(AnalyticEvents.PAYMENT_METHODS_LINK_SUBSCRIPTION_CARD_SUBMIT_ENCRYPT, { requiredData });
    // The encryption is tried first, so its error message appears even for a card that also lacks
    // a postal code.
    if (!(await canBeEncrypted(cardData)) || !cardData.postalCode) return;
    log(AnalyticEvents.PAYMENT_METHODS_LINK_SUBSCRIPTION_CARD_SUBMIT_REQUEST, {
      requiredData: { ...requiredData, encryptedCardData: true, addressPostalCode: true },
    });
    // Passes on the drawer's own intent, so that a confirmation arrives as one.
    request(cardData, cardLinkingIntent, { onSuccessParams: params.onSuccessParams });
  }

  return {
    isCardInputComplete: Boolean(card?.complete),
    hasCardError,
    isPrimaryCtaDisabled,
    isLoading: isSubscriptionLoading || isLinking || isAdvanceLoading,
    isSubscriptionLoading,
    changeCard,
    // Only logs. It cancels nothing, so a link that is under way goes on.
    close: () =>
      log(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_DRAWER_CLOSE_PRESS, {
        linkingInProgress: isSubscriptionLoading,
      }),
    // The callback comes before any check, so it runs for an incomplete card too. Such a card is
    // passed on as undefined, which lets the chosen path log the press and then stop.
    submit() {
      params.onSubmitCallback?.();
      const cardData = card?.complete ? card : undefined;
      const isForAdvances = cardLinkPurpose.includes(CardLinkPurpose.SALARY_ADVANCE);
      const isForSubscription = cardLinkPurpose.includes(CardLinkPurpose.SUBSCRIPTION);
      // Both has to be asked first, since either of the single checks would match as well.
      if (isForAdvances && isForSubscription) linkBoth(cardData);
      else if (isForAdvances) linkForAdvances(cardData);
      else if (isForSubscription) linkForSubscription(cardData);
    },
  };
}
export type CardLinkControls = ReturnType<typeof useCardLinkDrawer>;
