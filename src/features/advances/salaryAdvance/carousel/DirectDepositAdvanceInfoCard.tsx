/*
 * Turns the reason why a direct deposit advance is unavailable into a card with matching texts,
 * picture, colour and press target. The reason picks an entry from a table, or the default look if
 * it has none. The entry then decides what a press does: go to its route, or open the support chat
 * if it has no route. Both the rendering and the press are logged with the reason.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { openIntercomWithInitialMessage } from '@/state/shared/actions';
import { InfoCard } from '@/ui/cards/InfoCard';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SalaryAdvanceDirectDepositIneligibleReason as Reason } from '../salaryAdvanceEnums';
import { tabCopy } from '../tabCopy';

type Look = {
  texts: { TITLE: string; MESSAGE: string };
  /**
   * Name, width and height in this order, since the card unpacks them by position.
   */
  picture: [name: ImageName, width: number, height: number];
  backgroundColor: string;
  /** Without one, a press opens the support chat. */
  route?: RouteName;
};

/**
 * Supplies the texts of the default look and also the first chat message, so an entry without a
 * route would start the chat with this message too.
 */
const fallback = tabCopy.DEFAULT_DIRECT_DEPOSIT_ADVANCE_UNAVAILABLE;

/**
 * Keyed by plain strings, as the reason arrives as one; an unlisted reason is allowed and gives
 * undefined.
 */
const looks: Partial<Record<string, Look>> = {
  [Reason.NOT_ENOUGH_MONEY_DEPOSITED]: {
    texts: tabCopy[Reason.NOT_ENOUGH_MONEY_DEPOSITED],
    picture: [ImageName.BANANA_SKIN, 40, 25],
    backgroundColor: rebrandColors.white,
    route: Routes.DirectDepositEditScreen,
  },
  [Reason.OVERDUE]: {
    texts: tabCopy[Reason.OVERDUE],
    picture: [ImageName.PIG_BODY, 38, 30],
    backgroundColor: rebrandColors.borderCriticalSubdued,
    route: Routes.DirectDepositEditScreen,
  },
  [Reason.NEXT_DIRECT_DEPOSIT_TOO_SOON]: {
    texts: tabCopy[Reason.NEXT_DIRECT_DEPOSIT_TOO_SOON],
    picture: [ImageName.BLUE_HAND_WITH_DOLLARS, 38, 30],
    backgroundColor: rebrandColors.white,
    route: Routes.DirectDepositSalaryAdvanceBoostBlockedDrawer,
  },
};
/**
 * Has no route, so a press on this card leads to the chat.
 */
const defaultLook: Look = {
  texts: fallback,
  picture: [ImageName.PADLOCK_PIG, 38, 49],
  backgroundColor: rebrandColors.borderCriticalSubdued,
};

const component = 'DirectDepositAdvanceInfoCard';

/** Why pay that comes to the app brings no higher advance yet. */
export function DirectDepositAdvanceInfoCard({ reason }: { reason: string }) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Always yields a complete look, so no later line has to handle an unknown reason.
  const { texts, picture, backgroundColor, route } = looks[reason] ?? defaultLook;
  const [name, width, height] = picture;
  useLogRendered({ component, extra: { directDepositInvalidReason: reason } });

  const onPress = () => {
    // Logged before leaving, with the target included; a card without a route reports the chat
    // instead.
    logEvent({
      route: Routes.BorrowScreen,
      component,
      action: AnalyticsEventAction.TAPPED,
      extra: { directDepositAdvanceUnavailableReason: reason, goToRoute: route ?? 'Intercom' },
    });
    if (route) navigation.navigate(route);
    else dispatch(openIntercomWithInitialMessage({ initialMessage: fallback.INTERCOM_MESSAGE }));
  };
  return (
    <InfoCard
      Icon={<Image name={name} width={width} height={height} />}
      backgroundColor={backgroundColor}
      onPress={onPress}
    >
      <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
        {texts.TITLE}
      </Text>
      <Text size={TextSize.FOOTNOTE}>{texts.MESSAGE}</Text>
    </InfoCard>
  );
}
