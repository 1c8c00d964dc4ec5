/*
 * Lists the shops as cards that are ticked and unticked by a press. Nothing is kept locally: a
 * press dispatches a request, and the tick and the spinner follow the offer's `isClaimed` and
 * `isLoading` in the store.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { claimMerchantOffer, selectMerchantOffers, unClaimMerchantOffer } from '../rewardsSlice';
import { rewardsStrings } from '../rewardsStrings';
import { LOGO_SIZE } from './merchantOfferIcons';
import { RewardItem } from './RewardItem';

/** All shops that give cashback, in two columns. */
export function MerchantOfferEdit() {
  const dispatch = useAppDispatch();
  const offers = useAppSelector(selectMerchantOffers);
  const symbol = useUserCurrencySymbol();
  // The request is chosen by the state that was drawn: a claimed offer is unclaimed, any other is
  // claimed, with the whole offer as payload. While it is loading the card takes no press, so no
  // second request starts from it.
  return (
    <Moving motion="fadeIn" duration={AnimationDurations.delayed} style={styles.grid}>
      {offers.map(offer => (
        <View key={offer.offerId} style={styles.cell}>
          <RewardItem
            icon={offer.merchantLogo}
            title={offer.merchantName}
            description={
              <OfferDescription cashbackPercentage={offer.cashbackPercentage} userCurrencySymbol={symbol} />
            }
            checked={offer.isClaimed}
            loading={offer.isLoading}
            onPress={() =>
              dispatch((offer.isClaimed ? unClaimMerchantOffer : claimMerchantOffer).request(offer))
            }
            style={styles.card}
          />
        </View>
      ))}
    </Moving>
  );
}

type DescriptionProps = { cashbackPercentage?: number | null; userCurrencySymbol: string };

/**
 * The percentage may be missing and goes to the template as it is. The spaces around the bold part
 * belong to the plain strings: with `$` the last one reads " for every $1 you spend".
 */
const OfferDescription = ({ cashbackPercentage, userCurrencySymbol }: DescriptionProps) => (
  <Text size={TextSize.FOOTNOTE} lineHeight={17} color={rebrandColors.grey}>
    {'Earn '}
    <Text size={TextSize.FOOTNOTE} weight={TextWeight.BOLD} color={colors.blue}>
      {rewardsStrings.templates.PERCENTAGE(cashbackPercentage)}
    </Text>
    {` for every ${userCurrencySymbol}1 you spend`}
  </Text>
);

/**
 * Each cell pads half of this on both sides, so two neighbours stand 6 + 6 = 12 apart, and the
 * grid's margin of -6 brings the outer cards back to the edges. A real gap between two cells of
 * 50% would push the second one onto the next row.
 */
const COLUMN_GAP = 12;

/**
 * Cells in a row are as high as the highest of them, and `flexGrow` makes the card fill its cell,
 * so neighbours end level.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -COLUMN_GAP / 2 },
  cell: {
    width: '50%',
    paddingHorizontal: COLUMN_GAP / 2,
    // A logo reaches above its card.
    paddingTop: LOGO_SIZE / 2,
    marginBottom: Spacing.S,
  },
  card: { flexGrow: 1 },
});
