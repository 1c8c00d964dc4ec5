/*
 * Shows a static page that explains cards and accounts in two sections with a divider between
 * them. It reads no state and starts no request; the texts come from the shared copy.
 */
import { StyleSheet, View } from 'react-native';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { paymentMethodsCopy } from '../paymentMethodsCopy';

const copy = paymentMethodsCopy.PaymentMethodsScreen;

/**
 * The props are in capitals because the copy's entries are spread straight into them. Renaming a
 * key in the copy means renaming it here.
 */
const Section = ({ HEADER, DESCRIPTION }: { HEADER: string; DESCRIPTION: string }) => (
  <View style={styles.section}>
    <Text weight={TextWeight.SEMIBOLD} size={TextSize.BODY}>
      {HEADER}
    </Text>
    <Text lineHeight={20} color={colorRoles.content.secondary}>
      {DESCRIPTION}
    </Text>
  </View>
);

/** What the cards and accounts are for. They are managed in the web app. */
export default function PaymentMethodsScreen() {
  return (
    <ScreenTemplate hasBackButton contentContainerStyle={styles.content}>
      <Header uppercase weight={HeaderWeight.BLACK} size={TextSize.PAGE_TITLE} lineHeight={44}>
        {copy.HEADER}
      </Header>
      <Section {...copy.CARDS} />
      <Divider />
      <Section {...copy.ACCOUNTS} />
    </ScreenTemplate>
  );
}

/**
 * The gap sets header and description apart within a section, while the vertical padding keeps
 * both sections off the divider.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S },
  section: { gap: Spacing.XXXS, paddingVertical: Spacing.M },
});
