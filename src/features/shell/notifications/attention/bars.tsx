import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import { getRepaymentStatus } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { getActiveSubscriptionState } from '@/features/plus/subscription/subscriptionActions';
import { subscriptionSnackbarCopy } from '@/features/plus/subscription/subscriptionSnackbarCopy';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { externalURL } from '@/notices/externalLinks';
import { AccessoryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { useRepairPage } from './useRepairPage';

/** `onCover` hears how much of the tabs it covers: their headers keep clear of it. */
export function AdvanceRepaymentRetryBar({ onCover }: { onCover: (height: number) => void }) {
  const { top } = useSafeArea();
  const height = Math.max(top, 10) + 40;
  useEffect(() => {
    onCover(height);
    return () => onCover(0);
  }, [height, onCover]);
  const repay = useRepairPage({
    page: externalURL.LOAN,
    from: WebReferral.ADVANCE_REPAYMENT_BAR,
    refresh: getRepaymentStatus.request,
  });
  const onPress = () => {
    logEventDeprecated(AnalyticEvents.ADVANCE_REPAY_BAR_CLICKED);
    repay();
  };
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={[styles.redBar, { height }]}>
      <Text centered weight={TextWeight.BOLD} color={colors.white}>
        Repayment failed,{' '}
        <Text weight={TextWeight.BOLD} style={styles.underlined}>
          try again
        </Text>
      </Text>
    </Touchable>
  );
}

export function SubscriptionPaymentRetryBar() {
  const [isShown, setIsShown] = useState(true);
  const pay = useRepairPage({
    page: externalURL.PAYMENT_METHODS,
    from: WebReferral.SUBSCRIPTION_LAPSED_BAR,
    refresh: getActiveSubscriptionState.request,
  });
  if (!isShown) return null;
  return (
    <Banner text={subscriptionSnackbarCopy.SUB_PAYMENT_FALED}>
      <TextButton label={subscriptionSnackbarCopy.IGNORE} onPress={() => setIsShown(false)} />
      <TextButton
        label={subscriptionSnackbarCopy.FIX_IT}
        onPress={() => {
          setIsShown(false);
          logEventDeprecated(AnalyticEvents.LAPSED_PAYMENT_BAR_CLICKED);
          pay();
        }}
      />
    </Banner>
  );
}

export function ReconnectBar() {
  useOnOpen(() => logEvent({ component: 'ReconnectBar', renderEvent: RenderEvents.RENDERED }));
  const onPress = () => {
    logEvent({ component: 'ReconnectBar_reconnect_now', action: AnalyticsEventAction.TAPPED });
    navigatorNavigate(Routes.AccountsScreen);
  };
  return (
    <Banner
      text="Your bank account lost connection to Fenu. Tap to reconnect 👋"
      icon={
        <View style={styles.disc}>
          <SVGComponent name={SVGName.EXCLAMATION} width={18} height={18} />
        </View>
      }
    >
      <AccessoryButton label="Reconnect now" onPress={onPress} style={styles.redButton} />
    </Banner>
  );
}

const bell = (
  <SVGComponent name={SVGName.BELL_BACKGROUND} width={32} height={32} fillColor={rebrandColors.redTint2} />
);

/** A card at the top edge, which moves the tabs down. */
function Banner({ text, icon = bell, children }: { text: string; icon?: ReactNode; children: ReactNode }) {
  const { top } = useSafeArea();
  return (
    <View style={[styles.banner, { paddingTop: top + 10 }]}>
      <View style={styles.row}>
        {icon}
        <Text lineHeight={20} style={styles.text}>
          {text}
        </Text>
      </View>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const TextButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.textButton}>
    <Text weight={TextWeight.MEDIUM} color={rebrandColors.red}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  // Over the tabs, which stay where they are.
  redBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 20,
    justifyContent: 'flex-end',
    paddingBottom: 10,
    backgroundColor: colors.red,
  },
  underlined: { textDecorationLine: 'underline', color: colors.white },
  banner: {
    zIndex: 1,
    paddingHorizontal: Spacing.S,
    paddingBottom: Spacing.XXS,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: rebrandColors.redTint3,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  text: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacing.S },
  textButton: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Spacing.XXS },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.redTint1,
  },
  redButton: { marginTop: Spacing.XXS, backgroundColor: rebrandColors.red },
});
