/*
 * Draws a card of fixed proportions from its props alone, without state. An outer box sets the
 * size, a face inside it carries colour and shadow, and a content layer cuts the pictures off at
 * the rounded edge. The main label grows with the width of the card, while the pictures and the
 * sub-label keep their sizes.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';

/** Points. */
export const INAUGURATION_CARD_WIDTH = 172;
export const INAUGURATION_CARD_HEIGHT = 212;

type Props = {
  label: string;
  subLabel?: string;
  /**
   * Colours both the face and the patch behind the sub-label. If it is left out, both stay
   * transparent.
   */
  backgroundColor?: string;
  image?: ImageName;
  cardWidth?: number;
  cardHeight?: number;
};

/** A coloured card with a huge label, and pictures that peek in from its edges. */
export function InaugurationCard(props: Props) {
  const { label, subLabel, backgroundColor, image } = props;
  // At the default width the label has size 94, and it scales in proportion from there: a card 86
  // wide gets 94 * 86 / 172 = 47. The height has no part in this.
  const { cardWidth = INAUGURATION_CARD_WIDTH, cardHeight = INAUGURATION_CARD_HEIGHT } = props;
  return (
    <View style={[styles.box, { width: cardWidth, height: cardHeight }]}>
      <View style={[styles.face, { backgroundColor }]}>
        <View style={styles.content}>
          {image && (
            <IconArrangement
              Icon={() => <Image name={image} width={90} height={78} />}
              iconPositions={[
                { top: 0, left: -20 },
                { top: 20, right: -10 },
                { bottom: -10, left: -20 },
              ]}
            />
          )}
          <Header
            hasRichText
            size={(94 * cardWidth) / INAUGURATION_CARD_WIDTH}
            weight={HeaderWeight.BOLD}
            color={rebrandColors.white}
            style={styles.label}
          >
            {label}
          </Header>
          {subLabel && (
            <Header
              hasRichText
              uppercase
              size={24}
              weight={HeaderWeight.MEDIUM}
              color={rebrandColors.white}
              style={[styles.subLabel, { backgroundColor }]}
            >
              {subLabel}
            </Header>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Face and content share this radius, so that the pictures are cut along the same curve as the
 * coloured ground.
 */
const RADIUS = 12;

/**
 * The padding of the box counts towards the card's size, so the default face is 160 by 200. Shadow
 * and clipping sit on two separate views because on iOS `overflow: 'hidden'` would cut off the
 * shadow of the view that has it.
 */
const styles = StyleSheet.create({
  box: { padding: 6 },
  face: {
    flex: 1,
    borderRadius: RADIUS,
    ...castShadow({ color: rebrandColors.black, x: 0, y: 1, blur: 5, opacity: 0.3 }, { elevation: 1 }),
  },
  content: {
    flex: 1,
    borderRadius: RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // The pictures may be as light as the words.
  label: {
    textShadowColor: 'rgba(0, 0, 0, 0.35)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 8,
  },
  // On the card's own colour, whatever picture peeks in there.
  subLabel: { marginTop: -16, paddingHorizontal: 10, borderRadius: RADIUS, overflow: 'hidden' },
});
