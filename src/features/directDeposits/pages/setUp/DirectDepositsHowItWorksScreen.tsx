/*
 * Explains direct deposits in steps, between the page of perks and the review of the user's
 * details. The steps are drawn by `DirectDepositsEducationHowItWorks`; this page adds the heading,
 * the close button and the button that leads on. It only reads the setup's loading flag from the
 * store and never changes it.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectIsDirectDepositSetupLoading } from '@/features/directDeposits/state/directDepositSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { PageHeading } from '../PageHeading';
import { DirectDepositsEducationHowItWorks } from './DirectDepositsEducationHowItWorks';

const copy = directDepositScreensCopy.DirectDepositHowItWorksScreen;
/**
 * Bound to this route once, so both handlers pass just the name of the button.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositHowItWorksScreen);

export default function DirectDepositsHowItWorksScreen({ navigation }: ScreenProps) {
  const leave = useFinishDrawer();
  // The flag is shared with the review page and the loading modal, so the button shows a spinner
  // here too while a setup is running.
  const isLoading = useAppSelector(selectIsDirectDepositSetupLoading);
  // The button has its own accessibility label because the visible one ends in an emoji, which a
  // screen reader would otherwise read out.
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={() => leave(() => logTap('close_btn'))}
      scrollViewProps={{ showsVerticalScrollIndicator: false }}
      contentContainerStyle={styles.content}
      fixedFooterShadow={isSmallDevice}
      FixedFooter={
        <Button
          label={copy.CTA}
          accessibilityLabel={copy.ACCESSIBLE_CTA}
          isLoading={isLoading}
          onPress={() => {
            // The tap is logged before moving on. Nothing is requested at this point; the details
            // are fetched when the next page opens.
            logTap('primary_btn');
            navigation.navigate(Routes.DirectDepositReviewYourDetailsScreen);
          }}
        />
      }
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUBHEADER} />
      <DirectDepositsEducationHowItWorks />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacing.M, paddingBottom: Spacing.L } });
