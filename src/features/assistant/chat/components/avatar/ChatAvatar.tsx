/*
 * Draws the assistant's round avatar: a logo with a strip of emojis sliding past, or a theme's own
 * picture or animation. What is on screen follows a delayed copy of the props, so that the old
 * face can shrink and fade before the new one replaces it. The emojis do not wait for that: they
 * go through their own hook, which supplies the strip's offset and timing. Ring and tap belong to
 * the unthemed face, and the tap opens the stories if there are any.
 */
import { Image as CachedImage } from 'expo-image';
import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AVATAR_MODES } from '@/config/enumerations';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { ChatThemeRecord } from '@/state/shared/sharedState';
import { Animated } from '@/ui/animation/css';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottieAnimation } from '@/ui/animation/player';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { getDeprecatedStatusBarHeight } from '@/ui/tokens/deprecatedInsets';
import { useNewest, useOnChange, useOnUnmount } from '@/utils/hooks';
import { chatConfig } from '../../chatConfig';
import { StoriesRing } from './StoriesRing';
import { type AvatarEmoji, useEmojiStrip } from './useEmojiStrip';

/**
 * CELL is the height of one step of the strip. Logo and emojis use the same cell, so each row lies
 * a whole number of steps from the top.
 */
const { animationStep: CELL, animationSpeed, avatarDiameter, borderWidth } = chatConfig;

type Props = {
  emojis?: readonly AvatarEmoji[];
  avatarMode?: AVATAR_MODES;
  isHidden?: boolean;
  chatTheme?: ChatThemeRecord;
  hasUnseenStories?: boolean;
  hasStoriesAvailable?: boolean;
  animateOnMount?: boolean;
  /** Neither ring nor tap. */
  disableMenu?: boolean;
  /** Places it elsewhere than at the top of the screen. */
  style?: StyleProp<ViewStyle>;
};

/** The assistant's face. It reacts with emojis, wears the conversation's theme, and opens the stories. */
export function ChatAvatar({
  emojis: received,
  style,
  hasUnseenStories,
  hasStoriesAvailable,
  ...props
}: Props) {
  const { avatarMode = AVATAR_MODES.NORMAL, isHidden = false, chatTheme, animateOnMount = false } = props;
  // The strip is drawn as logo, emojis, logo. With two emojis it has four cells, and the second
  // emoji lies 2 * CELL below the top; place.y moves the whole strip, and place.duration says how
  // long that takes.
  const { emojis, place } = useEmojiStrip(received);
  // From here on, mode and theme are read from drawn and not from the props. Reading the props
  // would change the face before it has turned away.
  const { drawn, isAway } = useChangeOfFace({ avatarMode, isHidden, chatTheme }, animateOnMount);

  const isThemed = drawn.avatarMode === AVATAR_MODES.THEME;
  // The empty object covers both an unthemed face and a missing theme. A theme with neither
  // picture nor animation falls back to the circle with the logo.
  const { logoImageUrl, logoLottieJson } = (isThemed && drawn.chatTheme) || ({} as Partial<ChatThemeRecord>);
  // Depends on the drawn mode, so the ring stays with the old face until the swap.
  const hasMenu = !isThemed && !props.disableMenu;
  const look = selectAvatarStyles(drawn.avatarMode);

  return (
    <View
      style={[
        styles.place,
        { top: getDeprecatedStatusBarHeight(true) + 10 },
        style,
        isHidden && styles.hidden,
      ]}
    >
      <Animated.View style={[styles.face, isAway && styles.away]}>
        {hasMenu && hasUnseenStories && <StoriesRing style={styles.ring} />}
        {!(logoImageUrl || logoLottieJson) && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Fenu"
            disabled={!hasMenu || !hasStoriesAvailable}
            onPress={() => navigatorNavigate(Routes.FenuStoriesModal, {})}
            style={[styles.circle, { backgroundColor: look.backgroundColor, borderColor: look.borderColor }]}
          >
            <Animated.View
              style={[
                styles.strip,
                { transform: [{ translateY: place.y }], transitionDuration: place.duration },
              ]}
            >
              <Logo color={look.logoColor} />
              {emojis.map(({ emoji }, index) =>
                emoji === 'fenu' ? (
                  // biome-ignore lint/suspicious/noArrayIndexKey: emojis repeat, and keep their places
                  <Logo key={index} color={look.logoColor} />
                ) : (
                  // biome-ignore lint/suspicious/noArrayIndexKey: as above
                  <Cell key={index}>
                    <Text centered size={30} lineHeight={CELL} allowFontScaling={false}>
                      {emoji}
                    </Text>
                  </Cell>
                ),
              )}
              <Logo color={look.logoColor} />
            </Animated.View>
          </Touchable>
        )}
        {logoImageUrl && (
          <CachedImage
            source={{ uri: logoImageUrl }}
            accessibilityLabel=""
            contentFit="contain"
            style={[styles.themed, themedSize(drawn.chatTheme)]}
          />
        )}
        {Boolean(logoLottieJson) && (
          <LottiePlayer
            autoPlay
            source={logoLottieJson as LottieAnimation}
            resizeMode="cover"
            style={[styles.themed, themedSize(drawn.chatTheme)]}
          />
        )}
      </Animated.View>
    </View>
  );
}

