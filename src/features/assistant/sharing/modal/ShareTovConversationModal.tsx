/*
 * Shows the picture of a conversation together with the share buttons, and hands a fresh capture
 * of it to the chosen target. Each press takes the same path: wait until the graphic is at rest,
 * capture it, give the file to the platform, log the outcome. The graphic reports its settled
 * parts through settle, which is what the waiting press depends on. Opened without messages, the
 * screen draws nothing and leaves.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { logEvent } from '@/analytics/analyticsLogging';
import { chatCopy } from '@/features/assistant/chat/copy/chatCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { pictureSharing } from '@/platform/pictureSharing';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { castShadow } from '@/ui/tokens/castShadow';
import { colors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import {
  type GraphicPart,
  type GraphicProps,
  TovShareMessageGraphic,
} from '../messages/TovShareMessageGraphic';
import type { SessionId } from '../toneOfVoiceSlice';
import { FenuShareActions } from './FenuShareActions';
import { useStillPicture } from './useStillPicture';

/**
 * The graphic's own props travel as route parameters, except onSettle, which the page supplies
 * itself.
 */
type Params = Omit<GraphicProps, 'onSettle'> & { attributionLink: string; sessionId: SessionId };

declare module '@/navigation/routes' {
  interface RouteParams {
    ShareTovConversationModal: Params;
  }
}

const SharingService = {
  DEVICE_ACTION_SHEET: 'device_action_sheet',
  INSTAGRAM_STORY: 'instagram_story',
  FACEBOOK_POST_OPTIONS: 'facebook_post_options',
  MAIL: 'mail',
} as const;
const SharingServiceStatus = { SUCCESS: 'success', FAILURE: 'failure', DISMISSED: 'dismissed' } as const;
type Status = (typeof SharingServiceStatus)[keyof typeof SharingServiceStatus];

/** Shares a part of a conversation as a picture. */
export default function ShareTovConversationModal({ route }: ScreenProps<'ShareTovConversationModal'>) {
  // A link opens the screen without messages, which makes params falsy. An empty list is truthy
  // and passes.
  const params = route.params?.messages && (route.params as Params);
  // Has to stand before the return, as hooks must run on every render. The hooks of the page
  // itself sit in SharePage, which mounts only with parameters.
  useLeaveUnless(params);
  return params ? <SharePage {...params} /> : null;
}

/**
 * Taking out the link and the session leaves in graphic just what is spread into the drawn
 * component.
 */
function SharePage({ attributionLink, sessionId, ...graphic }: Params) {
  const { top } = useSafeArea();
  const { messages, borderColor, backgroundColor, chatTheme } = graphic;
  const hasGround = Boolean(chatTheme?.backgroundImageUrl || chatTheme?.backgroundVideoUrl);
  // The list counts on the first render only, because the hook keeps it in a ref. A part listed
  // here but never settled would hold up a press until the hook's wait runs out, so 'ground' is
  // named only if the theme has an image or a video.
  const { settle, untilStill } = useStillPicture<GraphicPart>(
    hasGround ? ['ground', 'sticker'] : ['sticker'],
  );
  // Sits on the inner view, so the shadow and margin around it stay out of the capture. That view
  // is marked as not collapsable, since Android may otherwise drop it from the native tree and
  // leave nothing to capture.
  const picture = useRef<View>(null);

  const logShareEvent = (sharingService: string, status: Status) => {
    const extra = { sharingService, status, flowRootId: messages[0]?.flowRootId, sessionId };
    logEvent({ component: Routes.ShareTovConversationModal, route: Routes.ShareTovConversationModal, extra });
  };
  /** Hands a new picture over. Whatever goes wrong is logged, and the page stays as it is. */
  const by =
    (service: string, share: (picture: string) => Promise<[service: string, status: Status]>) => async () => {
      // The order matters: a capture before the wait could catch the bubbles in motion or a
      // sticker not yet loaded.
      try {
        await untilStill();
        logShareEvent(...(await share(await pictureSharing.capture(picture))));
      } catch {
        // No outcome came back here, so the service named by the caller is logged: a mail that
        // throws gives 'mail' with 'failure'.
        logShareEvent(service, SharingServiceStatus.FAILURE);
      }
    };
  // For targets that return nothing: a resolved promise counts as success and a rejected one as
  // failure, so 'dismissed' can't come from here.
  const directly = (service: string, give: (picture: string) => Promise<void>) =>
    by(service, async file => {
      await give(file);
      return [service, SharingServiceStatus.SUCCESS];
    });
  const frame = {
    title: 'Fenu',
    topColor: borderColor,
    bottomColor: backgroundColor,
    link: attributionLink,
  };
  const { DEVICE_ACTION_SHEET, INSTAGRAM_STORY, FACEBOOK_POST_OPTIONS, MAIL } = SharingService;

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      title={chatCopy.TONE_OF_VOICE_SHARING.SHARE_MODAL.HEADING}
      style={styles.page}
    >
      <View style={[styles.top, { height: top + TOP }]} />
      <ScrollView style={{ marginTop: top + NAV_BAR_HEIGHT }}>
        <View style={styles.shadow}>
          <View ref={picture} collapsable={false}>
            <TovShareMessageGraphic {...graphic} onSettle={settle} />
          </View>
        </View>
        <FenuShareActions
          instagramOnPress={directly(INSTAGRAM_STORY, file => pictureSharing.toStory(file, frame))}
          facebookOnPress={directly(FACEBOOK_POST_OPTIONS, pictureSharing.toFacebook)}
          emailOnPress={directly(MAIL, pictureSharing.toMail)}
          moreActionOnPress={by(DEVICE_ACTION_SHEET, async file => {
            // A completed share is logged under the activity the system names, or as
            // 'device_action_sheet' if it names none. Closing the sheet is an outcome of its own,
            // not a failure.
            const { shared, activityType } = await pictureSharing.toAny(file);
            return shared
              ? [activityType ?? DEVICE_ACTION_SHEET, SharingServiceStatus.SUCCESS]
              : [DEVICE_ACTION_SHEET, SharingServiceStatus.DISMISSED];
          })}
        />
      </ScrollView>
    </ScreenTemplate>
  );
}

/** Of the white ground behind the title, below the status bar. */
const TOP = 104;

const styles = StyleSheet.create({
  page: { backgroundColor: '#FAF8FE' },
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: colors.white,
  },
  shadow: {
    margin: Spacing.L,
    marginBottom: Spacing.S,
    borderRadius: 12,
    ...castShadow({ color: colors.black, x: 0, y: 10, opacity: 0.32, blur: 4 }, { elevation: 8 }),
  },
});
