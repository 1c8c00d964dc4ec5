/*
 * Turns a shipping record into a section with a text, a timeline and the buttons that suit the
 * card's progress. The record becomes a list of steps on each render; the active step decides the
 * text and the buttons, while the whole list feeds the timeline. Activating and asking for help
 * both tell the parent first and navigate afterwards.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';
import type { CreditBuilderCardShippingDetails } from '@/features/card/state/cardRecords';
import { SpendScreenSection } from '@/features/money/spend/SpendScreenSection';
import { profileCopy } from '@/features/profile/user/profile/profileCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import type { TabSections } from '@/navigation/tabSections';
import { useAppDispatch } from '@/state/hooks';
import { useToday } from '@/state/useToday';
import { RoundedButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import {
  cardShippingPropsToTimelineData,
  getCardShippingStatusProps,
  ShippingStatuses,
} from './cardShipping';
import { cardShippingCopy as copy } from './cardShippingCopy';
import { Timeline } from './Timeline';

const { SHIPPED, ON_ITS_WAY, DELIVERED } = ShippingStatuses;
/**
 * The type admits undefined because there may be no active step, and includes() would otherwise
 * refuse to be asked about it.
 */
const posted: (ShippingStatuses | undefined)[] = [SHIPPED, ON_ITS_WAY, DELIVERED];

/** How far the plastic card is on its way, and what to do when it is there. */
export default function CardShippingStatus({
  shippingDetails,
  onActivateCardPress,
  onGetHelpPress,
}: TabSections['CardShippingStatus']) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isFocused = useIsFocused();
  // Called without using its result. The steps are worked out from the clock during a render, so
  // the status moves on only when something renders this again.
  useToday();
  // A cast, with no check at run time.
  const record = shippingDetails as CreditBuilderCardShippingDetails;
  const steps = getCardShippingStatusProps(record);
  // A shipping state that no step knows leaves both undefined: then there is no text and no
  // button, and the timeline stays at its start.
  const { shippingStatus, supportingText } = steps.find(({ isActive }) => isActive) ?? {};

  useOnOpen(() => {
    // The log learns how far the card is, and not where its holder lives.
    const { shippingState, dueOutDate, shippedDate, arriveByDateMin, arriveByDateMax } = record;
    logEvent({
      route: Routes.SpendScreen,
      component: 'CardShippingStatus',
      renderEvent: RenderEvents.RENDERED,
      extra: { shippingState, dueOutDate, shippedDate, arriveByDateMin, arriveByDateMax },
    });
  });

  const activate = () => {
    onActivateCardPress();
    navigation.navigate(Routes.CreditBuilderCardActionWithPasscodeScreen, {
      action: CreditBuilderCardAction.ACTIVATE_CARD,
    });
  };
  // The navigator is asked at the moment of the tap, since isFocused above dates from the last
  // render and may be out of date.
  const getHelp = () => {
    // A second tap finds the chat in front: help is asked for once.
    if (!navigation.isFocused()) return;
    onGetHelpPress();
    // Sent before the chat opens, so the request is already under way when the user gets there.
    dispatch(sendMessage.request({ text: profileCopy.HELP }));
    navigation.navigate(Routes.ChatScreen);
  };

  // Before shipping there is no button. SHIPPED and ON_ITS_WAY offer activation, and DELIVERED
  // adds the link for help.
  return (
    <SpendScreenSection title={copy.HEADER}>
      <View style={styles.content}>
        {supportingText && (
          <Text hasRichText size={TextSize.BODY}>
            {supportingText}
          </Text>
        )}
        {/* Made anew each time the user comes back, so that the card travels again. */}
        <View style={styles.timeline}>
          {isFocused && <Timeline data={cardShippingPropsToTimelineData(steps)} />}
        </View>
        {posted.includes(shippingStatus) && (
          <View style={styles.row}>
            <RoundedButton hasRichText label={copy.PRIMARY_CTA} onPress={activate} />
          </View>
        )}
        {shippingStatus === DELIVERED && (
          <Touchable accessibilityRole="link" reach={10} onPress={getHelp}>
            <Text centered size={TextSize.BODY} weight={TextWeight.MEDIUM} color={rebrandColors.blue}>
              {copy.SECONDARY_CTA}
            </Text>
          </Touchable>
        )}
      </View>
    </SpendScreenSection>
  );
}

/**
 * The timeline's minimum equals the Timeline's own height, so the section doesn't jump while the
 * screen is out of focus and the line is gone.
 */
const styles = StyleSheet.create({
  content: { gap: 20 },
  timeline: { minHeight: 66 },
  row: { flexDirection: 'row', marginBottom: Spacing.XXXS },
});
