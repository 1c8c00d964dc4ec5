import { View } from 'react-native';
import type { AnyAction } from '@/state/reducer';
import { Fetched } from '@/ui/notices/Fetched';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { EmptyStateView } from './listParts';

type Props = { requests: readonly AnyAction[]; hasRows: boolean };

/** Stands above a list of transactions: why there are none, or that some are missing. */
export const FetchedRows = ({ requests, hasRows }: Props) => (
  <Fetched requests={requests} empty={<EmptyStateView text={copy.NO_TRANSACTIONS_TO_SHOW} />}>
    {hasRows && <View />}
  </Fetched>
);
