import { type Answer, type Configuration, type HttpError, METHOD } from '@/api/exchange';
import { http } from '@/api/http';
import { RequestState } from '@/config/enumerations';
import { navigationIsReadyRef } from '@/navigation/navigationRefs';
import { findOpenRoute, navigatorNavigate, navigatorRemove } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { setSharedRequestState } from '@/state/shared/actions';
import { SharedRequest } from '@/state/shared/sharedState';
import { dispatch } from '@/state/store';
import { currentVisit } from '@/state/visits';
import { timeout } from '@/utils/timeout';

/** Names that the backend knows, as it spells them. */
export const apiStrings = {
  TWO_FA_REQUIRED_HEADER: 'addditional-authentication-required',
  TWO_FA_PAYLOAD_CONTAINER_KEY: 'additional_authentication',
  TWO_FA_PAYLOAD_CODE_PARAM: 'code',
  TWO_FA_PAYLOAD_CHECKPOINT_ID_PARAM: 'checkpoint_id',
  TWO_FA_SENT_DIGITS_KEY: 'last-four',
} as const;
const {
  TWO_FA_PAYLOAD_CONTAINER_KEY: CONTAINER,
  TWO_FA_PAYLOAD_CODE_PARAM: CODE,
  TWO_FA_PAYLOAD_CHECKPOINT_ID_PARAM: CHECKPOINT_ID,
} = apiStrings;

const LOOK_EVERY = 250;
// The session itself may be challenged before there is anything to open a screen in.
const LONGEST_START = 20_000;
// The navigation service tries again after a second; a screen that has not opened by then never will.
const LONGEST_OPENING = 2000;

type Body = Record<string, unknown>;
type Challenge = { checkpointId: string; sentToDigits: string };

const toChallenge = (answer: any): Challenge => ({
  checkpointId: answer?.data?.id ?? '',
  sentToDigits:
    answer?.data?.attributes?.['authentication-strategy']?.['sms-otp']?.[apiStrings.TWO_FA_SENT_DIGITS_KEY] ??
    '',
});

/** The body to repeat with the code. What is no JSON record can't carry one, and must not be lost. */
const toRecord = ({ body }: Configuration): Body | undefined => {
  if (!body) return {};
  try {
    const record = JSON.parse(body);
    return typeof record === 'object' && record && !Array.isArray(record) ? record : undefined;
  } catch {
    return undefined;
  }
};

const hadCode = ({ body, params }: Configuration) =>
  Boolean(params?.[`${CONTAINER}[${CODE}]`]) || Boolean(body?.includes(`"${CONTAINER}"`));

/**
 * The call once more, with the code or without one. Phones drop the body of a "get", and a form has none: their code
 * travels in the query.
 */
const repeated = (
  configuration: Configuration,
  body: Body,
  authentication?: { [CODE]: string; [CHECKPOINT_ID]: string },
): Configuration =>
  configuration.method === METHOD.GET || configuration.form
    ? {
        ...configuration,
        params: {
          ...configuration.params,
          [`${CONTAINER}[${CODE}]`]: authentication?.[CODE],
          [`${CONTAINER}[${CHECKPOINT_ID}]`]: authentication?.[CHECKPOINT_ID],
        },
      }
    : { ...configuration, body: JSON.stringify({ ...body, [CONTAINER]: authentication }) };

/** All demands share one, from the first until a code is accepted or the code screen is left without one. */
type Round = { isTrying?: boolean; outcome?: 'accepted' | 'left' };
let round: Round = {};

function endRound(ended: Round, outcome: Round['outcome']) {
  ended.outcome ??= outcome;
  if (round === ended) round = {};
}

const openCodeScreen = () => findOpenRoute(({ name }) => name === Routes.TwoFAEnterCodeScreen);

/**
 * A call that the backend answers with the demand for a code: asks the user for it on the code screen and sends the
 * call again. The caller never learns of it. Of several demands the latest has the screen; once its code is accepted,
 * the others' calls go again, too. When the screen is left, or never opens, all fail with the demand's own error.
 */
export async function stepUp(error: HttpError): Promise<Answer> {
  const { configuration, answer } = error;
  const body = toRecord(configuration);
  if (!body) throw error;
  const shared = round;
  if (hadCode(configuration)) {
    shared.isTrying = false;
    dispatch(setSharedRequestState({ key: SharedRequest.TWO_FA_CODE, value: RequestState.FAILURE }));
  }

  const visit = currentVisit();
  const { checkpointId, sentToDigits } = toChallenge(answer?.data);
  let code = '';
  const onCodeEntry = (entered: string) => {
    code = entered;
  };
  for (let waited = 0; !navigationIsReadyRef.current && waited < LONGEST_START; waited += LOOK_EVERY) {
    await timeout(LOOK_EVERY);
  }
  if (!shared.outcome) {
    navigatorNavigate(Routes.TwoFAEnterCodeScreen, { onCodeEntry, checkpointId, sentToDigits });
  }
  for (let waited = 0; !code && !shared.outcome; waited += LOOK_EVERY) {
    if (!openCodeScreen() && !shared.isTrying && waited > LONGEST_OPENING) endRound(shared, 'left');
    else await timeout(LOOK_EVERY);
  }
  if (visit !== currentVisit() || (!code && shared.outcome === 'left')) throw error;
  if (!code) return http.request(repeated(configuration, body));

  shared.isTrying = true;
  try {
    return await http.request(repeated(configuration, body, { [CODE]: code, [CHECKPOINT_ID]: checkpointId }));
  } finally {
    // A refused code has opened the screen again, and this has waited for the next one.
    const screen = shared.outcome ? undefined : openCodeScreen();
    endRound(shared, 'accepted');
    navigatorRemove(screen?.key);
  }
}
