/*
 * Lets the user switch automatic statement payments on or off and opens the current statement for
 * paying by hand. Turning on dispatches a request right away, whereas turning off goes to a survey
 * page first. What the switch shows is derived from the stored setting, the pending request and
 * the last wish, so a refused request falls back by itself. The row for paying by hand works only
 * while a statement is due.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { PageSection } from '@/features/card/addMoney/PageSection';
import { requestCreditBuilderCardAutopaymentSettingChange } from '@/features/card/state/cardActions';
import { CreditBuilderCardCurrentStatementState } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardCurrentStatement,
  selectCreditBuilderCardHasAutomaticStatementPayments,
  selectIsChangingAutopayment,
} from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { autoPaymentsStories } from './autopaymentTiles';
import { ErrorPill } from './ErrorPill';
import { HowItWorks } from './HowItWorks';
import { statementsCopy as copy } from './statementsCopy';

/** Who pays the statement: Fenu by itself, or the user. */
export default function AutopaymentsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isStored = useAppSelector(selectCreditBuilderCardHasAutomaticStatementPayments);
  // Tells that a change is under way, but not in which direction; isTurningOn supplies that.
  const isChanging = useAppSelector(selectIsChangingAutopayment);
  const statement = useAppSelector(selectCreditBuilderCardCurrentStatement);
  // The last wish and not the setting. It may stay true after a failure without harm, since it
  // counts only while a change is pending.
  const [isTurningOn, setIsTurningOn] = useState(false);
  // What is wanted shows as long as nobody has said no.
  const isOn = isStored || (isTurningOn && isChanging);
  // False without a statement too, so the row below is faint and dead until one is due.
  const isDue = statement?.state === CreditBuilderCardCurrentStatementState.DUE;

  // Suppose the setting is off and the user taps: isTurningOn is true, the request is pending and
  // the switch shows on. If the request fails, isChanging ends with isStored still false, and the
  // switch goes back to off. If it succeeds, isStored takes over.
  const change = (enabled: boolean) => {
    // Set for off as well. Were it left true from an earlier tap, a pending change to off could
    // show as on once the stored value is false.
    setIsTurningOn(enabled);
    // Nothing is sent for off at this point. The stored value stays true, so the switch still
    // shows on if the user returns from the survey with the setting unchanged.
    if (enabled) dispatch(requestCreditBuilderCardAutopaymentSettingChange.request({ enabled }));
    else navigation.navigate(Routes.CreditBuilderCardAutopaymentsSurveyScreen);
  };
  // The stories travel as a param, so the modal needs to know nothing of this page.
  const openStories = () =>
    navigation.navigate(Routes.FenuStoriesModal, { fenuStories: autoPaymentsStories });

  // The warning pill follows isOn, not the stored value, so it disappears as soon as turning on is
  // pending and returns if that fails.
  return (
    <ScreenTemplate hasCloseButton contentContainerStyle={styles.content}>
      <PageHeading title={copy.NEVER_MISS} text={copy.CAREFREE} />
      <PageSection title={copy.HOW_IT_WORKS}>
        <HowItWorks />
        <Touchable accessibilityRole="link" reach={12} onPress={openStories} style={styles.link}>
          <Text size={TextSize.BODY} color={rebrandColors.blue}>
            {copy.WALK_ME}
          </Text>
        </Touchable>
      </PageSection>
      <PageSection title={copy.SETTINGS}>
        <View style={styles.row}>
          <Text size={TextSize.BODY}>{copy.CAREFREE_BUILDING}</Text>
          <FenuSwitch aria-label={copy.CAREFREE_BUILDING} value={isOn} onValueChange={change} />
        </View>
        {!isOn && <ErrorPill message={copy.MISS} />}
        <Touchable
          accessibilityRole="button"
          disabled={!isDue}
          aria-disabled={!isDue}
          onPress={() => navigation.navigate(Routes.CreditBuilderCardCurrentStatementScreen)}
          style={[styles.row, !isDue && styles.faint]}
        >
          <Text size={TextSize.BODY}>{copy.HARD_WAY}</Text>
          <SVGComponent name={SVGName.CHEVRON} width={10} height={12} />
        </Touchable>
      </PageSection>
    </ScreenTemplate>
  );
}

/**
 * The two rows share one style, which keeps the switch and the link to the statement equally high;
 * faint is added on top when the latter is disabled.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  link: { alignSelf: 'flex-end' },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  faint: { opacity: 0.3 },
});
