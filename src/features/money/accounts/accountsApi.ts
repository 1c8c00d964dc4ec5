/*
 * Builds the requests for logins and accounts and pairs most of them with a function that turns
 * the answer into the app's own records. Updates and removals name their record in the address.
 * Answers come in two shapes: documents, and for the main account a plain object or nothing, so
 * there is a reader for each.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { needed } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, deserializeJsonObject, toRecord } from '@/api/records';
import { transformRawAccount, transformRawSummary } from './bankRecords';

const accountsApiUrls = {
  logins: 'api/v1/logins?include=accounts',
  mainAccount: 'api/v1/accounts/main_account',
  identifyMainAccount: 'api/v1/accounts/identify_main_account',
  // Hiding, removing and making an account the main one share this address and differ in method:
  // patch, delete and put.
  updateAccount: (id: string) => `api/v1/accounts/${id}`,
  deleteLogin: (id: string) => `api/v1/logins/${id}`,
};

type Id = { id: string };

/** Without a body there is no account: nobody has a main account before linking a bank. */
function toAccount(body?: object | null) {
  // An absent body gives null as a proper answer. A body without an id is another matter:
  // transformRawAccount accepts even an empty record, so the id is checked separately.
  if (!body) return null;
  const account = transformRawAccount(toRecord(body));
  needed(account.id, 'id of an account');
  return account;
}
const documentToAccount = (body?: Document) =>
  body ? transformRawAccount(deserializeJsonObject(body)) : null;

/** A removal says once more in its body what it removes. */
const removal = ({ id }: Id) => ({ body: { attributes: { id } } });

export const accountsApi = {
  getLogins: () => endpoint(http.get<Document>(accountsApiUrls.logins), transformRawSummary),
  /** The document as sent. */
  getLoginsData: () => endpoint(http.get<Document>(accountsApiUrls.logins)),
  // The whole argument becomes the payload, so the id is sent in the body as well as in the
  // address.
  toggleAccount: (account: Id & { disconnected: boolean }) =>
    endpoint(
      http.patch<Document>(accountsApiUrls.updateAccount(account.id), buildApiPayload(account)),
      documentToAccount,
    ),
  deleteAccount: (account: Id) =>
    endpoint(http.delete(accountsApiUrls.updateAccount(account.id), removal(account))),
  deleteLogin: (login: Id) => endpoint(http.delete(accountsApiUrls.deleteLogin(login.id), removal(login))),
  getMainAccount: () => endpoint(http.get<object | null>(accountsApiUrls.mainAccount), toAccount),
  /** The backend chooses. */
  identifyMainAccount: () =>
    endpoint(http.post<object | null>(accountsApiUrls.identifyMainAccount), toAccount),
  // Sends just the flag for the new main account; no request here takes it from the previous one.
  updateMainAccount: ({ id }: Id) =>
    endpoint(
      http.put<Document>(accountsApiUrls.updateAccount(id), buildApiPayload({ main: true })),
      documentToAccount,
    ),
};
