/*
 * Draws one of five sample interstitial pages, chosen by the route's `interstitial` parameter. The
 * look of each page is data in `samples`; the screen finds the entry, turns its buttons into ones
 * that navigate, and hands the rest to InterstitialSupertype with the background as its child. A
 * name without a sample draws nothing.
 */
import type { ComponentProps, ComponentType } from 'react';
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { Badges, Inboxes, Party, Thumbs } from './backgrounds';
import type { InterstitialTemplates } from './interstitialTemplates';

/**
 * Merges this screen's parameters into the app-wide RouteParams, which is how ScreenProps and
 * navigation calls come to know them.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    InterstitialDemoScreen: { interstitial: InterstitialTemplates };
  }
}

/**
 * The props of InterstitialSupertype, minus the two that the screen makes itself. Samples can
 * therefore stay pure data, with route names in place of handlers, while changes to the
 * component's props are still checked here.
 */
type Sample = Omit<ComponentProps<typeof InterstitialSupertype>, 'buttons' | 'children'> & {
  /** One that opens nothing closes the page. */
  buttons: { label: string; opens?: RouteName }[];
  /**
   * A component rather than an element, so nothing is created until the page that uses it is
   * drawn.
   */
  Background?: ComponentType;
};

const { bullishBlue } = rebrandColors;

/**
 * Being a Record over InterstitialTemplates, it fails to compile if a template is added without a
 * sample.
 */
const samples: Record<InterstitialTemplates, Sample> = {
  example014: {
    backgroundColor: rebrandColors.blueTint3,
    image: {
      name: ImageName.CREDIT_BUILDER_CARD_PERSPECTIVE,
      width: 310,
      height: 290,
      style: { marginLeft: -70, marginBottom: -40 },
    },
    headingLines: ['Approved.', "You're ready", 'To build credit'],
    headingFontSize: 58,
    chatFlow: [
      'Your plastic card is on its way. Until it lands, the virtual one works everywhere online',
      'Add it to your phone’s wallet, and it works in stores, too',
    ],
    buttons: [{ label: 'To the virtual card 👉', opens: Routes.BankConnect }],
    Background: Badges,
  },
  example016: {
    backgroundColor: rebrandColors.redTint3,
    image: { name: ImageName.PIGGY_BANK, width: 180, height: 220, style: { marginBottom: 16 } },
    headingLines: ['Sorry', 'About this'],
    headingFontSize: 116,
    headingStyle: { color: bullishBlue },
    chatFlow: ['Yeah, something went wrong here', 'Wanna try a different payment method?'],
    buttons: [{ label: 'Try another card' }, { label: 'Not now' }],
  },
  example02: {
    backgroundColor: rebrandColors.purpleTint3,
    image: {
      name: ImageName.FLAMINGI_RING,
      width: 150,
      height: 173,
      animationDirection: AnimationDirection.RIGHT,
    },
    headingLines: ['Eyeball', 'Your Inbox'],
    headingFontSize: 90,
    headingStyle: { color: bullishBlue },
    chatFlow: ['Tap the link in your email to reset your code'],
    buttons: [{ label: 'Send it again', opens: Routes.BankConnect }],
    Background: Inboxes,
  },
  example022: {
    backgroundColor: rebrandColors.greenTint3,
    image: {
      name: ImageName.THUMBS_UP,
      width: 150,
      height: 150,
      animationDirection: AnimationDirection.RIGHT,
    },
    headingLines: ['boom.', 'Done.'],
    headingFontSize: 180,
    chatFlow: [
      'Now that I can see your money coming and going, let’s talk about the kind that makes you feel good: what’s left once the boring stuff is paid',
      "Let's rein in that spending horse",
      '(aka your spending limit)',
    ],
    buttons: [
      { label: 'Set spending money', opens: Routes.BankConnect },
      { label: 'Maybe later', opens: Routes.ChatScreen },
    ],
    Background: Thumbs,
  },
  example058: {
    backgroundColor: rebrandColors.blue,
    image: { name: ImageName.OK_ZOMBIE_HAND, width: 150, height: 150 },
    headingLines: ['Party on,', 'blah blah'],
    headingFontSize: 180,
    headingStyle: { color: rebrandColors.blueTint3 },
    chatFlow: ['$50 is on its way to you. There’ll be an email to prove it'],
    buttons: [{ label: 'Button' }],
    Background: Party,
  },
};

/** Shows what a page in between can look like. */
export default function InterstitialDemoScreen({ navigation, route }: ScreenProps<'InterstitialDemoScreen'>) {
  // Parameters can be absent altogether, in which case the name is undefined and no sample is
  // found.
  const name = route.params?.interstitial;
  // The own-property check keeps a name such as 'toString' from matching something that every
  // object inherits.
  const sample = name && Object.hasOwn(samples, name) ? samples[name] : undefined;
  // Stands before the early return because React needs the same hooks to run in the same order on
  // every render. It therefore receives undefined as well.
  useLeaveUnless(sample);
  if (!sample) return null;

  // `opens` and `Background` mean nothing to InterstitialSupertype, so both are taken out before
  // the rest is spread into it.
  const { buttons, Background, ...look } = sample;
  // A handler is added only where `opens` is set. In example022 both buttons navigate, to
  // BankConnect and ChatScreen; in example016 neither gets an `onPress` key. Because `look` is
  // spread after `uniformHeadingScale`, a sample may override that setting.
  return (
    <InterstitialSupertype
      uniformHeadingScale
      {...look}
      buttons={buttons.map(({ label, opens }) => ({
        label,
        ...(opens && { onPress: () => navigation.navigate(opens) }),
      }))}
    >
      {Background && <Background />}
    </InterstitialSupertype>
  );
}
