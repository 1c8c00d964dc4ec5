/*
 * Shows the three steps of closing and sends the holder to the screen behind the one that is
 * pressed. The statuses live in the store: the account screen marks the transfer, and this one
 * marks identity once the phone check reads as verified. Leaving with the cross wipes the
 * statuses, the chosen account and the phone verification, so that the next attempt starts from
 * nothing.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import {
  resetOffboardingChecklistItems,
  resetOffboardingPlaidAccountId,
  setOffboardingChecklistItem,
} from '@/features/card/state/cardActions';
import { CreditBuilderCardOffboardingItem } from '@/features/card/state/cardEnums';
import { selectOffboardingChecklistItemsStatus } from '@/features/card/state/cardSelectors';
import {
  selectPhone2FAVerificationStatus,
  setVerificationStatus,
} from '@/features/profile/verification/verificationSlice';
import { VerificationStatus, VerificationType } from '@/features/profile/verification/verificationStatus';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ChecklistV2 } from '@/ui/cards/ChecklistV2';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { creditBuilderCardOffboardingCopy } from './creditBuilderCardOffboardingCopy';
import { generateOffboardingChecklistItems } from './offboardingChecklist';

const route = Routes.CreditBuilderCardOffboardingChecklistScreen;
const copy = creditBuilderCardOffboardingCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
const { VERIFY_IDENTITY } = CreditBuilderCardOffboardingItem;

const skulls = [
  { name: ImageName.GREY_SKULL_DEFAULT, y: -124, x: 134 },
  { name: ImageName.GREY_SKULL_DEFAULT, y: 110, xx: -50 },
  { name: ImageName.GREY_SKULL_REVERSED, y: 110, x: -50 },
];

/** Three steps, one after the other. Only the cross takes them back. */
export default function ChecklistScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const checklist = useAppSelector(selectOffboardingChecklistItemsStatus);
  const phoneStatus = useAppSelector(selectPhone2FAVerificationStatus);
  // True only while the phone is verified and the step still unmarked. It turns false once the
  // dispatch below lands, so the effect has nothing left to repeat.
  const isProven =
    phoneStatus === VerificationStatus.VERIFIED &&
    checklist[VERIFY_IDENTITY] === ChecklistItemStatus.INCOMPLETE;
  useEffect(() => {
    if (!isProven) return;
    dispatch(setOffboardingChecklistItem({ key: VERIFY_IDENTITY, value: ChecklistItemStatus.COMPLETE }));
  }, [dispatch, isProven]);

  // Rebuilt from the store's checklist on each render, so press works with the same statuses the
  // holder sees.
  const items = generateOffboardingChecklistItems(checklist);
  // The list hands back a key, and the item found by it carries status and destination. The find
  // can't miss, because the keys come from these same items. A step that isn't incomplete is
  // logged when pressed but leads nowhere.
  const press = (key: string) => {
    logTap(key);
    const { status, onPressGoToRoute, routeParams } = items.find(item => item.key === key)!;
    if (status === ChecklistItemStatus.INCOMPLETE) navigation.navigate(onPressGoToRoute, routeParams);
  };
  const close = () => {
    // A second tap while the screen is already on its way out finds it unfocused, so one closing
    // is logged and reset once.
    if (!navigation.isFocused()) return;
    navigation.navigate(Routes.CreditBuilderCardManageScreen);
    logTap('close_btn', { ...checklist });
    // The phone goes back to unverified before the checklist is reset. Were it left verified,
    // isProven would turn true again as soon as the step became incomplete, and the effect would
    // complete it anew.
    dispatch(
      setVerificationStatus({
        type: VerificationType.PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION,
        status: VerificationStatus.UNVERIFIED,
      }),
    );
    dispatch(resetOffboardingChecklistItems());
    dispatch(resetOffboardingPlaidAccountId());
  };

  return (
    <ScreenTemplate
      isTransparentNavbar
      hasCloseButton
      onClose={close}
      closeButtonTestID="checklist_screen_close_button"
      contentContainerStyle={styles.content}
      FixedHeader={
        <View style={styles.header}>
          <View aria-hidden style={styles.skulls}>
            <ScreenEmojis width={134} height={134} emojis={skulls} />
          </View>
          <Header
            centered
            uppercase
            size={TextSize.LARGE_TITLE}
            lineHeight={TextSize.LARGE_TITLE}
            weight={HeaderWeight.BOLD}
          >
            {copy.HEADER}
          </Header>
          <Text centered>{copy.SUB_HEADER}</Text>
        </View>
      }
    >
      <ChecklistV2 items={items} onItemPress={(_, { key }) => press(key)} />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing.XXS, paddingTop: Spacing.XL, paddingBottom: Spacing.XL },
  skulls: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  content: { padding: Spacing.S },
});
