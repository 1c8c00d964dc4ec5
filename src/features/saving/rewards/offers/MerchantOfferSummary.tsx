/*
 * Shows the claimed shops as a group of logos, in two forms. On the overview it is a card with a
 * title, an edit link, a text and, while there is room, a tile for adding a shop; while editing,
 * it is the logos alone. It changes nothing itself: presses go to the page through two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import type { RewardOfferRecord } from '../rewardRecords';
import { selectClaimedMerchantOffers } from '../rewardsSlice';
import { MAX_MERCHANT_OFFERS, rewardsStrings } from '../rewardsStrings';
import { IconImage } from './IconImage';
import { EmptyImage, IconsWrapper, TouchableIconWrapper } from './merchantOfferIcons';

type Props = {
  /**
   * Called by the edit link and by the tile that adds a shop, neither of which is drawn while
   * editing.
   */
  onEditPress: () => void;
  /**
   * The page decides what a press on a logo means: the overview starts editing, and the editing
   * view unclaims that offer.
   */
  onOfferPress: (offer: RewardOfferRecord) => void;
  /** Only the logos: the page says the rest itself. */
  isEditing?: boolean;
};

/** The shops at which the user earns cashback, and the way to others. */
export function MerchantOfferSummary({ onEditPress, onOfferPress, isEditing = false }: Props) {
  const offers = useAppSelector(selectClaimedMerchantOffers);
  const count = offers.length;
  // The tile counts as one more item for the wrapper and takes the index after the last logo: with
  // two shops and room for more, `itemCount` is 3 and the tile's `i` is 2.
  const hasAddTile = !isEditing && count !== MAX_MERCHANT_OFFERS;

  // While editing, text and logos exclude each other: no shops leaves just the hint, and one or
  // more leaves just the logos. On the overview both are drawn, so even an empty list shows the
  // tile. A logo whose request is under way is disabled, which prevents a second one.
  return (
    <View style={!isEditing && styles.card}>
      {!isEditing && (
        <GenericListHeader
          title={rewardsStrings.templates.MERCHANT_SUMMARY_HEADER(count)}
          Right={() => (
            <Text
              accessibilityRole="link"
              weight={TextWeight.MEDIUM}
              color={colors.blue}
              onPress={onEditPress}
            >
              {rewardsStrings.EDIT}
            </Text>
          )}
        />
      )}
      {(!isEditing || count === 0) && (
        <Text centered lineHeight={20} color={rebrandColors.grey} style={styles.text}>
          {count === 0 ? rewardsStrings.EMPTY_MERCHANT_OFFERS : rewardsStrings.MERCHANT_OFFER_DESCRIPTION}
        </Text>
      )}
      {(!isEditing || count > 0) && (
        <IconsWrapper itemCount={count + Number(hasAddTile)}>
          {offers.map((offer, i) => (
            <TouchableIconWrapper
              key={offer.offerId}
              i={i}
              accessibilityLabel={`${offer.merchantName ?? ''}${isEditing ? ', remove' : ''}`}
              disabled={offer.isLoading}
              onPress={() => onOfferPress(offer)}
            >
              <IconImage source={{ uri: offer.merchantLogo ?? undefined }} style={styles.logo} />
            </TouchableIconWrapper>
          ))}
          {hasAddTile && (
            <TouchableIconWrapper i={count} accessibilityLabel="Add a shop" onPress={onEditPress}>
              <EmptyImage />
            </TouchableIconWrapper>
          )}
        </IconsWrapper>
      )}
    </View>
  );
}

/**
 * IconImage fills its box absolutely and so gives it no size; `flex` is what makes the box take up
 * the wrapper around it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 6, backgroundColor: colors.white },
  text: { paddingHorizontal: Spacing.S },
  logo: { flex: 1 },
});
