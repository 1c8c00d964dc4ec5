import { type BackendModule, open, reply } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import { appButton, page, withUser } from '../pages';
import { deletionRequests, people } from '../people';
import { endSessionsOf } from '../wayIn/sessions';

const DAY = 86_400_000;
/** For 30 whole days the app says that there is still time. */
const TIME_TO_THINK = 31 * DAY;

/** The page on which somebody asks for their account to be deleted, and its end. Signing in again takes it back. */
export const deletion: BackendModule = backend => {
  const requests = deletionRequests(backend);

  const isOver = whenJobEnds(backend, 'accountDeleted', ({ id, asked }: { id: string; asked: string }) => {
    if (requests[id] !== asked) return;
    endSessionsOf(backend, id);
    backend.forget(id);
    people(backend).remove(id);
  });

  return {
    'GET users/current/delete': open(call =>
      withUser(backend, call, () =>
        page({
          title: 'Delete your account',
          emoji: '💔',
          content: `<p>Your account and everything in it goes. You have 30 days to change your mind.</p>
<form method="post"><button>Delete my account</button></form>${appButton('Keep it', {}, 'quiet')}`,
        }),
      ),
    ),

    'POST users/current/delete': open(call =>
      withUser(backend, call, ({ id, email }) => {
        if (!requests[id]) {
          const asked = backend.now().toISOString();
          requests[id] = asked;
          startJob(backend, { takes: TIME_TO_THINK, atEnd: isOver({ id, asked }) });
          const text =
            'Your account is closed, and is deleted in 30 days. To keep it, sign in again until then.';
          backend.send({ to: email, kind: 'email', text });
        }
        return reply('', { status: 303, headers: { location: '/users/current/deletion_requested' } });
      }),
    ),

    /** The app takes this address for a request: nobody else may get here. */
    'GET users/current/deletion_requested': open(call =>
      withUser(backend, call, ({ id }) => {
        if (!requests[id]) return reply('', { status: 303, headers: { location: '/users/current/delete' } });
        return page({
          title: 'Delete your account',
          emoji: '💔',
          heading: 'So long, then',
          content: `<p>Your account and all that is in it goes in 30 days. Until then you can change your mind: log out, and sign in again.</p>${appButton('Close')}`,
        });
      }),
    ),
  };
};
