/*
 * Builds the message that offers to share a finished roast, with a payload that tells the app what
 * to draw. The name that pastNameOf gives for the person picks one of two payloads: those in
 * withPictures get asPicture, everyone else asLink. Both carry the session_id of the roast and
 * differ in class and fields, so a field added to one doesn't reach the other.
 */
import { pastNameOf } from '../../people';
import { HOST, picture, type Reply, type Talk } from './replies';

/** They share a picture, the others a link. */
const withPictures = ['saver', 'juggler'];

/** What ends a roast that is worth sharing. */
export const shareOffer = (talk: Talk, session_id: string): Reply => ({
  text: 'Want to show somebody how I treat you?',
  json_payload: withPictures.includes(pastNameOf(talk.money.person))
    ? asPicture(session_id)
    : asLink(talk, session_id),
});

/**
 * The amount is a fixed sample of 8400 cents, not what they spent. The masked line keeps just the
 * first character of the formatted amount: "$84" would become "$🔥🔥", so a currency sign survives
 * only if it comes first.
 */
const asLink = ({ cash }: Talk, session_id: string) => ({
  class: 'FenuBot::Messages::ChatFlowMessages::AlternativeVoices::FinishShareRichChat',
  session_id,
  title: 'Show off your burns',
  sub_title: 'Let your friends read what I said. They’ll be kind. Probably.',
  button_cta: 'Share my roast 🔥',
  example_message: `You spent ${cash(8_400)} on coffee this month`,
  example_message_masked: `You spent ${cash(8_400)[0]}🔥🔥 on coffee this month`,
  hide_numbers_toggle_title: 'Hide my numbers',
  hide_numbers_toggle_helper: 'What it looks like to them',
  share_message: 'My money app has no manners. Read this:',
  share_url: `http://${HOST}/shared/${session_id}`,
});

/**
 * Needs no Talk, as only session_id varies. Unlike in asLink, the address here is the bare host
 * and doesn't lead to the roast.
 */
const asPicture = (session_id: string) => ({
  class: 'FenuBot::Messages::ChatFlowMessages::AlternativeVoices::FinishShareRichChatNativeContent',
  session_id,
  attribution_link: `http://${HOST}/`,
  colors: {
    background_primary: '#ff9a4d',
    background_secondary: '#ffe3cc',
    title: '#4d0010',
    loading_text: '#4d0010',
    button_text: '#ffffff',
    button_loading_background: '#a8324a',
    button_background: '#7a0019',
    body_spinner_base: '#7a0019',
    body_spinner_top: '#ff7a00',
    button_spinner_base: '#ffffff',
    button_spinner_top: '#ff9a4d',
  },
  text: {
    title: 'Burned. Framed. Yours.',
    subtitle: '',
    cta: 'Post it 🔥',
    loading_text: 'Collecting the ashes…',
  },
  graphic: {
    sticker_url: picture('images/tone_of_voice/sticker.svg'),
    background_color: '#2b0008',
    border_color: '#ff7a00',
    logo_color: '#ffd9b0',
  },
  settings_data: {
    hide_spending: {
      render: true,
      title: 'Hide my numbers',
      description: 'Flames instead of amounts',
      mask: true,
      emoji_mask_1: '🔥',
      emoji_mask_2: '💀',
    },
  },
});
