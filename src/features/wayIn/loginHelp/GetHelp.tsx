import { useAppDispatch } from '@/state/hooks';
import { openIntercomWithInitialMessage } from '@/state/shared/actions';
import { Button } from '@/ui/buttons/Button';
import { Text, TextSize } from '@/ui/text/Text';
import { LoginDrawerStage } from './loginDrawerStage';
import { getHelpStrings as copy } from './loginHelpCopy';
import { Hint, logTap, StageContent } from './StageContent';

const stageKey = LoginDrawerStage.CS_INFO;

/** What to expect of the people in support, and the way to them. */
export function GetHelp() {
  const dispatch = useAppDispatch();
  const openChat = () => {
    logTap('primary_cta', { stageKey, cta: copy.CTA });
    // Takes the drawer away with everything else above the first screen.
    dispatch(openIntercomWithInitialMessage({ initialMessage: copy.INTERCOM_MESSAGE, popRoute: true }));
  };

  return (
    <StageContent stageKey={stageKey} header={copy.HEADER}>
      <Text size={TextSize.BODY} lineHeight={22}>
        {copy.TEXT}
      </Text>
      <Hint header={copy.HEADS_UP_HEADER} text={copy.HEADS_UP_TEXT} />
      <Button label={copy.CTA} onPress={openChat} />
    </StageContent>
  );
}
