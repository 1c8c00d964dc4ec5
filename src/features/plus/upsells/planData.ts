/*
 * Builds the data from which plan offers are drawn: card looks, feature lists, questions and
 * testimonials. Wording comes from `planUpsellCopy`, and the records for whole plans are keyed by
 * `SubscriptionTitle`, so a screen can look up the chosen plan directly. What depends on loaded
 * data, such as the largest advance or the monthly price, is passed into functions, while the
 * themes are constants built when the module loads. A `cta` is plain data, a route with its
 * params, which `useOpenSignUp` turns into navigation.
 */
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import type { SubscriptionPlans } from '@/features/plus/subscription/subscriptionRecords';
import { Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { FeatureKey, SubscriptionTitle } from './planEnums';
import { planUpsellCopy } from './planUpsellCopy';

const { CHOOSE_FIGHTER, PLANS_CLOSER_LOOK, FAQS } = planUpsellCopy.BORROW_TAB_REDESIGN;
const { FEATURES } = PLANS_CLOSER_LOOK;
/**
 * These are the plan keys, such as 'builder', and not the names shown to users, which are in the
 * copy.
 */
const { BUILDER, PLUS, FREE } = SubscriptionTitle;

type Amount = string | number;

/**
 * `useOpenSignUp` takes `route` off this object and hands the rest to the screen as params, so a
 * field added here reaches the checklist screen too.
 */
const toPlusSignUp = (event: string) => ({
  route: Routes.PlusOnboardingChecklistScreen,
  entryPoint: { event, from: Routes.BorrowScreen },
  onCloseRoute: Routes.BorrowScreen,
});
/**
 * Here `entryPoint` is the bare enum value, whereas the Plus way wraps its event in an object with
 * `from`. The two screens get differently shaped params.
 */
const toBuilderUpsell = (entryPoint: UpsellModalEntryPoints) => ({
  route: Routes.CardUpsellModal,
  entryPoint,
});

const plusTheme = {
  header: PLUS,
  text: CHOOSE_FIGHTER.PLUS_TEXT,
  image: ImageName.DONUT,
  imageSize: { width: 192, height: 124 },
  imageStyle: { top: 35, right: -10 },
  ctaLabel: CHOOSE_FIGHTER.BUTTON_LABEL,
  cta: toPlusSignUp(PlusOnboardingChecklistEntryEvents.FIGHTER_PLAN_THEMES_BUTTON_PRESS),
  backgroundColor: rebrandColors.purpleTint1,
  /** The header again, as large letters behind the card. */
  backgroundHeaderStyle: { color: rebrandColors.purple, fontSize: 90, lineHeight: 85 },
};
const builderTheme = {
  header: BUILDER,
  text: CHOOSE_FIGHTER.BUILDER_TEXT,
  image: ImageName.PLANT_POT_PURPLE,
  imageSize: { width: 145, height: 165 },
  imageStyle: { top: 28, right: 0 },
  ctaLabel: CHOOSE_FIGHTER.BUTTON_LABEL,
  cta: toBuilderUpsell(UpsellModalEntryPoints.BORROW_TAB_V2_UPSELL_CARD_CTA),
  backgroundColor: rebrandColors.jollyOrange,
  backgroundHeaderStyle: { color: rebrandColors.softCream, opacity: 0.3, fontSize: 68, lineHeight: 85 },
};

/** The looks of the cards by which a plan is chosen. */
export const fighterPlanThemes = { [PLUS]: plusTheme, [BUILDER]: builderTheme };
/**
 * The Plus card is the very same object as in `fighterPlanThemes`. The builder card spreads
 * `builderTheme` first, so the keys after it win, while header, text and button still come from
 * there: changing those alters both designs. The nested style is spread by itself, or its opacity
 * and font sizes would be lost with the new colour.
 */
export const fighterPlanThemesRedesign = {
  [PLUS]: plusTheme,
  [BUILDER]: {
    ...builderTheme,
    image: ImageName.CARD_PARACHUTE,
    imageSize: { width: 132, height: 186 },
    imageStyle: { top: 16, right: 26 },
    backgroundColor: rebrandColors.blueTint3,
    backgroundHeaderStyle: { ...builderTheme.backgroundHeaderStyle, color: rebrandColors.blueTint2 },
  },
};

/** What each plan holds, to be ticked off. Takes the largest advance, once it is known. */
export function planCloserLookThemes(localeMax?: Amount | null) {
  // In the copy `text` is a function, so it is called here and the result put into a fresh object,
  // leaving the shared copy untouched. Plus and builder both list this one entry.
  const advance = { ...FEATURES.SALARY_ADVANCE, text: FEATURES.SALARY_ADVANCE.text(localeMax) };
  const event = UpsellModalEntryPoints.BORROW_TAB_V2_CLOSER_LOOK_CTA;
  // The object is new on each call, so its identity can't serve as a sign of change. The free plan
  // has no `cta`: there is nothing to sign up for, and whoever reads the themes must allow for
  // that.
  return {
    [FREE]: {
      featuresTitle: FEATURES.FREE_FEATURES_TITLE,
      features: [
        FEATURES.BUDGET,
        FEATURES.BILL_TRACKING,
        FEATURES.SAVING_GOALS,
        FEATURES.MONTHLY_TARGETS,
        FEATURES.FENU_CHAT,
      ],
    },
    [PLUS]: {
      featuresTitle: FEATURES.PLUS_FEATURES_TITLE,
      features: [advance, FEATURES.CREDIT_HISTORY_PLUS, FEATURES.CASHBACK],
      cta: toPlusSignUp(event),
    },
    [BUILDER]: {
      featuresTitle: FEATURES.BUILDER_FEATURES_TITLE,
      features: [
        advance,
        FEATURES.CREDIT_BUILDER,
        FEATURES.CASHBACK,
        FEATURES.VIP_SUPPORT,
        FEATURES.CREDIT_HISTORY_BUILDER,
      ],
      cta: toBuilderUpsell(event),
    },
  };
}

type Question = { question: string; answer: string };

export function planFAQs(plans: SubscriptionPlans): Record<SubscriptionTitle, Question[]> {
  const { IS_CREDIT_CARD, CREDIT_LIMIT, ARE_THERE_FEES, SPENDING_KIND } = FAQS.BUILDER;
  // Before the plans have loaded the record may be empty, and then `answer` gets undefined and has
  // to word itself without a price. The other answers are fixed.
  const fees = {
    ...ARE_THERE_FEES,
    answer: ARE_THERE_FEES.answer(plans[SubscriptionPlanName.VORDA_MONTHLY]?.amount),
  };
  return {
    [BUILDER]: [IS_CREDIT_CARD, CREDIT_LIMIT, fees, SPENDING_KIND],
    [PLUS]: [FAQS.PLUS.CREDIT_CHECKS, FAQS.PLUS.INTEREST, FAQS.PLUS.FEES, FAQS.PLUS.OVERDRAFT],
    [FREE]: [FAQS.FREE.WALLET, FAQS.FREE.GAME, FAQS.FREE.BUDGET],
  };
}

const copy = planUpsellCopy;
/**
 * Typed as a full `Record`, so a new `FeatureKey` won't compile until it has its texts here.
 */
const featureItems: Record<FeatureKey, { title: string; text: string }> = {
  [FeatureKey.SALARY_ADVANCE]: {
    title: copy.ADVANCE_TITLE_REDESIGNED,
    text: copy.ADVANCE_DESCRIPTION_UPSELL,
  },
  [FeatureKey.CASHBACK]: { title: copy.CASHBACK_TITLE, text: copy.CASHBACK_DESCRIPTION },
  [FeatureKey.CREDIT_BUILDER_CARD]: {
    title: copy.CREDIT_BUILDER_TITLE,
    text: copy.CREDIT_BUILDER_DESCRIPTION,
  },
  [FeatureKey.VIP_SUPPORT]: { title: copy.VIP_TITLE, text: copy.VIP_DESCRIPTION },
  [FeatureKey.CREDIT_HISTORY_AND_COACHING]: {
    title: copy.CREDIT_HISTORY_TITLE,
    text: copy.CREDIT_HISTORY_DESCRIPTION,
  },
};

/** `incentiveValue`: by how much the credit-builder card would raise the next advance. */
export const getFeatureListItems = (
  keys: readonly FeatureKey[],
  maxAmount?: Amount | null,
  incentiveValue?: number | null,
) =>
  keys.map(key => {
    const item = featureItems[key];
    // The other features don't depend on amounts, and return the shared item itself, not a copy.
    if (key !== FeatureKey.SALARY_ADVANCE) return item;
    // Title and text fall back separately. With an incentive of 50 and no maximum, the title is
    // "Boost your cash advance by <user_currency>50" over the general description. `Number` makes
    // "0", null and undefined all count as unknown; it doesn't narrow the type, hence the `!`.
    return {
      title: incentiveValue ? copy.ADVANCE_TITLE_UPSELL_WITH_INCENTIVE(incentiveValue) : item.title,
      text: Number(maxAmount) ? copy.ADVANCE_DESCRIPTION(maxAmount!) : item.text,
    };
  });

export const testimonials: string[] = Object.values(copy.TESTIMONIALS);
