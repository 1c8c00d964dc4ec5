/*
 * Holds the work behind each kind of link. The link worker asks handlerOf for the handler that
 * fits the link's value, runs it with the link's fields, and takes up the next link once it has
 * returned. Any field may be missing, so handlers test what they can't do without. They then put
 * actions or navigate directly. Those wrapped in signedIn do nothing for a visitor, while the
 * links for signing in and signing up work without a session.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { buildConfig } from '@/config/buildConfig';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { openCreditBuilderCardPasscodeChange } from '@/features/card/state/cardActions';
import { setAuthToken } from '@/features/wayIn/authentication/authenticationSlice';
import { updateSignUpDetails } from '@/features/wayIn/registration/registrationSlice';
import { findOpenRoute, navigatorNavigate, navigatorReset } from '@/navigation/navigationService';
import { isRouteKey, Routes } from '@/navigation/routes';
import { openWebviewURL } from '@/notices/webview';
import { getBaseURL } from '@/state/baseUrl';
import { openIntercom, setDeepLinkFollowed } from '@/state/shared/actions';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { logInByLink } from './logInByLink';

/** What a link carries besides the value that says what it is for. */
export type LinkParameters = Record<string, string | undefined>;

/** Where the pages of a bank connection live that a link may open. */
const bankConnectionHosts = (
  process.env.EXPO_PUBLIC_BANK_CONNECTION_HOSTS || 'secure.plaid.com,cdn.plaid.com'
).split(',');

/**
 * Gives undefined for a missing or malformed address, where the constructor alone would throw and
 * end the handler.
 */
const toURL = (address = '') => (URL.canParse(address) ? new URL(address) : undefined);

function* handleAppRoute({ app_route: route }: LinkParameters) {
  // The name comes from outside, and is used below as a key of Routes. An unknown one ends here,
  // before anything is recorded or reset.
  if (!isRouteKey(route)) return;
  yield* put(setDeepLinkFollowed(route));
  const tabs = findOpenRoute(({ name }) => name === Routes.ScreenTabNavigator);
  // Tabs that are open stay as they are: made anew, they would flash.
  navigatorReset({
    index: 0,
    routes: [(tabs as { name: 'ScreenTabNavigator' }) ?? { name: Routes.ScreenTabNavigator }],
  });
  // Goes on top of the reset stack: with a web page open over the tabs, the tabs and the new route
  // remain, and a way back leads to the tabs.
  navigatorNavigate(Routes[route]);
}

function* handleMessage({ message }: LinkParameters) {
  if (message) yield* put(sendMessageAndSwitchTab({ text: message }));
}

/** Anybody can write a link: it opens no page but those of the bank connection, and the backend's own. */
function* handlePlaidUkConnect({ url }: LinkParameters) {
  const page = toURL(url);
  // An origin is scheme, host and port together. Two addresses that can't be parsed would both
  // give undefined and count as equal, which is why the next line tests the page as well.
  const isOwn = page?.origin === toURL(getBaseURL())?.origin;
  // The host is compared whole, port included: a subdomain of a listed host, or an unusual port on
  // it, does not match.
  if (page && (isOwn || (page.protocol === 'https:' && bankConnectionHosts.includes(page.host)))) {
    yield* put(openWebviewURL({ url: page.href }));
  }
}

function* handleLogin({ token, is_onboarding }: LinkParameters) {
  logEvent({ component: 'signInEmailRecognisedEmail' });
  if (!token) return;
  // Parameters are text, so the flag is compared with "true"; the text "false" would be truthy.
  // The handler waits for the sign-in, which keeps the link under way and a second tap on it
  // without effect.
  yield* logInByLink({ authenticationToken: token, isNewUser: is_onboarding === 'true' });
}

function* handleWebview({ webview }: LinkParameters) {
  if (!webview) return;
  // Joined first and parsed afterwards, because the added text can change the host: after a bare
  // host, a value that begins with "@" turns that host into a user name.
  const page = toURL(getBaseURL() + webview);
  if (page?.host === toURL(getBaseURL())?.host) yield* put(openWebviewURL({ url: page!.href }));
}

