/*
 * Cuts its children to an SVG path with a mask. Only the mask's opacity counts, so the path's
 * default black fill will do.
 */
import MaskedView from '@react-native-masked-view/masked-view';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { ClippedViewProps } from './clippedView';

export const ClippedView = ({ path, style, children }: ClippedViewProps) => (
  <MaskedView
    style={style}
    maskElement={
      <Svg style={StyleSheet.absoluteFill}>
        <Path d={path} />
      </Svg>
    }
  >
    {children}
  </MaskedView>
);
