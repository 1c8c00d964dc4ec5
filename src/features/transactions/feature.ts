/*
 * Declares what the transactions feature adds to the app: its slice, its API, its screens and a
 * section. The slice is imported directly, while the rest sits behind dynamic imports.
 */
import type { Feature } from '@/navigation/feature';
import { transactionsSlice } from './transactionsSlice';

export const transactions: Feature = {
  slices: { transactions: transactionsSlice },
  api: { transactions: () => import('./transactionsApi').then(({ transactionsApi }) => transactionsApi) },
  screens: {
    TransactionsScreen: () => import('./screens/TransactionsScreen'),
    TransactionScreen: () => import('./screens/TransactionDrilldownScreen'),
    TransactionHistoryScreen: () => import('./screens/TransactionHistoryScreen'),
    // The key is the route name and need not match the module, as here.
    TransactionsModal: () => import('./screens/TransactionsInfiniteScrollScreen'),
    AccountScreen: () => import('./screens/AccountDrilldownScreen'),
    CategoryScreen: () => import('./screens/CategoryDrilldownScreen'),
    MerchantScreen: () => import('./screens/MerchantDrilldownScreen'),
    CategoryDrawer: () => import('./drawers/CategoryDrawer'),
    CreateCategoryDrawer: () => import('./drawers/CreateCategoryDrawer'),
    GroupCategoryDrawer: () => import('./drawers/GroupCategoryDrawer'),
    // One letter apart from MerchantScreen, which is another route with its own module and header.
    MerchantsScreen: () => import('./screens/MerchantsDrilldownScreen'),
  },
  sections: { TransactionsWindow: () => import('./components/TransactionsWindow') },
};
