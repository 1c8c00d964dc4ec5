/*
 * Tells the user that going on means consent to be contacted, and opens the agreement as a PDF on
 * a tap. The notice takes the document's path from its parent and hands it to the PDF route.
 * `Link` is exported for other texts too: a caller's props override its weight and colour, while a
 * caller's style is added to the underline.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * The first text ends in a space on purpose: the link follows it directly, and without the space
 * the words would run together.
 */
export const eSignCopy = {
  BY_CONTINUING:
    'By continuing you confirm you’re ok with Fenu contacting you about your application, in line with our ',
  AGREEMENT: 'eSign agreement',
};

/**
 * Accent marks the link and its underline; secondary is shared by the icon and the sentence.
 */
const { accent, secondary } = colorRoles.content;

/** A part of a text that leads elsewhere. */
export const Link = ({ style, ...props }: ComponentProps<typeof Text>) => (
  <Text
    accessibilityRole="link"
    weight={TextWeight.BOLD}
    color={accent}
    {...props}
    style={[styles.link, style]}
  />
);

type Props = { eSignAgreementPath: string; style?: StyleProp<ViewStyle> };

/** Whoever goes on agrees to be written to. */
export function ESignAgreement({ eSignAgreementPath, style }: Props) {
  // The notice must be rendered inside a navigator, since it gets the navigation from context.
  const navigation = useStackNavigation();
  // Given to the sentence and to the link within it, so a tap anywhere on the text opens the
  // document and not just one on the underlined words.
  const open = () => navigation.navigate(Routes.PDFModal, { uri: eSignAgreementPath });
  return (
    <View style={[styles.row, style]}>
      <LineIcon name={LineIconName.EXCLAMATION_MARK} color={secondary} margin={LineIconMargin.NONE} />
      <Text size={TextSize.CALLOUT} lineHeight={20} color={secondary} onPress={open} style={styles.text}>
        {eSignCopy.BY_CONTINUING}
        <Link onPress={open}>{eSignCopy.AGREEMENT}</Link>
      </Text>
    </View>
  );
}

/**
 * `flex: 1` on the text makes it wrap in the width left beside the icon instead of running past
 * the row.
 */
const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline', textDecorationStyle: 'solid', textDecorationColor: accent },
  row: { flexDirection: 'row', gap: Spacing.XXS },
  text: { flex: 1 },
});
