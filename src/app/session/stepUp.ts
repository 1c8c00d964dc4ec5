import { type Answer, type Configuration, type HttpError, METHOD } from '@/api/exchange';
import { http } from '@/api/http';
import { timeout } from '@/api/serverJobs';
import { RequestState } from '@/config/enumerations';
import { navigationIsReadyRef } from '@/navigation/navigationRefs';
import { findOpenRoute, navigatorNavigate, navigatorRemove } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { setSharedRequestState } from '@/state/shared/actions';
import { SharedRequest } from '@/state/shared/sharedState';
import { dispatch } from '@/state/store';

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

/** Phones drop the body of a "get": its code travels in the query. */
const withCode = (
  configuration: Configuration,
  body: Body,
  code: string,
  checkpointId: string,
): Configuration =>
  configuration.method === METHOD.GET
    ? {
        ...configuration,
        params: {
          ...configuration.params,
          [`${CONTAINER}[${CODE}]`]: code,
          [`${CONTAINER}[${CHECKPOINT_ID}]`]: checkpointId,
        },
      }
    : {
        ...configuration,
        body: JSON.stringify({ ...body, [CONTAINER]: { [CODE]: code, [CHECKPOINT_ID]: checkpointId } }),
      };

/**
 * A call that the backend answers with the demand for a code: asks the user for it on the code screen and sends the
 * call again. The caller never learns of it. When the screen is left, never opens, or is taken over by a later
 * demand, the call fails with the demand's own error.
 */
export async function stepUp(error: HttpError): Promise<Answer> {
  const { configuration, answer } = error;
  const body = toRecord(configuration);
  if (!body) throw error;
  if (hadCode(configuration)) {
    dispatch(setSharedRequestState({ key: SharedRequest.TWO_FA_CODE, value: RequestState.FAILURE }));
  }

  const { checkpointId, sentToDigits } = toChallenge(answer?.data);
  let code = '';
  const onCodeEntry = (entered: string) => {
    code = entered;
  };
  const ownScreen = () =>
    findOpenRoute(
      ({ name, params }) => name === Routes.TwoFAEnterCodeScreen && params?.onCodeEntry === onCodeEntry,
    );
  for (let waited = 0; !navigationIsReadyRef.current && waited < LONGEST_START; waited += LOOK_EVERY) {
    await timeout(LOOK_EVERY);
  }
  navigatorNavigate(Routes.TwoFAEnterCodeScreen, { onCodeEntry, checkpointId, sentToDigits });
  for (let waited = 0; !code; waited += LOOK_EVERY) {
    if (!ownScreen() && waited > LONGEST_OPENING) throw error;
    await timeout(LOOK_EVERY);
  }

  try {
    return await http.request(withCode(configuration, body, code, checkpointId));
  } finally {
    // A second demand has taken the screen over by now; otherwise it has done its work.
    const screen = ownScreen();
    if (screen) navigatorRemove(screen.key);
  }
}
