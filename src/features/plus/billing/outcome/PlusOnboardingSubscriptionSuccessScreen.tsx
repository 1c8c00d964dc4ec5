import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { type ScreenProps, useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { plusBillingCopy } from '../plusBillingCopy';

const route = Routes.PlusOnboardingSubscriptionSuccessScreen;

/** It is paid for. The welcome follows by itself. */
export default function PlusOnboardingSubscriptionSuccessScreen({ navigation }: ScreenProps<typeof route>) {
  const startProfiling = useProfiledDispatchedNavigation(route);
  useEffect(() => {
    const timer = setTimeout(() => {
      startProfiling();
      navigation.replace(Routes.PlusOnboardingSubscriptionWelcomeScreen, sideways);
    }, AnimationDurations.splashScreenRedirect);
    return () => clearTimeout(timer);
  }, [navigation, startProfiling]);

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      performanceMeasure={{ screenName: route, interactive: true }}
    >
      <View style={styles.page}>
        <Header
          centered
          uppercase
          weight={HeaderWeight.BLACK}
          size={scaledValue(84)}
          lineHeight={scaledValue(74)}
          color={rebrandColors.white}
        >
          {plusBillingCopy[route].TITLE}
        </Header>
        <Animated.View entering={BounceIn.delay(AnimationDurations.normal)} style={styles.thumbs}>
          <Image name={ImageName.THUMBS_UP_SHAPES} width={scaledValue(346)} height={scaledValue(191)} />
        </Animated.View>
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.S,
    backgroundColor: rebrandColors.bullishBlue,
  },
  thumbs: { marginTop: Spacing.XS },
});
