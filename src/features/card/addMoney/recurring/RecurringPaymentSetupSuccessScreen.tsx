/*
 * Confirms a recurring payment that was set up or changed. The parameters carry all that it shows:
 * the amount is required in practice, and the presence of a date switches title, description and
 * button to the wording for a change.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { recurringCopy } from './recurringCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardRecurringPaymentSuccessScreen: {
      /** In dollars. */
      amount?: number;
      /** When it moves next, of a schedule that was changed. */
      updatedDate?: string;
    };
  }
}

const copy = recurringCopy.SUCCESS;
const places = [
  { x: 20, y: 20 },
  { x: 160, y: 60 },
  { x: 310, y: 30 },
  { x: -40, y: 180 },
  { x: 350, y: 250 },
  { x: -50, y: 420 },
  { x: 340, y: 480 },
  { x: 40, y: 590 },
  { x: 230, y: 610 },
];

export default function RecurringPaymentSetupSuccessScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardRecurringPaymentSuccessScreen'>) {
  // The fallback keeps the destructuring from throwing when the page is opened without parameters.
  const { amount, updatedDate } = params ?? {};
  const isUpdated = Boolean(updatedDate);
  useOnOpen(() => logEventDeprecated(CardEvents.RECURRING_PAYMENT_SETUP_SUCCESS_PAGE_LOAD));
  // This has to stand above the early return, since hooks must run in the same order on each
  // render.
  useLeaveUnless(amount);
  // A missing amount and 0 both draw nothing. Past this line the type is a plain number, as
  // DESCRIPTION needs.
  if (!amount) return null;
  return (
    <SplashPage
      uppercase
      hasCloseButton={false}
      backgroundColor={rebrandColors.greenTint3}
      heading={copy.TITLE(isUpdated)}
      size={104}
      lineHeight={90}
      picture={{ name: ImageName.THUMBS_UP, width: 96, height: 90 }}
      places={places}
      footerText={copy.DESCRIPTION(amount, updatedDate)}
    >
      <Button label={copy.CTA(isUpdated)} onPress={() => navigation.navigate(Routes.SpendScreen)} />
    </SplashPage>
  );
}
