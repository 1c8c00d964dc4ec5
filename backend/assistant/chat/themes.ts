import { picture } from './replies';

/** Colours that the chat puts on while the newest message asks for them. */
export const themes: Record<string, object> = {
  roast: {
    name: 'roast',
    themes: {
      background_base_colour: '#2b0008',
      quick_reply_background_colour: '#4d0010',
      quick_reply_border_colour: '#ff7a00',
      quick_reply_text_colour: '#ffd9b0',
      fenu_message_background_colour: '#7a0019',
      fenu_message_text_colour: '#ffffff',
      fenu_message_background_gradient_colour: '#c4310a',
      user_message_background_colour: '#ff7a00',
      user_message_text_colour: '#2b0008',
      avatar_image_width: 46,
      avatar_image_height: 46,
    },
    logo_image_url: picture('pictures/roast-logo.svg'),
  },
  payday: {
    name: 'payday',
    themes: {
      background_base_colour: '#e9fff4',
      quick_reply_background_colour: '#ffffff',
      quick_reply_border_colour: '#00875a',
      quick_reply_text_colour: '#00694a',
      fenu_message_background_colour: '#ffffff',
      fenu_message_text_colour: '#003d2b',
      user_message_background_colour: '#00875a',
      user_message_text_colour: '#ffffff',
    },
  },
};
