/*
 * Draws one card of fixed size for an amount that a bonus has changed: the earlier amount struck
 * through, the new one in bold below it, and a word for its state. The `locked` flag decides the
 * rest. An open card gets two diamonds and the bonus stamp, while a locked one turns faded and
 * grey and has a padlock where the stamp would be. It keeps no state and handles no press, so
 * whatever renders the card has to deal with taps.
 */
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ProgressCircle } from '@/ui/progress/ProgressCircle';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { StrikeThrough } from '@/ui/text/StrikeThrough';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import type { LoanAmountModifier } from '../eligibilityRecords';
import type { SpotAmountItem } from '../spotAmounts';
import { tabCopy } from '../tabCopy';
import { BonusStamp } from './BonusStamp';

/**
 * `progress` matters on a locked card alone, where its fields are spread into the ring around the
 * padlock. Without it the padlock stands bare.
 */
type Props = { modifier: LoanAmountModifier; locked: boolean; progress?: SpotAmountItem['progress'] };

/** An amount that a bonus has raised, with what it was before. */
export function ItemWithBonus({ modifier, locked, progress }: Props) {
  // `unmodifiedAmount` may be missing, and then the currency alone is struck through. With 50 and
  // 60, the card shows 50 struck out above 60.
  const { unmodifiedAmount, modifiedAmount } = modifier;
  return (
    <View style={styles.frame}>
      <View style={[styles.card, locked && styles.locked]}>
        {!locked && (
          <>
            <Image name={ImageName.DIAMOND} width={28} height={28} style={styles.upperDiamond} />
            <Image name={ImageName.DIAMOND} width={20} height={20} style={styles.lowerDiamond} />
          </>
        )}
        <View>
          <Header hasRichText size={TextSize.HEADLINE} color={rebrandColors.blueTint3}>
            {`${tabCopy.CURRENCY}${unmodifiedAmount ?? ''}`}
          </Header>
          <StrikeThrough color={rebrandColors.white} />
        </View>
        <Header hasRichText weight={HeaderWeight.BOLD} size={TextSize.PAGE_TITLE} color={rebrandColors.white}>
          {`${tabCopy.CURRENCY}${modifiedAmount}`}
        </Header>
        <Text weight={TextWeight.BOLD} color={rebrandColors.white}>
          {locked ? 'Locked' : 'Available'}
        </Text>
      </View>
      {locked ? (
        <View style={styles.padlock}>
          {progress ? (
            <ProgressCircle hideLabel size={26} strokeWidth={2} {...progress}>
              <Padlock />
            </ProgressCircle>
          ) : (
            <Padlock />
          )}
        </View>
      ) : (
        <BonusStamp
          modifier={modifier}
          stampColor={rebrandColors.green}
          textColor={rebrandColors.blue}
          style={styles.stamp}
        />
      )}
    </View>
  );
}

const Padlock = () => <SVGComponent name={SVGName.PADLOCK} width={14} height={14} />;

/**
 * `locked` follows `card` in the style array, so its grey replaces the blue. The padlock and the
 * stamp are placed against `frame`, outside the card, so the fading of a locked card doesn't reach
 * the padlock.
 */
const styles = StyleSheet.create({
  frame: { paddingTop: Spacing.XXS, paddingRight: Spacing.XS },
  card: {
    width: 124,
    height: 147,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXXS,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.blue,
  },
  locked: { opacity: 0.4, backgroundColor: rebrandColors.grey },
  upperDiamond: { position: 'absolute', top: 12, left: 10 },
  lowerDiamond: { position: 'absolute', bottom: 14, right: 12 },
  padlock: { position: 'absolute', top: 0, right: 0 },
  stamp: { position: 'absolute', top: -6, right: -6 },
});
