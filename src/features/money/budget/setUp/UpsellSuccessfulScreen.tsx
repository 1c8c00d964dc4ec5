/*
 * Shows a large header among pictures of thumbs, then requests the budgets and the navigation to
 * them after a fixed delay. There is no button: the timer is what leads on. It depends on the
 * header from the route, without which no timer starts.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { getBudgetsAndNavigate } from '../budgetActions';

declare module '@/navigation/routes' {
  interface RouteParams {
    UpsellSuccessfulScreen: { header: string };
  }
}

/**
 * The width also serves as the React key of each picture, so the widths must differ. What remains
 * besides width and height is passed on as the absolute position.
 */
const thumbs = [
  { width: 130, height: 124, top: scaleHeight(0, 30), left: 100 },
  { width: 286, height: 264, bottom: scaleHeight(-10, 100), left: 90 },
  { width: 104, height: 97, bottom: -25, left: 10 },
];

/** A moment to celebrate, which leads to the budget by itself. */
export default function UpsellSuccessfulScreen({ route }: ScreenProps<'UpsellSuccessfulScreen'>) {
  const dispatch = useAppDispatch();
  // The route's type promises a header, yet it is read as if the parameters could be absent.
  const header = route.params?.header;
  useLeaveUnless(header);
  useEffect(() => {
    if (!header) return;
    const timer = setTimeout(() => dispatch(getBudgetsAndNavigate.request()), AnimationDurations.second);
    // Stops the timer when the screen unmounts, so that it can't navigate somebody who has already
    // gone elsewhere.
    return () => clearTimeout(timer);
  }, [header, dispatch]);
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN} style={styles.page}>
      {thumbs.map(({ width, height, ...place }) => (
        <View key={width} aria-hidden style={[styles.thumb, place]}>
          <Image name={ImageName.THUMBS_UP} width={width} height={height} />
        </View>
      ))}
      <View style={styles.middle}>
        <Header uppercase centered size={92} lineHeight={84} weight={HeaderWeight.BLACK}>
          {header}
        </Header>
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.greenTint3, overflow: 'hidden' },
  thumb: { position: 'absolute' },
  middle: { flex: 1, justifyContent: 'center' },
});
