/*
 * Draws a drawer with a table that sets the plans side by side. One row goes to each entry of
 * BENEFITS and one column to each plan, and both come from the copy, so a new benefit needs no
 * change here. The heights are worked out from the window once, when the module loads, and the
 * styles take them over as constants. Each cell turns its symbol into a colour and a spoken yes or
 * no.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { drawerCopy } from '@/ui/drawers/copy';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { SubHeading } from '@/ui/text/SubHeading';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { planUpsellCopy } from './planUpsellCopy';

/**
 * PLAN_NAMES must stay in the order builder, plus, free: the cells are built in that fixed order
 * and find their plan's name by column number alone.
 */
const { HEADING, INSTRUCTION, PLAN_NAMES, BENEFITS } = planUpsellCopy.PLANS_COMPARISON;
/**
 * In a window 800 high the drawer gets 560, which leaves 360 for the rows: six benefits get 60
 * each, while ten would get 36 and are lifted to 48.
 */
const HEIGHT = 0.7 * Dimensions.get('window').height;
/** Where the texts' own breaks would leave single words. */
const isNarrow = Dimensions.get('window').width < 360;
/** What stands over the rows leaves them so much. */
const ROW_HEIGHT = Math.min(72, Math.max(48, (HEIGHT - 200) / BENEFITS.length));

/** What each plan brings, benefit by benefit. Only its cross closes it. */
export default function PlansComparisonDrawer() {
  return (
    <DrawerWrapper maxHeight={HEIGHT}>
      <PlansComparisonBreakdown />
    </DrawerWrapper>
  );
}

/**
 * Being a component of its own puts the hook below DrawerWrapper in the tree; merged into the
 * parent, it would run above the wrapper.
 */
function PlansComparisonBreakdown() {
  const finish = useFinishDrawer();
  return (
    <View style={styles.content}>
      <View style={styles.top}>
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.LARGE_TITLE} lineHeight={32}>
          {HEADING}
        </Header>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={drawerCopy.CLOSE}
          reach={8}
          onPress={() => finish()}
        >
          <SVGComponent name={SVGName.CROSS} width={32} height={32} />
        </Touchable>
      </View>
      <SubHeading>{INSTRUCTION}</SubHeading>
      <View style={styles.row}>
        <View style={styles.benefit} />
        {PLAN_NAMES.map(name => (
          <Text key={name} centered weight={TextWeight.BOLD} style={styles.plan}>
            {name}
          </Text>
        ))}
      </View>
      {BENEFITS.map(({ id, TEXT, builder, plus, free }, index) => (
        <View key={id} style={[styles.row, styles.benefitRow, index % 2 === 0 && styles.shaded]}>
          <Text size={TextSize.FOOTNOTE} style={styles.benefit}>
            {isNarrow ? TEXT.replace('\n', ' ') : TEXT}
          </Text>
          {[builder, plus, free].map((symbol, column) => (
            <PlanSymbol key={PLAN_NAMES[column]} name={symbol} plan={PLAN_NAMES[column]!} />
          ))}
        </View>
      ))}
    </View>
  );
}

function PlanSymbol({ name, plan }: { name: SVGName; plan: string }) {
  // The tick alone counts as included. Any other symbol is drawn red and read out as "no", so a
  // new kind of symbol needs a case here.
  const isIncluded = name === SVGName.TICK_THIN_CIRCLE;
  const color = isIncluded ? { strokeColor: rebrandColors.green } : { fillColor: rebrandColors.red };
  return (
    <View accessible role="img" aria-label={`${plan}: ${isIncluded ? 'yes' : 'no'}`} style={styles.plan}>
      <SVGComponent name={name} width={24} height={24} {...color} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.M },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.XXS,
    paddingLeft: Spacing.XXS,
    borderRadius: Radii.M,
  },
  benefitRow: { minHeight: ROW_HEIGHT },
  shaded: { backgroundColor: rebrandColors.trustyBlue },
  benefit: { flex: 2 },
  plan: { flex: 1, alignItems: 'center' },
});
