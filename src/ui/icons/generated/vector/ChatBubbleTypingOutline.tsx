// Made by scripts/art/icons/build.ts
import { type Art, Artwork, type DrawingProps } from '../../Artwork';

const art: Art = {
  size: [24, 24],
  shapes: [
    { d: 'M8.5 4H15.5A5.5 5.5 0 0 1 21 9.5V13.5A5.5 5.5 0 0 1 15.5 19H3V9.5A5.5 5.5 0 0 1 8.5 4ZM8.2 11.5V11.51M12 11.5V11.51M15.8 11.5V11.51', stroke: '#000000', strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' },
  ],
};

export const ChatBubbleTypingOutline = (props: DrawingProps) => <Artwork art={art} {...props} />;
