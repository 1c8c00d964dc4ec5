/*
 * Offers to fetch the card's details again, but only where the last request failed and the store
 * holds no answer on topping up.
 */
import { RequestState } from '@/config/enumerations';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import {
  selectCreditBuilderCardCanTopup,
  selectCreditBuilderCardRequestState,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { sharedStrings } from '@/utils/copy';

/** Without the card's details nobody knows how much may be added: they can be asked for again. */
export function MissingLimits() {
  const dispatch = useAppDispatch();
  const canTopup = useAppSelector(selectCreditBuilderCardCanTopup);
  const details = useAppSelector(state =>
    selectCreditBuilderCardRequestState(state, CreditBuilderCardRequest.CARD_DETAILS),
  );
  // A canTopup of false is a known answer, so it shows no error here. When a retry starts, the
  // request state is no longer a failure and the block goes away.
  if (canTopup !== undefined || details !== RequestState.FAILURE) return null;
  return (
    <ErrorBlock
      msg={sharedStrings.NOT_FETCHED}
      onPress={() => dispatch(getCreditBuilderCardDetails.request())}
    />
  );
}
