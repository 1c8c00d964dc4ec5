/*
 * Lets the user search for a photo and hands the chosen one back to the screen that opened it. The
 * search field and the results meet only in the savings slice: typing dispatches a request, and
 * the grid reads what comes of it. The choice returns through the `onSelect` route param.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { InputField } from '@/ui/fields/InputField';
import { KeyboardAvoidingViewComponent } from '@/ui/templates/KeyboardViews';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { savingsCopy } from '../savingsCopy';
import type { GoalImageRecord } from '../savingsRecords';
import { getImages, selectSavingsImageSearchTerm } from '../savingsSlice';
import { GoalImageResults } from './GoalImageResults';

declare module '@/navigation/routes' {
  interface RouteParams {
    SelectGoalImageModal: { onSelect: (image: GoalImageRecord) => void };
  }
}

/** Finds a photo for the cover of a goal. */
export default function SelectGoalImageModal({ route }: ScreenProps<'SelectGoalImageModal'>) {
  const dispatch = useAppDispatch();
  // Params can be missing at run time despite the type, hence the optional calls here and below.
  const onSelect = route.params?.onSelect;
  useLeaveUnless(onSelect);
  const finish = useFinishDrawer();
  // `handled` lets the first press on a photo count while the keyboard is open, instead of only
  // closing it. The choice is wrapped in `finish`, which gets it as a callback to run.
  return (
    <ScreenTemplate hasBackButton noScrollView title={savingsCopy.SEARCH_GOAL_IMAGE_TITLE}>
      <View style={styles.search}>
        <ImageSelector />
      </View>
      <KeyboardAvoidingViewComponent>
        <ScrollView keyboardShouldPersistTaps="handled" onScrollBeginDrag={() => dispatch(dismissKeyboard())}>
          <GoalImageResults onSelect={image => finish(() => onSelect?.(image))} />
        </ScrollView>
      </KeyboardAvoidingViewComponent>
    </ScreenTemplate>
  );
}

/** Between the last letter and the search, in milliseconds. */
const PAUSE = 250;

function ImageSelector() {
  const dispatch = useAppDispatch();
  const term = useAppSelector(selectSavingsImageSearchTerm);
  // A ref, since changing the timer must not cause a render.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a waiting search when the field goes away.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Each letter cancels the waiting search and starts the pause anew. Letters typed at 0, 100 and
  // 200 ms give one request, at 450 ms, with the whole text.
  const search = (text: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => dispatch(getImages.request(text)), PAUSE);
  };
  return (
    <InputField
      label={savingsCopy.SEARCH_GOAL_IMAGE_LABEL}
      placeholder={savingsCopy.SEARCH_GOAL_IMAGE_PLACEHOLDER}
      defaultValue={term}
      autoFocus={50}
      returnKeyType="done"
      onChangeText={search}
      onSubmit={() => dispatch(dismissKeyboard())}
    />
  );
}

const styles = StyleSheet.create({ search: { padding: Spacing.S } });
