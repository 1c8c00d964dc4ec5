/*
 * Draws the prompt without remote pictures: the avatar on top, a teaser of what notifications
 * bring, and the two answers in the footer. One flag, set just after the first render, starts the
 * avatar's emojis and mounts the buttons. The teaser doesn't wait for that flag and picks one of
 * two looks by an experiment in the store. The parts come in one after the other, paced by their
 * delays and stage indexes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AbTests } from '@/config/experiments';
import { ChatAvatar } from '@/features/assistant/chat/components/avatar/ChatAvatar';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { selectAbTests } from '@/state/shared/selectors';
import { Moving } from '@/ui/animation/Moving';
import { Button } from '@/ui/buttons/Button';
import { FenuCardLogo } from '@/ui/pictures/FenuLogo';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { NOTIFICATION_STRINGS, promptCopy } from './notificationTemplate';
import { type DesignProps, PromptPage, RefuseButton } from './PromptPage';
import { StagedItem } from './StagedItem';

/** The app's own design: the assistant, and a taste of what notifications bring. */
export function Control({ vars, onAllow, onRefuse }: DesignProps) {
  // False for the first render only, which therefore has neither emojis nor buttons.
  const [active, setActive] = useState(false);
  // The empty list of dependencies runs this once, after mounting. Nothing sets the flag back, so
  // the buttons stay.
  useEffect(() => setActive(true), []);
  const { top } = useSafeArea();

  // Both buttons have index 3 and so come in together, after the items with index 1. By the
  // timings that the tests expect, that is 1100 + 3 * 400 = 2300 ms against 1500 ms.
  return (
    <PromptPage
      backgroundColour={vars.backgroundColour}
      footer={
        <View style={styles.buttons}>
          {active && (
            <>
              <StagedItem active index={3}>
                <Button label={NOTIFICATION_STRINGS.ALLOW} onPress={onAllow} />
              </StagedItem>
              <StagedItem active index={3}>
                <RefuseButton onPress={onRefuse} />
              </StagedItem>
            </>
          )}
        </View>
      }
    >
      <View style={[styles.avatar, { paddingTop: top + Spacing.S }]}>
        <ChatAvatar
          disableMenu
          avatarMode="normal"
          emojis={active ? promptCopy.emojis : undefined}
          style={styles.inFlow}
        />
      </View>
      <Notifications />
    </PromptPage>
  );
}

/**
 * The experiment swaps the picture and the words below it: a bold line with the user's name, or an
 * imitation of a notification. The list of items is the same in both.
 */
function Notifications() {
  const firstName = useAppSelector(selectUserFirstName);
  // An experiment that is missing from the store counts as off and gives the older look.
  const isNewDesign = Boolean(useAppSelector(selectAbTests)[AbTests.NOTIFICATIONS_DESIGN_UPDATES]);

  return (
    <View style={styles.teaser}>
      <Moving motion="fadeIn" delay={AnimationDurations.long}>
        <Image
          name={isNewDesign ? ImageName.NOTIFICATIONS_EXAMPLE_BUDGET : ImageName.PHONE_WITH_STARS}
          width="100%"
          height={191}
        />
      </Moving>
      {isNewDesign ? (
        <Text centered weight={TextWeight.BOLD} size={18}>
          {promptCopy.templates.BUBBLE(firstName)}
        </Text>
      ) : (
        <NotificationUI message={promptCopy.templates.msg()} />
      )}
      <StagedItem active index={1} styles={styles.items}>
        {promptCopy.items.map(([emoji, text]) => (
          <View key={text} style={styles.item}>
            <View style={styles.badge}>
              <Text size={TextSize.HEADLINE}>{emoji}</Text>
            </View>
            <Text weight={TextWeight.BOLD} size={TextSize.BODY}>
              {text}
            </Text>
          </View>
        ))}
      </StagedItem>
    </View>
  );
}

/**
 * The delay is the name of a duration, not a number of milliseconds. Left out, it is "long", the
 * same as the picture's, so the two start together.
 */
type NotificationProps = { message: string; delay?: keyof typeof AnimationDurations };

/** Looks like a notification on a locked phone. */
function NotificationUI({ message, delay = 'long' }: NotificationProps) {
  return (
    <Moving motion="fadeInUp" delay={AnimationDurations[delay]} style={styles.notification}>
      <View style={styles.notificationHeader}>
        <View style={styles.notificationLogo}>
          <FenuCardLogo width={14} height={9} />
        </View>
        <Text color={rebrandColors.grey} style={styles.notificationName}>
          FENU
        </Text>
        <Text color={rebrandColors.grey}>now</Text>
      </View>
      <Text size={TextSize.BODY} lineHeight={22}>
        {message}
      </Text>
    </Moving>
  );
}

/**
 * The footer's minimum height keeps its room while the buttons aren't mounted yet. Without it the
 * page above would be laid out taller at first, and shift as they arrive. The notification's name
 * takes the free width and so pushes "now" to the right edge.
 */
const styles = StyleSheet.create({
  buttons: { minHeight: 126 },
  avatar: { alignItems: 'center' },
  inFlow: { position: 'relative', top: 0 },
  teaser: { flexGrow: 1, justifyContent: 'space-evenly', gap: Spacing.S, paddingVertical: Spacing.S },
  notification: {
    width: '90%',
    alignSelf: 'center',
    padding: Spacing.XS,
    gap: Spacing.XXS,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.white,
    ...shadows[Shadows.Depth02],
  },
  notificationHeader: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  notificationLogo: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radii.S,
    backgroundColor: rebrandColors.blue,
  },
  notificationName: { flex: 1 },
  items: { alignSelf: 'center', gap: Spacing.XS },
  item: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: rebrandColors.background,
  },
});
