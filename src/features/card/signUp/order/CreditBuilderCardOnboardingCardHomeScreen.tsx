/*
 * Lets the user pick which of the known addresses the card goes to, or leave for the screen that
 * adds one. The selected address is the user's own choice if it still holds, and the default
 * otherwise. Going on sends an update request that carries the next route along, so success there,
 * and not the press itself, moves the flow on. Presses of the main button and of back are reported
 * twice, as an onboarding event and as a tap in the analytics log.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { Addresses } from '@/features/card/manage/replacement/Addresses';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { AddressPurpose } from '@/features/profile/addresses/addressesApi';
import { updateAddress } from '@/features/profile/addresses/addressesSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useBackToIntro } from '../useBackTo';
import { useFirstTopupRoute } from '../useFirstTopupRoute';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { orderCopy } from './orderCopy';
import { useShippingAddresses } from './useShippingAddresses';

/**
 * One name with three uses: it finds the texts, labels the taps in the log, and is the route to
 * return to once a new address is added.
 */
const route = Routes.CreditBuilderCardOnboardingCardHomeScreen;
const copy = orderCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** Where the card is sent. */
export default withoutCard(function CreditBuilderCardOnboardingCardHomeScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.CBC_NEW_CARD_HOME_PAGE_LOAD);
  const onSuccessGoToRoute = useFirstTopupRoute();
  const { defaultAddress, addresses, defaultId } = useShippingAddresses();
  // A choice is made among what is there: it holds until that changes, and not only comes again.
  const offer = JSON.stringify([defaultAddress, addresses]);
  // Keeps the id together with the offer it was chosen from. With default A and another address B,
  // pressing B stores B with the text of that list. If the store then delivers equal data in new
  // objects, the text is the same and B stays selected; if C is added, the text differs and the
  // selection falls back to defaultId.
  const [choice, setChoice] = useState<{ offer: string; id: string }>();
  // No effect is needed to clear an old choice: it stops matching and is ignored until the next
  // press replaces it.
  const addressId = choice?.offer === offer ? choice.id : defaultId;

  // The hook takes the event to record and a callback for the separate tap log.
  const goBack = useBackToIntro(OnboardingEvent.CBC_NEW_CARD_HOME_HEADER_ACTION, () => logTap('back_button'));
  const goOn = () => {
    track(OnboardingEvent.CBC_NEW_CARD_HOME_PRIMARY_BTN_TAPPED);
    logTap('primary_button');
    // The button is disabled without an address, and this check also narrows the type, so the
    // request gets a real id. There may be none when no choice holds and there is no default.
    if (addressId) {
      dispatch(updateAddress.request({ addressId, purpose: AddressPurpose.SHIPPING, onSuccessGoToRoute }));
    }
  };

  return (
    <OnboardingScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.CTA}
      isDisabled={!addressId}
      onButtonPress={goOn}
      onBack={goBack}
    >
      <View style={styles.content}>
        <Addresses
          defaultAddress={defaultAddress}
          addresses={addresses}
          selectedAddress={addressId}
          onItemPress={id => setChoice({ offer, id })}
        />
        <Touchable
          accessibilityRole="link"
          reach={12}
          onPress={() =>
            navigation.navigate(Routes.CreditBuilderCardOnboardingAddShippingAddressScreen, {
              onSuccessGoToRoute: route,
            })
          }
        >
          <Text centered size={TextSize.BODY} color={rebrandColors.blue}>
            {copy.ADD_ADDRESS}
          </Text>
        </Touchable>
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({ content: { gap: Spacing.M, marginVertical: Spacing.M } });
