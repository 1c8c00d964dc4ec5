/*
 * Decorates the top of the waitlist page with a picture of the card, three flying notes and huge
 * faint words behind. It says nothing that the sheet doesn't, so all of it is hidden from screen
 * readers.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageName, screenPictures } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';
import { HeaderWeight } from '@/ui/text/Header';
import { HeaderOutline } from '@/ui/text/HeaderOutline';
import { rebrandColors } from '@/ui/tokens/colors';
import { cardWaitlistCopy } from './cardWaitlistCopy';

/**
 * Kept outside the band so that it stays the same component from draw to draw; defined inside,
 * React would mount the pictures anew each time.
 */
const FlyingMoney = () => <Image name={ImageName.FLYIN_MONEY} width={92} height={92} />;

/** The card, between money that flies and words that are nearly not there. */
export function WaitlistBand() {
  // Follows changes of the window. The words start at its middle, at 195 in a window 390 wide.
  const { width } = useWindowDimensions();
  // Drawn from back to front: words, card, money.
  return (
    <View aria-hidden style={styles.band}>
      <HeaderOutline
        strokeWidth={2}
        strokeColor={rebrandColors.blueTint2}
        style={[styles.words, { left: width / 2 }]}
        headerProps={{
          'aria-hidden': true,
          size: 180,
          lineHeight: 160,
          weight: HeaderWeight.BLACK,
          color: rebrandColors.blueTint2,
          style: styles.letters,
        }}
      >
        {cardWaitlistCopy.BACKGROUND_TEXT}
      </HeaderOutline>
      <Image
        source={screenPictures.waitlistCard}
        width={345}
        height={220}
        resizeMode="contain"
        style={styles.card}
      />
      <IconArrangement
        Icon={FlyingMoney}
        iconPositions={[
          { top: -10, left: 150 },
          { top: 110, right: 10 },
          { top: 40, left: -22 },
        ]}
      />
    </View>
  );
}

/**
 * The height of 480 holds the three lines of the background text at 160 each. On a narrow window
 * the card shrinks to the full width, and `contain` keeps its proportions.
 */
const styles = StyleSheet.create({
  band: { flex: 1, alignItems: 'center' },
  words: {
    position: 'absolute',
    top: 200,
    width: 600,
    height: 480,
    opacity: 0.022,
    transform: [{ rotate: '-27.92deg' }],
  },
  letters: { width: 600, letterSpacing: 5 },
  card: { maxWidth: '100%', marginTop: 70 },
});
