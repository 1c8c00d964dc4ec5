import { useIsFocused } from '@react-navigation/native';
import { StatusBar, StyleSheet } from 'react-native';
import { Routes } from '@/navigation/routes';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { TestIds } from '@/utils/testIds';
import { FenuIntroduction } from './FenuIntroduction';

const measure = { screenName: Routes.IntroductionScreen, interactive: true };

/** The first thing anybody sees of the app. */
export default function IntroductionScreen() {
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      testID={TestIds.REGISTRATION_SCREEN}
      performanceMeasure={measure}
      style={styles.page}
    >
      {useIsFocused() && <StatusBar translucent backgroundColor="transparent" animated />}
      <FenuIntroduction />
    </ScreenTemplate>
  );
}

// The splash screen's blue, out of which the first slide appears.
const styles = StyleSheet.create({ page: { backgroundColor: rebrandColors.blue } });
