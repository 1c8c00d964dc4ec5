/*
 * Offers a checkbox for repaying in installments, with a link to a drawer that explains it. A
 * feature flag is checked first, and without it nothing is rendered or logged. The checked value
 * lives in the parent, so a toggle logs the change and then asks the parent to store it.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { FeatureFlag } from '@/config/features';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { CheckBox } from '@/ui/choices/CheckBox';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { Question } from '../options/Question';
import { requestCopy } from '../requestCopy';

/**
 * This one route name serves both as the key to the screen's copy and as the route in the
 * analytics events, so the checkbox reports under the screen that contains it.
 */
const route = Routes.SalaryAdvancePaymentOptionsScreen;
const copy = requestCopy[route];
const component = 'partialRepayCheckbox';

type Props = {
  isOptedInToPartialRepay: boolean;
  setIsOptedInToPartialRepay: (isOptedIn: boolean) => void;
};

/** Whoever can't repay all at once may do so in parts, where that is on offer. */
export function PartialRepayOptIn(props: Props) {
  // The flag is read in an outer component because hooks can't be called conditionally: the
  // rendered event belongs to the inner one, which is mounted only when the offer is on.
  const isOffered = useIsInFeatureFlag(FeatureFlag.PAYMENTS_SA_PARTIAL_REPAY_OPT_IN);
  return isOffered ? <Offer {...props} /> : null;
}

function Offer({ isOptedInToPartialRepay, setIsOptedInToPartialRepay }: Props) {
  const navigation = useStackNavigation();
  useLogRendered({ route, component });
  // The logged action names the state after the press. If the box is checked now, the event is
  // DESELECTED and the parent receives false.
  const toggle = () => {
    const { SELECTED, DESELECTED } = AnalyticsEventAction;
    logEvent({ route, component, action: isOptedInToPartialRepay ? DESELECTED : SELECTED });
    setIsOptedInToPartialRepay(!isOptedInToPartialRepay);
  };
  // The link logs under a component name of its own, which keeps its taps apart from those on the
  // checkbox around it.
  const explain = () => {
    logEvent({ route, component: 'partialRepayCheckboxCTA', action: AnalyticsEventAction.TAPPED });
    navigation.navigate(Routes.PartialRepayExplanationDrawer);
  };
  return (
    <View testID="partial_repay_opt_in">
      <Question text={copy.QUESTION_4} subtitle={copy.QUESTION_4_SUBTITLE} />
      <CheckBox testID="partial_repay_checkbox" isChecked={isOptedInToPartialRepay} onPress={toggle}>
        <Text lineHeight={20} style={styles.label}>
          {copy.PARTIAL_REPAY}
          <Text accessibilityRole="link" color={rebrandColors.blue} onPress={explain}>
            {copy.PARTIAL_REPAY_CTA}
          </Text>
        </Text>
      </CheckBox>
    </View>
  );
}

const styles = StyleSheet.create({ label: { flex: 1, marginLeft: Spacing.XS } });
