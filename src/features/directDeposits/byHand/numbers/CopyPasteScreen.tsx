/*
 * Shows the routing and account numbers in two boxes to copy from and leads on to the drawer that
 * asks whether they were shared. `useAccountNumbers` supplies the numbers together with one
 * loading and error state, which both boxes receive. Completing the set-up is left to the drawer,
 * so opening this screen or copying a number doesn't change the deposit.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { PageHeading } from '@/features/directDeposits/pages/PageHeading';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useSnackbarsOfPage } from '@/notices/useSnackbarsOfPage';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { DepositTip } from '../DepositTip';
import { useManualFallbackClose } from '../useManualFallbackClose';
import { CopyPasteBox } from './CopyPasteBox';
import { useAccountNumbers } from './useAccountNumbers';

/**
 * Merges this screen's parameters into the app-wide route types, which is how `ScreenProps` below
 * knows `onBackRoute`.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** Without a route to go back to there is no arrow. */
    DirectDepositCopyPasteManualFallbackScreen: { onBackRoute?: RouteName };
  }
}

const name = 'direct-deposits-copy-paste-manual-fallback-screen';
export const TEST_IDS = {
  closeButton: `${name}-close-button`,
  primaryCTA: `${name}-primary-cta`,
  copyCTA: `${name}-copy-cta`,
} as const;

const route = Routes.DirectDepositCopyPasteManualFallbackScreen;
const copy = directDepositScreensCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The numbers that the employer needs, to be pasted wherever they are asked for. */
export default function CopyPasteScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositCopyPasteManualFallbackScreen'>) {
  // The parameters may be missing altogether, as when the screen is opened directly; it then has
  // no back arrow.
  const onBackRoute = params?.onBackRoute;
  const close = useManualFallbackClose(route);
  // What remains after the two numbers is spread into the boxes, so it has to go on supplying
  // `isLoading` and `hasError`.
  const { routingNumber, accountNumber, ...state } = useAccountNumbers(copy.ERROR_MESSAGE);
  useSnackbarsOfPage();

  // The assertion holds because the arrow is shown only when `onBackRoute` is set. Going back
  // names the route instead of popping the last screen.
  const goBack = () => {
    logTap('back_btn');
    navigation.navigate(onBackRoute!);
  };
  const confirm = () => {
    logTap('confirm_btn');
    navigation.navigate(Routes.DirectDepositCopyPasteManualFallbackConfirmationDrawer);
  };
  // Both boxes share one test id and are told apart by order, routing number first. `component` is
  // the name under which the copy is logged.
  const box = (label: string, value: string | null | undefined, component: string) => (
    <CopyPasteBox
      {...state}
      name={label}
      value={value}
      ctaLabel={copy.COPY}
      notificationText={copy.COPY_TO_CLIPBOARD_NOTIFICATION(label)}
      onCopy={() => logTap(component)}
      testID={TEST_IDS.copyCTA}
    />
  );
  // The main button isn't tied to the loading state, so the user can go on even while the numbers
  // are being fetched.
  return (
    <ScreenTemplate
      hasBackButton={Boolean(onBackRoute)}
      hasCloseButton
      onBack={goBack}
      onClose={close}
      closeButtonTestID={TEST_IDS.closeButton}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Snackbars>
          <Button testID={TEST_IDS.primaryCTA} label={copy.CTA} onPress={confirm} />
        </Snackbars>
      }
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUBHEADER} />
      {box(copy.ROUTING_NUMBER, routingNumber, 'routing_number_copy')}
      {box(copy.ACCOUNT_NUMBER, accountNumber, 'account_number_copy')}
      <DepositTip text={copy.CASH_ADVANCE_INCENTIVE} />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
});
