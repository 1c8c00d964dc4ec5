/*
 * Lays out a title and, below it, a heading with a description for each kind, in the order given.
 * It keeps no state and dispatches nothing; the screens that use it choose the content through the
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * HEADER is also the key in the list, so two kinds on one page must not share it. A divider
 * precedes each kind but the first, and an empty list leaves the title alone.
 */
type Props = { title: string; kinds: readonly { HEADER: string; DESCRIPTION: string }[] };

/** What each kind of payment method is for. They are managed in the web app. */
export const PaymentMethodsPage = ({ title, kinds }: Props) => (
  <ScreenTemplate hasBackButton contentContainerStyle={styles.content}>
    <Header uppercase weight={HeaderWeight.BLACK} size={TextSize.PAGE_TITLE} lineHeight={44}>
      {title}
    </Header>
    {kinds.map(({ HEADER, DESCRIPTION }, index) => (
      <View key={HEADER}>
        {index > 0 && <Divider />}
        <View style={styles.kind}>
          <Text weight={TextWeight.SEMIBOLD} size={TextSize.BODY}>
            {HEADER}
          </Text>
          <Text lineHeight={20} color={colorRoles.content.secondary}>
            {DESCRIPTION}
          </Text>
        </View>
      </View>
    ))}
  </ScreenTemplate>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S },
  kind: { gap: Spacing.XXXS, paddingVertical: Spacing.M },
});
