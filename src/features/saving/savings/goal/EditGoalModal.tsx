/*
 * Edits a savings goal, or makes a new one from a template, with one form for both. Route params
 * give the starting values, local state holds what is typed, and `save` sends either an update or
 * a create request to the savings slice. Whether `goal` is present decides nearly everything else:
 * the button labels, the delete button, and a close button in place of the back arrow. The cover
 * is picked on another screen, which answers through a callback given to it in the route params.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { Button, SecondaryDangerButton } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { DateInputField } from '@/ui/fields/DateInputField';
import { InputField } from '@/ui/fields/InputField';
import { KeyboardAwareScrollView } from '@/ui/templates/KeyboardViews';
import { BackNavButton } from '@/ui/templates/NavButtons';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate, readDate } from '@/utils/dates';
import { readAmount, writeAmount } from '@/utils/money';
import { TestIds } from '@/utils/testIds';
import { savingsCopy } from '../savingsCopy';
import type { GoalImageRecord, SavingsGoalRecord, SavingsGoalTemplateRecord } from '../savingsRecords';
import {
  createSavingsGoals,
  deleteSavingsGoal,
  selectSavingsLoading,
  trackImageDownload,
  updateSavingsGoal,
} from '../savingsSlice';
import { SelectGoalImageCard } from './SelectGoalImageCard';

declare module '@/navigation/routes' {
  interface RouteParams {
    EditGoalModal: {
      /** The one to change; without it, a new one is made from the template. */
      goal?: SavingsGoalRecord;
      /**
       * With no goal, this fills in the name, cover and description. The amount and day start
       * empty even so.
       */
      goalTemplate?: SavingsGoalTemplateRecord;
    };
  }
}

/**
 * The upper limit given to `readAmount` for the typed sum.
 */
const MOST = 999_999.99;

