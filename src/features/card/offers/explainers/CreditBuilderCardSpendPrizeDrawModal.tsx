/*
 * Explains the weekly prize draw on one long scrolling page, with coins and a badge drawn behind
 * the words. Its two buttons lead to adding money and to the terms, and both log their action
 * first. The pictures scroll along with the text, since they lie inside the scrolled content and
 * not behind the scroll view.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { explainersCopy } from './explainersCopy';

const copy = explainersCopy.SPEND_PRIZE_DRAW_MODAL;
/**
 * Both buttons log the same event and differ in the action alone; the union type keeps other
 * values out.
 */
const log = (action: 'add-money' | 'tnc') =>
  logEventDeprecated(CardEvents.CBC_SPEND_PRIZE_DRAWER_MODAL, { action });

/**
 * The coins are laid out over the height of the scrolled content, not of the screen, because the
 * layer that holds them fills that content. That is how the last two can lie below the last words,
 * however long the text gets.
 */
const coins = [
  { name: ImageName.COIN_LEFT_UP_TILT, width: 126, height: 126, x: -30, y: -30 },
  { name: ImageName.COIN_RIGHT_TILT, width: 113, height: 118, x: scaledValue(250), y: 60 },
  // Below the last words.
  { name: ImageName.COIN_LEFT_UP_TILT, width: 126, height: 126, x: -36, yy: -56 },
  { name: ImageName.COIN_RIGHT_UP_TILT, width: 105.6, height: 100, xx: -30, yy: -32 },
];

/** Each week, some of those who use their card win something. */
export default function CreditBuilderCardSpendPrizeDrawModal() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { top, bottom } = useSafeArea();
  // Moves on within the app, so this page stays on the stack and going back leads to it.
  const addMoney = () => {
    log('add-money');
    navigation.navigate(Routes.CreditBuilderCardAddMoneyOptionsScreen);
  };
  // Goes through the store and not the navigator: the dispatched action carries the address of the
  // terms.
  const openTerms = () => {
    log('tnc');
    dispatch(openWebviewURL({ url: externalURL.CBC_SPEND_PRIZE_DRAW_TNC }));
  };
  // The insets pad the content and not the page, so the yellow ground and the pictures reach
  // behind the status bar while the words start below it. The third Block has no text because the
  // points after it are its body. Each point is its own key, so no two may be worded alike.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
      style={styles.page}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.scrolled, { paddingTop: top, paddingBottom: bottom + Spacing.M }]}
      >
        <View aria-hidden style={styles.pictures}>
          <ScreenEmojis emojis={coins} />
          <View style={styles.badge}>
            <Image name={ImageName.BADGE_GREEN} width={BADGE} height={BADGE} style={styles.stamp} />
            <Image
              name={ImageName.CARD_BLANK}
              width={scaledValue(175)}
              height={scaledValue(100)}
              style={styles.card}
            />
          </View>
        </View>
        <View style={styles.content}>
          <Header uppercase weight={HeaderWeight.BOLD} size={scaledValue(64)} lineHeight={scaledValue(56)}>
            {copy.TITLE}
          </Header>
          <Block title={copy.INTERESTED} text={copy.EACH_WEEK} />
          <Block title={copy.NEVER_WIN} text={copy.WIN_OR_LOSE} />
          <Block title={copy.ANYTHING_ELSE} />
          {copy.POINTS.map(point => (
            <View key={point} style={styles.point}>
              <View aria-hidden>
                <Image name={ImageName.BLUE_STAR} width={30} height={40} />
              </View>
              <Text size={TextSize.BODY} lineHeight={22} style={styles.words}>
                {point}
              </Text>
            </View>
          ))}
          <View>
            <Button label={copy.CTA} onPress={addMoney} />
            <SecondaryButton label={copy.TNC} onPress={openTerms} />
          </View>
        </View>
      </ScrollView>
    </ScreenTemplate>
  );
}

/**
 * A heading with an optional paragraph; without text just the heading is drawn. Being a const
 * below the component, it is fine there because it is first read on render.
 */
const Block = ({ title, text }: { title: string; text?: string }) => (
  <View style={styles.block}>
    <Header uppercase size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD}>
      {title}
    </Header>
    {text && (
      <Text size={TextSize.BODY} lineHeight={22}>
        {text}
      </Text>
    )}
  </View>
);

/**
 * Must stand above the styles, which read it as the module loads. The component further up reads
 * it on render, when it is long set.
 */
const BADGE = scaledValue(180);

/**
 * The stamp is taken out of the flow and is as large as the badge, so the card is centred over it:
 * with 180 for the badge and 100 for the card, both before scaling, 40 are left above and below.
 * scrolled grows to at least the height of the screen, so that the picture layer covers it even
 * when the text is short. The words of a point need flex: 1 to wrap beside the star instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.brightYellow },
  scrolled: { flexGrow: 1 },
  pictures: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: scaledValue(150),
    right: -60,
    width: BADGE,
    height: BADGE,
    justifyContent: 'center',
  },
  stamp: { position: 'absolute' },
  card: { transform: [{ rotate: '15deg' }] },
  content: { gap: Spacing.M, paddingTop: 110, paddingHorizontal: Spacing.S },
  block: { gap: Spacing.XXS },
  point: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  words: { flex: 1 },
});
