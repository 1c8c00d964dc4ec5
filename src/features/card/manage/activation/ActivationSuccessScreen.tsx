/*
 * Celebrates the activated card and leads on to adding cash. The close button is switched off, so
 * the page itself offers one way on: the button, which logs the press and then opens the options
 * for adding money.
 */
import { View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { activationCopy } from './activationCopy';
import { BubbleColumn } from './BubbleColumn';
import { PartyPictures } from './PartyPictures';

/**
 * Its DESCRIPTION is a list, and each entry becomes a bubble of its own.
 */
const copy = activationCopy.ACTIVATE_CARD_SUCCESS;

/** The plastic card can be paid with. Without cash on it there is little to pay with. */
export default function ActivationSuccessScreen() {
  const navigation = useStackNavigation();
  // The event is logged before the page changes and says that the holder chose to top up, not that
  // any money has arrived.
  const addCash = () => {
    logEventDeprecated(CardEvents.CBC_ACTIVATION_SUCCESS, { action: 'top-up' });
    navigation.navigate(Routes.CreditBuilderCardAddMoneyOptionsScreen, {});
  };
  return (
    <SplashPage
      uppercase
      isLeftAligned
      hasCloseButton={false}
      backgroundColor={rebrandColors.greenTint2}
      heading={copy.TITLE}
      size={104}
      lineHeight={88}
      Pictures={<PartyPictures isCrowded={isSmallDevice} />}
      Middle={
        <View>
          <BubbleColumn texts={copy.DESCRIPTION} />
        </View>
      }
    >
      <Button label={copy.CTA} onPress={addCash} />
    </SplashPage>
  );
}
