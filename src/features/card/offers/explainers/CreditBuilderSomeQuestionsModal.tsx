/*
 * Answers questions about the card on a sheet that lies over a coloured band with a large title.
 * Questions, answers and pictures come from the shared copy, and two buttons at the end lead on to
 * the spending page or to the tips. Both buttons are built by one function, which logs the choice
 * and then navigates, as long as this page is still in front.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { SheetOverBand } from '../SheetOverBand';
import { explainersCopy } from './explainersCopy';

const copy = explainersCopy.SOME_QUESTIONS;

/** What new holders wonder about. */
export default function CreditBuilderSomeQuestionsModal() {
  const navigation = useStackNavigation();
  const { bottom } = useSafeArea();
  // Called while rendering, it gives back the press handler, so both buttons share one guard and
  // one event and differ just in cta and route.
  const goOn = (cta: 'learned-a-lot' | 'tell-me-more', route: RouteName) => () => {
    // After the first tap has moved on, this page is no longer focused, so a second quick tap
    // neither logs again nor opens another page. The check has to run at the press, not at the
    // render, and before the log.
    if (!navigation.isFocused()) return;
    logEventDeprecated(CardEvents.CBC_SOME_QUESTIONS_MODAL, { cta });
    navigation.navigate(route);
  };
  // Each item carries the props of its own picture, which are spread into Image; the title is the
  // key and must differ between items. The buttons are children of the sheet too, so they come
  // after the last answer and scroll with it.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
    >
      <SheetOverBand
        color={rebrandColors.redTint1}
        band={<Band />}
        top={300}
        end={300 + bottom + Spacing.S}
        sheetStyle={styles.sheet}
      >
        {copy.ITEMS.map(({ title, description, image }) => (
          <View key={title} style={styles.item}>
            <View aria-hidden style={styles.picture}>
              <Image {...image} />
            </View>
            <View style={styles.words}>
              <Text size={TextSize.BODY} lineHeight={20} weight={TextWeight.MEDIUM}>
                {title}
              </Text>
              <Text size={15} lineHeight={20} color={colors.darkGrey}>
                {description}
              </Text>
            </View>
          </View>
        ))}
        <View>
          <Button
            label={copy.CTA_PRIMARY}
            onPress={goOn('learned-a-lot', Routes.SpendScreen)}
            style={styles.button}
          />
          <SecondaryButton
            label={copy.CTA_SECONDARY}
            onPress={goOn('tell-me-more', Routes.CreditBuilderCardTipsScreen)}
            style={styles.button}
          />
        </View>
      </SheetOverBand>
    </ScreenTemplate>
  );
}

/**
 * What shows above the sheet: slanted background words, the title and a card at either side. Later
 * children are drawn over earlier ones, so the cards may lie over the title and the title lies
 * over the background words. All but the title are hidden from screen readers.
 */
function Band() {
  // The background words get a box twice as wide as the window and start half a window to the
  // left, which keeps them centred. In a window of 400 the box runs from -200 to 600, with its
  // middle at 200, and its spare width on both sides still covers the band when it is turned.
  const { width } = useWindowDimensions();
  return (
    <>
      <View aria-hidden style={[styles.behind, { left: -width / 2, width: 2 * width }]}>
        <Header centered size={94} lineHeight={94} weight={HeaderWeight.BOLD} color={rebrandColors.redTint2}>
          {copy.BACKGROUND_TEXT}
        </Header>
      </View>
      <Header
        centered
        uppercase
        size={64}
        lineHeight={64}
        weight={HeaderWeight.BOLD}
        color={rebrandColors.white}
        style={styles.title}
      >
        {copy.TITLE}
      </Header>
      <View aria-hidden style={styles.leftCard}>
        <Image name={ImageName.CARD_WINGED} width={175} height={101} />
      </View>
      <View aria-hidden style={styles.rightCard}>
        <Image name={ImageName.CARD_WINGED} width={187} height={108} />
      </View>
    </>
  );
}

/**
 * The pictures sit in a column of fixed width, so the words of all items start at the same place
 * however wide a picture is. In the band just the title takes up room; the words behind it and
 * both cards are placed absolutely and can be moved without shifting it.
 */
const styles = StyleSheet.create({
  sheet: { gap: Spacing.M, paddingTop: Spacing.L, paddingHorizontal: Spacing.S },
  item: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  picture: { width: 60, alignItems: 'center' },
  words: { flex: 1, gap: Spacing.XXXS },
  button: { borderRadius: Radii.L },
  behind: { position: 'absolute', top: -200, opacity: 0.3, transform: [{ rotate: '-27.92deg' }] },
  title: { marginTop: 110 },
  leftCard: { position: 'absolute', top: 50, left: -50 },
  rightCard: { position: 'absolute', top: 110, right: scaleWidth(-130, -80) },
});
