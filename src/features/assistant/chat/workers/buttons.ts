/*
 * Turns presses on the assistant's buttons and quick replies into effects such as a sent message,
 * an opened page or copied text. A button's own action is tried first through handleActionButton,
 * and its type decides only when that reports nothing done. A quick reply goes out as a message
 * unless its postback names the recategorisation drawer and the transaction is found in the store.
 * Both paths share the haptic tap, but the guard against double taps covers buttons alone.
 */
import { Linking } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { CopyToClipboardNotificationType } from '@/config/enumerations';
import { FeatureFlag } from '@/config/features';
import { selectTransactionById } from '@/features/money/transactions/state/selectors';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { openWebviewURL } from '@/notices/webview';
import {
  copyToClipboard,
  openIntercom,
  openIntercomWithInitialMessage,
  openShareSheet,
  triggerHapticFeedback,
} from '@/state/shared/actions';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { select, takeEvery } from '@/state/workers';
import { type ChatButtonRecord, IChatButtonActionType as Type } from '../chatMessage';
import { matchesRoute } from '../messageHelpers';
import { parsePostbackName, parsePostbackParameters } from '../postbacks';
import { onButtonPress, onQuickReplyPress, sendMessage } from '../state/actions';
import { handleActionButton } from './buttonActions';

function* openOutside(url: string) {
  try {
    // The pair calls openURL with Linking as its this. A rejected promise lands in the catch, so a
    // link that cannot be opened ends in a notice and not in a failed worker.
    yield* call([Linking, Linking.openURL], url);
  } catch {
    yield* sayThatItFailed();
  }
}

/** What a button does by its type. One that misses what its type needs does nothing. */
function* handleURLButton(button: ChatButtonRecord, msgUuid: string) {
  const { type, text, postback, url, appRoute, routeParams, clipboardText, intercomMessage } = button;
  switch (type) {
    case Type.POSTBACK:
      yield* put(sendMessage.request({ text, postback }));
      break;
    case Type.URL:
      if (url) yield* put(openWebviewURL({ url }));
      break;
    case Type.DEEPLINK:
      if (url) yield* openOutside(url);
      break;
    case Type.SHARE:
      if (button.referralTextWithLink) {
        yield* put(openShareSheet({ message: button.referralTextWithLink, msgUuid }));
      }
      break;
    case Type.NATIVE_SHARE:
      // Either half is enough: with only shareUrl set, the message goes out as an empty string
      // beside the url.
      if (button.shareText || button.shareUrl) {
        yield* put(
          openShareSheet({ message: button.shareText ?? '', url: button.shareUrl ?? undefined, msgUuid }),
        );
      }
      break;
    case Type.APP_ROUTE:
      // The check has to come first, since appRoute is used as a key into Routes.
      if (matchesRoute(appRoute)) navigatorNavigate(Routes[appRoute], routeParams ?? undefined);
      break;
    case Type.CLIPBOARD:
      if (clipboardText) {
        const notificationType = CopyToClipboardNotificationType.Toast;
        yield* put(copyToClipboard({ value: clipboardText, notificationType }));
      }
      break;
    case Type.INTERCOM:
      // Unlike the types above, this one needs nothing from the button: without an initial message
      // the plain Intercom opens.
      yield* put(
        intercomMessage
          ? openIntercomWithInitialMessage({ initialMessage: intercomMessage })
          : openIntercom(),
      );
  }
}

function* tap(flag: FeatureFlag) {
  if (yield* select(selectHasFeatureFlag, flag)) yield* put(triggerHapticFeedback('selection'));
}

/** How long after a press another one belongs to it, in milliseconds: the second tap may even hit the next button. */
const ONE_PRESS = 500;

function* handleButtonPress({ payload: { button, msgUuid } }: ReturnType<typeof onButtonPress>) {
  yield* tap(FeatureFlag.CHAT_BUTTON_HAPTIC_FEEDBACK);
  const isDone = yield* handleActionButton(button.action);
  if (!isDone) yield* handleURLButton(button, msgUuid);
}

const RECATEGORISE = 'USER_CATEGORY_RECATEGORISATION_DRAWER';

function* handleQuickReplyPress({ payload: { text, postback } }: ReturnType<typeof onQuickReplyPress>) {
  yield* tap(FeatureFlag.CHAT_QUICK_REPLY_HAPTIC_FEEDBACK);
  if (postback && parsePostbackName(postback) === RECATEGORISE) {
    const { transaction_uuid: id = '' } = parsePostbackParameters(postback);
    const transaction = yield* select(selectTransactionById, id);
    // An unknown transaction falls through to the message below, so the press still gets sent.
    if (transaction) {
      // The drawer answers the assistant itself, once a category has been chosen.
      const params = {
        sendUserAnnotationPostbackOnClose: true,
        hideCurrentCategory: true,
        postbackText: text,
      };
      navigatorNavigate(Routes.CategoryDrawer, { transaction, ...params });
      return;
    }
  }
  yield* put(sendMessage.request({ text, postback }));
}

export function* buttonsWorker() {
  let pressedAt = 0;
  yield* takeEvery(onButtonPress, function* (press: ReturnType<typeof onButtonPress>) {
    const isSecondTap = Date.now() - pressedAt < ONE_PRESS;
    // Set before the handler's first yield, so a tap during slow work is still measured against
    // this one. Dropped taps move the time on as well: with presses at 0, 400 and 800 ms, the
    // second and the third are both dropped, each being 400 ms after the one before. A gap of
    // exactly 500 ms counts as a new press.
    pressedAt = Date.now();
    if (!isSecondTap) yield* handleButtonPress(press);
  });
  yield* takeEvery(onQuickReplyPress, handleQuickReplyPress);
}
