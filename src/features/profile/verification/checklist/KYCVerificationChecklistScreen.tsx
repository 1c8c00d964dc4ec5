/*
 * The page lists the checks that one stage of the card's registration flow still asks for, and
 * leads to the screen of each. The stage comes from the route or, failing that, from the store,
 * and its record is looked up in the fetched flow. The record's inputs become rows through
 * `buildChecklistItemsFromStageInputs`. The flow is fetched again on focus, so a check finished on
 * another page shows here on return.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FlowIntent, FlowType } from '@/config/enumerations';
import { useCBCRegistrationFlowId } from '@/features/card/state/cardHooks';
import { KYCScreenTemplate } from '@/features/profile/kyc/KYCScreenTemplate';
import { RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow, selectRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { type ScreenProps, useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { sideways } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { Fetched } from '@/ui/notices/Fetched';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { setActiveStage, setVerificationIntent, verificationFlowTrackingEvent } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { VerificationEvent } from '../verificationEvents';
import { selectActiveRegistrationStage, selectSSNVerificationStatus } from '../verificationSlice';
import { VerificationStatus } from '../verificationStatus';
import { buildChecklistItemsFromStageInputs, type VerificationChecklistItem } from './checklistItems';

declare module '@/navigation/routes' {
  interface RouteParams {
    KYCVerificationChecklistScreen: { flow?: FlowIntent; stage?: string };
  }
}

const copy = verificationCopy.KYCVerificationChecklistScreen;
const { KYC_CHECK, KYC_SOFT_CHECK } = RegistrationFlowStageName;

/** What is still to be proved before the card can be had. */
export default function KYCVerificationChecklistScreen({
  navigation,
  route,
}: ScreenProps<'KYCVerificationChecklistScreen'>) {
  // The page can be opened without params, so both values may be undefined.
  const { flow, stage } = route.params ?? {};
  const dispatch = useAppDispatch();
  const activeStage = useAppSelector(selectActiveRegistrationStage);
  // The failure footer follows the stored SSN status and not the rows, whose statuses come from
  // the fetched flow.
  const hasFailed = useAppSelector(selectSSNVerificationStatus) === VerificationStatus.FAILED;
  // Kept in state, the id of the first render stays for the life of the page, so the selector, the
  // fetch and the refetch on focus speak of the same flow. The hook itself still runs on every
  // render, as hooks must.
  const [registrationFlowId] = useState(useCBCRegistrationFlowId());
  const registrationFlow = useAppSelector(state => selectRegistrationFlow(state, registrationFlowId));
  // A link names no stage: what counts is the one that the user's way to the card has.
  const wanted = stage ?? activeStage;
  // With no stage known, either name will do, and `find` takes the first match in the flow's own
  // order: stages listed as KYC_SOFT_CHECK, KYC_CHECK give the soft check, although KYC_CHECK
  // stands first here.
  const names: string[] = wanted ? [wanted] : [KYC_CHECK, KYC_SOFT_CHECK];
  const record = registrationFlow?.stages.find(({ name }) => names.includes(name));
  const requests = [getRegistrationFlow.request({ registrationFlowId })];
  const { state } = useFetch(requests);
  // The condition turns false only when the flow has been fetched and holds no matching stage, so
  // there is nothing to list. While the fetch runs or has failed, the page stays and shows the
  // state of the request instead.
  useLeaveUnless(record || state !== 'fetched');

  useOnChange(() => {
    const event = VerificationEvent.CHECKLIST_PAGE_LOAD;
    // A missing flow is tracked as a failed load, but the page still works. The intent is
    // dispatched in both cases, as undefined when the route gave none.
    if (!flow) dispatch(verificationFlowTrackingEvent({ event, type: FlowType.FAIL }));
    dispatch(setVerificationIntent(flow));
  }, [flow]);
  useEffect(() => {
    // Only a stage named by the route is written. Without one, `wanted` rests on the stage already
    // in the store, which must therefore be left as it is.
    if (stage) dispatch(setActiveStage({ stage }));
  }, [stage, dispatch]);
  useOnFocus(() => {
    dispatch(getRegistrationFlow.request({ registrationFlowId }));
  });

  // Without a record the inputs are undefined, which gives no rows, and `Fetched` stands in their
  // place; the title and the safety message remain.
  return (
    <KYCScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      onBack={() => {
        // A press that arrives when the page has already lost focus is dropped, so a quick double
        // tap neither tracks twice nor goes back two pages.
        if (!navigation.isFocused()) return;
        const event = VerificationEvent.CHECKLIST_PAGE_HEADER_ACTION;
        dispatch(verificationFlowTrackingEvent({ event, type: FlowType.EVENT, data: { action: 'back' } }));
        navigation.goBack();
      }}
      FixedFooter={hasFailed && <ErrorBlock hideRightChevron msg={copy.ERROR} />}
    >
      <View style={styles.list}>
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.HEADLINE}>
          {copy.CHECKLIST_TITLE}
        </Header>
        {!record && <Fetched requests={requests} />}
        {buildChecklistItemsFromStageInputs(record?.inputs).map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: unknown inputs give equal rows
          <Row key={index} item={item} />
        ))}
        <Text centered size={TextSize.FOOTNOTE} lineHeight={14} style={styles.safety}>
          {copy.SAFETY_MESSAGE}
        </Text>
      </View>
    </KYCScreenTemplate>
  );
}

/**
 * A verified row is disabled, green and ticked; with any other status, a failed one included, it
 * can be pressed and leads to its check. The item's own params are spread after `sideways`, so
 * they win if both hold the same key.
 */
function Row({ item }: { item: VerificationChecklistItem }) {
  const { navigate } = useStackNavigation();
  const { status, image, size, text, route, routeParams } = item;
  const isVerified = status === VerificationStatus.VERIFIED;
  const { greenTint2, greenTint3, blueTint3, trustyBlue } = rebrandColors;
  return (
    <Touchable
      accessibilityRole="button"
      disabled={isVerified}
      style={[styles.row, { backgroundColor: isVerified ? greenTint3 : trustyBlue }]}
      onPress={() => navigate(route, { ...sideways, ...routeParams })}
    >
      <View style={[styles.picture, { backgroundColor: isVerified ? greenTint2 : blueTint3 }]}>
        <Image name={image} {...size} />
      </View>
      <Text size={TextSize.BODY} style={styles.label}>
        {text}
      </Text>
      {isVerified ? (
        <SVGComponent name={SVGName.TICK_LONG} width={20} height={13} />
      ) : (
        <SVGComponent name={SVGName.CHEVRON} width={10} height={16} strokeWidth={1} />
      )}
    </Touchable>
  );
}

/**
 * `overflow: 'hidden'` on the row cuts the square corners of the 72 by 72 picture to the row's
 * rounded ones.
 */
const styles = StyleSheet.create({
  list: { gap: Spacing.XS },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    paddingRight: Spacing.S,
    borderRadius: Radii.M,
    overflow: 'hidden',
  },
  picture: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
  safety: { marginTop: Spacing.S, opacity: 0.6 },
});
