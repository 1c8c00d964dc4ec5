import { useCallback } from 'react';
import {
  type ImageResizeMode,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement, type IconPosition } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { scaledValue } from '@/utils/scaledValue';
import { ChatBubbles } from './featureComponents';

export type PictureGroup = { icon: ImageName; width: number; height: number; positions: IconPosition[] };

type Props = {
  /** A line break between its words makes it fill the page. */
  header: string;
  /** What the assistant says about it, bubble by bubble. */
  chatMessages: string[];
  positions: PictureGroup[];
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  iconResizeMode?: ImageResizeMode;
};

/** Introduces a feature, on a full-screen page: huge words, the assistant's own, and pictures strewn behind. */
export function InterstitialIntroScreenTemplate({
  header,
  chatMessages,
  positions,
  style,
  headerStyle,
  iconResizeMode,
}: Props) {
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        {positions.map((group, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: one picture may come in several groups
          <Pictures key={index} {...group} resizeMode={iconResizeMode} />
        ))}
        <View style={[styles.column, style]}>
          <Header
            uppercase
            weight={HeaderWeight.BLACK}
            color={rebrandColors.naughtyNavy}
            size={scaledValue(125)}
            lineHeight={scaledValue(100)}
            style={[{ paddingTop: scaledValue(25) }, headerStyle]}
          >
            {header}
          </Header>
          <ChatBubbles messages={chatMessages} animateBubbles initialDelay={AnimationDurations.long} />
        </View>
      </View>
    </View>
  );
}

/** One picture at each of its places on the page. */
export function Pictures({
  icon: name,
  width,
  height,
  positions,
  resizeMode,
}: PictureGroup & { resizeMode?: ImageResizeMode }) {
  const icon = useCallback(
    () => <Image name={name} width={width} height={height} resizeMode={resizeMode} />,
    [name, width, height, resizeMode],
  );
  return <IconArrangement Icon={icon} iconPositions={positions} />;
}

const styles = StyleSheet.create({
  page: { height: '100%' },
  content: { flex: 1, marginHorizontal: 10 },
  column: { marginTop: scaleHeight(100, 150), flexGrow: 1, justifyContent: 'flex-start' },
});
