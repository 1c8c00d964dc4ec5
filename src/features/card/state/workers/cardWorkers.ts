/*
 * Starts the workers of the card, and is loaded late through `lateSagas` in the feature. Two small
 * watchers of its own stand beside the groups it starts: one for pressed tips, one that closes the
 * kit's window when the user logs out or changes.
 */
import { put } from 'typed-redux-saga';
import { handleScreenTemplateCTA } from '@/features/shell/notifications/prompts/screenTemplates';
import { cardKit } from '@/platform/cardKit';
import { USER_CHANGED } from '@/state/reducer';
import { logOut } from '@/state/shared/actions';
import { onEach, startAll, takeEvery } from '@/state/workers';
import { addCreditBuilderTipTypeToSeenList, handleCreditBuilderTipActionButtonPress } from '../cardActions';
import { cardKitSaga } from './cardKitWorkers';
import { loadersSaga } from './loaders';
import { moneySaga } from './moneyWorkers';
import { passcodeSaga } from './passcodeWorkers';
import { phoneWalletSaga } from './phoneWalletWorkers';
import { signUpSaga } from './signUpWorkers';

/**
 * The tip is marked as seen before its button acts; a press without a tip does neither.
 */
function* onTipPress({ payload: tip }: ReturnType<typeof handleCreditBuilderTipActionButtonPress>) {
  if (!tip) return;
  yield* put(addCreditBuilderTipTypeToSeenList(tip.type));
  yield* put(handleScreenTemplateCTA(tip.actionButton));
}

export function* rootSaga() {
  yield* onEach(handleCreditBuilderTipActionButtonPress, onTipPress);
  // A card's number must not stay on the screen for whoever comes next.
  yield* takeEvery([logOut.request, USER_CHANGED], () => cardKit.closeWindow());
  yield* startAll([loadersSaga, moneySaga, passcodeSaga, cardKitSaga, phoneWalletSaga, signUpSaga]);
}
