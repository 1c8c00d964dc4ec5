/*
 * Lets a tutorial ask where elements lie and keeps their answers. A request appends ids to a list;
 * a mounted TutorialItem that finds its id there measures its view and dispatches success, which
 * stores the place and takes the id off the list. An id whose element isn't mounted stays listed,
 * so the element can answer once it appears.
 */
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';

/** What a tutorial can point at. */
export const TutorialElementId = {
  CBC_AVAILABLE_CREDIT_INDICATOR: 'cbc_available_credit_indicator',
  CBC_ADD_CASH_BUTTON: 'cbc_add_cash_button',
  CBC_CASHBACK_ICON: 'cbc_cashback_icon',
  CBC_MANAGE_CARD_BUTTON: 'cbc_manage_card_button',
  CBC_CARD_DETAILS_BUTTON: 'cbc_card_details_button',
  CBC_FREEZE_CARD_BUTTON: 'cbc_freeze_card_button',
  NAV_CHAT_BUTTON: 'nav_chat_button',
  CBC_NO_SUBSCRIPTION_CARD_UPSELL: 'cbc_no_subscription_card_upsell',
} as const;
/**
 * The union of the values, not of the keys, so a plain 'nav_chat_button' fits.
 */
export type TutorialElementId = (typeof TutorialElementId)[keyof typeof TutorialElementId];

/** Where an element lies on the screen, in points. */
export type TutorialElement = {
  id: TutorialElementId;
  x: number;
  y: number;
  width: number;
  height: number;
};

export type TutorialState = {
  /**
   * At most one entry for an id, with the latest answer last.
   */
  tutorialElements: TutorialElement[];
  /**
   * Can hold an id twice if it is asked for again before the answer.
   */
  requestedTutorialElements: TutorialElementId[];
};

declare module '@/state/rootState' {
  interface RootState {
    tutorial: TutorialState;
  }
}

/** Asks for elements by id; each one that is on the screen answers with its place. */
export const getTutorialElements = asyncAction<TutorialElementId[], TutorialElement>()(
  'GET_TUTORIAL_ELEMENT_REQUEST',
  'GET_TUTORIAL_ELEMENT_SUCCESS',
  'GET_TUTORIAL_ELEMENT_FAILURE',
);

const initialState: TutorialState = { tutorialElements: [], requestedTutorialElements: [] };

const reducer = createReducer(initialState, on => {
  // The new array makes the effect in TutorialItem run again, so an element that has answered
  // before can be asked for its present place.
  on.addCase(getTutorialElements.request, (state, { payload }) => ({
    ...state,
    requestedTutorialElements: [...state.requestedTutorialElements, ...payload],
  }));
  // Builds the state without a spread, so a field added to TutorialState has to be carried over
  // here too.
  on.addCase(getTutorialElements.success, (state, { payload }) => ({
    tutorialElements: [...state.tutorialElements.filter(({ id }) => id !== payload.id), payload],
    requestedTutorialElements: state.requestedTutorialElements.filter(id => id !== payload.id),
  }));
});

export const selectRequestedTutorialElements = (state: RootState) => state.tutorial.requestedTutorialElements;
export const selectTutorialElements = (state: RootState) => state.tutorial.tutorialElements;
/**
 * Gives undefined until the element has told its place.
 */
export const selectTutorialElement = (state: RootState, id: TutorialElementId) =>
  selectTutorialElements(state).find(element => element.id === id);

export const tutorialSlice = {
  reducer,
  initialState,
} satisfies SliceModule<TutorialState>;
