/*
 * Shows a bottom sheet whose words, colours and buttons come from a configuration. The prompt hook
 * turns the route into that configuration and also supplies the handlers for both buttons and for
 * closing. Nothing is drawn until there is a configuration. The header and buttons go into the
 * drawer's own slots, while paragraphs and list rows make up its content.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { ListItem } from '@/ui/lists/ListItem';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { CtaItemButton } from './CtaItemButton';
import type { CtaItem } from './screenTemplates';
import { usePrompt } from './usePrompt';

/**
 * Optional fields may be missing or null, and both mean "not set". The null colours are turned
 * into undefined below, so that the defaults of the components apply.
 */
type Configuration = {
  header: string;
  backgroundColor?: string | null;
  fontColor?: string | null;
  /**
   * The one button that the sheet can't do without: the footer draws it unchecked, while the
   * second may be left out.
   */
  primaryCta: CtaItem;
  secondaryCta?: CtaItem | null;
  closeButton?: { fontColor: string; backgroundColor: string } | null;
  /**
   * The name of a picture from the app's own table, not an address to load from.
   */
  illustration?: ImageName | null;
  /** Of the one with a paragraph. */
  body?: string | null;
  /** Of the one with a list. */
  subHeader?: string | null;
  listItems?: { emoji: string; text: string }[] | null;
};

/** A sheet that only its own buttons close. */
export default function BottomSheet({ route }: ScreenProps) {
  // The check returns the main button itself, so a configuration without one doesn't count as
  // complete.
  const prompt = usePrompt<Configuration>(route, { isComplete: ({ primaryCta }) => primaryCta });
  const { configuration, decisionId } = prompt;
  // Has to stay below the hook, which must run on every render.
  if (!configuration) return null;
  const { header, backgroundColor, fontColor, illustration, closeButton } = configuration;
  const { primaryCta, secondaryCta } = configuration;
  return (
    <BottomDrawer
      enableHandle={false}
      enablePanDownToClose={false}
      backgroundStyle={{ backgroundColor: backgroundColor ?? undefined }}
      closeIconButton={closeButton ?? undefined}
      onClose={prompt.logDismissEvent}
      topFloatingIllustration={
        illustration && (
          <View style={styles.picture}>
            <Image name={illustration} width={326} height={184} resizeMode="contain" />
          </View>
        )
      }
      header={
        <Text size={TextSize.SMALL_TITLE} weight={TextWeight.SEMIBOLD} color={fontColor ?? undefined}>
          {header}
        </Text>
      }
      footer={
        <View style={styles.buttons}>
          <CtaItemButton ctaItem={primaryCta} onPress={prompt.pressPrimary(primaryCta)} />
          {secondaryCta && (
            <CtaItemButton ctaItem={secondaryCta} onPress={prompt.pressSecondary(secondaryCta)} />
          )}
        </View>
      }
    >
      <Content configuration={configuration} decisionId={decisionId} />
    </BottomDrawer>
  );
}

/**
 * The decision's id only goes into the keys of the list rows.
 */
type ContentProps = { configuration: Configuration; decisionId?: string | number | null };

/** A paragraph, a list, or both. */
function Content({ configuration, decisionId }: ContentProps) {
  const { body, subHeader, listItems, fontColor } = configuration;
  // Empty and missing paragraphs are filtered out, so they leave no gap. The filter doesn't narrow
  // the type, hence the assertion on the text. The font colour applies to the paragraphs alone:
  // rows have a background of their own and keep the usual text colour.
  return (
    <View style={styles.content}>
      {[body, subHeader].filter(Boolean).map(text => (
        <Text
          key={text}
          size={TextSize.BODY}
          lineHeight={20}
          color={fontColor ?? undefined}
          style={styles.text}
        >
          {text!}
        </Text>
      ))}
      {listItems?.map(({ emoji, text }, index) => (
        <ListItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the backend names no rows, and they never move
          key={`modal-bottom-sheet-list-item-decision-${decisionId}-${index}`}
          wrapperStyles={styles.row}
          Avatar={<Text size={TextSize.HEADLINE}>{emoji}</Text>}
          Left={<Text lineHeight={20}>{text}</Text>}
        />
      ))}
    </View>
  );
}

/**
 * The picture is taken out of the layout and moved up, so that 108 of its 184 points lie above its
 * slot.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: -108, left: -24 },
  buttons: { gap: Spacing.XXS, paddingTop: Spacing.XXS },
  text: { marginTop: Spacing.XXS },
  content: { gap: Spacing.XXS },
  row: { borderRadius: 8, backgroundColor: colorRoles.background.secondary },
});