/**
 * INVERT is the one special case; other modes, THEME among them, get the white logo on blue.
 */
export const selectAvatarStyles = (mode: AVATAR_MODES) =>
  mode === AVATAR_MODES.INVERT
    ? { backgroundColor: colors.white, borderColor: colors.blue, logoColor: colors.blue }
    : { backgroundColor: colors.blue, borderColor: colors.blue, logoColor: colors.white };

/**
 * A size that is missing, zero or not a number falls back to the avatar's diameter, each side on
 * its own: a width of "80" without a height gives 80 by the diameter.
 */
const themedSize = (theme?: ChatThemeRecord) => ({
  width: Number(theme?.avatarImageWidth) || avatarDiameter,
  height: Number(theme?.avatarImageHeight) || avatarDiameter,
});

/**
 * The mode is optional in the props but required here, since the component has filled in its
 * default.
 */
type Look = Pick<Props, 'avatarMode' | 'isHidden' | 'chatTheme'> & { avatarMode: AVATAR_MODES };

/** The face turns away, and comes back as another one. */
function useChangeOfFace(look: Look, animateOnMount: boolean) {
  // The first look is drawn at once; later ones arrive through the timer below.
  const [drawn, setDrawn] = useState(look);
  const [isAway, setIsAway] = useState(false);
  const isFirst = useRef(true);
  // The effect depends on the theme's id alone, so the look itself is fetched from here.
  const newest = useNewest(look);
  // Undefined outside the THEME mode, so a theme that changes while it is not worn does not make
  // the face turn. A new object with the same id does not either.
  const themeId = look.avatarMode === AVATAR_MODES.THEME ? look.chatTheme?.id : undefined;
  const swap = useRef<ReturnType<typeof setTimeout>>(undefined);

  // These are what makes it another face.
  useOnChange(() => {
    const isMounting = isFirst.current;
    isFirst.current = false;
    // The first run has nothing to change from; with animateOnMount the face leaves and returns
    // even so.
    if (isMounting && !animateOnMount) return;
    const next = newest.current;
    setIsAway(true);
    // When changes follow each other quickly, the pending swap is dropped and the last look wins,
    // while the face simply stays away longer.
    clearTimeout(swap.current);
    // The face waits one animationSpeed as delay and takes another to fade, so after two it is out
    // of sight and can be exchanged unseen.
    swap.current = setTimeout(() => {
      setDrawn(next);
      // A hidden look is drawn but stays away, until a later change brings it back.
      setIsAway(Boolean(next.isHidden));
    }, 2 * animationSpeed);
  }, [look.avatarMode, look.isHidden, themeId]);
  // Keeps a pending swap from setting state on a component that is gone.
  useOnUnmount(() => clearTimeout(swap.current));

  return { drawn, isAway };
}

const Cell = ({ children }: { children: ReactNode }) => <View style={styles.cell}>{children}</View>;

const Logo = ({ color }: { color: string }) => (
  <Cell>
    <SVGComponent
      name={SVGName.FENU_LOGO}
      width={56}
      height={34}
      fillColor="transparent"
      accentColor={color}
    />
  </Cell>
);

/**
 * The face's delay and duration are both animationSpeed, and the swap timer counts on their sum:
 * change them together. The circle's overflow cuts off the cells of the strip that lie outside it.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', width: avatarDiameter, zIndex: 1 },
  hidden: { transform: [{ translateY: -100 }] },
  face: {
    width: avatarDiameter,
    height: avatarDiameter,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 1,
    transform: [{ scale: 1 }, { rotate: '0deg' }],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: animationSpeed,
    transitionDelay: animationSpeed,
  } as object,
  away: { opacity: 0, transform: [{ scale: 0.5 }, { rotate: '30deg' }] },
  strip: { transitionProperty: 'transform' } as object,
  ring: { position: 'absolute', top: -4, left: -4 },
  circle: {
    width: avatarDiameter,
    height: avatarDiameter,
    borderRadius: avatarDiameter / 2,
    borderWidth,
    overflow: 'hidden',
  },
  cell: { width: CELL, height: CELL, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  themed: { position: 'absolute' },
});
