/*
 * Shows a dashboard card with the pending stashtips: a header with their total and the days left,
 * and a row of tiles that scrolls sideways, one for each pending entry. Everything is read from
 * the store, and nothing is requested here, so the card depends on the pending amounts being
 * fetched elsewhere. Its one action opens the list of rules.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectIsCurrencyMasked } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { DashboardModule } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { Image } from '@/ui/pictures/Image';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { savingsCopy } from '../savingsCopy';
import type { PendingAutoSaveRecord } from '../savingsRecords';
import { selectDaysTilSave, selectPendingStashtips, selectPendingStashtipTotal } from '../savingsSlice';
import { stashtipCatalogue } from './stashtipCatalogue';

const copy = savingsCopy.STASHTIPS_THIS_WEEK_CARD;

/** What the stashtips are going to collect next. */
export function StashtipsThisWeek() {
  const navigation = useStackNavigation();
  const symbol = useUserCurrencySymbol();
  // An empty list makes isVisible false. Tiles are keyed by category, which calls for at most one
  // pending entry of each kind.
  const pending = useAppSelector(selectPendingStashtips);
  const total = useAppSelector(selectPendingStashtipTotal);
  const days = useAppSelector(selectDaysTilSave);
  // The header text is built by copy.TOTAL, so the mask is applied by withholding the total from
  // it. The symbol and the days are passed on regardless.
  const isMasked = useAppSelector(selectIsCurrencyMasked);
  return (
    <DashboardModule isVisible={pending.length > 0} style={styles.card}>
      <CardHeader
        header={copy.TITLE}
        subHeader={copy.TOTAL(isMasked ? undefined : total, symbol, days)}
        Right={
          <Touchable
            accessibilityRole="button"
            reach={12}
            onPress={() => navigation.navigate(Routes.EditAutoSaveRulesModal)}
          >
            <Text color={rebrandColors.blue}>{copy.MANAGE}</Text>
          </Touchable>
        }
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {pending.map(each => (
          <Tile key={each.category} {...each} />
        ))}
      </ScrollView>
    </DashboardModule>
  );
}

/**
 * The total arrives as text and is parsed for Currency: "2.50" becomes 2.5 and is given two
 * decimal digits. parseFloat stops at the first character it cannot read, so "1,50" would give 1,
 * and text without a leading number NaN.
 */
function Tile({ category, total }: PendingAutoSaveRecord) {
  const { title, image } = stashtipCatalogue[category];
  return (
    <View style={styles.tile}>
      <View style={styles.picture}>
        <Image name={image} width={45} height={45} />
      </View>
      <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey} centered>
        {title}
      </Text>
      <Currency amount={Number.parseFloat(total)} decimalDigits={2} showZeros />
    </View>
  );
}

/**
 * The 45 image sits centred in a 56 box, with 5.5 to spare on each side. The minimum width of 64
 * keeps tiles with short titles from shrinking to the picture, while longer ones may widen theirs.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 0 },
  tiles: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  tile: { alignItems: 'center', minWidth: 64, gap: Spacing.XXXS },
  picture: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
});
