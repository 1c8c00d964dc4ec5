/*
 * Lists the documents still to be shown and those already dealt with, and opens the way to each.
 * The registration stage in the store is turned into checklist items; while that gives none, the
 * registration flow's request is shown in their place. A tap on an item is logged, and leads on
 * only if the item is incomplete. The stage is requested on opening if the store has none yet.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectDirectDepositKycStage } from '@/features/directDeposits/state/directDepositSelectors';
import { RegistrationFlowId } from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ChecklistV2 } from '@/ui/cards/ChecklistV2';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import { Fetched } from '@/ui/notices/Fetched';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { type DocumentItem, generateChecklistItemsFromKycState } from './checklistItems';

const route = Routes.DirectDepositConfirmIdentityChecklistScreen;
const copy = directDepositScreensCopy[route];
/**
 * Built once and used twice: dispatched on opening, and given to `Fetched`, so that both speak of
 * the same request with the same flow id.
 */
const flow = getRegistrationFlow.request({ registrationFlowId: RegistrationFlowId.DIRECT_DEPOSITS_KYC });
const logTap = (component: string) => logEvent({ route, component, action: AnalyticsEventAction.TAPPED });
/**
 * The width left for the heading is the screen's less the band's padding on both sides. If the
 * padding of `band` changes, this has to change with it.
 */
const HEADING = fittingSize(copy.HEADER, TextSize.PAGE_TITLE, SCREEN_WIDTH - 2 * Spacing.S);

/**
 * The last entry names its own picture; the others leave it out, and `EYE` is passed beside the
 * list.
 */
const eyes = [
  { x: 28, y: 0, width: 40, height: 32 },
  { xx: 72, y: 2, width: 34, height: 27 },
  { name: ImageName.EYE_RIGHT, xx: 36, yy: 10, width: 32, height: 26 },
];

/** The documents that the bank wants to see, each after the other. */
export default function ConfirmIdentityChecklistScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const stage = useAppSelector(selectDirectDepositKycStage);
  // Also called while there is no stage; an empty result is what brings up `Fetched` below.
  const items = generateChecklistItemsFromKycState(stage);
  // A stage that is already in the store is shown as it is, without a new request.
  useOnOpen(() => {
    if (!stage) dispatch(flow);
  });

  const close = () => {
    navigation.navigate(Routes.SpendScreen);
    logTap('close_btn');
  };
  // After a push this screen is no longer focused, so a quick second tap is neither logged nor
  // able to push the same screen twice. Items in any status but incomplete are logged and go
  // nowhere.
  const press = ({ key, status, onPressGoToRoute, routeParams }: DocumentItem) => {
    if (!navigation.isFocused()) return;
    logTap(key);
    if (status === ChecklistItemStatus.INCOMPLETE) navigation.push(onPressGoToRoute, routeParams);
  };

  // The list's callback is used only for the key, and the full item with its route is found again
  // in `items`. The keys must therefore be unique, since the first match wins.
  return (
    <ScreenTemplate
      isTransparentNavbar
      hasCloseButton
      onClose={close}
      closeButtonTestID="close_button"
      closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      style={styles.page}
      lowerBackgroundColor={rebrandColors.white}
      contentContainerStyle={styles.content}
    >
      <View style={styles.band}>
        <ScreenEmojis name={ImageName.EYE} emojis={eyes} />
        <Header centered uppercase size={HEADING} weight={HeaderWeight.BOLD} color={rebrandColors.white}>
          {copy.HEADER}
        </Header>
        <Text centered lineHeight={20} color={rebrandColors.white}>
          {copy.DESCRIPTION}
        </Text>
      </View>
      <View style={styles.list}>
        {items.length > 0 ? (
          <ChecklistV2
            items={items}
            onItemPress={(_, { key }) => press(items.find(item => item.key === key)!)}
          />
        ) : (
          <Fetched requests={[flow]} />
        )}
      </View>
    </ScreenTemplate>
  );
}

/**
 * The page is blue and the list white: both `content` and `list` grow, so that white reaches the
 * bottom even when the list is short.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.bullishBlue },
  content: { flexGrow: 1 },
  band: {
    gap: Spacing.XXS,
    paddingHorizontal: Spacing.S,
    paddingTop: Spacing.XL,
    paddingBottom: Spacing.XL,
    backgroundColor: rebrandColors.bullishBlue,
  },
  list: {
    flexGrow: 1,
    paddingHorizontal: Spacing.S,
    paddingVertical: Spacing.M,
    backgroundColor: rebrandColors.white,
  },
});
