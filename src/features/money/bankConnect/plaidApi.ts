import { endpoint } from '@/api/endpoint';
import type { HttpError } from '@/api/exchange';
import { http } from '@/api/http';
import type { MultivariateTestBucket } from '@/config/experiments';

/** What the user links a bank for. */
export const PlaidIntent = { DEFAULT: 'default', COVER: 'cover', DWOLLA_WALLET: 'dwolla_wallet' } as const;
export type PlaidIntent = (typeof PlaidIntent)[keyof typeof PlaidIntent];

type Tokens = { link_token: string };
const toToken = ({ link_token }: Tokens) => link_token;
/** Callers read what the backend said. */
const asItIs = (error: HttpError) => error;

const post = <Answer>(path: string, body: object) => http.post<Answer>(`api/v1/plaid/${path}`, body);

async function createLogin({ metadataJson, linkToken }: { metadataJson?: string; linkToken: string }) {
  const metadata = metadataJson ? JSON.parse(metadataJson) : '';
  return post<Record<string, MultivariateTestBucket>>('create_login', {
    metadata,
    public_token: metadata.public_token,
    link_token: linkToken,
  });
}

export const plaidApi = {
  getToken: (intent?: PlaidIntent) => endpoint(post<Tokens>('link_tokens', { intent }), toToken, asItIs),

  getReconnectToken: (loginId: string) =>
    endpoint(
      post<Tokens>('link_tokens/create_reconnect_link_token', { login_uuid: loginId }),
      toToken,
      asItIs,
    ),

  /** Makes a login of what the user has linked; answers sides of experiments. */
  onSuccess: (completion: { metadataJson?: string; linkToken: string }) =>
    endpoint(createLogin(completion), undefined, asItIs),

  onReconnectSuccess: ({ loginUuid, linkToken }: { loginUuid: string; linkToken: string }) =>
    endpoint(
      post('reconnect_success', { login_uuid: loginUuid, link_token: linkToken }),
      () => undefined,
      asItIs,
    ),

  onError: (exit: { error?: object; linkToken: string }) =>
    endpoint(
      post('on_exit', { metadata: exit, error: exit.error, link_token: exit.linkToken }),
      () => undefined,
      asItIs,
    ),
};
