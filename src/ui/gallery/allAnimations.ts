import type { LottieAnimation } from '@/ui/animation/player';

/** The app's own animations. A screen imports the one that it plays: together they weigh more than most screens. */
export const animations = {
  /** Its layers "green ring 1" and "flamingo ring 1" to 3 may be recoloured. */
  get spinner(): LottieAnimation {
    return require('../../../assets/animations/spinner.json');
  },
  get spinnerAlternate(): LottieAnimation {
    return require('../../../assets/animations/spinnerAlternate.json');
  },
  get dashboardSpinner(): LottieAnimation {
    return require('../../../assets/animations/dashboardSpinner.json');
  },
  /** Fades in during frames 0 and 1: repeat it from frame 2. */
  get typing(): LottieAnimation {
    return require('../../../assets/animations/typing.json');
  },
  get typingWhite(): LottieAnimation {
    return require('../../../assets/animations/typingWhite.json');
  },
  get typingBlack(): LottieAnimation {
    return require('../../../assets/animations/typingBlack.json');
  },
  /** Three white dots, for the splash screen. */
  get dots(): LottieAnimation {
    return require('../../../assets/animations/dots.json');
  },
  /** Shows the product's name at rest until it is played. */
  get wordmark(): LottieAnimation {
    return require('../../../assets/animations/wordmark.json');
  },
  get confetti(): LottieAnimation {
    return require('../../../assets/animations/confetti.json');
  },
  /** What the paid plan offers, 200 × 140, made to loop. */
  get creditScore(): LottieAnimation {
    return require('../../../assets/animations/creditScore.json');
  },
  get cashAdvance(): LottieAnimation {
    return require('../../../assets/animations/cashAdvance.json');
  },
  get cashback(): LottieAnimation {
    return require('../../../assets/animations/cashback.json');
  },
  /** Whole phone screens behind two slides of the introduction, made to loop and to cover. */
  get roastBackground(): LottieAnimation {
    return require('../../../assets/animations/roastBackground.json');
  },
  get hypeBackground(): LottieAnimation {
    return require('../../../assets/animations/hypeBackground.json');
  },
};
