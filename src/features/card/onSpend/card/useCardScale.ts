import { useWindowDimensions } from 'react-native';

/** The window's width that the sizes on a card are made for; on smaller ones they shrink with it. */
const FULL_WIDTH = 414;

export const scaleOnCard = (width: number) => Math.min(1, width / FULL_WIDTH);
export const useCardScale = () => scaleOnCard(useWindowDimensions().width);
