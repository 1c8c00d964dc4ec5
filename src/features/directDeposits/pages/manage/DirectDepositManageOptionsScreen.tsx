/*
 * Offers two links, one to the statements and one to the edit screen, under a heading. Each tap is
 * logged and then navigates, both through one small handler factory. Back and close come from
 * usePageExits, which shares the same logger, so those exits are logged against this route as
 * well.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { usePageExits } from '@/features/directDeposits/state/usePageExits';
import { ProfileLink } from '@/features/profile/user/profile/ProfileLink';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { LineIconName } from '@/ui/icons/LineIconName';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { PageHeading } from '../PageHeading';

const copy = directDepositScreensCopy.DirectDepositManageOptionsScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositManageOptionsScreen);

export default function DirectDepositManageOptionsScreen({ navigation }: ScreenProps) {
  const exits = usePageExits(logTap);
  // Returns a handler rather than acting at once, which is why it is called during render:
  // opening('edit_direct_deposit_link', route) gives the function that later logs that name and
  // goes to that route. Passing an extra arrow around it would create the handler without running
  // it.
  const opening = (component: string, route: RouteName) => () => {
    logTap(component);
    navigation.navigate(route);
  };
  return (
    <ScreenTemplate {...exits}>
      <View style={styles.heading}>
        <PageHeading title={copy.HEADER} text={copy.SUBHEADER} />
      </View>
      <View style={styles.links}>
        <ProfileLink
          label={copy.ACTIONS.VIEW_STATEMENTS}
          iconName={LineIconName.FINANCE_RECEIPT}
          onPress={opening('view_direct_deposit_statements_link', Routes.DirectDepositStatementsScreen)}
        />
        <Divider />
        <ProfileLink
          label={copy.ACTIONS.EDIT_DIRECT_DEPOSIT}
          iconName={LineIconName.EDIT_PEN}
          onPress={opening('edit_direct_deposit_link', Routes.DirectDepositEditScreen)}
        />
      </View>
    </ScreenTemplate>
  );
}

/**
 * Only the heading gets side padding; the links are left to span the full width given by the
 * template.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: Spacing.S },
  links: { marginTop: Spacing.S },
});
