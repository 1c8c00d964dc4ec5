/*
 * Lays out a stage of the preview drawers as a scrolling part above a fixed footer, with a close
 * button on top unless it is hidden. The frame compares the height of its content with the room it
 * was given and reports a shortage through the preview context, from which PreviewFrame works out
 * the drawer's height. Question fills the frame with pictures, a header and two answers; Answers
 * can also be used alone as the footer of another stage.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { CloseNavButton } from '@/ui/templates/NavButtons';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { DrawerHeader } from '../DrawerHeader';
import { usePreview } from './usePreviewDrawer';

type StageProps = { children: ReactNode; footer: ReactNode; hideClose?: boolean };

/** The frame of every stage: what it says, and at the bottom what can be answered. */
export function Stage({ children, footer, hideClose }: StageProps) {
  const { bottom } = useSafeArea();
  const { close, need } = usePreview();
  // A ref, since these heights are only compared with each other and shouldn't cause a render.
  // Each layout event brings one of them and the others keep their last value.
  const heights = useRef({ room: 0, content: 0, footer: 0 });
  /** What doesn't fit makes the drawer higher. */
  const measure = (part: Partial<(typeof heights)['current']>) => {
    // Object.assign changes the ref's object in place and returns it, so the check sees the new
    // part together with the earlier ones, in whatever order the events come.
    const { room, content, footer: buttons } = Object.assign(heights.current, part);
    // The spare 1 absorbs rounding in the layout. With room 300, content 360, footer 110 and
    // bottom 34, need gets 504, and PreviewFrame adds its edge of 10 for a height of at least 514.
    // Content of 301 asks for nothing.
    if (content > room + 1) need(content + buttons + bottom);
  };
  return (
    <View style={[styles.stage, { paddingBottom: bottom }]}>
      <ScrollView
        onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => measure({ content })}
        contentContainerStyle={[styles.content, !hideClose && styles.belowClose]}
      >
        {children}
      </ScrollView>
      <View onLayout={({ nativeEvent }) => measure({ footer: nativeEvent.layout.height })}>{footer}</View>
      {!hideClose && <CloseNavButton isVisible onPress={() => close()} style={styles.close} />}
    </View>
  );
}

/**
 * The count repeats the same picture side by side; without it there is one.
 */
type Picture = { name: ImageName; width: number; height: number; count?: number };
export type QuestionProps = {
  picture: Picture;
  title: string;
  text: string;
  lineHeight: number;
  button: string;
  secondaryButton: string;
  onPress: () => void;
  onSecondaryPress: () => void;
  /**
   * Goes to both buttons, so neither answer looks ready while the other's work is under way.
   */
  isLoading?: boolean;
};

/** A stage with a question that has two answers. */
export const Question = ({ picture, title, text, lineHeight, ...answers }: QuestionProps) => (
  <Stage footer={<Answers {...answers} />}>
    <View aria-hidden style={styles.pictures}>
      {Array.from({ length: picture.count ?? 1 }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <Image key={index} name={picture.name} width={picture.width} height={picture.height} />
      ))}
    </View>
    <DrawerHeader title={title} subtitle={text} lineHeight={lineHeight} />
  </Stage>
);

type AnswersProps = Pick<
  QuestionProps,
  'button' | 'secondaryButton' | 'onPress' | 'onSecondaryPress' | 'isLoading'
>;

export const Answers = ({ button, secondaryButton, onPress, onSecondaryPress, isLoading }: AnswersProps) => (
  <>
    <Button label={button} onPress={onPress} isLoading={isLoading} />
    <SecondaryButton label={secondaryButton} onPress={onSecondaryPress} isLoading={isLoading} />
  </>
);

/**
 * flexGrow lets short content fill the scroll view and sit in its middle, while long content grows
 * past it and scrolls. The close button is positioned absolutely and takes no room, hence the
 * extra padding of belowClose when it is shown.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, minHeight: 250, paddingHorizontal: Spacing.S },
  content: { flexGrow: 1, justifyContent: 'center', gap: Spacing.S, paddingBottom: Spacing.S },
  belowClose: { paddingTop: Spacing.M },
  close: { position: 'absolute', top: 0, right: Spacing.S },
  pictures: { flexDirection: 'row', justifyContent: 'center' },
});
