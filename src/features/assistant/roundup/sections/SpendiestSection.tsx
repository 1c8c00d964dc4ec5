/*
 * Draws the four day sections with one layout: three headline lines, a picture and a conveyor
 * belt, inside a SpokenSection that adds the messages and replies. The name selects a set of
 * wording, colours and belt image, and the data may override the colours, the picture and the belt
 * image. Both pictures shrink by one common scale on low windows.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ConveyorBelt } from '@/features/assistant/richChat/charts/ConveyorBelt';
import { useReducedMotion } from '@/ui/animation/css';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { IntroHeader } from '../IntroHeader';
import { SectionNames } from '../roundupEnums';
import { type DayStrings, roundupStrings } from '../roundupStrings';
import { TwoPartTitle } from '../TwoPartTitle';
import { SpokenSection } from './SpokenSection';
import { type SectionProps, useInitialDelay } from './sectionProps';

/**
 * What differs between the four sections; everything else in the layout is shared.
 */
type Assets = {
  strings: DayStrings;
  conveyorImage: ImageName;
  topColor: string;
  topOpacity: number;
  /** The headlines stand on the right, and the picture on the left. */
  isMirrored?: boolean;
};

/**
 * Spread into the three entries of the table below; the cheapest day sets its own black at a lower
 * opacity.
 */
const onDark = { topColor: rebrandColors.white, topOpacity: 0.7 };

const assets: Record<string, Assets> = {
  [SectionNames.SPENDIEST_DAY]: {
    ...onDark,
    strings: roundupStrings[SectionNames.SPENDIEST_DAY],
    conveyorImage: ImageName.SKULL_STARS,
  },
  [SectionNames.SPENDIEST_DAY_OF_WEEK]: {
    ...onDark,
    strings: roundupStrings[SectionNames.SPENDIEST_DAY_OF_WEEK],
    conveyorImage: ImageName.WINGED_MONEY,
  },
  [SectionNames.CHEAPEST_DAY_OF_WEEK]: {
    ...onDark,
    strings: roundupStrings[SectionNames.CHEAPEST_DAY_OF_WEEK],
    conveyorImage: ImageName.DUCK,
  },
};
/**
 * Kept outside the table because it is also the fallback, so CHEAPEST_DAY gets here by having no
 * entry.
 */
const cheapestDay: Assets = {
  topColor: rebrandColors.black,
  topOpacity: 0.4,
  isMirrored: true,
  strings: roundupStrings[SectionNames.CHEAPEST_DAY],
  conveyorImage: ImageName.OK_ZOMBIE_HAND,
};

/**
 * The own-key test makes the non-null assertion hold and keeps inherited keys out.
 */
const getSpecificAssets = (name: string) => (Object.hasOwn(assets, name) ? assets[name]! : cheapestDay);

/** A day, or a day of the week, on which most or least was spent. */
export function SpendiestSection({ name, data, ...section }: SectionProps) {
  const { strings, conveyorImage, topColor, topOpacity, isMirrored } = getSpecificAssets(name);
  // Colours from the data win; the defaults apply only where a colour is undefined.
  const { amount, heading, topHeaderColor = topColor, bottomHeaderColor = rebrandColors.naughtyNavy } = data;
  const initialDelay = useInitialDelay(section);
  // Undefined unless mirrored, which a style array skips.
  const side = isMirrored && styles.right;
  const scale = usePictureScale();
  // Shared by the first two lines. The second one replaces the style with a list that nests this
  // one, so it keeps the colour, side and opacity and adds only the tighter margin.
  const top = { color: topHeaderColor, style: [styles.line, side, { opacity: topOpacity }] };
  return (
    <SpokenSection
      {...section}
      initialDelay={initialDelay}
      initialMessage={strings.INITIAL_MESSAGE}
      messagesDelay={AnimationDurations.buttonToggle}
      messages={strings.MESSAGES(amount, heading)}
      quickReplies={strings.EXIT_QUICK_REPLIES}
    >
      <TwoPartTitle
        animateIn={section.isActive}
        delay={initialDelay}
        Top={
          <>
            <IntroHeader {...top}>{strings.TOP_LINE(heading)}</IntroHeader>
            <IntroHeader {...top} style={[top.style, styles.next]}>
              {strings.MIDDLE_LINE}
            </IntroHeader>
          </>
        }
        Bottom={
          <IntroHeader color={bottomHeaderColor} style={[styles.line, styles.next, side]}>
            {strings.BOTTOM_LINE(heading)}
          </IntroHeader>
        }
      />
      <ImageRemote
        src={data.imageUrl ?? strings.IMAGE_URL}
        resizeMode="contain"
        isStill={useReducedMotion()}
        style={[{ width: 250 * scale, height: 200 * scale }, !isMirrored && styles.atRight]}
      />
      <View style={styles.belt}>
        <ConveyorBelt
          image={data.conveyorImage ?? conveyorImage}
          imageWidth={100 * scale}
          imageHeight={100 * scale}
        />
      </View>
    </SpokenSection>
  );
}

/** On a low window, pictures leave the room to the words, which are to be read together. */
const usePictureScale = () => Math.min(1, Math.max(0.4, (useWindowDimensions().height - 300) / 540));

/**
 * The negative margin of next cancels the top padding of line, so the lines of a headline close up
 * while each keeps its padding above the letters.
 */
const styles = StyleSheet.create({
  line: { paddingTop: 24 },
  next: { marginTop: -24 },
  right: { textAlign: 'right' },
  atRight: { alignSelf: 'flex-end' },
  // From edge to edge
  belt: { marginHorizontal: -12, marginBottom: 12 },
});
