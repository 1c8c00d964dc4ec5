import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import CreditBuilderCardActions from '@/features/card/onSpend/actions/CreditBuilderCardActions';
import {
  selectCreditBuilderCardAccountId,
  selectHasBuilderCardSubscriptionWithNoCard,
  selectHasNoBuilderCardNoSubscription,
  selectIsCreditBuilderCardCancellationInProcess,
  selectIsViewingCreditBuilderCard,
} from '@/features/card/state/cardSelectors';
import { setTransactionsSelectedAccountId } from '@/features/money/transactions/state/actions';
import { selectSelectedAccountId } from '@/features/money/transactions/state/selectors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectConnectingBanks, selectDisconnectedBanks, selectVisibleAccounts } from '../accountSelectors';
import AccountActions from './AccountActions';
import Cards from './Cards';
import { isCardOffer } from './cardStack';

type Props = { onCardDragStart: () => void; onCardDragEnd: () => void };

/** The card on top is the account that the rest of the tab is about. */
export function ConnectedAccounts({ onCardDragStart, onCardDragEnd }: Props) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  // With the last card gone, it is about none.
  useEffect(() => () => void dispatch(setTransactionsSelectedAccountId(undefined)), [dispatch]);

  return (
    // Reaches over the page's margins.
    <View style={{ width, alignSelf: 'center' }}>
      <Cards
        accounts={useAppSelector(selectVisibleAccounts)}
        disconnectedBanks={useAppSelector(selectDisconnectedBanks)}
        connectingBanks={useAppSelector(selectConnectingBanks)}
        creditBuilderCardAccountId={useAppSelector(selectCreditBuilderCardAccountId)}
        showBuilderCardSubscriptionWithNoCard={useAppSelector(selectHasBuilderCardSubscriptionWithNoCard)}
        showBuilderCardNoSubscriptionNoCard={useAppSelector(selectHasNoBuilderCardNoSubscription)}
        onAccountSelected={id => dispatch(setTransactionsSelectedAccountId(id))}
        onDragStart={onCardDragStart}
        onDragEnd={onCardDragEnd}
      />
      <Actions />
    </View>
  );
}

/** What can be done about the card on top. An offer has its own buttons, and a card that is being closed none. */
function Actions() {
  const isOffer = isCardOffer(useAppSelector(selectSelectedAccountId));
  const isViewingCard = useAppSelector(selectIsViewingCreditBuilderCard);
  const isClosing = useAppSelector(selectIsCreditBuilderCardCancellationInProcess);
  if (isOffer || (isViewingCard && isClosing)) return null;
  return isViewingCard ? <CreditBuilderCardActions /> : <AccountActions />;
}
