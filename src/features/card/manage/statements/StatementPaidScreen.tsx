/*
 * Tells that the statement is settled, on a splash page with five pictures spread over it. It
 * reads and changes nothing in the store; the places of the pictures are worked out from the
 * window size at each render.
 */
import { useWindowDimensions } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { SplashPage } from '@/ui/templates/SplashPage';
import { HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { statementsCopy as copy } from './statementsCopy';

const { HEAVEN_MONEY, FLYIN_MONEY } = ImageName;

/** Nothing is owed for the month. */
export default function StatementPaidScreen() {
  const { width, height } = useWindowDimensions();
  const side = width * 0.28;
  // Places are fractions of the window, turned into points by the map at the end. In a window of
  // 400 by 800, each picture is 112 wide and the first gets x -32 and y 64, a little beyond the
  // left edge.
  const pictures = [
    { name: HEAVEN_MONEY, x: -0.08, y: 0.08 },
    { name: FLYIN_MONEY, x: 0.7, y: 0.1 },
    // On a low phone the text reaches further down.
    { name: HEAVEN_MONEY, x: 0.8, y: scaleSmallDevice(0.8, 0.68) },
    { name: FLYIN_MONEY, x: 0.02, y: scaleSmallDevice(0.8, 0.74) },
    { name: HEAVEN_MONEY, x: 0.42, y: 0.85 },
  ].map(({ name, x, y }) => ({ name, x: x * width, y: y * height }));
  return (
    <SplashPage
      backgroundColor={rebrandColors.greenTint3}
      heading={copy.THATS_ALL_DONE}
      size={92}
      lineHeight={84}
      weight={HeaderWeight.BLACK}
      text={copy.KICK_BACK}
      Pictures={<ScreenEmojis width={side} height={side} emojis={pictures} />}
    />
  );
}
