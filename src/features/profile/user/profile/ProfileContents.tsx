/*
 * Builds the body of the profile page: a card that tells who is signed in and on which plan,
 * followed by blocks for settings, links and the rest. What this code shows comes from the store
 * through selectors, and it dispatches nothing itself. Whether the upgrade banner appears hangs on
 * a feature flag, while the plan's name and end date come from the subscription slice, so a change
 * to one does not move the other. The blocks sit in a fragment without a wrapper, which leaves the
 * gaps between them to the container around it.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/config/features';
import { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import {
  selectActiveSubscriptionData,
  selectSubscriptionData,
} from '@/features/plus/subscription/subscriptionSlice';
import { getAppName, getBuildNumber, getVersionNumber } from '@/state/deviceInformation';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Card } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_DAY_FORMAT_ABBREVIATED } from '@/utils/dates';
import { selectUserFirstName, selectUserIntercomId } from '../userSlice';
import { Links } from './Links';
import { ManageSettings } from './ManageSettings';
import { OtherStuff } from './OtherStuff';
import { profileCopy } from './profileCopy';
import { UpgradeBanner } from './UpgradeBanner';

export function ProfileContents() {
  const isSubscribed = useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  return (
    <>
      <View style={styles.bar} />
      <IdentityCard />
      {!isSubscribed && <UpgradeBanner />}
      <ManageSettings />
      <Links />
      <OtherStuff />
    </>
  );
}

function IdentityCard() {
  const firstName = useAppSelector(selectUserFirstName);
  const supportId = useAppSelector(selectUserIntercomId);
  // Both selectors may give nothing; the empty object then leaves these values undefined, and the
  // card falls back to the free plan without an end date.
  const { userFriendlyName, terminated } = useAppSelector(selectSubscriptionData) ?? {};
  const { state, endAt } = useAppSelector(selectActiveSubscriptionData) ?? {};
  // The last plan is remembered when it is over, too.
  const plan = terminated ? undefined : userFriendlyName;
  // Needs a plan, an end date and a pending cancellation together. A plan that is cancelled but
  // still running shows its name with the date beside it; once it is terminated, `plan` is
  // undefined and the date goes too.
  const isLeaving = plan && endAt && state === SubscriptionState.ACTIVE_PENDING_CANCELLATION;
  return (
    <Card style={styles.identity}>
      {Boolean(firstName) && (
        <CardHeader headerContainsSensitiveInformation header={firstName} wrapperStyles={styles.name} />
      )}
      <View style={styles.plan}>
        <PlanIcon plan={plan} />
        <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
          {plan || profileCopy.FREE}
        </Text>
        {isLeaving && (
          <Text color={colorRoles.content.tertiary}>
            {profileCopy.templates.UNTIL(formatDate(endAt, MONTH_DAY_FORMAT_ABBREVIATED))}
          </Text>
        )}
      </View>
      <Text color={colorRoles.content.stateDisabled}>{profileCopy.templates.USER_ID(supportId)}</Text>
      <Version />
    </Card>
  );
}

/**
 * Tells plans apart by their displayed names, so the subscription's name has to equal the text in
 * `profileCopy` exactly. No plan, or a name that is not known here, ends up with the heart.
 */
function PlanIcon({ plan }: { plan?: string }) {
  if (plan === profileCopy.PLUS) return <SVGComponent name={SVGName.STAR_LINE_ICON} width={24} height={24} />;
  const name = plan === profileCopy.BUILDER ? LineIconName.CARD : LineIconName.HEART;
  return <LineIcon name={name} margin={LineIconMargin.NONE} />;
}

const Version = () => (
  <Text color={colorRoles.content.stateDisabled}>
    {profileCopy.templates.VERSION_DETAILS(getAppName(), getVersionNumber(), getBuildNumber())}
  </Text>
);

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: 37,
    height: 2,
    borderRadius: 1,
    backgroundColor: colorRoles.border.transparent,
  },
  identity: { padding: Spacing.S, gap: Spacing.XXS },
  name: { paddingHorizontal: 0, paddingVertical: 0 },
  plan: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, marginVertical: Spacing.XXS },
});
