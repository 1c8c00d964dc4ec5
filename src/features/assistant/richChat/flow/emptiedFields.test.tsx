/*
 * Opens the chat modal once for each kind in a table, with null in the fields that kind may lack,
 * and checks that the flow gets past it. Each flow has two messages: the emptied one, then a
 * bubble whose text names the kind. Seeing that bubble proves that the first neither broke the
 * screen nor held up the player.
 */
import { act, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { navigatorGoBack } from '@/navigation/navigationService';
import type { FlowFields, MessageTypes, RichChatFlowMessage } from './richChatFlow';

/**
 * Ties the names in the table to the fields of each kind, so a misspelt one fails to compile. A
 * kind may be left out.
 */
type Optional = { [Kind in MessageTypes]?: readonly (keyof FlowFields[Kind])[] };

/** What a message of each kind may lack. */
const fields = {
  chat_bubble: ['user', 'text', 'isHeader', 'textColor', 'backgroundColor', 'buttons'],
  spending_limit: ['days', 'onCompleteToNode'],
  draggable: ['options', 'onCorrectToNode', 'onIncorrectToNode'],
  heading: ['text', 'color', 'headerOptions'],
  title_group: ['titles'],
  animation_asset: ['name', 'animationDelay'],
  roundup_intro: ['introOptions'],
  scrolling_title: ['text', 'image', 'backgroundColor', 'strokeColor', 'textColor'],
  image: ['url', 'name', 'emoji', 'align', 'fullWidth', 'gridSize', 'imageTransition'],
  bill_zwiddle: ['bills', 'onCompleteToNode'],
  bills_carousel: ['bills'],
  bar_chart: ['averageLabel', 'averageValue', 'bars'],
  card_carousel: ['cards'],
  conveyor_belt: ['imageName', 'width', 'height'],
  stacked_bar_chart: ['merchantSpend', 'items', 'iconType', 'hideCurrency', 'image'],
  multi_select_quiz: ['options', 'selectedColor', 'correctColor', 'onCorrectToNode', 'onIncorrectToNode'],
  tile_preview_carousel: ['isSmall', 'numberOfRows'],
} satisfies Optional;

/**
 * A null toNode matters here: the player then moves on to the next message instead of jumping.
 */
const common = ['toNode', 'quickReplies', 'skipThinking', 'renderDelay', 'renderDelayNextMessage'];
const emptied = (names: readonly string[]) => Object.fromEntries(names.map(name => [name, null]));

it('plays on where the backend has written null for what a message may lack', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  const stuck: string[] = [];
  for (const [type, own] of Object.entries(fields)) {
    const message = { ...emptied([...common, ...own]), type } as RichChatFlowMessage;
    const text = `After ${type}`;
    await app.open('RichChatModal', {
      richChatData: {
        presentation: null,
        chatFlow: { entryNode: 'start', nodes: { start: [message, { type: 'chat_bubble', text }] } },
      },
    });
    // Null pauses count as none, so this leaves ample time for the pause before the second bubble.
    await app.wait(4000);
    // Kinds are collected rather than asserted one by one, so a failure lists those that got stuck
    // together.
    if (!screen.queryByText(text) || screen.queryByText(/went wrong/)) stuck.push(type);
    act(() => navigatorGoBack());
    await app.wait(500);
  }
  expect(stuck).toEqual([]);
});
