import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ICON_SIZE, Icon } from '@/features/assistant/roundup/Icon';
import { SectionNames } from '@/features/assistant/roundup/roundupEnums';
import { getTopMerchantsTimings } from '@/features/assistant/roundup/roundupHelpers';
import { roundupStrings } from '@/features/assistant/roundup/roundupStrings';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { easeOut, elastic } from '@/ui/animation/curves';
import { HorizontalGradient } from '@/ui/decoration/Gradient';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { type FlowFields, IconTypes, type SpendItem } from '../flow/richChatFlow';
import { largestOf, readAmount } from './amounts';
import { DateFace } from './DateFace';
import { Star } from './Star';

type Props = Pick<FlowFields['stacked_bar_chart'], 'image' | 'hideCurrency' | 'iconType'> & {
  /** The rows wait out of sight until this is set. */
  animateIn: boolean;
  items: readonly SpendItem[];
  /** Milliseconds. */
  delay?: number;
};

const { second, normal } = AnimationDurations;
const DATE_SIZE = 85;
/** Room for the label. */
const SHORTEST_BAR = 75;
/** How far a bar reaches under its icon. */
const OVERLAP = 12;
const spring = elastic(1);
const slowing = easeOut();

/** A bar for each item, which springs up and grows to its amount; at last a picture slides along it. */
export function SpringBar(props: Props) {
  const { animateIn, image, items, delay = 0, ...look } = props;
  const [width, setWidth] = useState(0);
  const [labelWidth, setLabelWidth] = useState(0);
  const isDated = look.iconType === IconTypes.SPENDING_BY_DATE;
  const iconSize = isDated ? DATE_SIZE : ICON_SIZE;
  const area = Math.max(0, width - iconSize + OVERLAP);
  const largest = largestOf(items.map(({ amount }) => amount));
  const lastGrown = delay + getTopMerchantsTimings(items.length - 1) + normal;

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {items.map((item, index) => {
        const amount = Math.trunc(readAmount(item.amount));
        const share = largest ? Math.max(amount, 0) / largest : 0;
        const barWidth = SHORTEST_BAR + (area - SHORTEST_BAR) * share;
        return (
          <Row
            // biome-ignore lint/suspicious/noArrayIndexKey: two items may be the same
            key={index}
            isShown={animateIn}
            start={delay + getTopMerchantsTimings(index)}
            barWidth={barWidth}
            area={area}
            icon={
              isDated ? (
                <DateIcon iconValue={item.iconValue} />
              ) : (
                <Icon url={item.fullSizeImageUrl} fallbackText={item.name} index={index} />
              )
            }
            iconSize={iconSize}
            picture={image ?? ImageName.MIDDLE_FINGER_UNCENSORED}
            pictureStart={lastGrown}
            // Right before the label
            picturePlace={Math.max(Math.min(area, barWidth - labelWidth) - (ICON_SIZE - iconSize), 0)}
          >
            <View style={styles.label}>
              <Header
                hasRichText
                size={20}
                lineHeight={BAR_HEIGHT}
                weight={HeaderWeight.BOLD}
                color={rebrandColors.white}
                onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
              >
                {roundupStrings[SectionNames.TOP_MERCHANTS].LABEL(amount, look.hideCurrency)}
              </Header>
            </View>
          </Row>
        );
      })}
    </View>
  );
}

const DateIcon = ({ iconValue }: { iconValue?: string | null }) => (
  <View style={styles.date}>
    <DateFace date={iconValue} />
    <Star animateIn style={styles.star} />
  </View>
);

type RowProps = {
  isShown: boolean;
  /** When the bar begins to grow, and when the picture begins to slide, in milliseconds. */
  start: number;
  pictureStart: number;
  picturePlace: number;
  barWidth: number;
  /** The width of the longest bar. */
  area: number;
  icon: ReactNode;
  iconSize: number;
  picture: ImageName;
  /** On the bar. */
  children: ReactNode;
};

/**
 * The bar comes out from under its icon, and its colours stay where they are meanwhile: were it to grow, all around it
 * would be laid out anew for each frame.
 */
function Row(props: RowProps) {
  const { isShown, start, pictureStart, picturePlace, barWidth, area } = props;
  const { icon, iconSize, picture, children } = props;
  const { height } = useWindowDimensions();
  const below: ViewStyle = useMemo(() => ({ transform: [{ translateY: height }] }), [height]);
  const [rise, grow, stay] = useMemo((): Motion[] => {
    const place = { from: below, to: { transform: [{ translateY: 0 }] } };
    const from = (x: number) => ({
      from: { transform: [{ translateX: x }] },
      to: { transform: [{ translateX: 0 }] },
    });
    return [
      { keyframes: place, duration: second, delay: start - second, easing: spring },
      { keyframes: from(-barWidth), duration: normal, delay: start, easing: slowing },
      { keyframes: from(barWidth), duration: normal, delay: start, easing: slowing },
    ];
  }, [below, start, barWidth]);
  // Its end is known once the labels have been measured: the bars don't begin anew for that.
  const slide = useMemo((): Motion => {
    const end = {
      from: { opacity: 0, transform: [{ translateX: 0 }] },
      to: { opacity: 1, transform: [{ translateX: picturePlace }] },
    };
    return { keyframes: end, duration: second, delay: pictureStart, easing: slowing };
  }, [pictureStart, picturePlace]);

  return (
    <Clip motion={isShown ? rise : undefined} style={[styles.row, { height: iconSize }, !isShown && below]}>
      <View style={[styles.window, { left: iconSize - OVERLAP, width: barWidth }]}>
        <Clip motion={isShown ? grow : undefined} style={styles.bar}>
          <Clip motion={isShown ? stay : undefined} style={[styles.ground, { width: area }]}>
            <HorizontalGradient
              gradient={[rebrandColors.hotViolet, rebrandColors.redTint1]}
              style={styles.colours}
            />
          </Clip>
          {children}
        </Clip>
      </View>
      {icon}
      <Clip motion={isShown ? slide : undefined} style={[styles.picture, !isShown && styles.unseen]}>
        <Image name={picture} width={80} height={100} />
      </Clip>
    </Clip>
  );
}

const BAR_HEIGHT = 56;

const styles = StyleSheet.create({
  row: { marginBottom: 20, justifyContent: 'center' },
  window: { position: 'absolute', height: BAR_HEIGHT, overflow: 'hidden' },
  bar: {
    flex: 1,
    borderTopRightRadius: BAR_HEIGHT / 2,
    borderBottomRightRadius: BAR_HEIGHT / 2,
    overflow: 'hidden',
  },
  // All bars show the beginning of the same colours.
  ground: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  colours: { flex: 1 },
  // Its end comes with the bar's, out of the icon.
  label: { position: 'absolute', right: 0, paddingRight: 12, alignItems: 'flex-end' },
  date: {
    width: DATE_SIZE,
    height: DATE_SIZE,
    borderRadius: DATE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.greenTint1,
  },
  star: { top: -6, left: -6 },
  picture: { position: 'absolute', left: 0 },
  unseen: { opacity: 0 },
});
