/*
 * Asks which paper the user has at hand, for either the ID or the address. The type in the route
 * params selects the heading, the text and the list of choices. Whichever is chosen, the tips
 * screen is pushed with the type alone, so the choice itself lives on only in the analytics event.
 * For the address, the text is built from the user's address in the store.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { PageHeading } from '@/features/directDeposits/pages/PageHeading';
import { formatAddressToSingleLine } from '@/features/directDeposits/state/depositAddress';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectDirectDepositsUserDetails } from '@/features/directDeposits/state/directDepositSelectors';
import { usePageExits } from '@/features/directDeposits/state/usePageExits';
import { DirectDepositKYCRegistrationFlowStageInputs } from '@/features/profile/stages/registrationFlowIds';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppSelector } from '@/state/hooks';
import { InfoCard } from '@/ui/cards/InfoCard';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Taken out as constants because they serve three times: as types of the params, as keys of the
 * copy and as keys of the choices.
 */
const { DIRECT_DEPOSITS_ID, DIRECT_DEPOSITS_ADDRESS } = DirectDepositKYCRegistrationFlowStageInputs;

/**
 * Narrower than the tips screen's param: only these two types have papers to choose from.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    DirectDepositKYCSelectDocumentScreen: {
      type: typeof DIRECT_DEPOSITS_ID | typeof DIRECT_DEPOSITS_ADDRESS;
    };
  }
}

const route = Routes.DirectDepositKYCSelectDocumentScreen;
const copy = directDepositScreensCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

const { DRIVERS_LICENSE, STATE_ID } = copy[DIRECT_DEPOSITS_ID].ITEMS;
const { UTILITY_BILL, PAYSTUB, BANK_STATEMENT } = copy[DIRECT_DEPOSITS_ADDRESS].ITEMS;
/**
 * Keyed by the same values as the copy, so that one `type` finds both. The labels also serve as
 * React keys and as the logged value, and must differ within a list.
 */
const documents = {
  [DIRECT_DEPOSITS_ID]: [
    { label: DRIVERS_LICENSE, picture: ImageName.DRIVERS_LICENSE },
    { label: STATE_ID, picture: ImageName.SCROLL },
  ],
  [DIRECT_DEPOSITS_ADDRESS]: [
    { label: UTILITY_BILL, picture: ImageName.FLAME },
    { label: PAYSTUB, picture: ImageName.DOLLAR_BILL },
    { label: BANK_STATEMENT, picture: ImageName.BANK },
  ],
};

/** What is at hand? Whichever it is, the next steps are the same. */
export default function SelectDocumentScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositKYCSelectDocumentScreen'>) {
  // Gets this screen's logger and returns props that are spread onto the template, so the handlers
  // for leaving are not written out here.
  const exits = usePageExits(logTap);
  // Undefined as long as the store has no user details; the page is shown all the same.
  const address = useAppSelector(selectDirectDepositsUserDetails)?.address;
  const type = params?.type;
  const choices = type && documents[type];
  // Has to run before the return below, like the other hooks. A missing type and a type without a
  // list both give undefined choices.
  useLeaveUnless(choices);
  if (!choices) return null;

  // The two subheaders differ in kind: the address one is a function, the ID one is used as it is.
  // A missing address is passed on as undefined and not formatted, so the function must cope with
  // that.
  const text =
    type === DIRECT_DEPOSITS_ADDRESS
      ? copy[type].SUBHEADER(address && formatAddressToSingleLine(address))
      : copy[type].SUBHEADER;
  // The focus check stops a second tap, on the same card or another, from pushing the tips screen
  // again while the first push is under way.
  const choose = (label: string) => {
    if (!navigation.isFocused()) return;
    logTap('document_list_item', { type: label });
    navigation.push(Routes.DirectDepositKYCPictureTipsScreen, { type });
  };
  // The heading is wrapped as sensitive because its text can contain the user's address. The
  // wrapper is there for the ID too, where the text holds none.
  return (
    <ScreenTemplate
      {...exits}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FlexFooter={
        <Text centered size={TextSize.FOOTNOTE} lineHeight={16} color={rebrandColors.grey}>
          {copy.FYI_COPY}
        </Text>
      }
    >
      <sessionRecorder.SensitiveView>
        <PageHeading uppercase title={copy[type].HEADER} text={text} />
      </sessionRecorder.SensitiveView>
      <View style={styles.choices}>
        <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
          {copy.CHOOSE_DOCUMENT}
        </Header>
        {choices.map(({ label, picture }) => (
          <InfoCard
            key={label}
            backgroundColor={rebrandColors.trustyBlue}
            hasBoxShadow={false}
            Icon={<Image name={picture} width={36} height={36} />}
            onPress={() => choose(label)}
          >
            <Text size={TextSize.BODY}>{label}</Text>
          </InfoCard>
        ))}
      </View>
    </ScreenTemplate>
  );
}

/**
 * The side padding comes from the content alone, hence the footer's zero.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S },
  footer: { paddingHorizontal: 0 },
  choices: { gap: Spacing.XS, marginTop: Spacing.S },
});
