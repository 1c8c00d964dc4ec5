/*
 * Opens the whole app on a prompt page with a made-up configuration and checks where the user ends
 * up.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';

/**
 * A complete button whose only action closes the page.
 */
const fine = { type: 'action', text: 'Fine', action: ['close_modal'] };
const open = (at: any, configuration: object) =>
  openApp({
    signedInAs: 'saver',
    at,
    params: { screenTemplateData: { route: at, decisionId: 'd1', configuration } },
  });

// Each row lacks something that its page's isComplete asks for, such as endScreen or cta. The page
// must then give way to another route, with no Retry on the screen.
it.each([
  ['ScreenTemplatesInitialMigrationMultiScreenSuccess', { startScreen: { header: 'Hi' } }],
  ['ScreenTemplatesInterstitialChatMessagesAnimated', { headingLines: ['Hi'], primaryCta: fine }],
  ['ScreenTemplatesInitialMigrationDescriptionWithIcon', { header: 'Hi' }],
])('%s leaves when the backend has sent half of it', async (at, configuration) => {
  const app = await open(at, configuration);
  await app.wait(1000);
  expect(app.route()?.name).not.toBe(at);
  expect(screen.queryByText('Retry')).toBeNull();
});

// No secondaryCta is sent, so 'Not now' can only come from the page's own fallback, and pressing
// it has to lead away.
it('offers a way out of its own where the backend has sent none', async () => {
  const at = 'ScreenTemplatesInitialMigrationHeadingWithChatMessages';
  const app = await open(at, { header: 'Hi', chatMessages: [], primaryCta: fine });
  await app.press('Not now');
  await app.wait(500);
  expect(app.route()?.name).not.toBe(at);
});
