/*
 * Publishes stories for the assistant: two fixed ones and one that changes with the month, along
 * with the drawing for each month. A job that ends at nine on the first of the next month sends a
 * push to everybody and then plans its own successor, so the chain goes on by itself. The list of
 * stories does not depend on that job, as it is worked out from the clock at each call.
 */
import { readFileSync } from 'node:fs';
import { addMonths, format, set, startOfMonth } from 'date-fns';
import { type BackendModule, open } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import { document, resource } from '../jsonApi';
import { people } from '../people';
import { pictureUrl, type StoryLook, sendDrawing, storyPage } from '../pictures';
import { sendPush } from '../shell/pushes';

/** What each month's picture says, from January on. */
const months: StoryLook[] = [
  [
    ['New year.', 'Same you.', 'Better budget?'],
    ['🥂', '#21248d', '#ca8bfc'],
  ],
  [
    ['Love is free.', 'Dinner', 'is not.'],
    ['💘', '#ff3c4d', '#ca8bfc'],
  ],
  [
    ['Spring clean', 'your', 'spending'],
    ['🧹', '#00b26b', '#8a9efb'],
  ],
  [
    ['It’s raining.', 'Got a rainy', 'day fund?'],
    ['☔️', '#21248d', '#8a9efb'],
  ],
  [
    ['Sun’s out.', 'Wallet’s', 'in.'],
    ['🌼', '#ff7a84', '#ffa800'],
  ],
  [
    ['Half the year', 'is gone. Half the', 'money too?'],
    ['🌗', '#1e0dcd', '#ca8bfc'],
  ],
  [
    ['Ice cream is', 'a bill now,', 'apparently'],
    ['🍦', '#ff4c7c', '#ffa800'],
  ],
  [
    ['Postcards', 'cost less', 'than flights'],
    ['🏝️', '#0096c7', '#ca8bfc'],
  ],
  [
    ['Back to', 'school. Back', 'to budgets.'],
    ['✏️', '#341cff', '#ff7a84'],
  ],
  [
    ['The scariest', 'thing here is', 'your takeout'],
    ['🎃', '#240046', '#ff7a00'],
  ],
  [
    ['Black Friday', 'is a color,', 'not a plan'],
    ['🛍️', '#111133', '#341cff'],
  ],
  [
    ['Presents:', 'think of it', 'before they do'],
    ['🎁', '#9d0208', '#00b26b'],
  ],
];

const publishedOn = '2027-01-01T09:00:00.000Z';
/** scripts/art/animations/story.mjs draws it. */
const whoIAm = () => JSON.parse(readFileSync('backend/movingPictures/who_i_am.json', 'utf8'));

const NEW_STORY = 'newStory';

/** What the assistant publishes: how things work, and something new each month. */
export const stories: BackendModule = backend => {
  const planNext = () => {
    const now = backend.now();
    // On 10 March this gives 1 April, 9:00. From 31 January `addMonths` lands on the last day of
    // February, and `startOfMonth` brings it back to the 1st, so no month is skipped.
    const next = set(startOfMonth(addMonths(now, 1)), { hours: 9 });
    startJob(backend, { takes: next.getTime() - now.getTime(), atEnd: { name: NEW_STORY, details: {} } });
  };
  whenJobEnds(backend, NEW_STORY, () => {
    for (const { id } of people(backend).all) sendPush(backend, id, 'custom_story_created');
    // Each job ends once, so without this line the pushes would stop after the first month.
    planNext();
  });
  // The flag is kept data and survives a restart. Without it, every start from saved data would
  // plan one more job beside the chain that is already running.
  const plan = backend.keep('stories', () => ({ isMade: false }));
  if (!plan.isMade) planNext();
  // Changing the kept object itself is what records this; a copy would be lost.
  plan.isMade = true;

  return {
    'GET api/v1/fenu_stories': call => {
      // In March 2027 the id is `month-2027-03` and the picture `month_3`, since `getMonth` counts
      // from 0. The story is available from midnight on the 1st, nine hours before its push.
      const firstOfMonth = startOfMonth(backend.now());
      return document([
        resource('fenu-story', 'who-i-am', { lottieJson: whoIAm(), availableFrom: publishedOn }),
        resource('fenu-story', 'daily-cash', {
          videoUrl: pictureUrl(call, 'videos/daily_cash.mp4'),
          availableFrom: publishedOn,
          command: 'Daily cash',
          ctaText: 'How do I get that? 💸',
        }),
        resource('fenu-story', format(firstOfMonth, "'month'-yyyy-MM"), {
          photoUrl: pictureUrl(call, `images/stories/month_${firstOfMonth.getMonth() + 1}.svg`),
          availableFrom: firstOfMonth.toISOString(),
          command: 'How much did I spend last month?',
          ctaText: 'How did last month go? 👀',
        }),
      ]);
    },
    'GET images/stories/month_:month.svg': open(({ params }) => {
      // The address counts from 1 and the list from 0. For 0, 13 or a word the look is undefined,
      // and that is handed on instead of a page.
      const look = months[Number(params.month) - 1];
      return sendDrawing(look && storyPage(look));
    }),
  };
};
