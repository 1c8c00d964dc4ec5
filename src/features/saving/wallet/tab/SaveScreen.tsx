/*
 * Puts together the savings tab: a header that depends on the wallet, then cards for savings tips,
 * goals, recent transactions and cashback. Whether the wallets are known and whether one is active
 * are separate questions, and the page keeps them apart so that nobody is offered a wallet before
 * the answer is in. The same two answers choose the header and the requests that the Fetched block
 * watches. Feature flags settle which cashback section is shown, if any.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FeatureFlag } from '@/config/features';
import { GoalSummaryCard } from '@/features/saving/savings/goal/GoalSummaryCard';
import { getPendingAutoSaves, getSavingsGoals } from '@/features/saving/savings/savingsSlice';
import { StashtipsThisWeek } from '@/features/saving/savings/stashtips/StashtipsThisWeek';
import { Section } from '@/navigation/joinedFeatures';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Fetched } from '@/ui/notices/Fetched';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { HubScreenTemplate } from '@/ui/templates/HubScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { RecentSavingsTransactions } from '../history/RecentSavingsTransactions';
import { selectIsDwollaLinkedAccountDisconnected } from '../walletSelectors';
import {
  getWallets,
  getWalletTransactions,
  selectAreWalletsKnown,
  selectUserHasActiveWallet,
} from '../walletSlice';
import {
  NoWalletFixedHeader,
  NoWalletHubHeader,
  UnknownHubHeader,
  WalletFixedHeader,
  WalletHubHeader,
} from './saveHeaders';
import { UkOffboardingModule } from './UkOffboardingModule';
import { WalletUpsell } from './WalletUpsell';

/** The header's height below the status bar: with its controls, and with the banner for a lost bank, too. */
const HEIGHT = 290;
/**
 * The banner takes 35 more than the plain header, so a change to the banner's height has to be
 * matched here.
 */
const HEIGHT_WITH_BANNER = 325;
const NARROW = 360;

/** The cards of whoever has a wallet are missing as long as one of these is. */
const ofWallet = [
  getWallets.request(),
  getPendingAutoSaves.request(),
  getSavingsGoals.request(),
  getWalletTransactions.request(),
];

/** What is put aside, for what, and how it gets there. */
export default function SaveScreen() {
  const { top } = useSafeArea();
  const { width } = useWindowDimensions();
  // Needed beside hasWallet, which can't tell a user without a wallet from one whose wallets
  // haven't been loaded.
  const isKnown = useAppSelector(selectAreWalletsKnown);
  const hasWallet = useAppSelector(selectUserHasActiveWallet);
  const isDisconnected = useAppSelector(selectIsDwollaLinkedAccountDisconnected);
  const isSubscriber = useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  // Holds back the cashback upsell for non-subscribers. Subscribers get their cashback module
  // whether it is set or not.
  const isUkOffboarding = useIsInFeatureFlag(FeatureFlag.UK_OFFBOARDING);

  // With a wallet the background is sized by hand, from the safe area down: a top inset of 47
  // gives 337, or 372 with the banner. Without one no height is passed, and the header alone shows
  // whether the answer is still awaited.
  const look = hasWallet
    ? {
        HubHeader: WalletHubHeader,
        FixedHeader: WalletFixedHeader,
        backgroundColor: '#210CD6',
        backgroundHeight: top + (isDisconnected ? HEIGHT_WITH_BANNER : HEIGHT),
        primaryImage: ImageName.CHILLI,
        secondaryImage: ImageName.CHILLI,
      }
    : {
        HubHeader: isKnown ? NoWalletHubHeader : UnknownHubHeader,
        FixedHeader: NoWalletFixedHeader,
        backgroundColor: '#0B006B',
        primaryImage: ImageName.CAKE,
        secondaryImage: ImageName.CAKE_CARD,
      };
  // On a narrow phone the lower pictures would lie behind what the header says.
  const secondaryImage = width < NARROW ? undefined : look.secondaryImage;

  // secondaryImage has to follow the spread of look, or the look's own picture would win on narrow
  // phones.
  return (
    <HubScreenTemplate {...look} secondaryImage={secondaryImage} hasFixedHeader>
      <View style={styles.column}>
        <UkOffboardingModule />
        <Fetched requests={hasWallet ? ofWallet : [getWallets.request()]}>
          {isKnown && <WalletUpsell />}
        </Fetched>
        <StashtipsThisWeek />
        <GoalSummaryCard />
        <RecentSavingsTransactions />
        {!isSubscriber && !isUkOffboarding && <Section name="CashbackUpsell" />}
        {isSubscriber && <Section name="CashbackModule" />}
      </View>
    </HubScreenTemplate>
  );
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.S,
    // The last card clears the bar of tabs.
    paddingBottom: 70,
    backgroundColor: rebrandColors.white,
  },
});
