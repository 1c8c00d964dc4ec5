/*
 * Renders a centred title in capitals, with a grey subtitle below it if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * The line height applies to the title alone; the subtitle keeps 20. An empty subtitle counts as
 * none: Boolean turns it into false, since React Native can't render a bare string outside a Text.
 */
type Props = { title: string; subtitle?: string; lineHeight?: number };

/** What a stage of a drawer is about. */
export const DrawerHeader = ({ title, subtitle, lineHeight = 50 }: Props) => (
  <View>
    <Header uppercase centered size={TextSize.LARGE_TITLE} weight={HeaderWeight.BOLD} lineHeight={lineHeight}>
      {title}
    </Header>
    {Boolean(subtitle) && (
      <Text
        centered
        size={TextSize.BODY}
        lineHeight={20}
        color={rebrandColors.mehGrey}
        style={styles.subtitle}
      >
        {subtitle}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({ subtitle: { marginTop: Spacing.XXS } });
