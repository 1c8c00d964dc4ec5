import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Header, type HeaderProps } from './Header';

const directions = {
  top: [0, -1],
  down: [0, 1],
  right: [1, 0],
  left: [-1, 0],
  topLeft: [-1, -1],
  topRight: [1, -1],
  bottomLeft: [-1, 1],
  bottomRight: [1, 1],
} as const;

type Props = {
  strokeWidth: number;
  strokeColor: string;
  /** Gives the size: the letters take none. */
  style?: StyleProp<ViewStyle>;
  /** Their colour is that of the background, so that only the stroke shows. */
  headerProps?: HeaderProps;
  children?: ReactNode;
};

/** Hollow letters, made of the shadows that eight copies of the text cast around it. */
export function HeaderOutline({ strokeWidth, strokeColor, style, headerProps, children }: Props) {
  return (
    <View style={style}>
      {Object.entries(directions).map(([direction, [x, y]], position) => (
        <Header
          key={direction}
          {...headerProps}
          // One copy is enough to be read out.
          aria-hidden={position > 0 || headerProps?.['aria-hidden']}
          style={[
            styles.copy,
            {
              textShadowColor: strokeColor,
              textShadowRadius: 1,
              textShadowOffset: { width: x * strokeWidth, height: y * strokeWidth },
            },
            headerProps?.style,
          ]}
        >
          {children}
        </Header>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ copy: { position: 'absolute' } });
