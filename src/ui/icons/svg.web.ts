import { createElement, type SVGAttributes } from 'react';
// @ts-expect-error Only the browser's toolkit has it: an element of the page that takes the app's styles.
import { unstable_createElement as createStyled } from 'react-native';
import type { PathProps, SvgProps } from 'react-native-svg';

/** The browser draws these by itself: the start does without the package that teaches phones to. */
export const Svg = (props: SvgProps) => createStyled('svg', props);

export const Path = (props: PathProps) => createElement('path', props as SVGAttributes<SVGPathElement>);
