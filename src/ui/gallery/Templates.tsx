/*
 * Shows the larger screen templates, each in the mock phone borrowed from Layouts, with the same
 * filler paragraphs where a body is needed. Loading the module first registers a simple
 * ChatBubbles component, before any template here can render. The two hub examples share their
 * header components and differ in colour and in having a fixed header or tabs. The interstitial
 * intro is placed inside a full-screen ScreenTemplate, which provides its background and footer.
 */
import { StyleSheet, View } from 'react-native';
import { AnimationDirection } from '@/config/enumerations';
import { Button } from '@/ui/buttons/Button';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { DirectionBackground } from '@/ui/templates/DirectionBackground';
import { DrilldownScreenTemplate } from '@/ui/templates/DrilldownScreenTemplate';
import { bindFeatureComponents } from '@/ui/templates/featureComponents';
import { HubScreenTemplate } from '@/ui/templates/HubScreenTemplate';
import { InterstitialIntroScreenTemplate } from '@/ui/templates/InterstitialIntroScreenTemplate';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { Paragraphs, Phone } from './Layouts';

// The app's own bubbles belong to the chat; here, plain ones stand in for them.
bindFeatureComponents({
  // Each message is also its key, so the texts in one list must differ; two equal ones would
  // clash. It can use styles, which is defined further down, because the function runs only at
  // render time.
  ChatBubbles: ({ messages }) =>
    messages.map(message => (
      <View key={message} style={styles.bubble}>
        <Text size={TextSize.BODY}>{message}</Text>
      </View>
    )),
});

const ignore = () => {};
const copy = { save: 'SAVE FOR THE GOOD STUFF', saveShort: 'SAVE' };

/**
 * Handed to HubScreenTemplate as a component and not as an element. Defining it at module level
 * keeps its identity between renders; a function created inside Templates would be a new type each
 * time and be mounted again.
 */
const HubHeader = () => (
  <Header size={44} lineHeight={44} weight={HeaderWeight.BLACK} centered style={styles.hubHeader}>
    {copy.save}
  </Header>
);

/**
 * The onPress comes from whoever renders this header, and is passed on unchanged so that the title
 * itself can be pressed.
 */
const FixedHeader = ({ onPress }: { onPress: () => void }) => (
  <Header size={28} weight={HeaderWeight.BLACK} centered onPress={onPress} style={styles.fixedHeader}>
    {copy.saveShort}
  </Header>
);

export default function Templates() {
  // The hub pages get 12 paragraphs so that there is something to scroll, as their notes ask. In
  // the intro, one entry of positions describes a single picture, 96 by 40, that is placed twice:
  // once from the top right and once from the bottom left. The drilldown gets its total as the
  // bare number 234.5, which leaves the formatting to the template.
  return (
    <>
      <Phone name="HubScreenTemplate" note="Scroll it">
        <HubScreenTemplate
          HubHeader={HubHeader}
          FixedHeader={FixedHeader}
          hasFixedHeader
          backgroundColor={rebrandColors.greenTint1}
          primaryImage={ImageName.COIN_GOLD}
          secondaryImage={ImageName.BANANA}
        >
          <Paragraphs count={12} />
        </HubScreenTemplate>
      </Phone>
      <Phone name="HubScreenTemplate, hasTabs" note="Scroll it">
        <HubScreenTemplate
          HubHeader={HubHeader}
          FixedHeader={FixedHeader}
          hasTabs
          backgroundColor={rebrandColors.purpleTint2}
          primaryImage={ImageName.COIN_GOLD}
          secondaryImage={ImageName.BANANA}
        >
          <Paragraphs count={12} />
        </HubScreenTemplate>
      </Phone>
      <Phone name="OnboardingScreenTemplate">
        <OnboardingScreenTemplate
          header="What’s your address?"
          subheader="We’ll send your card there."
          onBack={ignore}
          onButtonPress={ignore}
          buttonLabel="Next"
        />
      </Phone>
      <Phone name="DrilldownScreenTemplate">
        <DrilldownScreenTemplate
          title="Eating out"
          total={234.5}
          subtitle="spent this month"
          svgName={SVGName.HEART}
          headerColor={rebrandColors.bullishBlue}
          onBack={ignore}
        >
          <Paragraphs count={6} />
        </DrilldownScreenTemplate>
      </Phone>
      <Phone name="InterstitialIntroScreenTemplate">
        <ScreenTemplate
          templateType={TemplateTypes.FULLSCREEN}
          style={styles.intro}
          FixedFooter={<Button label="Set my budget" onPress={ignore} />}
        >
          <InterstitialIntroScreenTemplate
            header={'Set\na limit'}
            chatMessages={['How much do you want to spend?', 'I’ll tell you when you’re close.']}
            positions={[
              {
                icon: ImageName.COIN_GOLD,
                width: 96,
                height: 40,
                positions: [
                  { top: 60, right: 0 },
                  { bottom: 130, left: 10 },
                ],
              },
            ]}
          />
        </ScreenTemplate>
      </Phone>
      <Phone name="DirectionBackground">
        <DirectionBackground image={ImageName.BANANA} direction={AnimationDirection.UP} loop />
      </Phone>
    </>
  );
}

/**
 * Aligning a bubble to flex-start makes it as wide as its text, where the default would stretch it
 * across the column. The maxWidth of hubHeader makes the long title break into several lines.
 */
const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    backgroundColor: rebrandColors.white,
    padding: Spacing.XS,
    borderRadius: 20,
    marginBottom: Spacing.XXXS,
  },
  hubHeader: { maxWidth: 260 },
  fixedHeader: { paddingVertical: Spacing.XS },
  intro: { backgroundColor: rebrandColors.blueTint3 },
});
