/*
 * Shows a drawer that explains credit scores: a header with a cross, a short introduction, the
 * list of questions, and a button fixed at the bottom. The button, the cross and the wrapper's own
 * close request share one handler. The closing event is tied to leaving the screen and not to that
 * handler.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useOnLeave } from '@/navigation/navigationHooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreEducationGotQuestions } from './CreditScoreEducationGotQuestions';

const copy = creditScoreCopy.CreditScoreEducationDrawer;
/** Its longest word shares the line with the cross. */
const HEADER_SIZE = scaleWidth(44, 60);

export default function CreditScoreEducationDrawer() {
  // Read through the hook, so the height limit follows a rotated or resized window.
  const { height } = useWindowDimensions();
  const finish = useFinishDrawer();
  // Wrapped so that finish is called with no arguments; passed directly as a press handler, it
  // could receive the press event.
  const close = () => finish();
  // Logged here and not in close, so that leaving by another way, such as the system's back
  // gesture, is not tied to a press on one of the controls. Adding the event to close as well
  // would count one closing twice.
  useOnLeave(() => logEventDeprecated(AnalyticEvents.CREDIT_SCORE_EDUCATION_DRAWER_CLOSED));
  // The drawer takes at most nine tenths of the window: 720 points of 800.
  return (
    <DrawerWrapper maxHeight={height * 0.9} onClose={close} contentStyle={styles.drawer}>
      <ScreenTemplate
        scrollViewProps={{ showsVerticalScrollIndicator: false }}
        FixedFooter={<Button label={copy.CTA} onPress={close} />}
        footerStyle={styles.footer}
      >
        <View style={styles.top}>
          <Header
            uppercase
            weight={HeaderWeight.BOLD}
            size={HEADER_SIZE}
            lineHeight={HEADER_SIZE}
            style={styles.grow}
          >
            {copy.HEADER}
          </Header>
          <Touchable accessibilityRole="button" accessibilityLabel="Close" reach={6} onPress={close}>
            <SVGComponent name={SVGName.CROSS} width={32} height={32} />
          </Touchable>
        </View>
        <Text size={TextSize.BODY} lineHeight={24} style={styles.subheader}>
          {copy.SUBHEADER}
        </Text>
        <CreditScoreEducationGotQuestions />
      </ScreenTemplate>
    </DrawerWrapper>
  );
}

/**
 * The header grows into the width that the cross leaves, which keeps the cross at the right edge
 * whatever the header's length.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1 },
  // As wide as the questions
  footer: { paddingHorizontal: 0 },
  top: { flexDirection: 'row', alignItems: 'flex-start' },
  grow: { flex: 1 },
  subheader: { marginTop: Spacing.XXS, marginBottom: Spacing.S },
});
