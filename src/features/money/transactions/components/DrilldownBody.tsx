import { useFetch } from '@/state/fetches';
import { useAppSelector } from '@/state/hooks';
import { Fetched, type FetchedProps } from '@/ui/notices/Fetched';
import { selectTransactionsLoading } from '../state/selectors';
import { DrilldownWrapper } from './listParts';

/** The body of a page about transactions, dimmed while something of it is on its way or being changed. */
export function DrilldownBody(props: FetchedProps) {
  const isChanging = useAppSelector(selectTransactionsLoading);
  const isIncomplete = useFetch(props.requests).state === 'loading' && Boolean(props.children);
  return (
    <DrilldownWrapper isLoading={isChanging || isIncomplete}>
      <Fetched {...props} />
    </DrilldownWrapper>
  );
}
