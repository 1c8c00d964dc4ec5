/*
 * The page of cashback offers, which switches between an overview and the choice of shops. The
 * route parameters decide which of them comes first and whether "Done" goes back to the overview
 * or leaves the page. Shops are claimed and unclaimed in the store as they are pressed, so "Done"
 * saves nothing and only changes what is shown. Offers are fetched in the choice, not by the
 * overview's code here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureAccess } from '@/config/features';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useCanUseFeature } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { Button } from '@/ui/buttons/Button';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import {
  getRewardsOffers,
  selectClaimedMerchantOffers,
  selectRewardsOffers,
  unClaimMerchantOffer,
} from '../rewardsSlice';
import { rewardsStrings } from '../rewardsStrings';
import { MerchantOfferEdit } from './MerchantOfferEdit';
import { MerchantOfferSummary } from './MerchantOfferSummary';
import { LOGO_SIZE } from './merchantOfferIcons';
import { RewardsFenuOffers } from './RewardsFenuOffers';

/**
 * Merged into the app's route table, which gives `route.params` below and `navigate` calls
 * elsewhere their types.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    OffersScreen: {
      /** Opens on the choice of shops. */
      editing?: boolean;
      /** "Done" closes the page then, in place of showing what was chosen. */
      closeOnSave?: boolean;
    };
  }
}

/** Where the user earns cashback, and what else is paid for. */
export default function Offers({ navigation, route }: ScreenProps<'OffersScreen'>) {
  // Read on the first render only: later changes to the parameter don't switch the mode. No
  // parameters at all means the overview.
  const [isEditing, setIsEditing] = useState(Boolean(route.params?.editing));
  const count = useAppSelector(selectClaimedMerchantOffers).length;
  const edit = () => setIsEditing(true);
  const finish = () => {
    // For example, `editing` with `closeOnSave` opens on the choice and leaves on "Done", while
    // `editing` alone ends on the overview. Without the focus check a second tap could pop another
    // page as well.
    if (!route.params?.closeOnSave) setIsEditing(false);
    // A second tap comes when the page is already leaving.
    else if (navigation.isFocused()) navigation.pop();
  };
  // Each mode brings its own ScrollView, so the template must not add one; in the choice this also
  // keeps the logos and the button in place while the shops scroll. The title counts the claimed
  // shops and so changes with each tick.
  return (
    <ScreenTemplate
      noScrollView
      hasCloseButton
      title={isEditing ? rewardsStrings.templates.MERCHANT_SUMMARY_HEADER(count) : rewardsStrings.DAILY_CASH}
      style={!isEditing && styles.ground}
    >
      {isEditing ? (
        <Choice onDone={finish} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <Moving motion="fadeIn" style={styles.overview}>
            <MerchantOfferSummary onEditPress={edit} onOfferPress={edit} />
            <RewardsFenuOffers />
          </Moving>
        </ScrollView>
      )}
    </ScreenTemplate>
  );
}

/**
 * Its hooks, and the fetching, run only while shops are being chosen, because the component is
 * mounted just for that mode. `onEditPress` is passed since the summary requires it, though it
 * draws nothing that calls it while editing.
 */
function Choice({ onDone }: { onDone: () => void }) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeArea();
  const canUseRewards = useCanUseFeature(FeatureAccess.REWARDS);
  // Looks at all reward offers and not only those of shops; without any, the grid is not mounted.
  const hasOffers = useAppSelector(selectRewardsOffers).length > 0;
  // The gradient comes after the ScrollView so that it is drawn over it, and lets touches through
  // to the shops beneath. The bottom inset is added to the footer, which keeps the button clear of
  // the system's own area.
  return (
    <>
      <View style={styles.chosen}>
        <MerchantOfferSummary
          isEditing
          onEditPress={onDone}
          onOfferPress={offer => dispatch(unClaimMerchantOffer.request(offer))}
        />
      </View>
      <View style={styles.choice}>
        <ScrollView contentContainerStyle={styles.content}>
          {/* Nobody fetches them for whoever has no access. */}
          <Fetched requests={canUseRewards ? [getRewardsOffers.request()] : []}>
            {hasOffers && <MerchantOfferEdit />}
          </Fetched>
        </ScrollView>
        <CustomGradient
          gradient={[rebrandColors.white, 'rgba(255, 255, 255, 0)']}
          start={{ x: 0, y: 0 }}
          end={{ x: 0, y: 1 }}
          style={styles.fade}
        />
      </View>
      <Moving motion="fadeIn" style={[styles.footer, { paddingBottom: bottom }]}>
        <Button label={rewardsStrings.DONE} onPress={onDone} />
      </Moving>
    </>
  );
}

/**
 * The fade is as high as the padding of the scrolled content, so at rest it covers empty space and
 * only touches the cards once they are scrolled under it.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: rebrandColors.background },
  content: { padding: Spacing.S },
  overview: { gap: Spacing.S },
  // As high as the logos that may come: the shops stay where they are as the first one is chosen.
  chosen: { minHeight: LOGO_SIZE + 2 * Spacing.M, justifyContent: 'center' },
  choice: { flex: 1 },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: Spacing.S, pointerEvents: 'none' },
  footer: { paddingTop: Spacing.XS, paddingHorizontal: Spacing.S },
});
