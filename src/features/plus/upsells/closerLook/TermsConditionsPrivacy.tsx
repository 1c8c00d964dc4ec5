/*
 * Writes the line of small print with two links that open the agreements as PDFs in a modal.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { AGREEMENTS_PATH, CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { Link } from '@/features/plus/billing/ESignAgreement';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { planUpsellCopy } from '../planUpsellCopy';

const copy = planUpsellCopy.BORROW_TAB_REDESIGN.TERMS_CONDITIONS;

type Props = { color?: string; style?: StyleProp<TextStyle> };

/** What whoever takes a plan agrees to. */
export function TermsConditionsPrivacy({ color = rebrandColors.blackTint1, style }: Props) {
  const navigation = useStackNavigation();
  // Shared by the text and its links, so that they match in size, line height and color.
  const look = { size: TextSize.FOOTNOTE, lineHeight: 18, color };
  // The path and the file name are simply joined, so any slash between them has to be part of one
  // of the two.
  const link = (label: string, file: string) => (
    <Link
      {...look}
      weight={TextWeight.REGULAR}
      onPress={() => navigation.navigate(Routes.PDFModal, { uri: AGREEMENTS_PATH + file })}
      style={{ textDecorationColor: color }}
    >
      {label}
    </Link>
  );
  // The pieces are nested in one Text and wrap as a single paragraph. JSX drops the line breaks
  // between them, so spaces around the links have to come from the copy.
  return (
    <Text {...look} centered style={[{ marginBottom: 42 }, style]}>
      {copy.READ_FENU}
      {link(copy.TERMS_CONDITIONS, CBC_AGREEMENTS.CARD_HOLDER)}
      {copy.AND}
      {link(copy.PRIVACY, CBC_AGREEMENTS.PRIVACY_NOTICE)}
      {`\n${copy.AGREEMENT}`}
    </Text>
  );
}
