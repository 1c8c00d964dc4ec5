import { StyleSheet } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';

type Props = {
  title?: string | null;
  /** One for each line, in points. */
  sizes: readonly number[];
  color?: string;
};

/** The first words of a title, each on a line of its own, so close that they touch. */
export function TileLines({ title, sizes, color }: Props) {
  const words = (title ?? '').split(' ');
  return sizes.map((size, index) => (
    <Header
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines stay in their order
      key={index}
      uppercase
      centered
      numberOfLines={1}
      size={size}
      lineHeight={size}
      weight={HeaderWeight.BOLD}
      color={color}
      style={index > 0 && styles.next}
    >
      {words[index] ?? ''}
    </Header>
  ));
}

const styles = StyleSheet.create({ next: { marginTop: -5 } });
