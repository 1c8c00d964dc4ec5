/*
 * Holds the stages that ask about pay before a limit is set. Each is a Question whose answers
 * either close the drawer and go on to the recent incomes, or slide to another stage of the same
 * drawer. Which stage that is comes in as a prop, so drawers with different stages can share them.
 */
import { useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { budgetCopy } from '../../budgetCopy';
import { BudgetStage, type DrawerStage } from '../../budgetEnums';
import { selectIsLoading } from '../../budgetSelectors';
import { Question, type QuestionProps } from './Stage';
import { usePreview } from './usePreviewDrawer';

const copy = budgetCopy[BudgetStage.PREVIEW];

type Words = Pick<QuestionProps, 'title' | 'text' | 'lineHeight' | 'button' | 'secondaryButton'>;
/** Where the limit is set, for whoever has no single income. */
type Way = { limitStage: DrawerStage };

type PaycheckProps = Words & Way & Pick<QuestionProps, 'picture'>;

/** Whoever has pay adds it. */
export function SetupPaycheck({ limitStage, ...question }: PaycheckProps) {
  const { goTo, addIncome } = usePreview();
  // The loading state is read from the budget's store and shown on both answers.
  const isLoading = useAppSelector(selectIsLoading);
  return (
    <Question
      {...question}
      onPress={addIncome}
      onSecondaryPress={() => goTo(limitStage)}
      isLoading={isLoading}
    />
  );
}

/**
 * Fixes the picture and the words, so that a drawer gives just the line height and the stage for
 * the limit.
 */
export const RegularPaycheck = (props: Way & Pick<QuestionProps, 'lineHeight'>) => (
  <SetupPaycheck
    {...props}
    picture={{ name: ImageName.EYE, width: 120, height: 77 }}
    title={copy.SETUP_PAYCHECK_TITLE}
    text={copy.SETUP_PAYCHECK_TEXT}
    button={copy.SETUP_PAYCHECK_BUTTON}
    secondaryButton={copy.SETUP_PAYCHECK_SECONDARY_BUTTON}
  />
);

/** Several incomes have no common payday. */
export function MultipleIncome({ limitStage, noStage, ...words }: Words & Way & { noStage: DrawerStage }) {
  // Yes goes through setLimitForSeveralIncomes, which moves to the limit stage and also creates a
  // flow log; no is a plain move to noStage.
  const { goTo, setLimitForSeveralIncomes } = usePreview();
  return (
    <Question
      {...words}
      picture={{ name: ImageName.DUCK, width: 82, height: 77, count: 3 }}
      onPress={() => setLimitForSeveralIncomes(limitStage)}
      onSecondaryPress={() => goTo(noStage)}
    />
  );
}
