/*
 * Closes the order with a picture, two bubbles and one button leading to the card. Opening the
 * screen requests the card's details, and the state of that request, read back from the store,
 * decides when the button can be used. So the request has to be sent from here, or a button that
 * starts out disabled would have nothing to release it.
 */
import { RequestState } from '@/config/enumerations';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { selectCreditBuilderCardRequestState } from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { CardStage } from '../CardStage';
import { useStepEvents } from '../useStepEvents';
import { successCopy as copy } from './successCopy';
import { useGoToCard } from './useGoToCard';

/**
 * Binds the general selector to the details request. Being outside the component, it stays the
 * same function on each render.
 */
const selectState = (state: RootState) =>
  selectCreditBuilderCardRequestState(state, CreditBuilderCardRequest.CARD_DETAILS);

/** The card is ordered, and its number can be used. */
export default function CreditBuilderCardOnboardingSetupCardSuccessScreen() {
  const dispatch = useAppDispatch();
  const track = useStepEvents();
  // Before the request has started, NONE disables the button. PROCESSING then shows it as loading,
  // and any other state, failure included, leaves it ready to press.
  const state = useAppSelector(selectState);
  // The event goes to the hook as a callback, so recording it belongs to the way to the card and
  // not to the button.
  const goToCard = useGoToCard(() => track(OnboardingEvent.CBC_SETUP_CARD_SUCCESS_SUBMIT));
  // The void drops what dispatch returns, so the callback hands nothing back to the hook.
  useOnOpen(() => void dispatch(getCreditBuilderCardDetails.request()));
  return (
    <CardStage
      route={Routes.CreditBuilderCardOnboardingSetupCardSuccessScreen}
      picture={
        <Image
          name={ImageName.CREDIT_BUILDER_CARD_PERSPECTIVE}
          width={scaledValue(300)}
          height={scaledValue(232)}
        />
      }
      header={copy.HEADER}
      bubbles={[copy.BUBBLE_1, copy.BUBBLE_2]}
      bubblesDelay={1000}
      buttonsDelay={1600}
      buttons={
        <Button
          label={copy.CTA}
          isLoading={state === RequestState.PROCESSING}
          // Details that can't be had hold nobody up.
          disabled={state === RequestState.NONE}
          onPress={goToCard}
        />
      }
    />
  );
}
