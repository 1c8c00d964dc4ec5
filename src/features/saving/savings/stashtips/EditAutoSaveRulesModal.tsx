/*
 * Lists the stashtip rules in the store, followed by the categories that have none yet, and opens
 * the editor for whichever is pressed. Rules come from the store and are requested on this screen,
 * so the two lists shift as rules are added or removed. Both the close button and the footer
 * button end in finish, which requests the wallets and names the route to go to. A ref and a state
 * guard that exit, and both are reset on focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getWallets } from '@/features/saving/wallet/walletSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { savingsCopy } from '../savingsCopy';
import { AutoSaveCategory } from '../savingsEnums';
import { getAutoSaveRules, selectSavingsAutoSaveRules } from '../savingsSlice';
import { StashtipRow } from './StashtipRow';

/** The stashtips at work, and those that could be. */
export default function EditAutoSaveRulesModal() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const rules = useAppSelector(selectSavingsAutoSaveRules);
  // Rules already in the store are enough to draw the lists before the fetch is done. An empty
  // store is not: without a finished fetch, every category would look available.
  const isKnown = useFetch([getAutoSaveRules.request()]).state === 'fetched' || rules.length > 0;
  const [isLeaving, setIsLeaving] = useState(false);
  // The ref changes at once, so a second press before the next render is stopped. The state is
  // needed besides, because changing a ref does not redraw the button.
  const hasLeft = useRef(false);
  // Whoever has opened a stashtip meanwhile comes back here, and wants out again.
  useFocusEffect(
    useCallback(() => {
      // Both must go back: finish tests the ref, the button the state. The empty dependency list
      // keeps the callback the same, so this runs on gaining focus and not on every render while
      // focused.
      hasLeft.current = false;
      setIsLeaving(false);
    }, []),
  );

  /** The wallet may have changed: its tab opens once it is known, or after a moment. */
  const finish = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    setIsLeaving(true);
    // The route travels with the request, so finish does no navigating of its own.
    dispatch(getWallets.request({ onSuccessGoToRoute: Routes.SaveScreen, fetchGoals: true }));
  };
  // Returns the press handler for one category, so rows of both lists can share it.
  const open = (category: AutoSaveCategory) => () => {
    logEventDeprecated(AnalyticEvents.GOAL_SETUP, { action: 'stashtip_press', category });
    navigation.navigate(Routes.EditAutoSaveRuleModal, {
      autoSaveCategory: category,
      ...sideways,
    });
  };
  // One rule is enough to take its category out of this list, and removing the rule brings it
  // back. Were AutoSaveCategory a numeric enum, Object.values would yield its member names too.
  const available = Object.values(AutoSaveCategory).filter(
    category => !rules.some(rule => rule.category === category),
  );

  // With no rules the footer button is disabled, but closing still calls finish and so remains a
  // way out.
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={finish}
      testID={TestIds.EDIT_AUTOSAVE_RULES_SCREEN}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={savingsCopy.FINISH}
          disabled={rules.length === 0 || isLeaving}
          isLoading={isLeaving}
          onPress={finish}
          testID={TestIds.FINISH_AUTOSAVE_SETUP_BUTTON}
        />
      }
    >
      <View>
        <Header centered size={TextSize.PAGE_TITLE} weight={HeaderWeight.BOLD}>
          {savingsCopy.STASHTIPS}
        </Header>
        <Text centered lineHeight={20} color={rebrandColors.grey}>
          {savingsCopy.STASHTIPS_DESCRIPTION}
        </Text>
      </View>
      <Fetched requests={[getAutoSaveRules.request()]}>
        {isKnown && (
          <>
            {rules.length > 0 && <Heading>{savingsCopy.ACTIVE_AUTOSAVE_TITLE}</Heading>}
            {rules.map(({ id, category }) => (
              <StashtipRow
                key={id}
                category={category}
                showDescription
                onPress={open(category)}
                testID={TestIds.ACTIVE_STASHTIP_CARD}
              />
            ))}
            <Heading>{savingsCopy.EDIT_AUTOSAVE_TITLE}</Heading>
            {available.length === 0 && (
              <Text color={rebrandColors.blackTint1}>{savingsCopy.NO_AUTOSAVE_RULES}</Text>
            )}
            {available.map(category => (
              <StashtipRow
                key={category}
                category={category}
                showDescription
                onPress={open(category)}
                testID={TestIds.AVAILABLE_STASHTIP_CARD}
              />
            ))}
          </>
        )}
      </Fetched>
    </ScreenTemplate>
  );
}

/**
 * A const is not hoisted, yet it can stand below the screen, which reads it only when rendering.
 */
const Heading = ({ children }: { children: string }) => (
  <Header size={22} weight={HeaderWeight.BOLD} style={styles.heading}>
    {children}
  </Header>
);

const styles = StyleSheet.create({
  content: { gap: Spacing.XS, padding: Spacing.S },
  heading: { marginTop: Spacing.XS },
});
