/*
 * Confirms that the old card is blocked and leads on to the new card. The card state in the route
 * params is the proof that the holder came through the flow: with it the page logs the event and
 * shows the farewell, without it the page renders nothing and asks to be left. The header has no
 * close button, so the button at the bottom is the way on.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { CreditBuilderCardCardState } from '@/features/card/state/cardEnums';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { replacementCopy } from './replacementCopy';

const copy = replacementCopy.BLOCK_CARD;
const places = [
  { x: 280, y: 300 },
  { x: -60, y: 100 },
  { x: 330, y: 60 },
  { x: -60, y: 520 },
];

declare module '@/navigation/routes' {
  interface RouteParams {
    /** What the card has become. */
    CreditBuilderCardBlocked: { cardState: CreditBuilderCardCardState };
  }
}

/** Nobody pays with the old card any more. Whoever comes by a link alone must not take a live card for a blocked one. */
export default function CardBlocked({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardBlocked'>) {
  // Only the presence of a state counts here; its value isn't looked at.
  const isBlocked = Boolean(params?.cardState);
  useLeaveUnless(isBlocked);
  useOnOpen(() => {
    // The check keeps a visit without a card state from being counted as a blocked card.
    if (isBlocked) logEventDeprecated(AnalyticEvents.CARD_BLOCKED);
  });
  // Comes after the hooks, so that they run in the same order on each render.
  if (!isBlocked) return null;
  return (
    <SplashPage
      uppercase
      hasCloseButton={false}
      backgroundColor={rebrandColors.bullishBlue}
      color={rebrandColors.white}
      heading={copy.SO_LONG_FRIEND}
      size={94}
      lineHeight={80}
      picture={{ name: ImageName.SKULL, width: 140, height: 140 }}
      places={places}
      footerText={copy.CARD_BLOCKED_MESSAGE}
    >
      <Button label={copy.CTA_NEW_CARD} onPress={() => navigation.replace(Routes.CreditBuilderCardNewCard)} />
    </SplashPage>
  );
}
