import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';

let selectSymbol: (state: RootState) => string = () => '';

/** The user belongs to a feature, which texts can't reach: the app says how to find the currency's symbol. */
export const bindUserCurrency = (selector: (state: RootState) => string) => {
  selectSymbol = selector;
};

/** The symbol of the user's currency; none for a visitor. */
export const useUserCurrencySymbol = () => useAppSelector(state => selectSymbol(state));
