/*
 * Shows the terms under the list of accounts, set off by a line at the top. The wallet gets a
 * single plain paragraph. The card gets two, the second a sentence with links to two agreements
 * and the privacy page. The caller picks between them with isForCard.
 */
import { StyleSheet, View } from 'react-native';
import { AGREEMENTS_PATH, CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { cardLinkBankCopy } from '@/features/card/state/linkBankCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';
import { WalletSetupStage } from '../walletEnums';

/**
 * Heading and wallet text come from the link-bank stage of the wallet copy; the card's paragraphs
 * come from cardLinkBankCopy.
 */
const copy = walletCopy[WalletSetupStage.LINK_BANK];

/** Who gets to know of the account that is linked. */
export const LinkBankTerms = ({ isForCard }: { isForCard: boolean }) => (
  <View style={styles.block}>
    <Header size={22} weight={HeaderWeight.BOLD}>
      {copy.TERMS_HEADER}
    </Header>
    {isForCard ? <CardTerms /> : <Paragraph>{copy.TERMS_CONTENT}</Paragraph>}
  </View>
);

/**
 * The props are spread first, so line height and colour stay the same for every paragraph here.
 */
const Paragraph = (props: { children: React.ReactNode }) => (
  <Text {...props} lineHeight={20} color={rebrandColors.grey} />
);

/**
 * A component of its own, so its navigation and dispatch hooks run only when the card's terms are
 * shown.
 */
function CardTerms() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const terms = cardLinkBankCopy.TERMS;
  // Takes the file now and returns the handler for later. Without the second arrow the modal would
  // open during rendering.
  const openAgreement = (file: string) => () =>
    navigation.navigate(Routes.PDFModal, { uri: AGREEMENTS_PATH + file });
  // Privacy is a web page and goes through the store, unlike the agreements, which are PDFs opened
  // by navigation.
  const openPrivacy = () => dispatch(openWebviewURL({ url: externalLinks(externalURL.PRIVACY) }));
  // Gives a Text rather than a button, so that the link flows and wraps within the sentence around
  // it.
  const link = (label: string, onPress: () => void) => (
    <Text color={rebrandColors.blue} lineHeight={20} accessibilityRole="link" onPress={onPress}>
      {label}
    </Text>
  );
  // JSX drops the line breaks between the pieces, so the copy itself has to carry the spaces
  // around each link.
  return (
    <>
      <Paragraph>{terms.CONTENT}</Paragraph>
      <Paragraph>
        {terms.READ_MORE}
        {link(terms.CARDHOLDER_AGREEMENT, openAgreement(CBC_AGREEMENTS.CARD_HOLDER))}
        {terms.OUR}
        {link(terms.TERMS_CONDITIONS, openAgreement(CBC_AGREEMENTS.TERMS_CONDITIONS))}
        {terms.AND_OUR}
        {link(terms.PRIVACY, openPrivacy)}
      </Paragraph>
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: Spacing.XS,
    marginTop: Spacing.L,
    paddingTop: Spacing.M,
    borderTopWidth: 1,
    borderTopColor: rebrandColors.border,
  },
});
