import { put } from 'typed-redux-saga';
import { isBackendHostUrl } from '@/notices/externalLinks';
import { followWebviewPage } from '@/notices/webview';
import { setPendingDeletionDate } from '@/state/shared/actions';
import { on } from '@/state/workers';

/** The page on which a request to delete the account ends. The backend shows it to nobody else. */
const REQUESTED = '/users/current/deletion_requested';

function* onPage({ payload: url }: ReturnType<typeof followWebviewPage>) {
  if (isBackendHostUrl(url) && new URL(url).pathname === REQUESTED) {
    yield* put(setPendingDeletionDate(new Date().toISOString()));
  }
}

export function* deletionWorker() {
  yield* on(followWebviewPage, onPage);
}