function* handleResetPasscode({ token }: LinkParameters) {
  if (token) yield* put(openCreditBuilderCardPasscodeChange({ token }));
}

function handleDeferredDeepLinkTest(parameters: LinkParameters) {
  logEventDeprecated(AnalyticEvents.APPS_FLYER_ON_RECEIVED_DEFERRED_DEEP_LINK_TEST, {
    params: { ...parameters },
  });
}

/**
 * Both callers run this before they navigate, so that the token and the email are in the store
 * when the next screen opens.
 */
function* keepVisitor({ token, email }: LinkParameters) {
  yield* put(setAuthToken(token ?? ''));
  yield* put(updateSignUpDetails({ email }));
}

function* handleFindUser(parameters: LinkParameters) {
  const extra = { navigatingTo: Routes.VerifyPhoneNumberScreen, email: parameters.email };
  logEvent({ component: 'signInPhoneNumberRecognisedEmail', extra });
  yield* keepVisitor(parameters);
  navigatorNavigate(Routes.VerifyPhoneNumberScreen, { isInSignInFlow: true });
}

function* handleSignUpWithoutVerificationCode(parameters: LinkParameters) {
  const extra = { navigatingTo: Routes.SignUpScreen, email: parameters.email };
  logEvent({ component: 'signUpEmailNotRecognisedEmail', extra });
  yield* keepVisitor(parameters);
  navigatorNavigate(Routes.SignUpScreen);
}

function handleRetryLogin() {
  logEvent({ component: 'reenterMyEmailCTA', extra: { navigatingTo: Routes.SignInScreen } });
  navigatorNavigate(Routes.SignInScreen);
}

/** Staff choose an update before they sign in, too. In other builds the link leads to the chat, where users are. */
function* handleCodepushDeeplink({ deployment_name, deployment_key }: LinkParameters) {
  if (!buildConfig.PAW_GATE && !(yield* select(isAuthenticatedUser))) return;
  // Records the update screen in either build, also where the next line leads to the chat instead.
  yield* put(setDeepLinkFollowed(Routes.CodePushScreen));
  if (!buildConfig.PAW_GATE) return navigatorNavigate(Routes.ChatScreen);
  navigatorNavigate(Routes.CodePushScreen, {
    deploymentName: deployment_name,
    deploymentKey: deployment_key,
  });
}

function* handleOpenIntercom() {
  yield* put(openIntercom());
}

type Handler = (parameters: LinkParameters) => Generator<any, void, any> | void;

const signedIn = (handle: Handler): Handler =>
  function* (parameters) {
    // Asked when the link is followed, not when it arrives. A visitor's link is dropped and does
    // not come back after they sign in. The call takes plain functions and generators alike, and
    // waits for the latter.
    if (yield* select(isAuthenticatedUser)) yield* call(handle, parameters);
  };

/** By the link's `deep_link_value`. The values "plaid_oauth" and "referral_code" exist too, and ask for nothing. */
const handlers: Record<string, Handler> = {
  app_route: signedIn(handleAppRoute),
  message: signedIn(handleMessage),
  plaid_uk_connect: handlePlaidUkConnect,
  login: handleLogin,
  webview: signedIn(handleWebview),
  reset_passcode: signedIn(handleResetPasscode),
  deferred_deep_link_test: handleDeferredDeepLinkTest,
  find_user: handleFindUser,
  sign_up: handleSignUpWithoutVerificationCode,
  retry_login: handleRetryLogin,
  codepush: handleCodepushDeeplink,
  intercom: signedIn(handleOpenIntercom),
};

/**
 * Looks only at the table's own keys. A plain lookup of "constructor" would find what every object
 * inherits, and the worker would run it.
 */
export const handlerOf = (value: unknown) =>
  typeof value === 'string' && Object.hasOwn(handlers, value) ? handlers[value] : undefined;
