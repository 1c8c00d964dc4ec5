/*
 * Checks in the running app that a second flow replaces the one on screen.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';

/**
 * Both flows have a null id and the same entry node, so the flow object itself has to tell them
 * apart.
 */
const flow = (text: string) => ({
  richChatData: {
    id: null,
    chatFlow: { entryNode: '0', nodes: { '0': [{ type: 'chat_bubble' as const, text }] } },
  },
});

it('plays a flow that arrives while another is open', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  await app.open('RichChatModal', flow('First'));
  await app.wait(2000);
  await app.open('RichChatModal', flow('Second'));
  await app.wait(2000);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  expect(screen.queryByText('First')).toBeNull();
});
