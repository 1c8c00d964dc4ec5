/*
 * Shows the sign-up form and sends it off. The values live in the form hook, which copies them to
 * the store; the button's handler checks them and then dispatches a request that carries an auth
 * token at most, so the details themselves must already be in the store by then. Progress and
 * failure come back through selectors and drive the button's loading state and a scroll to the
 * top. The experiment's bucket decides the heading, whether the e-mail counts as given, and
 * whether the token goes along.
 */
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import type { ScrollProps } from '@/ui/templates/KeyboardViews';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { selectAuthToken } from '../../authentication/authenticationSlice';
import { SIGN_UP_STRINGS } from '../copy/registrationCopy';
import { selectRegistrationError, selectRegistrationLoading, signUp } from '../registrationSlice';
import { FormHeading } from './FormHeading';
import { SignUpFields } from './SignUpFields';
import { useFormOpening } from './useFormOpening';
import { useAttributionOptions, useSignUpForm } from './useSignUpForm';

/**
 * Action and screen are bound once here, so a call adds only the element's name and, where needed,
 * its properties.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.SignUpScreen);

/** Collects what the backend needs to open an account. */
export default function SignUpScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectRegistrationLoading);
  const registrationError = useAppSelector(selectRegistrationError);
  const authToken = useAppSelector(selectAuthToken);
  const isBSide = useIsInMultivariateTest(MultivariateTests.BETTER_LOGIN_UX, MultivariateTestBucket.B_SIDE);
  const startFlow = useProfiledDispatchedNavigation(Routes.SignUpScreen);
  const attributions = useAttributionOptions();
  const form = useSignUpForm(attributions.isInvited);
  const { details, errors, isValid } = form;

  // Reaches the template's scroll view through `scrollViewProps`. It is null until that view is
  // mounted, hence the optional calls below.
  const page = useRef<ScrollView>(null);

  useFormOpening();
  // For a failed check of the fields: that leaves `registrationError` as it was, so the effect
  // below wouldn't run and the handler has to scroll by itself.
  const showTop = () => page.current?.scrollTo({ y: 0, animated: true });
  // Runs when the error changes. When it is cleared, the value is undefined and the page stays
  // where it is.
  useEffect(() => {
    // The message stands by the first field, which a small phone has scrolled away.
    if (registrationError) page.current?.scrollTo({ y: 0, animated: true });
  }, [registrationError]);

  // `isValid` checks all the fields, also those the user hasn't been to yet, and has to be
  // awaited. When it fails, nothing is logged or sent.
  const onNext = async () => {
    if (!(await isValid())) return showTop();
    startFlow();
    logTap('primary_button', {
      isInLoginUXBSide: isBSide,
      headerString: SIGN_UP_STRINGS.HEADER(isBSide),
    });
    // Only the B side sends the token it holds; otherwise the payload is an empty object.
    dispatch(signUp.request(isBSide ? { authToken } : {}));
  };

  // Only the empty string counts as empty: a single space passes here and is left to the check in
  // `onNext`. An error blocks the button until its field is checked again, since `set` changes a
  // value without checking it.
  const isIncomplete = Object.values(details).includes('') || Object.keys(errors).length > 0;

  return (
    <ScreenTemplate
      hasBackButton
      performanceMeasure={{ screenName: Routes.SignUpScreen, interactive: !isLoading }}
      scrollViewProps={{ ref: page } as ScrollProps}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={SIGN_UP_STRINGS.BUTTON}
          onPress={onNext}
          disabled={isIncomplete}
          isLoading={isLoading}
          testID={TestIds.REGISTER_NEXT_BUTTON}
        />
      }
    >
      <FormHeading title={SIGN_UP_STRINGS.HEADER(isBSide)} text={SIGN_UP_STRINGS.TEXT} />
      <SignUpFields
        form={form}
        attributions={attributions}
        error={registrationError}
        isEmailGiven={isBSide}
      />
      <DataExplainedLink />
    </ScreenTemplate>
  );
}

function DataExplainedLink() {
  const dispatch = useAppDispatch();
  return (
    <Touchable
      accessibilityRole="link"
      style={styles.link}
      onPress={() => {
        logTap('data_explained_link');
        const url = externalLinks(externalURL.DATA_EXPLAINED_LINK, true, { app: 'true' });
        dispatch(openWebviewURL({ url }));
      }}
    >
      <SVGComponent
        name={SVGName.QUESTION_MARK}
        width={18}
        height={18}
        fillColor={rebrandColors.blue}
        strokeColor={rebrandColors.blue}
      />
      <Text weight={TextWeight.SEMIBOLD} size={TextSize.CALLOUT} color={rebrandColors.blue}>
        {SIGN_UP_STRINGS.DATA_EXPLAINED_LINK}
      </Text>
    </Touchable>
  );
}

/**
 * The link is at least 44 high although its icon is 18, which leaves more room to tap than its
 * contents alone would.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: Spacing.XXS,
    minHeight: 44,
    marginTop: Spacing.XXS,
  },
});
