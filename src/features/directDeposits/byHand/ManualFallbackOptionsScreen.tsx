/*
 * Shows two ways to arrange a direct deposit by hand, a generated form or details to copy, with a
 * divider between them. A tap on either is logged and then leads to that option's own page. A
 * button in the footer, shown only when the route's params ask for it, starts the setup through
 * the store instead, and its spinner follows the store's loading flag.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { PageHeading } from '@/features/directDeposits/pages/PageHeading';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectIsDirectDepositSetupLoading } from '@/features/directDeposits/state/directDepositSelectors';
import { setupDirectDeposit } from '@/features/directDeposits/state/directDepositsActions';
import { unbroken } from '@/features/plus/upsells/unbroken';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ListItemSelectableOption } from '@/ui/lists/ListItemSelectableOption';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { useManualFallbackClose } from './useManualFallbackClose';

/**
 * Declaration merging adds this route's params to the shared interface, next to the screen that
 * reads them.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** Whoever comes from the payroll kit isn't sent back there. */
    DirectDepositManualFallbackOptionsScreen: { hasAccessToAtomic?: boolean };
  }
}

export const TEST_IDS = {
  closeButton: 'direct-deposits-manual-fallback-options-screen-close-button',
  generateFormOption: 'direct-deposits-manual-fallback-options-screen-generate-form-option',
  copyPasteOption: 'direct-deposits-manual-fallback-options-screen-copy-paste-option',
  atomicButton: 'direct-deposits-manual-fallback-options-screen-atomic-button',
} as const;

/**
 * One constant serves the copy, the tap log, the close handler and the copy page's onBackRoute, so
 * all four name the same route.
 */
const route = Routes.DirectDepositManualFallbackOptionsScreen;
const copy = directDepositScreensCopy[route];
const { GENERATE_FORM, COPY_DETAILS } = copy.USER_OPTIONS;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The ways to tell an employer oneself where the pay is to go. */
export default function ManualFallbackOptionsScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositManualFallbackOptionsScreen'>) {
  const dispatch = useAppDispatch();
  const close = useManualFallbackClose(route);
  const isSettingUp = useAppSelector(selectIsDirectDepositSetupLoading);
  // Calling this while rendering only builds the handler; logging and navigation wait for the
  // press. For the form option, a press logs 'generate_form_option' and then navigates without
  // params.
  const opening = (component: string, next: RouteName, nextParams?: object) => () => {
    logTap(component);
    navigation.navigate(next, nextParams);
  };
  // Unlike the two options, this doesn't navigate: it only dispatches the request, and what
  // follows is up to whatever handles that action.
  const openPayroll = () => {
    logTap('open_atomic_btn');
    dispatch(setupDirectDeposit.request());
  };
  // The footer needs the flag to be exactly true. With no params, or without the flag, the
  // condition gives false, which React renders as nothing.
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={close}
      closeButtonTestID={TEST_IDS.closeButton}
      contentContainerStyle={styles.content}
      FixedFooter={
        params?.hasAccessToAtomic === true && (
          <SecondaryButton
            testID={TEST_IDS.atomicButton}
            label={copy.CTA}
            isLoading={isSettingUp}
            onPress={openPayroll}
          />
        )
      }
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUBHEADER} />
      <ListItemSelectableOption
        testID={TEST_IDS.generateFormOption}
        title={GENERATE_FORM.HEADER}
        description={unbroken(GENERATE_FORM.SUBHEADER)}
        highlightLabel={GENERATE_FORM.LABEL}
        onPress={opening('generate_form_option', Routes.DirectDepositAuthorizationFormManualFallbackScreen)}
      />
      <View style={styles.or}>
        <Divider style={styles.rule} />
        <Text weight={TextWeight.BOLD} color={colorRoles.content.tertiary}>
          {copy.ALTERNATIVE}
        </Text>
        <Divider style={styles.rule} />
      </View>
      <ListItemSelectableOption
        testID={TEST_IDS.copyPasteOption}
        title={COPY_DETAILS.HEADER}
        description={unbroken(COPY_DETAILS.SUBHEADER)}
        onPress={opening('copy_details_option', Routes.DirectDepositCopyPasteManualFallbackScreen, {
          onBackRoute: route,
        })}
      />
    </ScreenTemplate>
  );
}

/**
 * Each rule takes 45% of the row, which leaves about a tenth for the word between them: in a row
 * 300 wide, 135 for each rule and 30 for the word.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.M, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  or: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  rule: { width: '45%' },
});
