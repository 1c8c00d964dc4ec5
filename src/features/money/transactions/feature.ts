/*
 * Describes the transactions feature to the app: its state slice, API, screens and drawers, a
 * message type and a section. The slice is imported directly and loads with this module; the rest
 * sits behind functions that call import() when they are invoked.
 */
import type { Feature } from '@/navigation/feature';
import { transactionsSlice } from './transactionsSlice';

export const transactions: Feature = {
  slices: { transactions: transactionsSlice },
  api: { transactions: () => import('./transactionsApi').then(({ transactionsApi }) => transactionsApi) },
  screens: {
    // The keys are route names and must match those that the screen files add to RouteParams; the
    // components are the default exports.
    TransactionsScreen: () => import('./screens/TransactionsScreen'),
    TransactionScreen: () => import('./screens/TransactionScreen'),
    TransactionHistoryScreen: () => import('./screens/TransactionHistoryScreen'),
    TransactionsModal: () => import('./screens/TransactionsModal'),
    AccountScreen: () => import('./screens/AccountScreen'),
    CategoryScreen: () => import('./screens/CategoryScreen'),
    MerchantScreen: () => import('./screens/MerchantScreen'),
    CategoryDrawer: () => import('./drawers/CategoryDrawer'),
    CreateCategoryDrawer: () => import('./drawers/CreateCategoryDrawer'),
    GroupCategoryDrawer: () => import('./drawers/GroupCategoryDrawer'),
    MerchantsScreen: () => import('./screens/MerchantsScreen'),
  },
  messages: { transaction_list: () => import('./components/TransactionList') },
  sections: { TransactionsWindow: () => import('./components/TransactionsWindow') },
};
