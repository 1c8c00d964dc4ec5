import { buildConfig } from '@/config/buildConfig';

const story = (id: number, picture: string, buttonText?: string) => ({
  id: `cardUpsell${id}`,
  photoUrl: `${buildConfig.CONTENT_URL}/images/stories/card_upsell_story_side_c_${picture}.png`,
  /** Always told from the beginning. */
  seen: false,
  ...(buttonText && { buttonText }),
});

/** What the credit-builder card is, in pictures. */
export const cardUpsellStories = [
  story(1, '1'),
  story(2, '2'),
  story(3, '3'),
  story(4, '4'),
  story(5, 'disclaimer_5', 'Sign me up 💳'),
];
