/*
 * Says for each stage what is drawn in the frame and how frame and tip differ from their defaults.
 * The tutorial screen looks up the entry by stage, calls copy and frame with the element's place,
 * and spreads the results over the props of ElementWrap and TutorialTip. The copies are live
 * components or close likenesses, set over the real controls on the tab.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabIcon } from '@/features/shell/tabs/TabIcon';
import { tabOptions } from '@/features/shell/tabs/tabOptions';
import type { TutorialElement } from '@/features/shell/tutorial/tutorialSlice';
import { Routes } from '@/navigation/routes';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { sharedStrings } from '@/utils/copy';
import { cardActionsCopy } from '../actions/cardActionsCopy';
import { CardBalance } from '../card/CardBalance';
import { CashbackBarMini } from '../card/CashbackBarMini';
import { cardFaceCopy } from '../card/cardFaceCopy';
import { CardCaption } from '../card/stateCards';
import type { ElementWrap } from './ElementWrap';
import { SpendScreenTutorialStage as Stage } from './spendTutorial';
import type { TutorialTip } from './TutorialTip';

type Spotlight = {
  /** A copy of what the stage is about. */
  copy: (element: TutorialElement) => ReactNode;
  /**
   * Spread after the element and its padding, so a value here wins over those. It is a function
   * because a radius may depend on the element's width.
   */
  frame?: (element: TutorialElement) => Partial<Parameters<typeof ElementWrap>[0]>;
  /**
   * Without it, the tip stands at the left with no extra margins.
   */
  tip?: Partial<Parameters<typeof TutorialTip>[0]>;
};

/**
 * Gives back a function, so that styles is read on drawing. The table below calls this while the
 * module loads, before styles is set. The copy gets no onPress: it is there to be looked at.
 */
const button = (icon: LineIconName, label: string) => () => (
  <ActionButton
    centeredLabel
    isDisabled={false}
    icon={{ name: icon, color: colorRoles.content.inversePrimary }}
    iconWrapperStyle={styles.icon}
    label={label}
  />
);

/** They stand at the top of their cells, which are as high as the highest. */
const buttonFrame = () => ({ style: styles.button });

/** An example: the card may be too new to have any. */
const sample = {
  cashbackCap: '14.99',
  cashbackValue: '5.5',
  periodStartDate: 'Mar 01',
  periodEndDate: 'Mar 31',
  totalSpent: '550.0',
};
/**
 * Found by route, so the order of the tabs doesn't matter.
 */
const chatTab = tabOptions.find(({ route }) => route === Routes.ChatScreen);
/**
 * Half the width, for fully round ends: 60 for an element 120 wide.
 */
const round = ({ width }: TutorialElement) => width / 2;

export const spotlights: Record<Stage, Spotlight> = {
  [Stage.AVAILABLE_CREDIT]: {
    copy: element => (
      <View
        style={[
          styles.plate,
          { width: element.width + 70, height: element.height + 20, borderRadius: round(element) },
        ]}
      >
        <CardBalance color={rebrandColors.white} />
        <CardCaption color={rebrandColors.white}>{cardFaceCopy.LEFT_TO_SPEND}</CardCaption>
      </View>
    ),
    // Together with the stage's padding of 25, this leaves 15 points around the plate. An element
    // of 120 by 80 gets a frame of 220 by 130 and a plate of 190 by 100. The negative margin is
    // half the extra width, which keeps both centred on the element.
    frame: element => ({ borderRadius: round(element), extraWidth: 50, marginLeft: -25 }),
    tip: { marginLeft: 65, marginTop: 135 },
  },
  [Stage.ADD_CASH]: {
    copy: button(LineIconName.PLUS, cardActionsCopy.ADD_MONEY),
    frame: buttonFrame,
    tip: { rightAlign: true },
  },
  [Stage.CASHBACK]: {
    // The sample's 550.0 spent and 5.5 back agree with the tip, which promises $1 for every $100.
    copy: () => <CashbackBarMini cashback={sample} />,
    frame: () => ({ borderRadius: 10 }),
    tip: { marginLeft: 65, marginTop: 90 },
  },
  [Stage.MANAGE_CARD]: {
    copy: button(LineIconName.SETTINGS, cardActionsCopy.MANAGE),
    frame: buttonFrame,
  },
  [Stage.CARD_DETAILS]: {
    copy: button(LineIconName.SHOW, cardActionsCopy.CARD_DETAILS),
    frame: buttonFrame,
  },
  [Stage.FREEZE_CARD]: {
    copy: button(LineIconName.SNOWFLAKE, cardActionsCopy.FREEZE_CARD),
    frame: buttonFrame,
    tip: { rightAlign: true },
  },
  [Stage.CHAT]: {
    // The plate is a circle of 56 points whatever the tab's size; the frame, with no padding at
    // this stage, keeps the element's width and height, and the plate sits in its middle.
    copy: () => (
      <View style={[styles.plate, styles.chat]}>
        <TabIcon tabOption={chatTab} strokeColor={rebrandColors.white} />
        <Text size={TextSize.FOOTNOTE} weight={TextWeight.BOLD} color={rebrandColors.white}>
          {sharedStrings.NAV_BAR_CHAT}
        </Text>
      </View>
    ),
    frame: element => ({ borderRadius: round(element) + 12 }),
  },
};

/**
 * ElementWrap applies the style it is given last, so flex-start in button overrides its centring.
 */
const styles = StyleSheet.create({
  button: { justifyContent: 'flex-start' },
  icon: { borderRadius: 24, backgroundColor: colorRoles.background.inversePrimary },
  plate: { alignItems: 'center', justifyContent: 'center', backgroundColor: rebrandColors.blue },
  chat: { width: 56, height: 56, borderRadius: 28 },
});
