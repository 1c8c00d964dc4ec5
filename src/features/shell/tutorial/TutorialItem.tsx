import { type PropsWithChildren, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getTutorialElements,
  selectRequestedTutorialElements,
  type TutorialElementId,
} from './tutorialSlice';

type Props = PropsWithChildren<{
  /** Without one it tells nothing. */
  elementId?: TutorialElementId;
  style?: StyleProp<ViewStyle>;
  /** Reports the larger side as both. */
  forceSquare?: boolean;
}>;

/** Wraps what a tutorial may point at, and tells its place on the screen when it is asked for. */
export function TutorialItem({ elementId, forceSquare, style, children }: Props) {
  const view = useRef<View>(null);
  const dispatch = useAppDispatch();
  const requested = useAppSelector(selectRequestedTutorialElements);

  useEffect(() => {
    if (!elementId || !requested.includes(elementId)) return;
    view.current?.measure((_x, _y, width, height, x, y) => {
      const side = Math.max(width, height);
      const size = forceSquare ? { width: side, height: side } : { width, height };
      dispatch(getTutorialElements.success({ id: elementId, x, y, ...size }));
    });
  }, [requested, elementId, forceSquare, dispatch]);

  return (
    // Android would flatten a view that draws nothing, and could not measure it.
    <View ref={view} collapsable={false} style={style}>
      {children}
    </View>
  );
}
