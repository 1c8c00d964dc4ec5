/*
 * Shows a full-screen explainer with a fixed title, a scrolling list of titled paragraphs and a
 * fixed button that goes back. A picture lies behind it all as decoration. The words come from the
 * shared copy, and the leaving goes through the hook that the tutorial invitation uses as well.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { TemplateTypes } from '@/ui/templates/templateTypes';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { useGoBackOnce } from '../useGoBackOnce';
import { explainersCopy } from './explainersCopy';

const copy = explainersCopy.ADVANCE_INCENTIVE_TELL_ME_MORE;
const SIZE = scaledValue(159);
/**
 * Built once outside the component, so the picture layer gets the same array on each render. Width
 * and height share SIZE, which keeps the picture square.
 */
const cake = [
  { name: ImageName.CAKE_CARD, width: SIZE, height: SIZE, x: scaledValue(220), y: scaledValue(75) },
];

/** How money on the card leads to larger advances. */
export default function CreditBuilderCardAdvanceIncentiveTellMeMoreModal() {
  const { bottom } = useSafeArea();
  // Shared guard for leaving: two quick taps go back one page, not two. It also takes a callback,
  // as the tutorial invitation shows, so the button calls it through an arrow function; passed
  // directly, it would get the press event as its argument.
  const goBack = useGoBackOnce();
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN} style={styles.page}>
      <View aria-hidden style={styles.cake}>
        <ScreenEmojis emojis={cake} />
      </View>
      <Header
        uppercase
        weight={HeaderWeight.BLACK}
        size={scaledValue(70)}
        lineHeight={scaledValue(64)}
        color={rebrandColors.white}
        style={styles.title}
      >
        {copy.TITLE}
      </Header>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.items}
      >
        {copy.ITEMS.map(({ title, description }) => (
          <View key={title}>
            <Text size={15} lineHeight={20} weight={TextWeight.BOLD} color={rebrandColors.white}>
              {title}
            </Text>
            <Text size={15} lineHeight={20} color={rebrandColors.white}>
              {description}
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={{ paddingBottom: bottom }}>
        <Button label={copy.CTA} onPress={() => goBack()} />
      </View>
    </ScreenTemplate>
  );
}

/**
 * The list has flex: 1 and takes the height between title and button, so long words scroll there
 * and the button stays in view. The picture layer fills the page without taking room, and cuts off
 * what reaches past its edges.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: Spacing.S, backgroundColor: rebrandColors.purple },
  cake: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  title: { marginTop: scaledValue(110), marginBottom: Spacing.M },
  list: { flex: 1 },
  items: { gap: 20, paddingBottom: Spacing.S },
});
