import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { platformUtils } from '@/state/deviceInformation';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { HeaderOutline } from '@/ui/text/HeaderOutline';
import { rebrandColors } from '@/ui/tokens/colors';

const COPY_HEIGHT = 130;

type Look = {
  text?: string | null;
  backgroundColor?: string | null;
  strokeColor?: string | null;
  /** Fills the letters; without it, iPhones draw their outline only. */
  textColor?: string | null;
};
type Props = Look & {
  /** To be filled, in points. */
  height: number;
  multiplier?: number;
  /** Told how high it has become. */
  onLayout?: (height: number) => void;
};

/** A column of the same huge words. */
export const RepeatedHeader = ({ height, multiplier = 2, onLayout, ...look }: Props) => (
  <View
    onLayout={({ nativeEvent }) => onLayout?.(nativeEvent.layout.height)}
    style={{ backgroundColor: look.backgroundColor ?? undefined }}
  >
    {Array.from({ length: Math.ceil(height / COPY_HEIGHT) * multiplier + 1 }, (_, index) => (
      // One is enough to be read out.
      // biome-ignore lint/suspicious/noArrayIndexKey: the copies differ by nothing else
      <View key={index} aria-hidden={index > 0} style={styles.copy}>
        <HeaderComponent {...look} />
      </View>
    ))}
  </View>
);

function HeaderComponent({ text, backgroundColor, strokeColor, textColor }: Look) {
  // Longer words than the window is wide are cut at both sides alike.
  const width = 3 * useWindowDimensions().width;
  // Browsers keep a single line within its parent.
  const wide = { width, maxWidth: width };
  const header = { uppercase: true, centered: true, weight: HeaderWeight.BLACK, size: 144 };
  if (platformUtils.isAndroid() || textColor) {
    return (
      <Header
        {...header}
        lineHeight={COPY_HEIGHT}
        numberOfLines={1}
        color={textColor ?? strokeColor ?? undefined}
        style={[styles.plain, wide]}
      >
        {text}
      </Header>
    );
  }
  return (
    <HeaderOutline
      strokeWidth={2}
      strokeColor={strokeColor ?? rebrandColors.white}
      headerProps={{ ...header, numberOfLines: 1, color: backgroundColor ?? undefined, style: wide }}
      style={[styles.outlined, wide]}
    >
      {text}
    </HeaderOutline>
  );
}

const styles = StyleSheet.create({
  copy: { width: '100%', alignItems: 'center', overflow: 'hidden' },
  plain: { paddingTop: 50, marginTop: -60 },
  outlined: { height: COPY_HEIGHT },
});
