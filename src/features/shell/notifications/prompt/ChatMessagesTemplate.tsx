/*
 * Draws one full-page design of the prompt: a two-line headline and a chat, with copies of one
 * remote picture peeping in from the edges. The pictures go to the page as its still background,
 * while the words and bubbles are its scrolling content. Both answers are handed on unchanged to
 * the shared buttons.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { ChatBubbles } from '@/ui/templates/featureComponents';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { Answers, type DesignProps, Headline, PromptPage, SubHeadline, useTopUnderLogo } from './PromptPage';

const PICTURE = { width: 154, height: 164 };

/** In points, partly beyond the edges of the screen. Beside the headline there is only a margin to look out of. */
function placesIn(width: number) {
  // Negative, so that about a tenth of the screen's width shows: at 390 points, 39 - 154 = -115,
  // which leaves a strip of 39 beside the headline.
  const besideHeadline = Math.round(width * 0.1) - PICTURE.width;
  return [
    { top: 55, left: besideHeadline },
    { top: 170, right: besideHeadline },
    { bottom: 75, left: -95 },
    { bottom: -30, right: -20 },
  ];
}

/** The assistant says what notifications are good for, among pictures. */
export function ChatMessagesTemplate(props: DesignProps) {
  const { vars } = props;
  const paddingTop = useTopUnderLogo();
  const { width } = useWindowDimensions();

  // Without a picture address nothing is laid behind. The places differ from one another, so each
  // one written out as JSON serves as a unique key.
  return (
    <PromptPage
      backgroundColour={vars.backgroundColour}
      hasLogo
      behind={
        Boolean(vars.illustrationUrl) && (
          <View style={styles.pictures}>
            {placesIn(width).map(place => (
              <ImageRemote
                key={JSON.stringify(place)}
                src={vars.illustrationUrl}
                resizeMode="contain"
                style={[styles.picture, place]}
              />
            ))}
          </View>
        )
      }
      footer={<Answers {...props} />}
    >
      <View style={[styles.page, { paddingTop }]}>
        <View>
          <Headline size={scaleHeight(90, 128)} lineHeight={scaleHeight(85, 122)} color={vars.headlineColour}>
            {vars.headlineCopy}
          </Headline>
          <SubHeadline color={vars.h2Colour} marginTop={Spacing.XXS}>
            {vars.h2Copy}
          </SubHeadline>
        </View>
        <ChatBubbles messages={vars.chatMessages ?? []} />
      </View>
    </PromptPage>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-evenly', gap: Spacing.S, paddingHorizontal: Spacing.S },
  pictures: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { position: 'absolute', ...PICTURE },
});
