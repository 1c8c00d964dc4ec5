/*
 * Renders the sentence of consent with two links in it, each of which opens its agreement in the
 * PDF page. The same sentence is also exported as plain text, for use as an accessibility label.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { AGREEMENTS_PATH, CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { subscriptionCopy } from './subscriptionCopy';

const copy = subscriptionCopy.TERMS_CONDITIONS_PRIVACY;
/**
 * Shared by the sentence and its links, so that both keep one size and line height.
 */
const look = { size: 15, lineHeight: 21 };

/**
 * Joins the same four pieces in the same order as the component below. Change both together, or a
 * screen reader will announce something other than what is shown.
 */
export const termsConditionsPrivacy =
  copy.READ_AGREED + copy.TERMS_CONDITIONS + copy.AND + copy.PRIVACY_POLICY;

/** What whoever takes the card's plan agrees to. */
export function TermsConditionsPrivacy({ style }: { style?: StyleProp<TextStyle> }) {
  const navigation = useStackNavigation();
  // The file is a name relative to AGREEMENTS_PATH, and the two are joined without adding a
  // separator.
  const link = (label: string, file: string) => (
    <Text
      {...look}
      accessibilityRole="link"
      color={rebrandColors.blue}
      onPress={() => navigation.navigate(Routes.PDFModal, { uri: AGREEMENTS_PATH + file })}
    >
      {label}
    </Text>
  );
  return (
    <Text {...look} style={style}>
      {copy.READ_AGREED}
      {link(copy.TERMS_CONDITIONS, CBC_AGREEMENTS.CARD_HOLDER)}
      {copy.AND}
      {link(copy.PRIVACY_POLICY, CBC_AGREEMENTS.PRIVACY_NOTICE)}
    </Text>
  );
}