/** A goal's name, sum, day and cover. */
export default function EditGoalModal({ navigation, route }: ScreenProps<'EditGoalModal'>) {
  const { goal, goalTemplate } = route.params ?? {};
  // Both params are optional in the type, so the screen has to cope with having neither. This hook
  // gets whichever is there, and the render below returns nothing if both are missing.
  useLeaveUnless(goal ?? goalTemplate);
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectSavingsLoading);
  // The goal wins when both are given, as they are when a goal made from a template is edited. The
  // template then adds only its description to the form.
  const start = goal ?? goalTemplate;
  const [name, setName] = useState(start?.name ?? '');
  // A goal with no amount, or with 0, opens with an empty field instead of a written zero.
  const [amountText, setAmountText] = useState(goal?.amount ? writeAmount(goal.amount) : '');
  // Worked out from the text on each render and not kept in state, so the number can't lag behind
  // what the field shows. An undefined result with text in the field disables the save button.
  const amount = readAmount(amountText, MOST);
  const [endAt, setEndAt] = useState(goal?.endAt);
  const [imageUrl, setImageUrl] = useState(start?.imageUrl ?? '');
  // Must stay below the hooks. React needs the same hooks in the same order on each render, so an
  // earlier return would break that once a goal or template came or went.
  if (!start) return null;

  const save = () => {
    if (goal) {
      // The spread keeps the goal's other fields, such as its id. Each `||` falls back to the
      // stored value when the field is empty: with a stored name of "Bike" and the name cleared,
      // "Bike" is sent again. A cleared day likewise sends the stored one.
      dispatch(
        updateSavingsGoal.request({
          ...goal,
          name: name || goal.name,
          amount: amount || goal.amount,
          endAt: endAt || goal.endAt,
          imageUrl: imageUrl || goal.imageUrl,
        }),
      );
    } else if (goalTemplate) {
      // There is nothing stored to fall back on here, so the values go as they stand: the name may
      // be empty and the day undefined. The template goes along whole.
      dispatch(createSavingsGoals.request({ name, amount, endAt, imageUrl, goalTemplate }));
    }
  };
  const choosePicture = () =>
    navigation.navigate(Routes.SelectGoalImageModal, {
      // Runs when a photo is chosen on the other screen. The cover changes only in local state
      // here, and reaches the goal with the next `save`. The download is reported at once, whether
      // or not the goal is saved later.
      onSelect: (image: GoalImageRecord) => {
        setImageUrl(image.imageUrl);
        dispatch(trackImageDownload(image.id));
      },
    });
  const closeKeyboard = () => dispatch(dismissKeyboard());

  // An empty amount passes the save button's test, since the field is optional; only text that
  // can't be read as an amount blocks it. Loading disables both footer buttons, so a second press
  // can't send another request meanwhile. The scroll padding is 200 with a goal and 130 without,
  // because the footer then holds two buttons instead of one. Cancelling the date field clears the
  // day.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      Left={
        !goal && (
          <View style={styles.back}>
            <BackNavButton isVisible />
          </View>
        )
      }
      hasCloseButton={Boolean(goal)}
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
      testID={TestIds.EDIT_GOAL_SCREEN}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Button
            label={goal ? savingsCopy.UPDATE_GOAL_BUTTON : savingsCopy.CREATE_GOAL_BUTTON}
            isLoading={isLoading}
            disabled={isLoading || (amountText !== '' && amount === undefined)}
            onPress={save}
            testID={TestIds.SAVE_SAVINGS_GOAL_BUTTON}
          />
          {goal && (
            <SecondaryDangerButton
              label={savingsCopy.DELETE_GOAL}
              isLoading={isLoading}
              disabled={isLoading}
              onPress={() => dispatch(deleteSavingsGoal.request(goal.id))}
              testID={TestIds.DELETE_SAVINGS_GOAL_BUTTON}
            />
          )}
        </>
      }
    >
      <KeyboardAwareScrollView contentContainerStyle={{ paddingBottom: goal ? 200 : 130 }}>
        <SelectGoalImageCard goalImageUrl={imageUrl} onPress={choosePicture} />
        <View style={styles.form}>
          {Boolean(goalTemplate?.description) && <Text centered>{goalTemplate?.description}</Text>}
          <InputField
            label={savingsCopy.GOAL_NAME_LABEL}
            placeholder={savingsCopy.OPTIONAL_PLACEHOLDER}
            defaultValue={name}
            autoCapitalize="sentences"
            returnKeyType="done"
            onChangeText={setName}
            onSubmit={closeKeyboard}
            testID={TestIds.SAVINGS_GOAL_NAME_INPUT}
          />
          <InputField
            label={savingsCopy.GOAL_AMOUNT_LABEL}
            placeholder={savingsCopy.OPTIONAL_PLACEHOLDER}
            value={amountText}
            keyboardType="number-pad"
            returnKeyType="done"
            onChangeText={setAmountText}
            onSubmit={closeKeyboard}
            testID={TestIds.SAVINGS_GOAL_AMOUNT_INPUT}
          />
          <DateInputField
            label={savingsCopy.GOAL_DATE_LABEL}
            placeholder={savingsCopy.GOAL_DATE_PLACEHOLDER}
            date={endAt ? readDate(endAt) : undefined}
            minimumDate={getCurrentDate()}
            onConfirm={date => setEndAt(formatISODate(date))}
            onCancel={() => setEndAt(undefined)}
            testID={TestIds.SAVINGS_GOAL_DATE_INPUT}
          />
        </View>
      </KeyboardAwareScrollView>
    </ScreenTemplate>
  );
}

/**
 * The radius of 16 on `back` is half its width of 32, which rounds the white ground behind the
 * arrow fully at the sides.
 */
const styles = StyleSheet.create({
  // The arrow has no ground of its own, and covers may be dark.
  back: { width: 32, alignItems: 'center', borderRadius: 16, backgroundColor: rebrandColors.white },
  form: { gap: Spacing.M, padding: Spacing.S, paddingTop: Spacing.M },
  footer: { paddingBottom: Spacing.XXS, backgroundColor: rebrandColors.white },
});
