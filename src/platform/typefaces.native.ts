import { useFonts } from 'expo-font';
import type { Typefaces } from './typefaces';

export const typefaces: Typefaces = {
  useLoaded(files) {
    const [isLoaded, error] = useFonts(files);
    // The system's face is better than no text.
    return isLoaded || error !== null;
  },
};
