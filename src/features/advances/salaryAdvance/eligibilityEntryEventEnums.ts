// What led somebody on the way to an advance, or into the paid tier: the logs know these names.

export const PlusOnboardingChecklistEntryEvents = {
  CREDIT_SCORE_CARD_PRESS: 'credit_score_card_press',
  SALARY_ADVANCE_CARD_PRESS: 'salary_advance_card_press',
  CASHBACK_CARD_PRESS: 'cashback_card_press',
  SIGNUP_BUTTON_PRESS: 'signup_button_press',
  GET_ADVANCE_NOW_BUTTON_PRESS: 'get_advance_now_button_press',
  GET_YOUR_CARD_BUTTON_PRESS: 'get_your_card_button_press',
  PLUS_UPSELL_BUTTON_PRESS: 'plus_upsell_button_press',
  SPOT_AMOUNT_CAROUSEL_ITEM_PRESS: 'spot_amount_carousel_item_press',
  PROFILE_FENU_PLUS_PROFILE_PRESS: 'profile_fenu_plus_profile_press',
  LAUNCHPAD_BUTTON_PRESS: 'launchpad_button_press',
  ELIGIBILITY_SUCCESS_NEXT_BUTTON_PRESS: 'eligibility_success_next_button_press',
  WELCOME_NOT_NOW_BUTTON_PRESS: 'welcome_not_now_button_press',
  ADD_CARD_FAILURE_CLOSE_PRESS: 'add_card_failure_close_press',
  ADD_CARD_FAILURE_TAKE_ME_BACK_BUTTON_PRESS: 'add_card_failure_take_me_back_button_press',
  EDITING_BILLING_CONTINUE_BUTTON_PRESS: 'editing_billing_continue_button_press',
  I_WANT_FENU_PLUS_BUTTON_PRESS: 'i_want_fenu_plus_button_press',
  GET_STARTED_BUTTON_PRESS: 'get_started_button_press',
  GO_GO_GO_BUTTON_PRESS: 'go_go_go_button_press',
  FIGHTER_PLAN_THEMES_BUTTON_PRESS: 'fighter_plan_themes_button_press',
  TO_MY_DOLLARS_BUTTON_PRESS: 'to_my_dollars_button_press',
  USE_CHECK_SUBSCRIPTION_HOOK: 'use_check_subscription_hook',
} as const;
/**
 * Shares its name with the object above, so one import brings both the values and the type. It is
 * the union of the values, not of the keys: 'signup_button_press' fits and 'SIGNUP_BUTTON_PRESS'
 * doesn't. This rests on `as const`, without which it would widen to plain `string`.
 */
export type PlusOnboardingChecklistEntryEvents =
  (typeof PlusOnboardingChecklistEntryEvents)[keyof typeof PlusOnboardingChecklistEntryEvents];

/**
 * A value can't be worked out from its key: `BORROW_TAB_BOMB_TILE_PRESS` holds
 * 'salary_advance_carousel_bomb_tile_press'. Renaming a key leaves the recorded name as it is,
 * while editing a value changes it.
 */
export const CheckingEligibilityScreenEntryEvents = {
  SALARY_ADVANCE_CAROUSEL_AVAILABLE_CARD_PRESS: 'salary_advance_carousel_available_card_press',
  SALARY_ADVANCE_CAROUSEL_UNLOCK_CARD_PRESS: 'salary_advance_carousel_unlock_card_press',
  SALARY_ADVANCE_CAROUSEL_LOCKED_CARD_PRESS: 'salary_advance_carousel_locked_card_press',
  BORROW_TAB_BOMB_TILE_PRESS: 'salary_advance_carousel_bomb_tile_press',
  SALARY_ADVANCE_PLUS_ONBOARDING_CHECKLIST_SELECT_MAIN_ACCOUNT:
    'salary_advance_plus_onboarding_checklist_select_main_account',
  SALARY_ADVANCE_PLUS_ONBOARDING_CHECKLIST_ADD_CARD_SUCCESS:
    'salary_advance_plus_onboarding_checklist_add_card_success',
  SALARY_ADVANCE_SPOT_LOCKED_DRAWER: 'salary_advance_spot_locked_drawer',
  BORROW_TAB_L0_USER_SENT_TO_PLUS_CHECKLIST: 'borrow_tab_l0_user_sent_to_plus_checklist',
} as const;
/**
 * Derived from the object, so a new entry above extends the type by itself.
 */
export type CheckingEligibilityScreenEntryEvents =
  (typeof CheckingEligibilityScreenEntryEvents)[keyof typeof CheckingEligibilityScreenEntryEvents];

const Events = CheckingEligibilityScreenEntryEvents;
/**
 * Typed as `string[]` because `includes` on an array of the literal types would refuse an
 * arbitrary string, which is what the check below receives. The match is exact:
 * 'borrow_tab_l0_user_sent_to_plus_checklist' makes the check false,
 * 'salary_advance_spot_locked_drawer' makes it true, and so does a missing entry point. A further
 * checklist entry point has to be added here as well, or it will count as coming from elsewhere.
 */
const fromChecklist: string[] = [
  Events.BORROW_TAB_L0_USER_SENT_TO_PLUS_CHECKLIST,
  Events.SALARY_ADVANCE_PLUS_ONBOARDING_CHECKLIST_SELECT_MAIN_ACCOUNT,
  Events.SALARY_ADVANCE_PLUS_ONBOARDING_CHECKLIST_ADD_CARD_SUCCESS,
];

/** False for whoever comes through the paid tier's checklist. */
export const checkUserIsEnteringFromValidChecklistEntryPoint = (entryPoint?: string | null) =>
  !entryPoint || !fromChecklist.includes(entryPoint);
