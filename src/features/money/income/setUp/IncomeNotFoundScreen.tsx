/*
 * Shows the page for a user without known pay, with three eyeballs behind the words and two
 * buttons at the foot. A press passes through `pressing`, which turns the eyes to the touched
 * point at once and hands the real action to `useAfterLook`, which runs it after a short delay.
 * The first button leads to the bank connection. The second depends on whether the checklist
 * already has a limit: with one, it ticks the income checkbox, and without one, it asks for the
 * set-up of a monthly limit.
 */
import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { getLimitSetup, handleSetIncomeCheckbox } from '@/features/money/budget/budgetActions';
import { LimitCreationSource } from '@/features/money/budget/budgetEnums';
import { selectChecklistHasLimit, selectIsLoading } from '@/features/money/budget/budgetSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import {
  calculateEyeBallDimensions,
  EyeBall,
  pressedPoint,
  useEyeBallPositions,
} from '@/ui/decoration/EyeBall';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { useOnUnmount } from '@/utils/hooks';
import { incomeCopy } from '../incomeCopy';
import { BudgetCycleType, IncomeStage } from '../incomeEnums';
import { BigWordsPage } from './BigWordsPage';

const copy = incomeCopy[IncomeStage.INCOME_NOT_FOUND];

/**
 * Built once, when the module loads, so the positions and the argument of `useEyeBallPositions`
 * stay the same between renders. The angles come back in this order and are read by index. Each
 * `top` is also the React key of its eye, so no two may be equal.
 */
const eyes = [
  { left: -90, top: scaleHeight(-90, -20), ...calculateEyeBallDimensions(375) },
  { left: 200, top: scaleHeight(300, 450), ...calculateEyeBallDimensions(375) },
  { left: 25, top: scaleHeight(620, 840), ...calculateEyeBallDimensions(100) },
];

/** There is no pay in any account that the app knows. */
export default function IncomeNotFoundScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectIsLoading);
  const hasLimit = useAppSelector(selectChecklistHasLimit);
  const [angles, lookAt] = useEyeBallPositions(eyes);
  const afterLook = useAfterLook();
  // Called while rendering, it returns the handler for one button. The look comes first and is
  // never held back, so the eyes follow even a press whose action is dropped.
  const pressing = (action: () => void) => (event?: GestureResponderEvent) => {
    lookAt(pressedPoint(event));
    afterLook(action);
  };

  const setMonthlyLimit = () => {
    const source = LimitCreationSource.ONBOARDING;
    dispatch(getLimitSetup.request({ frequency: BudgetCycleType.MONTHLY, source }));
  };
  return (
    <BigWordsPage
      backgroundColor={rebrandColors.purpleTint2}
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      FixedFooter={
        <>
          <Button
            label={copy.SECONDARY_BUTTON}
            onPress={pressing(() => navigation.navigate(Routes.BankConnect))}
          />
          {hasLimit ? (
            <SecondaryButton
              label={copy.NO_INCOME_BUTTON}
              isLoading={isLoading}
              onPress={pressing(() => dispatch(handleSetIncomeCheckbox.request()))}
            />
          ) : (
            <SecondaryButton label={copy.BUTTON} isLoading={isLoading} onPress={pressing(setMonthlyLimit)} />
          )}
        </>
      }
    >
      {eyes.map((eye, index) => (
        <EyeBall key={eye.top} isPale {...eye} rotateAngle={angles[index]!} />
      ))}
    </BigWordsPage>
  );
}

/** Gives the eyes the time to turn to a press before it acts. Other presses come too late meanwhile. */
function useAfterLook() {
  // Kept in a ref, since it must outlive renders and a change of it needs no new one. Undefined
  // means that no action is waiting.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, an action could still navigate or dispatch after the page is gone.
  useOnUnmount(() => clearTimeout(timer.current));
  return (action: () => void) => {
    // `??=` evaluates its right side only when no timer is set. Of two quick presses, the first
    // action runs and the second is never scheduled.
    timer.current ??= setTimeout(() => {
      // Cleared before the action, so that the next press can set a timer again, even if the
      // action throws.
      timer.current = undefined;
      action();
    }, AnimationDurations.normal);
  };
}
