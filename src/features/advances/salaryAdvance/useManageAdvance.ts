/*
 * Gives back a function that opens the place where an advance is managed and repaid. A feature
 * flag chooses between a native page, which gets its params from the advance in the store, and a
 * web view. Only the web way needs a refresh on closing, as the store takes no part in what
 * happens there.
 */
import { FeatureFlag } from '@/config/features';
import { extractSalaryAdvanceRepaymentParams } from '@/features/advances/payments/advanceRepaymentParams';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getSalaryAdvanceData } from './salaryAdvanceActions';
import { selectIsDirectDepositRepaymentMethod, selectSalaryAdvanceData } from './salaryAdvanceSelectors';
import { tabCopy } from './tabCopy';

/** Leads to where the advance is repaid: a page of the app, or of the web app. */
export function useManageAdvance(webQuery?: Parameters<typeof externalLinks>[2]) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const advance = useAppSelector(selectSalaryAdvanceData);
  // Lies outside the advance record, so it is merged in below before the route's params are worked
  // out.
  const isDirectDepositRepaymentMethod = useAppSelector(selectIsDirectDepositRepaymentMethod);
  const isNative = useIsInFeatureFlag(FeatureFlag.NATIVE_ADVANCE_REPAYMENTS);

  return () => {
    if (isNative) {
      navigation.navigate(
        Routes.PaymentMethodsAdvanceRepaymentScreen,
        extractSalaryAdvanceRepaymentParams({ ...advance, isDirectDepositRepaymentMethod }),
      );
      // Without this return the web view would open on top of the native page.
      return;
    }
    // The optional query reaches only this link; the native page ignores it.
    dispatch(
      openWebviewURL({
        url: externalLinks(externalURL.LOAN, false, webQuery),
        title: tabCopy.MANAGE,
        // What was done there shows on the card.
        onClose: () => dispatch(getSalaryAdvanceData.request()),
      }),
    );
  };
}
