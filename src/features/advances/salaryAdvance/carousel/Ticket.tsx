/*
 * Draws an amount on a ticket-shaped background, with one coin at the top left and another at the
 * bottom right. The caller picks the colours, the size of the amount and what stands below it;
 * `isGrey` changes the coins alone, so a caller that wants a grey ticket must pass grey colours
 * too. Sizes come from functions that scale them at each call.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { GreyscaleImage } from '@/ui/pictures/GreyscaleImage';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image, pictureNamed } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaledValue } from '@/utils/scaledValue';
import { tabCopy } from '../tabCopy';

const COIN = ImageName.COIN_RIGHT_TILT;
const coinSize = () => ({ width: scaledValue(48), height: scaledValue(49) });

/**
 * `GreyscaleImage` takes a source and not a name, hence the lookup through `pictureNamed`. Both
 * forms share `coinSize`, so the layout stays the same when the grey changes.
 */
const Coin = ({ isGrey }: { isGrey?: boolean }) =>
  isGrey ? (
    <GreyscaleImage source={pictureNamed(COIN)} style={coinSize()} />
  ) : (
    <Image name={COIN} {...coinSize()} />
  );

type Props = {
  /** Whole units. Without it, the currency stands alone. */
  amount?: string | number;
  fillColor: string;
  currencyColor?: string;
  amountColor?: string;
  /**
   * Applies to the number alone: the currency sign keeps its own size.
   */
  amountSize?: number;
  /** It can't be had now. */
  isGrey?: boolean;
  /** Stands below the amount. */
  children?: ReactNode;
};

/**
 * The size before scaling is 125 by 146. Being exported, it lets other layouts match a ticket
 * without repeating the numbers.
 */
export const ticketSize = () => ({ width: scaledValue(125), height: scaledValue(146) });

/** An amount on a ticket, between two coins. */
export function Ticket({
  amount,
  fillColor,
  currencyColor = rebrandColors.white,
  amountColor = rebrandColors.white,
  amountSize = TextSize.PAGE_TITLE,
  isGrey,
  children,
}: Props) {
  // Worked out once per render and given to both the frame and the background, so that the two
  // can't drift apart.
  const size = ticketSize();
  return (
    <View style={[size, styles.ticket]}>
      <SVGComponent
        name={SVGName.TICKET_STUB}
        {...size}
        fillColor={fillColor}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.coin, styles.topLeft]}>
        <Coin isGrey={isGrey} />
      </View>
      <View style={[styles.coin, styles.bottomRight]}>
        <Coin isGrey={isGrey} />
      </View>
      <View style={styles.amount}>
        <Header hasRichText weight={HeaderWeight.BOLD} size={TextSize.MEDIUM_TITLE} color={currencyColor}>
          {tabCopy.CURRENCY}
        </Header>
        <Header weight={HeaderWeight.BOLD} size={amountSize} color={amountColor}>
          {amount}
        </Header>
      </View>
      {children}
    </View>
  );
}

/**
 * Negative offsets let the coins hang over the edges of the ticket. These offsets are not scaled,
 * unlike the ticket and the coins.
 */
const styles = StyleSheet.create({
  ticket: { alignItems: 'center', justifyContent: 'center' },
  coin: { position: 'absolute' },
  topLeft: { top: -6, left: -10 },
  bottomRight: { bottom: -8, right: -12, transform: [{ rotate: '24deg' }] },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
