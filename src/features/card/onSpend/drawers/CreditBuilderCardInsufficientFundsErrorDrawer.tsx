/*
 * Offers two ways on when the first top-up failed for lack of money: pick a later date or a
 * smaller amount. No onDismiss is handed to PictureDrawer, so the phone's back does nothing and
 * one of the buttons has to be pressed. Each button's action runs after the drawer has closed,
 * tracks the choice and then changes the page.
 */
import { StyleSheet, View } from 'react-native';
import { FlowType } from '@/config/enumerations';
import { FeatureAccess } from '@/config/features';
import { useCBCFlowTrackingEvent } from '@/features/card/state/cardHooks';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useCanSeeFeature } from '@/state/featureHooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { scaledValue } from '@/utils/scaledValue';
import { drawersCopy } from './drawersCopy';
import { PictureDrawer } from './PictureDrawer';

const copy = drawersCopy.CreditBuilderCardInsufficientFundsErrorDrawer;

/** The first money for the card could not be had: later, or less. */
export default function CreditBuilderCardInsufficientFundsErrorDrawer() {
  const navigation = useStackNavigation();
  const track = useCBCFlowTrackingEvent(FlowType.EVENT);
  // Decides which of two amount pages follows; the page for a date is the same for everybody.
  const hasRecurringAmounts = useCanSeeFeature(FeatureAccess.SHOW_RECURRING_TOPUPS_IN_SETUP_CARD);

  // With replace the drawer does not stay behind the new page, so going back does not ask the
  // question again.
  const chooseDate = () => {
    track('cbc_insufficient_funds_schedule_topup');
    navigation.replace(Routes.CreditBuilderCardOnboardingScheduleTopupScreen);
  };
  // Tracked under one name, whichever amount page is opened.
  const chooseLess = () => {
    track('cbc_insufficient_funds_smaller_amount');
    navigation.replace(
      hasRecurringAmounts
        ? Routes.CreditBuilderCardOnboardingRecurringTopupAmountScreen
        : Routes.CreditBuilderCardOnboardingTopupAmountScreen,
    );
  };
  return (
    <PictureDrawer
      maxHeight={400}
      header={copy.HEADER}
      description={copy.DESCRIPTION}
      picture={
        <View style={styles.picture}>
          <Image name={ImageName.POOP} width={scaledValue(140)} height={scaledValue(156)} />
        </View>
      }
    >
      {leave => (
        <>
          <Button label={copy.SCHEDULE_TOPUP} onPress={() => leave(chooseDate)} />
          <SecondaryButton label={copy.TRY_SMALLER_AMOUNT} onPress={() => leave(chooseLess)} />
        </>
      )}
    </PictureDrawer>
  );
}

/**
 * The negative top lets the picture stick out above the drawer.
 */
const styles = StyleSheet.create({ picture: { position: 'absolute', top: -70, right: 12 } });
