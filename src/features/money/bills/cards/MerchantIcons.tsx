/*
 * Draws a row of overlapping round logos from the bill candidates, or from a fixed set of
 * merchants when there are none. Both sources are brought into one list, whose entries hold either
 * an address (`icon`) or a picture that is ready to draw (`source`). Each logo then settles by
 * itself what it shows. The row is decoration and hidden from screen readers.
 */
import { useState } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pickOf } from '@/features/assistant/richChat/chance';
import { defaultMerchants } from '@/features/money/budget/budgetVisualConstants';
import { IconImage } from '@/features/saving/rewards/offers/IconImage';
import { isCategoryIcon } from '@/ui/pictures/TransactionIcon';
import { rebrandColors } from '@/ui/tokens/colors';
import type { BillCandidate } from '../billCandidates';

const MOST = 3;

type Props = {
  billCandidates: readonly Pick<BillCandidate, 'id' | 'icon'>[];
  /** Points. */
  iconSize: number;
  /** By which each covers the one before. */
  iconOverlap: number;
  style?: StyleProp<ViewStyle>;
};

/** Who the bills that were found are paid to; as long as nothing is found, some that anybody may have. */
export function MerchantIcons({ billCandidates, iconSize, iconOverlap, style }: Props) {
  const circle = { width: iconSize, height: iconSize, borderRadius: iconSize / 2 };
  const found = billCandidates.slice(0, MOST);
  // The limit of `MOST` applies to found bills; the default merchants are all drawn, however many
  // the constant holds.
  const icons = found.length > 0 ? found : defaultMerchants.map(({ icon }, id) => ({ id, source: icon }));
  // With three logos of 24 that overlap by 5, the row is 24 + 19 + 19 = 62 wide. The first one
  // gets no negative margin, or the whole row would shift to the left.
  return (
    <View aria-hidden style={[styles.row, style]}>
      {icons.map((merchant, index) => (
        <MerchantIcon
          {...merchant}
          key={merchant.id}
          style={[styles.icon, circle, index > 0 && { marginLeft: -iconOverlap }]}
        />
      ))}
    </View>
  );
}

type IconProps = { icon?: string | null; source?: ImageSourcePropType; style: StyleProp<ViewStyle> };

function MerchantIcon({ icon, source, style }: IconProps) {
  // Picked in the state's initialiser, so the logo stays the same for as long as the component is
  // mounted. A pick made in the render itself could change the picture whenever the parent
  // renders.
  const [anyMerchant] = useState(() => pickOf(defaultMerchants).icon);
  const logo = icon && !isCategoryIcon(icon) ? { uri: icon } : anyMerchant;
  return <IconImage source={source ?? logo} style={style} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { overflow: 'hidden', backgroundColor: rebrandColors.blueTint3 },
});
