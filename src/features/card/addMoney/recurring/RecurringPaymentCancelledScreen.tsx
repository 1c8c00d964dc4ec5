/*
 * Confirms that the recurring payment has been cancelled and offers the way on to the spending
 * page. It takes no parameters and reads nothing from the store.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { recurringCopy } from './recurringCopy';

const copy = recurringCopy.CANCELLED;
/**
 * Shared by renders, as it depends on nothing inside the component.
 */
const places = [
  { x: 30, y: 50 },
  { x: 300, y: 90 },
  { x: -50, y: 330 },
  { x: 330, y: 420 },
  { x: 110, y: 560 },
];

export default function RecurringPaymentCancelledScreen() {
  const navigation = useStackNavigation();
  // Logged through the hook and not in the body, which runs again on a new render.
  useOnOpen(() => logEventDeprecated(CardEvents.RECURRING_PAYMENT_SETUP_CANCELLED_PAGE_LOAD));
  // The four words of "Recurring is no more" give four lines, so a longer title needs its size
  // checked. The close button is off, which leaves the button below to lead on.
  return (
    <SplashPage
      uppercase
      hasCloseButton={false}
      backgroundColor={rebrandColors.redTint3}
      // A word for each line, which makes them as large as can be.
      heading={copy.TITLE.replaceAll(' ', '\n')}
      size={104}
      lineHeight={90}
      picture={{ name: ImageName.SKULL, width: 120, height: 120 }}
      places={places}
      footerText={copy.DESCRIPTION}
    >
      <Button label={copy.CTA} onPress={() => navigation.navigate(Routes.SpendScreen)} />
    </SplashPage>
  );
}
