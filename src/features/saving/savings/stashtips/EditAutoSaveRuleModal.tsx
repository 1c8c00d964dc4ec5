/*
 * Shows one kind of stashtip for editing, once the route's category is found in the catalogue. The
 * rule on screen is put together on each render from the stored rule, or a generated one if there
 * is none, with the user's changes on top. Fields and the merchant picker report back through
 * apply, and the footer dispatches the result as a create, an update or a removal. The screen does
 * not close itself after these.
 */
import isDeepEqual from 'fast-deep-equal';
import { useMemo, useState } from 'react';
import { Alert, StyleSheet } from 'react-native';
import { selectMerchants } from '@/features/money/transactions/state/selectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryDangerButton } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { savingsCopy } from '../savingsCopy';
import { AutoSaveCategory } from '../savingsEnums';
import type { AutoSaveRuleRecord } from '../savingsRecords';
import {
  createAutoSaveRule,
  disableAutoSaveRule,
  selectAutoSaveRuleForCategory,
  selectSavingsLoading,
  updateAutoSaveRule,
} from '../savingsSlice';
import { generateAutoSaveRule } from './generateAutoSaveRule';
import { type RuleChange, renderFieldsForCategory } from './ruleFields';
import { stashtipCatalogue } from './stashtipCatalogue';

declare module '@/navigation/routes' {
  // Merges the params of this route into the shared interface, beside the screen that reads them.
  interface RouteParams {
    EditAutoSaveRuleModal: { autoSaveCategory: AutoSaveCategory };
  }
}

type Props = ScreenProps<'EditAutoSaveRuleModal'>;

export default function EditAutoSaveRuleModal({ route, ...props }: Props) {
  const category = route.params?.autoSaveCategory;
  // hasOwn accepts only the catalogue's own keys, so an inherited name such as toString does not
  // pass. Editor can then read its entry without a check.
  const isKnown = category !== undefined && Object.hasOwn(stashtipCatalogue, category);
  useLeaveUnless(isKnown);
  return isKnown ? <Editor {...props} category={category} /> : null;
}

/** Adds a stashtip, changes the one of its kind that there is, or removes it. */
function Editor({ navigation, category }: Pick<Props, 'navigation'> & { category: AutoSaveCategory }) {
  const dispatch = useAppDispatch();
  const symbol = useUserCurrencySymbol();
  const isLoading = useAppSelector(selectSavingsLoading);
  const stored = useAppSelector(state => selectAutoSaveRuleForCategory(state, category));
  const [firstMerchant] = useAppSelector(selectMerchants);
  // Memoised so that the generated rule stays the same object until the category or the first
  // merchant changes.
  const fresh = useMemo(() => generateAutoSaveRule(category, firstMerchant), [category, firstMerchant]);
  // Only what the user has touched is kept here: the stored one may still arrive, or change.
  const [change, setChange] = useState<RuleChange>({});
  // The later spread wins: a touched field keeps the user's value while the others follow the
  // store. The merge is shallow, so a nested object such as merchant must be given whole.
  const rule = { ...(stored ?? fresh), ...change } as AutoSaveRuleRecord;
  // Without a merchant id neither saving nor deleting can be pressed.
  const lacksMerchant = rule.category === AutoSaveCategory.MERCHANT_SAVE && !rule.merchant.id;

  // Builds on the former state rather than the rendered one, so two changes in a row are both
  // kept.
  const apply = (more: RuleChange) => setChange(former => ({ ...former, ...more }));
  const chooseMerchant = () =>
    navigation.navigate(Routes.SelectMerchantModal, {
      // Only these three fields are copied, which keeps anything else on the chosen merchant out
      // of the rule and out of the comparison with the stored one.
      onMerchantSelect: ({ id, name, icon }) => apply({ merchant: { id, name, icon } }),
    });
  // Used for closing only while no rule of this kind is stored. Staying has no handler, so that
  // choice merely dismisses the alert.
  const askBeforeLeaving = () =>
    Alert.alert(savingsCopy.ALERT.TITLE, savingsCopy.ALERT.DESCRIPTION, [
      { text: savingsCopy.ALERT.STAY },
      {
        text: savingsCopy.ALERT.LEAVE,
        onPress: () => navigation.navigate(Routes.EditAutoSaveRulesModal, sideways),
      },
    ]);

  // A new rule of any kind gets the save button, a stored ROUND_UP only the delete button. Saving
  // is disabled while the rule equals the stored one, so a value changed and then put back sends
  // nothing. A new rule is compared with undefined and so can be saved untouched.
  const { title, estimatedSaveAmount, longDescription } = stashtipCatalogue[category];
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onClose={stored ? undefined : askBeforeLeaving}
      testID={TestIds.EDIT_AUTOSAVE_RULE_SCREEN}
      contentContainerStyle={styles.content}
      FixedFooter={
        <>
          {(!stored || category !== AutoSaveCategory.ROUND_UP) && (
            <Button
              label={stored ? savingsCopy.UPDATE_AUTOSAVE_RULE_BUTTON : savingsCopy.ADD_AUTOSAVE_RULE_BUTTON}
              disabled={lacksMerchant || isLoading || isDeepEqual(rule, stored)}
              isLoading={isLoading}
              onPress={() =>
                dispatch(stored ? updateAutoSaveRule.request(rule) : createAutoSaveRule.request(rule))
              }
              testID={TestIds.SAVE_STASHTIP_BUTTON}
            />
          )}
          {stored && (
            <SecondaryDangerButton
              label={savingsCopy.DELETE_AUTOSAVE_RULE_BUTTON}
              disabled={lacksMerchant || isLoading}
              onPress={() => dispatch(disableAutoSaveRule.request(stored.id))}
            />
          )}
        </>
      }
    >
      <Header uppercase centered size={TextSize.PAGE_TITLE} weight={HeaderWeight.BOLD}>
        {title}
      </Header>
      <Text centered hasRichText color={rebrandColors.blackTint1}>
        {estimatedSaveAmount}
      </Text>
      <Text centered hasRichText lineHeight={18}>
        {longDescription}
      </Text>
      <Text centered lineHeight={18}>
        {savingsCopy.ON_THURSDAYS_COPY}
      </Text>
      {renderFieldsForCategory(rule, apply, symbol, chooseMerchant)}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.M, padding: Spacing.S } });
