/*
 * Draws a card's end of a transfer, with its logo, a line of words and a label, and a link below
 * them if a handler is given. It holds no state: a press on the link only calls the handler with
 * true.
 */
import { View } from 'react-native';
import { creditBuilderCardCopy as copy } from '@/features/card/state/creditBuilderCardCopy';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { toStartCase } from '@/utils/text';
import { ProviderLogo } from './ProviderLogo';
import { topupStyles } from './topupStyles';

type Props = {
  /**
   * May be absent or unknown, as ProviderLogo then falls back to the picture for other cards.
   */
  provider?: string;
  /**
   * Chooses only the words above the label. The link depends on onChangeCard alone, in either
   * direction.
   */
  direction: 'from' | 'to';
  /** "visa *4242" stands there as "Visa 4242". */
  label: string;
  /** With it there is a link to another card. */
  onChangeCard?: (isPressed: true) => void;
};

/** A card at one end of a transfer. */
export const CardBlock = ({ provider, direction, label, onChangeCard }: Props) => (
  <View style={topupStyles.end}>
    <View style={topupStyles.endPicture}>
      <ProviderLogo provider={provider} width={70} height={44} />
    </View>
    <Text color={rebrandColors.grey}>{direction === 'from' ? copy.FROM_YOUR : copy.TO_YOUR}</Text>
    <Text centered weight={TextWeight.MEDIUM}>
      {toStartCase(label)}
    </Text>
    {onChangeCard && (
      <Touchable accessibilityRole="link" reach={12} onPress={() => onChangeCard(true)}>
        <Text color={rebrandColors.blue}>{copy.CHANGE_CARD}</Text>
      </Touchable>
    )}
  </View>
);
