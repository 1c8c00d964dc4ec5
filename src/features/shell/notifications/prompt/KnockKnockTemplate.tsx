/*
 * Draws a design in which a notification box lies over a remote picture, between headline and
 * subheadline. The height of the scene is worked out first from the window, and the picture's
 * limit follows from it. The box reads one accessibility setting from the store to decide how
 * see-through it is.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectDeviceAccessibilityInfo } from '@/state/shared/selectors';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { hexToRgba } from '@/ui/tokens/colorUtils';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { Answers, type DesignProps, Headline, PromptPage, SubHeadline, useTopUnderLogo } from './PromptPage';

/** Logo, headings and buttons, in points. */
const ROOM_FOR_WORDS = 430;

/** A notification knocks, over a picture. */
export function KnockKnockTemplate(props: DesignProps) {
  const { vars } = props;
  // In a window 600 points high, 600 - 430 leaves 170 for the scene, less than either design
  // height of 210 or 230. The picture may then be 170 * 1.33, about 226 high.
  const paddingTop = useTopUnderLogo();
  // On a small phone the picture gives way to the words.
  const sceneHeight = Math.min(scaleHeight(210, 230), useWindowDimensions().height - ROOM_FOR_WORDS);

  // The picture stands on the scene's bottom edge and may be a third taller than the scene, so it
  // rises out at the top without pushing the headline away. The box comes after it in the tree and
  // is therefore painted over it.
  return (
    <PromptPage backgroundColour={vars.backgroundColour} hasLogo footer={<Answers {...props} />}>
      <View style={[styles.page, { paddingTop }]}>
        <Headline size={scaleHeight(130, 150)} lineHeight={scaleHeight(125, 145)} color={vars.headlineColour}>
          {vars.headlineCopy}
        </Headline>
        <View style={[styles.scene, { height: sceneHeight }]}>
          <ImageRemote
            src={vars.illustrationUrl}
            resizeMode="contain"
            style={[styles.picture, { maxHeight: sceneHeight * 1.33 }]}
          />
          <NotificationBox text={vars.notificationCopy} />
        </View>
        <SubHeadline color={vars.h2Colour} marginTop={scaleHeight(0, 35)}>
          {vars.h2Copy}
        </SubHeadline>
      </View>
    </PromptPage>
  );
}

function NotificationBox({ text }: { text?: string }) {
  // Undefined as long as the store has no accessibility details; the box then stays translucent.
  const isOpaque = useAppSelector(selectDeviceAccessibilityInfo)?.isReduceTransparencyEnabled;
  // The opaque style must come last in the list, as its plain white replaces the background of 0.7
  // opacity.
  return (
    <BlurView intensity={20} tint="extraLight" style={styles.box}>
      <View style={[styles.boxContent, isOpaque && styles.opaque]}>
        <View style={styles.boxHeader}>
          <SVGComponent name={SVGName.CHAT_ICON_LARGE} width={25} height={25} />
          <Text uppercase style={[styles.faint, styles.name]}>
            Fenu
          </Text>
          <Text style={styles.faint}>Now</Text>
        </View>
        <Text size={TextSize.BODY}>{text}</Text>
      </View>
    </BlurView>
  );
}

/**
 * Hiding the overflow is what cuts the blur to the box's rounded corners.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: Spacing.S },
  scene: { width: scaleHeight(300, 350), maxWidth: '100%' },
  picture: { position: 'absolute', bottom: 0, width: '100%', height: scaleHeight(270, 306) },
  box: { marginTop: 28, borderRadius: Radii.L, overflow: 'hidden' },
  boxContent: {
    padding: Spacing.XS,
    gap: Spacing.XXS,
    backgroundColor: hexToRgba(rebrandColors.white, 0.7),
  },
  opaque: { backgroundColor: rebrandColors.white },
  boxHeader: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  name: { flex: 1 },
  faint: { opacity: 0.5 },
});
