/*
 * Builds one table from font family names to bundled files. Body faces go in under their own keys,
 * while heading faces are keyed by style and get their family name from a function that depends on
 * the platform.
 */
import { Platform } from 'react-native';

/**
 * These keys are the family names themselves, the same on each platform. The paths are written out
 * because the bundler resolves a require only from a literal.
 */
const body = {
  'Archivo-Regular': require('../../assets/fonts/Archivo-Regular.ttf'),
  'Archivo-Medium': require('../../assets/fonts/Archivo-Medium.ttf'),
  'Archivo-SemiBold': require('../../assets/fonts/Archivo-SemiBold.ttf'),
  'Archivo-Bold': require('../../assets/fonts/Archivo-Bold.ttf'),
  'Archivo-Italic': require('../../assets/fonts/Archivo-Italic.ttf'),
  'Archivo-MediumItalic': require('../../assets/fonts/Archivo-MediumItalic.ttf'),
  'Archivo-SemiBoldItalic': require('../../assets/fonts/Archivo-SemiBoldItalic.ttf'),
  'Archivo-BoldItalic': require('../../assets/fonts/Archivo-BoldItalic.ttf'),
};

/**
 * These keys are only styles. On Android 'BoldItalic' ends up as 'Bold-Italic' at the end of the
 * name, elsewhere it stays as it is.
 */
const heading = {
  Regular: require('../../assets/fonts/Heading-Regular.ttf'),
  Medium: require('../../assets/fonts/Heading-Medium.ttf'),
  Bold: require('../../assets/fonts/Heading-Bold.ttf'),
  Black: require('../../assets/fonts/Heading-Black.ttf'),
  RegularItalic: require('../../assets/fonts/Heading-RegularItalic.ttf'),
  MediumItalic: require('../../assets/fonts/Heading-MediumItalic.ttf'),
  BoldItalic: require('../../assets/fonts/Heading-BoldItalic.ttf'),
  BlackItalic: require('../../assets/fonts/Heading-BlackItalic.ttf'),
};

// Android and the others know the heading face by different names.
const headingFamily = (style: string) =>
  Platform.OS === 'android'
    ? `GT-Flexa-Compressed-${style.replace('Italic', '-Italic')}`
    : `GTFlexa-Compressed${style}`;

/** Family name → font file, for the root of the app to load. */
export const fonts: Record<string, number> = {
  ...body,
  ...Object.fromEntries(Object.entries(heading).map(([style, file]) => [headingFamily(style), file])),
};
