import type { LottieAnimation } from '@/ui/animation/player';

/** A page that fills the screen: an animation, else a video, else a picture. */
export type StoryPage = {
  id: string;
  lottieJson?: LottieAnimation | null;
  videoUrl?: string | null;
  photoUrl?: string | null;
  /** Whether the user has gone past it. */
  seen: boolean;
  /** What the user can say to the assistant from here: the label, the words and the postback behind them. */
  ctaText?: string;
  command?: string;
  postback?: string | null;
  /** Leads on, where there is nothing to say. */
  buttonText?: string;
};

/** One that the assistant publishes. */
export type FenuStoryRecord = StoryPage & {
  /** Kept, though nothing is held back until then. */
  availableFrom?: Date;
  ctaText: string;
  command: string;
};
