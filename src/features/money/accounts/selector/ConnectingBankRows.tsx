import { useAppSelector } from '@/state/hooks';
import { selectConnectingBanks } from '../accountSelectors';
import { SelectAccountRow } from './SelectAccountRow';
import { linkBankTestIds } from './selectorCopy';

/** Banks that were linked just now. Their accounts take the place of these rows. */
export const ConnectingBankRows = () =>
  useAppSelector(selectConnectingBanks).map(({ id, name }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a bank can be linked twice
    <SelectAccountRow key={`${id} ${index}`} testID={linkBankTestIds.accountRow(id)} name={name} isLoading />
  ));
