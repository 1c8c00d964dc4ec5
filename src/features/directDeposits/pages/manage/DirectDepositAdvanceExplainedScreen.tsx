/*
 * Shows three reasons for an advance repaid from pay, with a fixed button that leads on to the
 * payment options. The screen holds no state and reads none: its words come from the copy table,
 * and its two ways onward are the footer button and a link inside the second reason. Reason lays
 * out the picture, title and text of one row, and Body gives the running text its common look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

const copy = directDepositScreensCopy.DirectDepositAdvanceExplainedScreen;
/**
 * Width and height shared by the three pictures, so that they look alike. It has to stay below the
 * bubble size of 70 set in Reason; at 54 there are 16 left over, or 8 on each side of a centred
 * picture.
 */
const SIDE = 54;

/** Why an advance that is repaid from pay is the better one. */
export default function DirectDepositAdvanceExplainedScreen({ navigation }: ScreenProps) {
  // Logs the tap before navigating. Only this button is logged here; the link in the second reason
  // navigates without an event.
  const goOn = () => {
    logEvent({
      route: Routes.DirectDepositAdvanceExplainedScreen,
      component: 'primary_button',
      action: AnalyticsEventAction.TAPPED,
    });
    navigation.navigate(Routes.SalaryAdvancePaymentOptionsScreen, sideways);
  };
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={<Button label={copy.CTA} onPress={goOn} />}
    >
      <Header centered uppercase size={TextSize.LARGE_TITLE} weight={HeaderWeight.BLACK}>
        {copy.TITLE}
      </Header>
      <View style={styles.reasons}>
        <Reason
          picture={<Image name={ImageName.MONEY_HEART} width={SIDE} height={SIDE} resizeMode="contain" />}
          title={copy.HIGHER_ADVANCES.HEADER}
        >
          <Body hasRichText>{copy.HIGHER_ADVANCES.CONTENT}</Body>
        </Reason>
        <Reason
          picture={<SVGComponent name={SVGName.COINS_BILL} width={SIDE} height={SIDE} />}
          title={copy.CASHFLOW.HEADER}
        >
          <Body>
            {copy.CASHFLOW.CONTENT}
            <Text
              accessibilityRole="link"
              size={TextSize.BODY}
              color={rebrandColors.blue}
              onPress={() => navigation.navigate(Routes.DirectDepositEditScreen)}
            >
              {copy.CASHFLOW.CONTENT_CTA}
            </Text>
          </Body>
        </Reason>
        <Reason
          picture={<Image name={ImageName.ROCK_ON_HAND} width={SIDE} height={SIDE} resizeMode="contain" />}
          title={copy.PEACE_OF_MIND.HEADER}
        >
          <Body>{copy.PEACE_OF_MIND.CONTENT}</Body>
        </Reason>
      </View>
    </ScreenTemplate>
  );
}

/**
 * The caller's props are spread first, so the size, line height and colour set here win over them.
 * Rich text is opt-in through hasRichText, which the first reason alone asks for. The link in the
 * second reason is a Text nested in this one, which is what lets it run on in the same sentence;
 * it sets its own colour to stand out from the grey.
 */
const Body = (props: { children: ReactNode; hasRichText?: boolean }) => (
  <Text {...props} size={TextSize.BODY} lineHeight={22} color={rebrandColors.grey} />
);

/**
 * Takes the picture as a ready element rather than a name, because two of the rows pass an Image
 * and one an SVGComponent.
 */
const Reason = ({ picture, title, children }: { picture: ReactNode; title: string; children: ReactNode }) => (
  <View style={styles.reason}>
    <Bubble size={70} color={rebrandColors.purpleTint3}>
      {picture}
    </Bubble>
    <View style={styles.texts}>
      <Text size={TextSize.HEADLINE} weight={TextWeight.BOLD}>
        {title}
      </Text>
      {children}
    </View>
  </View>
);

/**
 * Both flexGrow values are needed to centre the reasons: the first lets the content fill a tall
 * screen, the second hands that height to the list. In a row, flex: 1 limits the texts to the
 * width left beside the bubble, so long lines wrap.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  reasons: { flexGrow: 1, justifyContent: 'center', gap: 48, paddingVertical: Spacing.M },
  reason: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  texts: { flex: 1, gap: Spacing.XXXS },
});
