/*
 * Feeds the card stack from three selectors and writes the id of a selected card to the
 * transactions state, from where other parts of the tab can read it. AccountActions gets no props
 * from here.
 */
import { useWindowDimensions, View } from 'react-native';
import { setTransactionsSelectedAccountId } from '@/features/transactions/state/actions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectConnectingBanks, selectDisconnectedBanks, selectVisibleAccounts } from '../accountsSlice';
import AccountActions from './AccountActions';
import Cards from './Cards';

type Props = { onCardDragStart: () => void; onCardDragEnd: () => void };

/** The card on top is the account that the rest of the tab is about. */
export function ConnectedAccounts({ onCardDragStart, onCardDragEnd }: Props) {
  const dispatch = useAppDispatch();
  // The window's width ignores the parent's padding, and centring spreads the overhang equally
  // over both sides.
  const { width } = useWindowDimensions();

  // The selector hooks sit inside the JSX, so this element must stay unconditional to keep their
  // order.
  return (
    // Reaches over the page's margins.
    <View style={{ width, alignSelf: 'center' }}>
      <Cards
        accounts={useAppSelector(selectVisibleAccounts)}
        disconnectedBanks={useAppSelector(selectDisconnectedBanks)}
        connectingBanks={useAppSelector(selectConnectingBanks)}
        onAccountSelected={id => dispatch(setTransactionsSelectedAccountId(id))}
        onDragStart={onCardDragStart}
        onDragEnd={onCardDragEnd}
      />
      <AccountActions />
    </View>
  );
}
