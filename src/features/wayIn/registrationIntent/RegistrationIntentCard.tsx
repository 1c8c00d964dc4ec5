/*
 * Draws one intent as a button, with a picture, two texts and a chevron. The intent selects what
 * is shown and is handed back on a tap, so one handler can serve several cards. Narrow windows get
 * smaller type and tighter spacing.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { registrationIntentCardTheme } from '../registration/copy/registrationIntentThemes';
import type { RegistrationIntent } from '../registration/signInEnums';

const { accent } = colorRoles.content;

type Props = {
  intent: RegistrationIntent;
  onPress: (intent: RegistrationIntent) => void;
  /**
   * Applied last, so it wins over the card's own styles, the narrow ones included.
   */
  style?: StyleProp<ViewStyle>;
};

export function RegistrationIntentCard({ intent, onPress, style }: Props) {
  // Each intent needs an entry in this table; without one, taking it apart throws.
  const { header, subheader, image } = registrationIntentCardTheme[intent];
  // On the narrowest phones both cards fit only when their texts don't wrap.
  const isNarrow = useWindowDimensions().width < 350;
  // A window of 349 gets a picture 56 wide and a card at least 120 high; one of 350 gets 80 and
  // 160.
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => onPress(intent)}
      style={[styles.card, isNarrow && styles.narrow, style]}
    >
      <Image name={image} width={isNarrow ? 56 : 80} height={70} />
      <View style={styles.texts}>
        <Header
          size={isNarrow ? TextSize.SMALL_TITLE : TextSize.MEDIUM_TITLE}
          weight={HeaderWeight.BOLD}
          uppercase
          color={accent}
        >
          {header}
        </Header>
        <Text
          size={isNarrow ? TextSize.FOOTNOTE : TextSize.BODY}
          lineHeight={isNarrow ? 16 : 20}
          color={accent}
        >
          {subheader}
        </Text>
      </View>
      <SVGComponent name={SVGName.CHEVRON} width={8} height={16} strokeWidth={2} strokeColor={accent} />
    </Touchable>
  );
}

/**
 * `narrow` changes only the padding at the sides, as `paddingHorizontal` goes before `padding`.
 * `texts` fills the middle, which keeps the chevron at the edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 160,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: colorRoles.background.secondary,
  },
  narrow: { minHeight: 120, paddingHorizontal: Spacing.XS },
  texts: { flex: 1, gap: Spacing.XXXS },
});
