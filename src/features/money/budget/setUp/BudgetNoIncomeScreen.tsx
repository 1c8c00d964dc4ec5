/*
 * Tells the user that an income is needed and leads to the income introduction, over a backdrop of
 * eyeballs. A press first turns the eyes towards the touched point, and the navigation then goes
 * through useOnceAfterLook. Places and sizes are constants worked out at module load, and an eye's
 * index in the list ties it to its angle.
 */
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { SecondaryButton } from '@/ui/buttons/Button';
import {
  calculateEyeBallDimensions,
  EyeBall,
  pressedPoint,
  useEyeBallPositions,
} from '@/ui/decoration/EyeBall';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { useOnceAfterLook } from './useOnceAfterLook';

const copy = budgetCopy[BudgetStage.NO_INCOME];
const { short } = AnimationDurations;

/**
 * SIDE and TOP are the area's margins and also the offsets that press subtracts. Sharing the
 * constants keeps the eyes' aim right when the layout changes.
 */
const SIDE = 16;
const TOP = scaleHeight(60, 90);

const eye = calculateEyeBallDimensions(155);
/**
 * Measured from the area's corner, so negative values reach beyond its edge. Each top has to be
 * different, as it serves as the React key.
 */
const eyes = [
  { left: 240, top: -60 },
  { left: -40, top: 50 },
  { left: 250, top: 210 },
  { left: -70, top: 320 },
  { left: 220, top: 420 },
].map(place => ({ ...place, ...eye }));

/** There is no budget without an income. */
export default function BudgetNoIncomeScreen() {
  const navigation = useStackNavigation();
  const { top } = useSafeArea();
  const [angles, lookAt] = useEyeBallPositions(eyes);
  // Replaces this screen instead of stacking on it, so going back from the introduction doesn't
  // return here.
  const begin = useOnceAfterLook(() => navigation.replace(Routes.IncomeIntroScreenNew));
  const press = (event?: GestureResponderEvent) => {
    const { x, y } = pressedPoint(event);
    // Turns the pressed point into the area's own coordinates, in which the eyes are placed: a
    // press at x = 200 becomes 184.
    lookAt({ x: x - SIDE, y: y - (NAV_BAR_HEIGHT + top + TOP) });
    begin();
  };
  // The eyes bounce in one after another: the first without delay, the third after twice the short
  // duration.
  return (
    <ScreenTemplate title={copy.NO_INCOME_HEADER} headerStyle={styles.bar} noScrollView>
      <View style={styles.area}>
        {eyes.map((place, index) => (
          <Animated.View key={place.top} entering={BounceIn.delay(index * short)} style={styles.eye}>
            <EyeBall {...place} rotateAngle={angles[index]!} />
          </Animated.View>
        ))}
        <Header centered size={TextSize.PAGE_TITLE} lineHeight={45} weight={HeaderWeight.BOLD}>
          {copy.NO_INCOME_TITLE}
        </Header>
        <Text centered size={15} lineHeight={16} style={styles.subtitle}>
          {copy.NO_INCOME_SUBTITLE}
        </Text>
        <SecondaryButton label={copy.NO_INCOME_BUTTON} onPress={press} style={styles.button} />
      </View>
    </ScreenTemplate>
  );
}

/**
 * The eye wrapper only pins the corner; the left and top given to EyeBall do the placing.
 */
const styles = StyleSheet.create({
  bar: { justifyContent: 'center' },
  area: { flex: 1, marginTop: TOP, marginHorizontal: SIDE, alignItems: 'center' },
  eye: { position: 'absolute', left: 0, top: 0 },
  subtitle: { marginTop: 56, marginBottom: SIDE },
  button: {
    width: '95%',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: rebrandColors.blackTint3,
    backgroundColor: rebrandColors.white,
  },
});
