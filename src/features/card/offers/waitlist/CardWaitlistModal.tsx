/*
 * Presents the card to people who can only wait for it, with its benefits, its terms, a carousel
 * on how it works and a button to join. Joining writes to no list here: it sends a ready-made
 * message to the assistant and asks for confetti. Whether the user is on the list is read back
 * from the store, and that decides the button's label, colours and whether it can be pressed.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { Waitlist } from '@/config/features';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { FeatureItem } from '@/features/plus/billing/FeatureItem';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { selectIsOnFeatureWaitlist } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { SheetOverBand } from '../SheetOverBand';
import { cardWaitlistCopy as copy, joinWaitlistMessage, waitlistCarouselItems } from './cardWaitlistCopy';
import { WaitlistBand } from './WaitlistBand';
import { WaitlistCarousel } from './WaitlistCarousel';

/** The card, for those who can’t have it yet. The assistant keeps the list of who waits. */
export default function CardWaitlistModal() {
  const dispatch = useAppDispatch();
  // Added to the sheet's `end`, so that the space there grows with the inset at the bottom of the
  // phone.
  const { bottom } = useSafeArea();
  const isOnList = useAppSelector(state => selectIsOnFeatureWaitlist(state, Waitlist.VORDA));
  // When this is missing or zero the row about advances is left out, which is also why the `!` in
  // that row holds.
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // Covers the time between the tap and the store's answer, when `isOnList` is still false and the
  // button still live. A ref changes at once, where state would wait for the next draw. It starts
  // anew with each mounting; from then on `isOnList` has to hold the button back.
  const hasJoined = useRef(false);

  const join = () => {
    if (hasJoined.current) return;
    // Set before anything is sent, so a quick second tap finds it true and sends no second
    // message.
    hasJoined.current = true;
    logEventDeprecated(AnalyticEvents.CARD_WAITLIST, { action: 'join-waitlist', maxPossibleAmount });
    // Carries text and postback together, and by its name also leaves this page's tab for the
    // assistant's.
    dispatch(sendMessageAndSwitchTab(joinWaitlistMessage));
    dispatch(setShouldFireConfetti(true));
  };

  // No `onClose` is passed, so what the cross does is left to the template.
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN} hasCloseButton>
      <SheetOverBand
        color={rebrandColors.blueTint1}
        band={<WaitlistBand />}
        top={300}
        end={300 + bottom + Spacing.S}
        sheetStyle={styles.sheet}
      >
        <Heading>{copy.WHATS_IN}</Heading>
        <FeatureItem displayTick isHighlighted text={copy.CREDIT_BUILDER} />
        {Boolean(maxPossibleAmount) && <FeatureItem displayTick text={copy.ADVANCE(maxPossibleAmount!)} />}
        <FeatureItem displayTick text={copy.CREDIT_REPORT} />
        <FeatureItem displayTick text={copy.CASHBACK} />
        <FeatureItem displayTick text={copy.VIP_SUPPORT} />
        <Text size={11} lineHeight={16} style={styles.issuer}>
          {copy.ISSUED_BY}
        </Text>

        <Heading>{copy.WHAT_ABOUT_MY}</Heading>
        <Text size={15} lineHeight={20}>
          {copy.PREPAID_BUILDER}
        </Text>
        <View style={styles.terms}>
          <FeatureItem displayTick text={copy.ADDITIONAL_FEES} />
          <FeatureItem displayTick text={copy.CREDIT_CHECK} />
          <FeatureItem displayTick text={copy.MIN_DEPOSIT} />
        </View>
        <WaitlistCarousel items={waitlistCarouselItems} />
        <Text size={11} lineHeight={16} style={styles.footnote}>
          {copy.FOOTNOTE}
        </Text>
        <Button
          label={isOnList ? copy.CTA_DISABLED : copy.CTA}
          disabled={isOnList}
          onPress={join}
          style={[styles.button, isOnList && styles.disabled]}
          textStyle={isOnList && styles.disabledText}
        />
      </SheetOverBand>
    </ScreenTemplate>
  );
}

/**
 * Defined below its use, which works because it is only looked up when the modal draws, after the
 * module has loaded.
 */
const Heading = ({ children }: { children: string }) => (
  <Header uppercase size={22} weight={HeaderWeight.BOLD} style={styles.heading}>
    {children}
  </Header>
);

/**
 * The disabled colours are applied after the button's own, so they replace its ground without
 * repeating padding or corners.
 */
const styles = StyleSheet.create({
  sheet: { padding: 20 },
  heading: { marginBottom: 14 },
  issuer: { marginHorizontal: Spacing.S, marginBottom: Spacing.M },
  terms: { marginVertical: 20 },
  footnote: { marginVertical: Spacing.XL },
  button: { paddingVertical: Spacing.M, borderRadius: Radii.L, backgroundColor: rebrandColors.blueTint1 },
  disabled: { backgroundColor: rebrandColors.blueTint2 },
  disabledText: { color: rebrandColors.bullishBlue },
});
