/*
 * Draws a centred card in a dialog, with a picture, a heading, a rich text and whatever buttons
 * the caller passes in. It holds no state and has no handler for closing, so the caller has to
 * stop rendering it once one of the buttons has been pressed.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Dialog } from '@/ui/drawers/Dialog';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  /**
   * Spread onto Image as it is, so its keys have to be props of that component.
   */
  picture: { name: ImageName; width: number; height: number };
  header: string;
  /**
   * The line height follows from it, at 1.1 times the size and rounded: 30 gives 33.
   */
  headerSize?: number;
  text: string;
  /** Nothing else takes the card away. */
  buttons: ReactNode;
};

/** A card over the dimmed page, which asks for a decision about the user's income. */
export const IncomeCard = ({ picture, header, headerSize = TextSize.LARGE_TITLE, text, buttons }: Props) => (
  <Dialog style={styles.backdrop}>
    <SafeArea style={styles.room}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <Image {...picture} resizeMode="contain" />
        <Header
          centered
          uppercase
          weight={HeaderWeight.BOLD}
          size={headerSize}
          lineHeight={Math.round(headerSize * 1.1)}
        >
          {header}
        </Header>
        <Text hasRichText centered size={TextSize.BODY} lineHeight={22}>
          {text}
        </Text>
        <View style={styles.buttons}>{buttons}</View>
      </ScrollView>
    </SafeArea>
  </Dialog>
);

/**
 * The 80 after the colour is its alpha in hex, about one half, and works only while the colour is
 * written as six hex digits. With `flexGrow: 0` the card is as tall as its content and sits in the
 * middle, where a ScrollView would otherwise fill the room; longer content scrolls.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: `${colorRoles.content.primary}80` },
  room: { flex: 1, justifyContent: 'center', padding: Spacing.S },
  card: { flexGrow: 0, borderRadius: 24, backgroundColor: colorRoles.background.primary },
  content: { alignItems: 'center', gap: Spacing.S, padding: Spacing.M },
  buttons: { alignSelf: 'stretch', gap: Spacing.XXS, marginTop: Spacing.XXS },
});
