/*
 * Invites the user to set up their bills, with a small card that fits beside a bill tile and a
 * large one that says how many bills were found. Both read the same candidates from the store,
 * show their logos, and lead to the same intro screen. The large one is a pressable `Card` around
 * a general prompt, which takes its texts, call to action, picture and colours as props. The call
 * to action has no press handler of its own: the press belongs to the card around it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import { BudgetStage } from '@/features/money/budget/budgetEnums';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/cards/Card';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Label } from '@/ui/text/Label';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { selectBillCandidates } from '../billsSlice';
import { BILL_TILE_HEIGHT } from './BillCard';
import { MerchantIcons } from './MerchantIcons';

const copy = budgetCopy[BudgetStage.BREAKDOWN];

/** Invites to the bills' set-up, beside a bill that is there without it. */
export function MiniUpsellCard() {
  const navigation = useStackNavigation();
  const candidates = useAppSelector(selectBillCandidates);
  // The style has `flex: 1` and the height of a bill tile, so in a row the card fills the width
  // that the tile leaves.
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => navigation.navigate(Routes.BillsIntroScreen)}
      style={styles.mini}
    >
      <View style={styles.line}>
        <Text size={TextSize.HEADLINE} weight={TextWeight.BOLD}>
          {copy.ADD_BILLS}
        </Text>
        <MerchantIcons billCandidates={candidates} iconSize={24} iconOverlap={5} />
      </View>
      <Text size={TextSize.CALLOUT}>{copy.SET_UP_BILLS}</Text>
      <CallToAction text={copy.GET_STARTED} />
    </Touchable>
  );
}

/** Tells how many bills were found, and leads to where they are confirmed. */
export function SetUpBillsPromptCard() {
  const navigation = useStackNavigation();
  const candidates = useAppSelector(selectBillCandidates);
  // The texts get the full count, while the logos stop at three: with 7 candidates the title is
  // made for 7 and three logos are drawn. With none, the title is made for 0 and the logos are the
  // default ones.
  return (
    <Card onPress={() => navigation.navigate(Routes.BillsIntroScreen)} style={styles.card}>
      <SetUpPromptCard
        status={copy.INCOMPLETE}
        title={copy.FOUND_BILLS(candidates.length)}
        subtitle={copy.CONFIRM_THEM(candidates.length)}
        Cta={<CallToAction text={copy.BILLS_SET_UP} />}
        Img={
          <MerchantIcons
            billCandidates={candidates}
            iconSize={45}
            iconOverlap={18}
            style={styles.merchants}
          />
        }
        style={styles.light}
        titleStyle={styles.dark}
      />
    </Card>
  );
}

type Props = {
  status?: string;
  /**
   * The subtitle is nested in the same Text right behind the title, with nothing in between. Any
   * space or punctuation that parts them has to come from the copy.
   */
  title: string;
  /** Goes on where the title ends. */
  subtitle?: string;
  Cta?: ReactNode;
  Img?: ReactNode;
  /**
   * Applied after the prompt's own style, so a background given here replaces the blue one.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the title and the subtitle alike. The subtitle sets white for itself, so a dark colour
   * given to the title alone wouldn't reach it.
   */
  titleStyle?: StyleProp<TextStyle>;
};

/** Something that is left to set up. */
const SetUpPromptCard = ({ status, title, subtitle, Cta, Img, style, titleStyle }: Props) => (
  <View style={[styles.prompt, style]}>
    {Boolean(status) && <Label isPill value={status!} style={styles.status} textStyle={styles.white} />}
    <Text size={18} lineHeight={20} weight={TextWeight.BOLD} style={[styles.title, titleStyle]}>
      {title}
      {Boolean(subtitle) && (
        <Text size={15} weight={TextWeight.SEMIBOLD} style={[styles.white, titleStyle]}>
          {subtitle}
        </Text>
      )}
    </Text>
    {Cta}
    {Img}
  </View>
);

/**
 * Just a View with text and an arrow; it has to stand inside something that can be pressed.
 */
const CallToAction = ({ text }: { text: string }) => (
  <View style={styles.action}>
    <Text weight={TextWeight.SEMIBOLD}>{text}</Text>
    <SVGComponent name={SVGName.ARROW_SKETCH} width={18} height={12} fillColor={rebrandColors.black} />
  </View>
);

/**
 * Kept outside the style sheet because it is used twice there: spread into `title`, and as a style
 * of its own for the label and the subtitle.
 */
const white = { color: rebrandColors.white };

/**
 * `merchants` is placed absolutely, so the logos take no room in the prompt's column and no `gap`
 * is added for them. Their offsets count from the prompt's edges, and `overflow: 'hidden'` cuts
 * off what would reach past them. A title that grows to more lines doesn't push them down.
 */
const styles = StyleSheet.create({
  mini: {
    flex: 1,
    height: BILL_TILE_HEIGHT,
    padding: Spacing.XS,
    justifyContent: 'space-between',
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.blackTint3,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  card: { borderRadius: Radii.M },
  merchants: { position: 'absolute', top: 78, right: 20 },
  prompt: {
    paddingVertical: 30,
    paddingHorizontal: Spacing.S,
    gap: Spacing.XS,
    borderRadius: Radii.L,
    overflow: 'hidden',
    backgroundColor: rebrandColors.blue,
  },
  status: { backgroundColor: rebrandColors.blackTint1 },
  title: { maxWidth: 220, ...white },
  white,
  light: { backgroundColor: rebrandColors.trustyBlue },
  dark: { color: rebrandColors.black },
  action: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
});
