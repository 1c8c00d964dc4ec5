/*
 * Collects an address, checks it against the schema on each render and asks the store to add it
 * for shipping. Complaints are worked out from the start but kept from the user until the first
 * edit or the first press of the button. The screen doesn't move forward by itself: the route to
 * open on success arrives in the params and travels on with the request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequestState } from '@/config/enumerations';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { AddressField } from '@/features/profile/addresses/AddressField';
import { AddressPurpose } from '@/features/profile/addresses/addressesApi';
import {
  AddressesRequest,
  addAddress,
  selectAddressesRequestState,
} from '@/features/profile/addresses/addressesSlice';
import { addressSchema } from '@/features/profile/kyc/schemas';
import type { UserData } from '@/features/profile/user/userData';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { addressComplaints, complaintsOf } from '../details/formErrors';
import { useStepEvents } from '../useStepEvents';
import { orderCopy } from './orderCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * May be left out, and so may the params as a whole; the request then carries undefined as its
     * route.
     */
    CreditBuilderCardOnboardingAddShippingAddressScreen: { onSuccessGoToRoute?: RouteName };
  }
}

const copy = orderCopy[Routes.CreditBuilderCardOnboardingAddShippingAddressScreen];
/**
 * Made once outside the component, so that useAppSelector gets the same function on each render.
 */
const selectAddState = selectAddressesRequestState(AddressesRequest.ADD);
const empty: UserData['address'] = { line1: '', line2: '', city: '', state: '', zip: '' };

/** One more place to which the card can be sent. */
export default function CreditBuilderCardOnboardingAddShippingAddressScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardOnboardingAddShippingAddressScreen'>) {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.CBC_ADD_ADDRESS_PAGE_LOAD);
  const isAdding = useAppSelector(selectAddState) === RequestState.PROCESSING;
  const [address, setAddress] = useState(empty);
  // Goes from false to true and is not set back while the screen is mounted.
  const [isJudged, setIsJudged] = useState(false);
  // Derived from the address and not stored, so it can't fall behind what is typed. The schema
  // expects the address under its own key, hence the wrapping object.
  const complaints = complaintsOf(addressSchema, { address });
  const isWrong = Object.keys(complaints).length > 0;

  // Given to both the template and useBackAs, so that the two ways back record the same event
  // before leaving.
  const goBack = () => {
    track(OnboardingEvent.CBC_ADD_ADDRESS_HEADER_ACTION, { action: 'back' });
    navigation.goBack();
  };
  useBackAs(goBack);
  // The first press on a wrong form sends nothing: isWrong already holds for this render, so the
  // function returns, and the next render shows the complaints and disables the button. Once the
  // address is right the button works again, since both conditions are needed to disable it.
  const add = () => {
    setIsJudged(true);
    if (isWrong) return;
    const { onSuccessGoToRoute } = params ?? {};
    dispatch(addAddress.request({ address, purpose: AddressPurpose.SHIPPING, onSuccessGoToRoute }));
  };

  return (
    <OnboardingScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.CTA}
      isDisabled={isJudged && isWrong}
      isLoading={isAdding}
      onButtonPress={add}
      onBack={goBack}
    >
      <View style={styles.form}>
        <AddressField
          address={address}
          errors={isJudged ? addressComplaints(complaints) : undefined}
          onAddressChange={next => {
            // Both updates come from one handler, so React applies them in one render, and the
            // complaints shown belong to the new address.
            setAddress(next);
            setIsJudged(true);
          }}
        />
      </View>
    </OnboardingScreenTemplate>
  );
}

const styles = StyleSheet.create({ form: { marginVertical: Spacing.M } });
