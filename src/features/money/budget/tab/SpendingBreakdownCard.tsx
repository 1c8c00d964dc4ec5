/*
 * Draws one group of spending as a coloured card with its title, its sum, a picture that hangs
 * over the right edge and a pill for editing. Colours and picture are looked up by the title of
 * the group, which is thus both a text on the card and a key. The caller sets the width, and the
 * card keeps the gap to its neighbours inside it, so a carousel can snap by that same width.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { BreakdownTitle, BudgetStage } from '../budgetEnums';
import type { SpendingBreakdownGroup } from '../budgetRecords';

/**
 * The width and height are those of the picture. The card gets its own width as a prop.
 */
type Theme = { backgroundColor: string; pillColor: string; image: ImageName; width: number; height: number };

/**
 * Keyed by plain strings, since titles are looked up just as they arrive. ESSENTIAL must stay in
 * the table: it is the fallback for a title without an entry, and the code there asserts that it
 * exists.
 */
const spendingBreakdownThemes: Record<string, Theme> = {
  [BreakdownTitle.ESSENTIAL]: {
    backgroundColor: rebrandColors.trustyBlue,
    pillColor: rebrandColors.blueTint3,
    image: ImageName.ROCK_ON_HAND,
    width: 118,
    height: 110,
  },
  [BreakdownTitle.OTHER]: {
    backgroundColor: rebrandColors.softCream,
    pillColor: rebrandColors.jollyOrange,
    image: ImageName.MONEY_BAG_WINGS,
    width: 138,
    height: 100,
  },
};

type Props = { breakdown: SpendingBreakdownGroup; width: number };

/** One group of spending. Its pill leads to where categories change groups. */
export function SpendingBreakdownCard({ breakdown: { title, subtitle, total }, width }: Props) {
  const navigation = useStackNavigation();
  // The backend may know groups that this version of the app doesn't.
  const theme = spendingBreakdownThemes[title] ?? spendingBreakdownThemes[BreakdownTitle.ESSENTIAL]!;
  // Only the log learns which group was pressed. The drawer is opened without params, so it is the
  // same one from whichever card.
  const edit = () => {
    logEventDeprecated(AnalyticEvents.CATEGORY_DRAWER_OPENED, { breakdownTitle: title });
    navigation.navigate(Routes.GroupCategoryDrawer);
  };
  // The picture comes first among the children, so that the texts and the pill are drawn over it
  // where they meet.
  return (
    <View style={[styles.place, { width }]}>
      <View style={[styles.card, { backgroundColor: theme.backgroundColor }]}>
        <View aria-hidden style={styles.picture}>
          <Image name={theme.image} width={theme.width} height={theme.height} />
        </View>
        <Text size={TextSize.HEADLINE} weight={TextWeight.SEMIBOLD}>
          {title}
        </Text>
        <View>
          <Currency
            isSplitStyle
            amount={total}
            size={TextSize.PAGE_TITLE}
            fractionalSize={TextSize.HEADLINE}
            currencyStyles={styles.total}
          />
          <Text>{subtitle}</Text>
        </View>
        <Touchable
          accessibilityRole="button"
          reach={6}
          onPress={edit}
          style={[styles.pill, { backgroundColor: theme.pillColor }]}
        >
          <Text>{budgetCopy[BudgetStage.BREAKDOWN].EDIT_CATEGORIES}</Text>
          <LineIcon name={LineIconName.EDIT_PEN} size={LineIconSize.SMALL} margin={LineIconMargin.NONE} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The height is fixed, and space-between spreads title, sum and pill over it; the picture is
 * positioned absolutely and takes no share. At right: -35 a picture 118 wide covers 83 points of
 * the card and sticks out by the rest.
 */
const styles = StyleSheet.create({
  place: { paddingHorizontal: Spacing.XXXS },
  card: {
    height: 208,
    padding: Spacing.S,
    borderRadius: 20,
    justifyContent: 'space-between',
    alignItems: 'flex-start',
  },
  picture: { position: 'absolute', right: -35, bottom: 0 },
  total: { fontFamily: getHeadingFontFamily(HeaderWeight.BOLD) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXXS,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: 20,
  },
});
