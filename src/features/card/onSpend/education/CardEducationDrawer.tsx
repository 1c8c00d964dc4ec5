/*
 * Shows one lesson about the card in a drawer, with a heading, a cross, a scrolling body and a
 * fixed button below. The route's `educationTitle` picks an entry from `lessons`, which supplies
 * the heading, the button's label and the body component. An absent or unknown title falls back to
 * the one lesson there is. The ways out all go through `finish` from `useFinishDrawer`, and the
 * footer's button also hands it an event to log.
 */
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CreditBuilderCardEducationTitle } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { CardEducationSetupCardMoreInfo } from './CardEducationSetupCardMoreInfo';
import { cardEducationCopy } from './cardEducationCopy';

/**
 * Merges this drawer's parameters into the shared `RouteParams` interface, which is what lets
 * `ScreenProps<'CardEducationDrawer'>` below know their types.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CardEducationDrawer: {
      /**
       * Both parameters are optional, and the component also copes with `params` being absent
       * altogether.
       */
      educationTitle?: CreditBuilderCardEducationTitle;
      /** A part of the window's. */
      drawerHeight?: number;
    };
  }
}

const { SETUP_CARD_MORE_INFO } = CreditBuilderCardEducationTitle;
/**
 * The `Record` over the whole enum makes the type checker demand a lesson for a newly added title.
 * `Body` is rendered without props, so a lesson's component must manage without them.
 */
const lessons: Record<CreditBuilderCardEducationTitle, { header: string; cta: string; Body: ComponentType }> =
  {
    [SETUP_CARD_MORE_INFO]: {
      header: cardEducationCopy.SETUP_CARD_MORE_INFO.HEADER,
      cta: cardEducationCopy.SETUP_CARD_MORE_INFO.CTA,
      Body: CardEducationSetupCardMoreInfo,
    },
  };
/** Its longest word shares the line with the cross. */
const HEADER_SIZE = scaleWidth(44, 60);

/** Explains the card to somebody who is about to have it. */
export default function CardEducationDrawer({ route: { params } }: ScreenProps<'CardEducationDrawer'>) {
  // The drawer's greatest height is a share of this: a window of 800 gives 720 with the default
  // 0.9, and 400 with a `drawerHeight` of 0.5. A share of 0 counts as not given, because `||`
  // replaces it with 0.9.
  const { height } = useWindowDimensions();
  const finish = useFinishDrawer();
  const asked = params?.educationTitle ?? SETUP_CARD_MORE_INFO;
  // A route parameter is typed but not checked at run time. `Object.hasOwn` accepts just the
  // table's own keys, so a stray value, even an inherited name such as "toString", ends at the
  // default instead of breaking the destructuring below.
  const drawerTitle = Object.hasOwn(lessons, asked) ? asked : SETUP_CARD_MORE_INFO;
  const { header, cta, Body } = lessons[drawerTitle];
  // The event is handed to `finish` as a callback rather than logged here, so `finish` decides
  // when it runs. The cross calls `finish` with nothing, so it adds no such event. What is logged
  // is the title actually shown, after the fallback.
  const close = () =>
    finish(() => logEventDeprecated(CardEvents.CBC_CARD_EDUCATION_DRAWER_CLOSED, { drawerTitle }));

  return (
    <DrawerWrapper
      maxHeight={height * (params?.drawerHeight || 0.9)}
      onClose={finish}
      contentStyle={styles.drawer}
    >
      <ScreenTemplate
        scrollViewProps={{ showsVerticalScrollIndicator: false }}
        FixedFooter={<Button label={cta} onPress={close} />}
        footerStyle={styles.footer}
      >
        <View style={styles.top}>
          <Header
            centered
            uppercase
            weight={HeaderWeight.BOLD}
            size={HEADER_SIZE}
            lineHeight={HEADER_SIZE}
            color={rebrandColors.black}
            style={styles.grow}
          >
            {header}
          </Header>
          <Touchable accessibilityRole="button" accessibilityLabel="Close" reach={6} onPress={() => finish()}>
            <SVGComponent name={SVGName.CROSS} width={32} height={32} backgroundColor={rebrandColors.white} />
          </Touchable>
        </View>
        <Body />
      </ScreenTemplate>
    </DrawerWrapper>
  );
}

/**
 * `grow` gives the heading the width that the cross leaves, and `flex-start` keeps the cross at
 * the top when the heading takes several lines.
 */
const styles = StyleSheet.create({
  // The drawer has margins of its own.
  footer: { paddingHorizontal: 0 },
  drawer: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: Spacing.XXS },
  grow: { flex: 1 },
});
