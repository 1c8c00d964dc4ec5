/*
 * Picks between two contents for the top of the Spend tab from three facts in the store, and wraps
 * the result in one view that carries the caller's layout callback, style and test id. The drag
 * callbacks go to the cards alone, so nothing calls them while the empty state shows.
 */
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { selectHasCreditBuilderCard } from '@/features/creditBuilderCard/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { selectConnectingBanks, selectHasBanks } from '../accountsSlice';
import { ConnectedAccounts } from './ConnectedAccounts';
import { NoAccounts } from './NoAccounts';

type Props = {
  onConnectedAccountDragStart: () => void;
  onConnectedAccountDragEnd: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  viewTestId?: string;
};

/** What the Spend tab begins with: the user's accounts as cards, or the way to the first one. */
export default function Accounts({
  onConnectedAccountDragStart,
  onConnectedAccountDragEnd,
  onLayout,
  style,
  viewTestId,
}: Props) {
  const hasBanks = useAppSelector(selectHasBanks);
  const isConnecting = useAppSelector(state => selectConnectingBanks(state).length > 0);
  // Having the card is enough by itself: a user with no bank, connected or connecting, still gets
  // ConnectedAccounts.
  const hasCard = useAppSelector(selectHasCreditBuilderCard);

  return (
    <View testID={viewTestId} onLayout={onLayout} style={style}>
      {hasBanks || isConnecting || hasCard ? (
        <ConnectedAccounts
          onCardDragStart={onConnectedAccountDragStart}
          onCardDragEnd={onConnectedAccountDragEnd}
        />
      ) : (
        <NoAccounts />
      )}
    </View>
  );
}
