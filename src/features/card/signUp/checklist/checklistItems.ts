/*
 * Turns the stages of a registration flow into rows for the checklist. A table gives each known
 * stage its wording, route and params; the state of the user then adjusts some rows, and the
 * backend's own titles are laid over the result. Hidden stages are dropped, while visible ones
 * without a table entry stay in the list but have no route. Sorting is a separate last step, so
 * that callers can change the rows before it.
 */
import { FlowIntent } from '@/config/enumerations';
import type { RegistrationFlow, RegistrationFlowStage } from '@/features/profile/stages/registrationFlowApi';
import { RegistrationFlowStageName as Stage } from '@/features/profile/stages/registrationFlowIds';
import { VerificationStatus } from '@/features/profile/verification/verificationStatus';
import { type RouteName, Routes } from '@/navigation/routes';
import { type ChecklistItem as AnyItem, ChecklistItemStatus } from '@/ui/cards/checklist';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { checklistCopy } from './checklistCopy';

/**
 * Narrows the shared item's route to the app's route names, so that the result can be handed to
 * navigate.
 */
type ChecklistItem = Omit<AnyItem, 'onPressGoToRoute'> & { onPressGoToRoute?: RouteName };
type Row = Pick<ChecklistItem, 'onPressGoToRoute' | 'routeParams' | 'title' | 'subtitle'>;

const steps = checklistCopy.CHECKLIST_STEPS;
/**
 * Takes a copy entry with its upper-case keys and renames them to the item's fields.
 */
const row = (
  { TITLE: title, SUBTITLE: subtitle }: { TITLE: string; SUBTITLE: string },
  onPressGoToRoute: RouteName,
  routeParams?: object,
): Row => ({ title, subtitle, onPressGoToRoute, routeParams });

/**
 * Given to both rows for the user's details: the page they open learns from it to go on to the
 * page with the SSN.
 */
const thenNumber = { onSuccessGoToRoute: Routes.CreditBuilderCardOnboardingPersonalDetailsSSNScreen };

/** What the app itself knows of each step. */
const stageChecklistItems: Partial<Record<string, Row>> = {
  [Stage.AFFORDABILITY_DETAILS]: row(
    steps.AFFORDABILITY,
    Routes.CreditBuilderCardOnboardingAffordabilityScreen,
  ),
  [Stage.USER_DETAILS]: row(
    steps.USER_DETAILS,
    Routes.CreditBuilderCardOnboardingPersonalDetailsScreen,
    thenNumber,
  ),
  [Stage.USER_DETAILS_AND_KYC]: row(steps.USER_DETAILS, Routes.VerifyPhoneNumberScreen, thenNumber),
  [Stage.KYC_CHECK]: row(steps.KYC, Routes.KYCVerificationChecklistScreen, {
    flow: FlowIntent.CREDIT_BUILDER_CARD,
    stage: Stage.KYC_CHECK,
  }),
  [Stage.KYC_SOFT_CHECK]: row(steps.KYC, Routes.KYCVerificationChecklistScreen, {
    flow: FlowIntent.CREDIT_BUILDER_CARD_EMAIL_PHONE,
    stage: Stage.KYC_SOFT_CHECK,
  }),
  [Stage.PAYMENT_DETAILS]: row(steps.PAYMENT, Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen),
  [Stage.PAYMENT_DETAILS_AND_SUBSCRIPTION]: row(
    steps.PAYMENT_DETAILS_AND_SUBSCRIPTION,
    Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen,
  ),
  [Stage.PASSCODE]: row(steps.PASSCODE, Routes.CreditBuilderCardOnboardingPasscodeScreen),
  [Stage.SUBSCRIPTION]: row(steps.SUBSCRIPTION, Routes.CreditBuilderCardOnboardingSubscribeScreen),
  [Stage.CREDIT_BUILDER_CARD]: row(steps.CBC, Routes.CreditBuilderCardOnboardingSetupCardIntroScreen),
};

/**
 * Either stage can be the one where the subscription is paid, depending on the flow, so both get
 * the failure message and the picture.
 */
const isPaid = (name: string) =>
  name === Stage.SUBSCRIPTION || name === Stage.PAYMENT_DETAILS_AND_SUBSCRIPTION;

/** A step's own row, with what is known of the user. Nothing for steps that this version of the app doesn't know. */
function buildItemExtraParams(
  { name, inputs }: RegistrationFlowStage,
  { failedSubscriptionAttempts }: { failedSubscriptionAttempts: number },
): Partial<ChecklistItem> {
  // Undefined for a stage that isn't in the table; the cases below have to allow for that.
  const item = stageChecklistItems[name];
  if (item && isPaid(name)) {
    // One failed attempt is enough for the message; with 0 the field is undefined.
    return {
      ...item,
      image: inputs.hasLifetimeBuilderSubscription ? ImageName.CAKE_CARD : undefined,
      errorMessage: failedSubscriptionAttempts > 0 ? steps.SUBSCRIPTION.ERROR : undefined,
    };
  }
  // Without KYC inputs this is false, and the phone number still has to be verified.
  const hasProvedNumber = inputs.kyc?.phoneNumber === VerificationStatus.VERIFIED;
  if (name === Stage.USER_DETAILS_AND_KYC && hasProvedNumber) {
    // Skips the phone page for a number already verified. The title, subtitle and params stay
    // those of the row.
    return { ...item, onPressGoToRoute: Routes.CreditBuilderCardOnboardingPersonalDetailsSSNScreen };
  }
  // The empty object lets the caller read a title without a check of its own.
  return item ?? {};
}

/** In the backend's order. What it calls a step counts more than what the app does. */
export const buildChecklistItems = (
  flow: RegistrationFlow | undefined,
  failedSubscriptionAttempts: number,
): ChecklistItem[] =>
  (flow?.stages ?? [])
    .filter(({ visible }) => visible)
    .map(stage => {
      const item = buildItemExtraParams(stage, { failedSubscriptionAttempts });
      // The fields after the spread win over the row. The fallback also applies to an empty
      // string: a KYC stage titled '' gets "Confirm you're you". A stage with no title on either
      // side ends up with ''.
      return {
        ...item,
        key: stage.name,
        title: stage.title || item.title || '',
        subtitle: stage.subtitle || item.subtitle,
        subItems: [],
        status: stage.completed ? ChecklistItemStatus.COMPLETE : ChecklistItemStatus.INCOMPLETE,
      };
    });

/** What is done comes first: only then can the next step be pressed. */
export function sortByCompleteStatus<Item extends { status: ChecklistItemStatus }>(items: Item[]): Item[] {
  // Filtering keeps the order within each group: open A, done B, open C, done D becomes B, D, A,
  // C. An item with a third status would be left out of the result.
  const are = (status: ChecklistItemStatus) => items.filter(item => item.status === status);
  return [...are(ChecklistItemStatus.COMPLETE), ...are(ChecklistItemStatus.INCOMPLETE)];
}
