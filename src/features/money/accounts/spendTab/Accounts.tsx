/*
 * Chooses what stands at the head of the tab. A linked bank, one that is being connected or a
 * credit-builder card is each enough to bring up `ConnectedAccounts`. With none of them,
 * `WithoutCards` holds the place until the accounts have been fetched, and only then gives way to
 * `NoAccounts`.
 */
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { selectHasCreditBuilderCard } from '@/features/card/state/cardSelectors';
import { useFetch } from '@/state/fetches';
import { useAppSelector } from '@/state/hooks';
import { Card } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { Fetched } from '@/ui/notices/Fetched';
import { Spacing } from '@/ui/tokens/spacing';
import { selectConnectingBanks, selectHasBanks } from '../accountSelectors';
import { accountsCopy as copy } from '../accountsCopy';
import { getAccounts } from '../accountsSlice';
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
  // Compared within the selector, so that it yields a boolean, which changes only between no bank
  // and some, and not with each new array.
  const isConnecting = useAppSelector(state => selectConnectingBanks(state).length > 0);
  const hasCard = useAppSelector(selectHasCreditBuilderCard);

  return (
    <View testID={viewTestId} onLayout={onLayout} style={style}>
      {hasBanks || isConnecting || hasCard ? (
        <ConnectedAccounts
          onCardDragStart={onConnectedAccountDragStart}
          onCardDragEnd={onConnectedAccountDragEnd}
        />
      ) : (
        <WithoutCards />
      )}
    </View>
  );
}

/**
 * Made once for the module: the hook and `Fetched` get the very same array, on every render.
 */
const requests = [getAccounts.request()];

/** Nobody is asked to connect a bank before it is certain that they have none. */
function WithoutCards() {
  // Any other state keeps the card below, where `Fetched` is given the same requests.
  if (useFetch(requests).state === 'fetched') return <NoAccounts />;
  return (
    <Card style={styles.unknown}>
      <CardHeader header={copy.MY_ACCOUNTS} />
      <Fetched requests={requests} />
    </Card>
  );
}

const styles = StyleSheet.create({
  unknown: { minHeight: 150, marginTop: Spacing.S },
});
