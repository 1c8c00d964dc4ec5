/*
 * Asks for confirmation before a new two-factor code is requested. A press marks the shared
 * request as in progress and dispatches the request action with the checkpoint id; from then on
 * the drawer only follows the shared state, and closes itself on success. That state lives in the
 * store and outlives a single drawer, so it is reset on mount, and a success counts only after a
 * press made here.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resendTwoFACode, setSharedRequestState } from '@/state/shared/actions';
import { selectTwoFAResendCodeSharedRequestState } from '@/state/shared/selectors';
import { SharedRequest } from '@/state/shared/sharedState';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';

declare module '@/navigation/routes' {
  interface RouteParams {
    ResendConfirmationDrawer: { checkpointId?: string };
  }
}

const { TITLE, RESEND_CTA, CANCEL } = sharedStrings.TWOFA.ResendConfirmationDrawer;
const resendState = (value: RequestState) =>
  setSharedRequestState({ key: SharedRequest.TWO_FA_RESEND_CODE, value });

/** Makes sure that the code is wanted again, and closes once it has been sent. */
export default function ResendConfirmationDrawer({ route }: ScreenProps<'ResendConfirmationDrawer'>) {
  const { checkpointId = '' } = route.params ?? {};
  // Looks at the raw param, because the default above makes a missing id look like one that was
  // passed.
  useLeaveUnless(route.params?.checkpointId !== undefined);
  const state = useAppSelector(selectTwoFAResendCodeSharedRequestState);
  const [isPressed, setIsPressed] = useState(false);
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  const drawer = useRef<DrawerWrapperRef>(null);
  const close = () => drawer.current?.triggerAnimateClose();

  // Clears what an earlier drawer left in the store. Effects run after the first render, so that
  // render can still see the old value.
  useEffect(() => {
    dispatch(resendState(RequestState.NONE));
  }, [dispatch]);

  // An earlier drawer's success is not this one's.
  useEffect(() => {
    if (isPressed && state === RequestState.SUCCESSFUL) drawer.current?.triggerAnimateClose();
  }, [isPressed, state]);

  const resend = () => {
    setIsPressed(true);
    logEventDeprecated(AnalyticEvents.TWO_FA_RESEND_CODE_SUBMIT, { checkpointId });
    // Belongs to the same press as setIsPressed: the effect above needs a press and SUCCESSFUL
    // together, so an old success has to be gone by the time the press is seen.
    dispatch(resendState(RequestState.PROCESSING));
    dispatch(resendTwoFACode.request({ checkpointId }));
  };
  // Blocks a second press while a request is under way. A failure ends PROCESSING without closing
  // the drawer, so the button works again for another try.
  const isSending = state === RequestState.PROCESSING;

  return (
    <DrawerWrapper ref={drawer} maxHeight={235} onClose={() => finish()}>
      <Text size={TextSize.HEADLINE} weight={TextWeight.MEDIUM} centered style={styles.title}>
        {TITLE}
      </Text>
      <Button label={RESEND_CTA} onPress={resend} disabled={isSending} isLoading={isSending} />
      <SecondaryButton label={CANCEL} onPress={close} />
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: Spacing.M } });
