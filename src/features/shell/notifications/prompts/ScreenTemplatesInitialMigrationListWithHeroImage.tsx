/*
 * Shows an offer as a white sheet that scrolls up over a tinted backdrop, with a picture on its
 * upper edge and a fixed button below. The configuration from usePrompt fills the sheet with
 * headings, feature cards and footnotes. Scrolling writes a shared offset, which the picture reads
 * to rise faster than the sheet. The page is left either by the button, through pressPrimary, or
 * by the close button, which logs a dismissal and goes to the tabs.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { AnalyticEvents, logEventDeprecated, recordFlowLog } from '@/analytics/analyticsLogging';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { type Feature, FeatureCard } from './FeatureCard';
import { Sparkles } from './Sparkles';
import type { CtaItem } from './screenTemplates';
import { usePrompt } from './usePrompt';

/**
 * Only cta is checked before the page is drawn. The lists may be null or missing, and then their
 * part of the sheet is simply left out.
 */
type Configuration = {
  header: string;
  subheader: string;
  description: string;
  heroImage: ImageName;
  renderSparkles?: boolean | null;
  listHeader: string;
  listItems?: Feature[] | null;
  footNotes?: string[] | null;
  cta: CtaItem;
};

/**
 * Compared with the window's height, and the limit itself counts as small: at 760 the sheet starts
 * 200 down, at 761 it starts 220 down.
 */
const SMALL_SCREEN = 760;
/** On a narrow phone it ends where the words begin. */
const HERO = { width: scaledValue(312), height: scaledValue(242) };
/** How much faster than the page the picture rises. */
const RISE = 0.3;

/** What something offers, on a sheet that slides over a picture. */
export default function ScreenTemplatesInitialMigrationListWithHeroImage({ navigation, route }: ScreenProps) {
  const { top, bottom } = useSafeArea();
  const { height } = useWindowDimensions();
  const { configuration, pressPrimary, logDismissEvent } = usePrompt<Configuration>(route, {
    isComplete: ({ cta }) => cta,
  });
  const plans = useAppSelector(selectSubscriptionPlans);
  useOnOpen(() => {
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_ADVERT_MODAL_SEEN, {
      susbcriptionPlan: plans?.vordaMonthly,
    });
    recordFlowLog({ name: FlowLogName.CREDIT_BUILDER_CARD_INTERSTITIAL });
  });
  // A shared value and not React state, so that scrolling moves the picture without rendering the
  // page again for each event.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(event => {
    offset.value = event.contentOffset.y;
  });
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, with
  // or without a configuration.
  if (!configuration) return null;

  const { heroImage, renderSparkles, listHeader, listItems, footNotes, cta } = configuration;
  // The focus check makes a second tap do nothing once the page has lost focus, so the dismissal
  // is not logged twice and no second navigation starts.
  const close = () => {
    if (!navigation.isFocused()) return;
    logDismissEvent();
    logEventDeprecated('credit_builder_card_ignored');
    navigation.navigate(Routes.ScreenTabNavigator, sideways);
  };
  // noScrollView, because the page brings an animated scroll view of its own. The sparkles come
  // before it and therefore lie behind the sheet. Titles and footnotes serve as React keys, so
  // they must differ within their list.
  return (
    <ScreenTemplate
      noScrollView
      hasCloseButton
      onClose={close}
      templateType={TemplateTypes.FULLSCREEN}
      footerStyle={styles.footer}
      FixedFooter={
        <Button
          label={cta.text}
          onPress={pressPrimary(cta, () =>
            logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_MODAL_SET_UP),
          )}
        />
      }
    >
      {renderSparkles && <Sparkles top={top} />}
      <Animated.ScrollView
        style={StyleSheet.absoluteFill}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={{ paddingTop: height > SMALL_SCREEN ? 220 : 200 }}
      >
        <View style={[styles.sheet, { paddingBottom: bottom + 300 }]}>
          <AnimatedHeroImage name={heroImage} offset={offset} />
          <Headings {...configuration} />
          <Text color={rebrandColors.grey}>{listHeader}</Text>
          {listItems?.map(item => (
            <FeatureCard key={item.title} {...item} />
          ))}
          {footNotes?.map(note => (
            <Text key={note} size={TextSize.FOOTNOTE} lineHeight={16} color={rebrandColors.grey}>
              {note}
            </Text>
          ))}
        </View>
      </Animated.ScrollView>
    </ScreenTemplate>
  );
}

/**
 * Takes the whole configuration by spread but reads three fields. The header is the largest text
 * and yet comes last, under the subheader and the description.
 */
const Headings = ({ header, subheader, description }: Configuration) => (
  <View>
    <Text hasRichText size={TextSize.BODY} color={rebrandColors.black}>
      {subheader}
    </Text>
    <Text color={rebrandColors.grey}>{description}</Text>
    <Header
      uppercase
      weight={HeaderWeight.BOLD}
      size={52}
      lineHeight={48}
      color={rebrandColors.bullishBlue}
      style={styles.header}
    >
      {header}
    </Header>
  </View>
);

/**
 * The picture is a child of the sheet and already scrolls with it, so this shift comes on top: at
 * an offset of 100 the sheet has risen 100 and the picture 130. pointerEvents "none" lets a drag
 * that begins on the picture reach the scroll view.
 */
function AnimatedHeroImage({ name, offset }: { name: ImageName; offset: SharedValue<number> }) {
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: -RISE * offset.value }] }));
  return (
    <Animated.View pointerEvents="none" style={[styles.hero, rising]}>
      <Image name={name} width={HERO.width} height={HERO.height} />
    </Animated.View>
  );
}

/**
 * The picture starts 188 above the sheet's edge. With the sheet 200 or 220 down, that leaves 12 or
 * 32 above the picture before any scrolling.
 */
const styles = StyleSheet.create({
  footer: { backgroundColor: rebrandColors.white },
  sheet: {
    minHeight: 600,
    gap: Spacing.S,
    padding: Spacing.M,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: rebrandColors.white,
  },
  header: { marginTop: Spacing.S },
  hero: { position: 'absolute', top: -188, right: 24 },
});
