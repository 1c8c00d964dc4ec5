/*
 * Draws a full-width black button with a wallet picture and a label on iOS, and nothing on other
 * platforms, so a caller can place it without a check of its own. What a press does is left to the
 * caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { platformUtils } from '@/state/deviceInformation';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/**
 * A given style is applied after the button's own, so it wins where both set the same property.
 */
type Props = { onButtonPress: () => void; style?: StyleProp<ViewStyle> };

/** Puts the card into the phone’s own wallet, which only iPhones let an app do. */
export function AddToWalletButton({ onButtonPress, style }: Props) {
  if (!platformUtils.isIOS()) return null;
  return (
    <Touchable accessibilityRole="button" onPress={() => onButtonPress()} style={[styles.button, style]}>
      <View aria-hidden>
        <Image name={ImageName.NATIVE_WALLET} width={36} height={28} />
      </View>
      <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={rebrandColors.white}>
        Add to your wallet
      </Text>
    </Touchable>
  );
}

/**
 * A minimum height, not a fixed one, lets the button grow when larger text needs more room.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 56,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XS,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.black,
  },
});
