/*
 * Draws one tip as a full page, chosen by the name of the route it was opened under. That name
 * picks a record from builderTips, which supplies the background colour, the picture, the text and
 * the list of things to do. Picture and words enter with opposite motions after the same delay,
 * and the words come later in the tree so that they lie on top. A further tip needs a record and a
 * registered route, but no new component.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Moving } from '@/ui/animation/Moving';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { builderTips, type TipRoute, tipsCopy } from './tipsCopy';

const delay = AnimationDurations.standard;

/** One piece of advice, on all that it’s about. */
export default function TipPage({ route: { name } }: ScreenProps<TipRoute>) {
  const { top, bottom } = useSafeArea();
  // There is no fallback: a name without a record would make this destructuring throw. The cash
  // route, for example, yields the green page titled "About adding cash".
  const { color, picture, title, description, todo } = builderTips[name as TipRoute];
  // The score page starts its title 50 lower than the others. With a top inset of 47 that makes 47
  // + 130 = 177 instead of 127.
  const isLower = name === 'CreditBuilderCardTipsScoreScreen';
  // The pieces of the description are nested in one Text, so they flow as a single paragraph with
  // bold runs in it. They and the to-dos are keyed by their own words, which must therefore be
  // unique within a tip.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasBackButton
      hasCloseButton
      style={{ backgroundColor: color }}
    >
      <Moving aria-hidden motion="fadeInRight" delay={delay} style={StyleSheet.absoluteFill}>
        <Image source={picture} width="100%" height="100%" resizeMode="cover" style={styles.picture} />
      </Moving>
      <Moving motion="fadeInLeft" delay={delay} style={styles.body}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.content,
            { paddingTop: top + (isLower ? TITLE_TOP + 50 : TITLE_TOP), paddingBottom: bottom },
          ]}
        >
          <Header
            uppercase
            weight={HeaderWeight.BOLD}
            size={scaledValue(94)}
            lineHeight={scaledValue(80)}
            style={styles.title}
          >
            {title}
          </Header>
          <Text size={15} lineHeight={23}>
            {description.map(({ text, weight }) => (
              <Text key={text} size={15} weight={weight}>
                {text}
              </Text>
            ))}
          </Text>
          <Header uppercase size={22} lineHeight={24} weight={HeaderWeight.BOLD} style={styles.todo}>
            {tipsCopy.THINGS_TO_DO}
          </Header>
          {todo.map(text => (
            <View key={text} style={styles.item}>
              <View style={styles.dot} />
              <Text size={15} lineHeight={20} style={styles.words}>
                {text}
              </Text>
            </View>
          ))}
        </ScrollView>
      </Moving>
    </ScreenTemplate>
  );
}

/**
 * Counted from the safe-area inset and not from the screen's edge.
 */
const TITLE_TOP = 80;
/** On a small phone the words lie over it. */
const PICTURE_OPACITY = scaleSmallDevice(0.3, 1);

/**
 * The dot sits at the middle of an item's first line: 8 of margin plus half of its 4 makes 10,
 * which is half of the line height of 20. Change one and the other has to follow.
 */
const styles = StyleSheet.create({
  picture: { opacity: PICTURE_OPACITY },
  body: { flex: 1 },
  content: { gap: Spacing.XS, paddingHorizontal: Spacing.S },
  title: { marginBottom: Spacing.S },
  todo: { marginTop: Spacing.S },
  item: { flexDirection: 'row', gap: Spacing.XS },
  dot: { width: 4, height: 4, marginTop: 8, borderRadius: 2, backgroundColor: rebrandColors.black },
  words: { flex: 1 },
});
