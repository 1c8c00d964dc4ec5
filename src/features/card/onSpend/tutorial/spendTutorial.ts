import { type TutorialElement, TutorialElementId } from '@/features/shell/tutorial/tutorialSlice';
import type { Point } from '@/utils/geometry';

/** What the tutorial points at, in its order. The backend's log knows the stages by these names. */
export const SpendScreenTutorialStage = {
  AVAILABLE_CREDIT: 'spendScreenTutorialStageAvailableCredit',
  ADD_CASH: 'spendScreenTutorialStageAddCash',
  CASHBACK: 'spendScreenTutorialStageCashback',
  MANAGE_CARD: 'spendScreenTutorialStageManageCard',
  CARD_DETAILS: 'spendScreenTutorialStageCardDetails',
  FREEZE_CARD: 'spendScreenTutorialStageFreezeCard',
  CHAT: 'spendScreenTutorialStageChat',
} as const;
export type SpendScreenTutorialStage =
  (typeof SpendScreenTutorialStage)[keyof typeof SpendScreenTutorialStage];

type ArrowPosition = 'top' | 'bottom' | 'topRight' | 'right' | 'left';

export type TutorialStageMap = {
  elementId: TutorialElementId;
  /** From the element to the frame around it, in points. */
  elementPadding: Padding;
  arrowPosition: ArrowPosition;
  /** Degrees. */
  arrowRotation: number;
  /** Of the arrow's way here, in milliseconds. */
  arrowDuration?: number;
};
export type Padding = { top: number; right: number; bottom: number; left: number };

const around = (padding: number): Padding => ({
  top: padding,
  right: padding,
  bottom: padding,
  left: padding,
});
const aroundButton: Padding = { top: 10, right: 0, bottom: 15, left: 0 };

const S = SpendScreenTutorialStage;
export const spendScreenTutorialMapping: Record<SpendScreenTutorialStage, TutorialStageMap> = {
  [S.AVAILABLE_CREDIT]: {
    elementId: TutorialElementId.CBC_AVAILABLE_CREDIT_INDICATOR,
    elementPadding: around(25),
    arrowPosition: 'bottom',
    arrowRotation: 45,
  },
  [S.ADD_CASH]: {
    elementId: TutorialElementId.CBC_ADD_CASH_BUTTON,
    elementPadding: aroundButton,
    arrowPosition: 'right',
    arrowRotation: 0,
  },
  [S.CASHBACK]: {
    elementId: TutorialElementId.CBC_CASHBACK_ICON,
    elementPadding: around(10),
    arrowPosition: 'topRight',
    arrowRotation: 90,
  },
  [S.MANAGE_CARD]: {
    elementId: TutorialElementId.CBC_MANAGE_CARD_BUTTON,
    elementPadding: aroundButton,
    arrowPosition: 'left',
    arrowRotation: 100,
  },
  [S.CARD_DETAILS]: {
    elementId: TutorialElementId.CBC_CARD_DETAILS_BUTTON,
    elementPadding: aroundButton,
    arrowPosition: 'left',
    arrowRotation: 90,
  },
  [S.FREEZE_CARD]: {
    elementId: TutorialElementId.CBC_FREEZE_CARD_BUTTON,
    elementPadding: aroundButton,
    arrowPosition: 'right',
    arrowRotation: -5,
  },
  [S.CHAT]: {
    elementId: TutorialElementId.NAV_CHAT_BUTTON,
    elementPadding: around(0),
    arrowPosition: 'top',
    arrowRotation: 210,
    arrowDuration: 900,
  },
};

const order = Object.values(SpendScreenTutorialStage);

/** None after the last. Without cashback on the card, there is nothing to show of it. */
export const getNextStage = (stage: SpendScreenTutorialStage, hasCashback: boolean) =>
  order.slice(order.indexOf(stage) + 1).find(next => hasCashback || next !== S.CASHBACK);

export const ARROW = { width: 100, height: 93 };
const ARROW_ELEMENT_PADDING = 12;
const ARROW_TARGET_HEIGHT = 0.66;
/** What the tips stand above on the page: the button that leads on. */
export const BUTTON_ROOM = 88;

type Window = { width: number; height: number };
const within = (value: number, most: number) => Math.max(0, Math.min(value, most));

/** Where the arrow's upper left corner stands, so that it points at the element and keeps off the tip below it. */
export function placeArrow(
  { x, y, width, height }: TutorialElement,
  position: ArrowPosition,
  tipTop: number,
  window: Window,
): Point {
  const places: Record<ArrowPosition, Point> = {
    top: {
      x: x + width / 2 - ARROW.width * ARROW_TARGET_HEIGHT,
      y: y - ARROW.height - 3 * ARROW_ELEMENT_PADDING,
    },
    bottom: {
      x: x + width / 2 - ARROW.width * ARROW_TARGET_HEIGHT,
      y:
        Math.min(y + 2 * ARROW.height, tipTop - ARROW.height - ARROW_ELEMENT_PADDING) - ARROW_ELEMENT_PADDING,
    },
    topRight: {
      x: x - width - ARROW_ELEMENT_PADDING,
      y: y / 2 + ARROW.height + 2 * ARROW_ELEMENT_PADDING,
    },
    right: { x: x + width + ARROW_ELEMENT_PADDING, y: y + height * ARROW_TARGET_HEIGHT },
    left: { x: x - ARROW.width - ARROW_ELEMENT_PADDING, y: y + height * ARROW_TARGET_HEIGHT },
  };
  const place = places[position];
  const end = position === 'top' ? window.height : tipTop - ARROW_ELEMENT_PADDING;
  return { x: within(place.x, window.width - ARROW.width), y: within(place.y, end - ARROW.height) };
}

/** The tip's upper edge, beyond the arrow, where there is room for the tip below it. */
export const placeTip = ({ y, height }: TutorialElement, position: ArrowPosition, marginTop = 0) =>
  position === 'top'
    ? y - ARROW.height - ARROW_ELEMENT_PADDING - 110
    : y + height * ARROW_TARGET_HEIGHT + ARROW.height + ARROW_ELEMENT_PADDING + marginTop;
