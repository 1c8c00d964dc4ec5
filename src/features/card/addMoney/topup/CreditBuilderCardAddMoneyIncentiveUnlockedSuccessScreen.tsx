/*
 * Celebrates a top-up that also brought a higher advance, and offers the way to the spend screen
 * or to the advance itself. Everything it tells comes from the route params, and the amount is the
 * one it cannot do without. The page load is logged once on opening, with both figures.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { topupCopy } from './topupCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Dollars: what was added, and the advance that it has brought. */
    CreditBuilderCardAddMoneyIncentiveUnlockedSuccessScreen: {
      amount?: number;
      /**
       * False or missing is allowed: the text then speaks of a larger advance without a figure.
       */
      unlockedAmount?: number | false;
    };
  }
}

const copy = topupCopy.ADVANCE_INCENTIVE_UNLOCK_SUCCESS;
const places = [
  { x: -50, y: 0 },
  { x: 260, y: 30 },
  { x: -90, y: 650 },
  { x: 305, y: 630 },
];

/** Money on the card, and a higher advance on top. */
export default function CreditBuilderCardAddMoneyIncentiveUnlockedSuccessScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardAddMoneyIncentiveUnlockedSuccessScreen'>) {
  const { amount, unlockedAmount } = params ?? {};
  // This runs before the amount is checked, so an opening without an amount is logged too, with
  // undefined in its place.
  useOnOpen(() =>
    logEventDeprecated(CardEvents.CARD_ADD_MONEY_INCENTIVE_UNLOCKED_SUCCESS_PAGE_LOAD, {
      unlockedAmount,
      amount,
    }),
  );
  // Both hooks have to stand above the early return, since React needs the same hooks on every
  // render. An amount of 0 counts as missing in the check below, so nothing is drawn for it.
  useLeaveUnless(amount);
  if (!amount) return null;
  // Each text doubles as the key of its line, so the two must stay different.
  return (
    <SplashPage
      uppercase
      hasCloseButton={false}
      backgroundColor={rebrandColors.purpleTint3}
      heading={copy.TITLE}
      size={82}
      lineHeight={72}
      picture={{ name: ImageName.CAKE_CARD, width: 159, height: 159 }}
      places={places}
      Middle={[copy.templates.SUCCESS(amount, unlockedAmount), copy.AFTERNOON_OFF].map(text => (
        <Text key={text} hasRichText centered size={TextSize.BODY} lineHeight={22}>
          {text}
        </Text>
      ))}
    >
      <Button label={copy.CTA_PRIMARY} onPress={() => navigation.navigate(Routes.SpendScreen)} />
      <SecondaryButton
        label={copy.CTA_SECONDARY}
        onPress={() => navigation.navigate(Routes.PlusSalaryAdvanceScreen)}
      />
    </SplashPage>
  );
}
