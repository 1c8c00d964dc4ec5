/*
 * Turns the inputs of a registration stage into the rows of the checklist. An input's name is
 * mapped to a verification stage, and that stage supplies the picture, the text, the screen and
 * its params, while the status is taken over from the input. The tables are constant, so the same
 * inputs give the same rows.
 */
import { RegistrationFlowId } from '@/features/profile/stages/registrationFlowIds';
import { type RouteName, Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { verificationCopy } from '../verificationCopy';
import { VerificationStage } from '../verificationStatus';

export type VerificationChecklistItem = {
  /**
   * Not unique within a list: two inputs that the app doesn't know both get VORDA.
   */
  id: VerificationStage;
  image: ImageName;
  text: string;
  size: { width: number; height: number };
  /** The screen of the check, and what it is told. */
  route: RouteName;
  routeParams: { onSuccessGoToRoute: RouteName; sourceRegistrationFlow?: RegistrationFlowId };
  status: string;
};

const { ITEMS } = verificationCopy.KYCVerificationChecklistScreen;
const { CREDIT_BUILDER_CARD } = RegistrationFlowId;
/**
 * E-mail and phone checks return to the checklist, where further rows may wait; the SSN checks
 * lead on to the card's own checklist.
 */
const hereParams = { onSuccessGoToRoute: Routes.KYCVerificationChecklistScreen };
const cardParams = { onSuccessGoToRoute: Routes.CreditBuilderCardOnboardingChecklistScreen };

/**
 * Shared by both phone stages, which differ only in whether a source flow is passed along.
 */
const phone = {
  image: ImageName.PHONE_WITH_STARS,
  size: { width: 38, height: 48 },
  text: ITEMS.CELL_NUMBER,
  route: Routes.VerifyPhoneNumberScreen,
};
const ssn = {
  image: ImageName.ROCK_ON_HAND,
  size: { width: 45, height: 48 },
  text: ITEMS.SSN,
  routeParams: cardParams,
};

/**
 * The `Record` type makes the compiler ask for an entry here whenever a stage is added.
 */
const verificationStages: Record<VerificationStage, Omit<VerificationChecklistItem, 'id' | 'status'>> = {
  [VerificationStage.EMAIL]: {
    image: ImageName.PLANET,
    size: { width: 56, height: 36 },
    text: ITEMS.EMAIL,
    route: Routes.VerifyEmailAddressScreen,
    routeParams: { ...hereParams, sourceRegistrationFlow: CREDIT_BUILDER_CARD },
  },
  [VerificationStage.PHONE]: {
    ...phone,
    routeParams: { ...hereParams, sourceRegistrationFlow: CREDIT_BUILDER_CARD },
  },
  [VerificationStage.PHONE_NUMBER_MULTIPLE_PROVIDERS]: { ...phone, routeParams: hereParams },
  [VerificationStage.VORDA]: { ...ssn, route: Routes.VerifySSNScreen },
  [VerificationStage.SSN]: { ...ssn, route: Routes.CreditBuilderCardOnboardingSSNSoftCheck },
};

/** By the names that a stage gives its inputs. */
const stagesByInput: Record<string, VerificationStage> = {
  email: VerificationStage.EMAIL,
  phoneNumber: VerificationStage.PHONE,
  vordaKyc: VerificationStage.VORDA,
  ssn: VerificationStage.SSN,
};

/** A row for each thing that the stage asks for, in its order. What the app doesn't know asks for the number. */
export const buildChecklistItemsFromStageInputs = (
  inputs: Record<string, string> = {},
): VerificationChecklistItem[] =>
  Object.entries(inputs).map(([input, status]) => {
    // `hasOwn` keeps an input called `constructor`, say, from finding something on the object's
    // prototype. Inputs `{ email: 'a', other: 'b' }` give an EMAIL row with status `a` and a VORDA
    // row with status `b`.
    const id = Object.hasOwn(stagesByInput, input) ? stagesByInput[input]! : VerificationStage.VORDA;
    return { id, ...verificationStages[id], status };
  });
