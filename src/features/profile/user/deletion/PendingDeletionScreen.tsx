/*
 * Shows the farewell page for an account that is waiting to be deleted: an avatar, a chat bubble,
 * a goodbye and, if the date is known, the days that are left. The date comes from the shared
 * state, and the page changes nothing itself. Its two buttons only dispatch actions: one opens the
 * support chat to get the account back, the other logs out and restarts the app.
 */
import { differenceInDays } from 'date-fns';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DAYS_IN_PENDING_DELETION } from '@/config/appConstants';
import { ChatAvatar } from '@/features/assistant/chat/components/avatar/ChatAvatar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { logOut, openIntercom } from '@/state/shared/actions';
import { selectPendingDeletionDate } from '@/state/shared/selectors';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { readDate } from '@/utils/dates';
import { pendingDeletionCopy as copy } from './pendingDeletionCopy';

/**
 * The bubble waits this long before it comes in, and `ENTRANCE` is how long its animation then
 * takes.
 */
const PAUSE = 500;
const ENTRANCE = 200;
/**
 * Used for both width and height, so the picture's frame is square on every device.
 */
const PICTURE = scaleSmallDevice(80, 150);
/** The two buttons float over the page. */
const BUTTONS = 144;

/** Says goodbye to somebody whose account is about to go, and how long they can still change their mind. */
export default function PendingDeletionScreen() {
  const dispatch = useAppDispatch();
  // The page adds the insets to its own padding. At the bottom `BUTTONS` is added as well, or the
  // floating buttons would cover the end of the text.
  const { top, bottom } = useSafeArea();
  // Without a date, only the sentence about the remaining days is left out. `differenceInDays`
  // counts full days: if the date lies two days and twenty hours back, two are taken off
  // `DAYS_IN_PENDING_DELETION`.
  const date = useAppSelector(selectPendingDeletionDate);
  const [hasShown, setHasShown] = useState(false);
  // Effects run after the first draw, so the avatar appears without emojis and gets them as a
  // change right after. With the empty list of dependencies, later draws don't repeat this.
  useEffect(() => setHasShown(true), []);

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      FixedFooter={
        <View style={styles.buttons}>
          <Button label={copy.REOPEN_ACCOUNT} onPress={() => dispatch(openIntercom())} />
          <SecondaryButton
            label={copy.BYEEE}
            onPress={() => dispatch(logOut.request({ restartApp: true }))}
          />
        </View>
      }
    >
      <View style={[styles.page, { paddingTop: top + Spacing.S, paddingBottom: bottom + BUTTONS }]}>
        <ChatAvatar disableMenu emojis={hasShown ? copy.AVATAR_EMOJIS : []} style={styles.avatar} />
        <ChatBubbles
          animateBubbles
          initialDelay={PAUSE}
          animationDuration={ENTRANCE}
          messages={[copy.ALL_GOOD]}
        />
        <View style={styles.goodbye}>
          <SVGComponent name={SVGName.TRUST} width={PICTURE} height={PICTURE} />
          <Text centered weight={TextWeight.BOLD} size={TextSize.HEADLINE}>
            {copy.GOODBYE}
          </Text>
          {date && (
            <Text centered size={TextSize.BODY} lineHeight={22}>
              {copy.ACCOUNT_CLOSED(DAYS_IN_PENDING_DELETION - differenceInDays(new Date(), readDate(date)))}
            </Text>
          )}
        </View>
      </View>
    </ScreenTemplate>
  );
}

/**
 * `goodbye` takes the height that the avatar and the bubble leave over and centres the picture and
 * the texts in it, so it moves as the bubble's height changes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Spacing.S, gap: scaleSmallDevice(Spacing.XS, Spacing.M) },
  avatar: { position: 'relative', top: 0, alignSelf: 'center' },
  goodbye: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSmallDevice(Spacing.XS, Spacing.S),
  },
  buttons: { gap: Spacing.XS },
});
