/*
 * Shows every notification the store holds, the urgent ones first and the rest by day, or a
 * cheerful empty page. Gaining focus marks what is listed as seen, while the fetch itself is left
 * to the Fetched wrapper and the slice's loading flag. The list reads the store on its own, so the
 * outer screen only deals with scrolling and the two titles: the large one that scrolls and a
 * small one that fades in when the large one is gone.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { selectUserFullName } from '@/features/profile/user/userSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Fetched } from '@/ui/notices/Fetched';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, groupItemsByDate } from '@/utils/dates';
import { NotificationCard } from './NotificationCard';
import {
  BaseNotificationItemAppLocation,
  NotificationCenterLevel,
  type NotificationsCenterItem,
} from './notificationItem';
import {
  getServiceNotifications,
  markNotificationsAsSeen,
  selectNotificationCenterLoading,
  selectNotifications,
} from './notificationsCenterSlice';

const copy = {
  TITLE: 'Your notifications',
  URGENT_TITLE: 'Urgent',
  // Without a name, be it null, undefined or empty, the comma goes too.
  CAUGHT_UP: (name?: string | null) => `You're all caught up${name ? `, ${name}` : ''}`,
  EMPTY_MESSAGES: ['Nothing to see here', 'Other than a suggestive illustration 😙'],
};
/** From here on the title has scrolled away. */
const COMPACT_FROM = 15;
/**
 * Made once, outside the component, so that each render hands over the same array and the same
 * action.
 */
const fetches = [getServiceNotifications.request()];

export default function NotificationsCenterScreen() {
  // The inset pushes the list below the status bar and the navigation bar. It also places the
  // small title: its line is 16 high, so it starts 8 above the middle of the navigation bar.
  const { top } = useSafeArea();
  // Follows the scroll offset: 15 still counts as the top, 16 does not. Setting the same value
  // again changes nothing, so scrolling on does not redraw the page at each event.
  const [isCompact, setIsCompact] = useState(false);
  return (
    <ScreenTemplate hasBackButton noScrollView templateType={TemplateTypes.FULLSCREEN} style={styles.page}>
      <ScrollView
        style={{ marginTop: NAV_BAR_HEIGHT + top }}
        contentContainerStyle={styles.content}
        scrollEventThrottle={12}
        onScroll={({ nativeEvent }) => setIsCompact(nativeEvent.contentOffset.y > COMPACT_FROM)}
      >
        <Header weight={HeaderWeight.BOLD} size={24} lineHeight={28}>
          {copy.TITLE}
        </Header>
        <NotificationsList />
      </ScrollView>
      {isCompact && (
        <Moving
          motion="fadeIn"
          duration={AnimationDurations.standard}
          pointerEvents="none"
          style={[styles.compactTitle, { top: top + NAV_BAR_HEIGHT / 2 - 8 }]}
        >
          <Header centered weight={HeaderWeight.BOLD} size={16} lineHeight={16}>
            {copy.TITLE}
          </Header>
        </Moving>
      )}
    </ScreenTemplate>
  );
}

function NotificationsList() {
  const dispatch = useAppDispatch();
  const notifications = useAppSelector(selectNotifications);
  const isLoading = useAppSelector(selectNotificationCenterLoading);
  // A string compares by content, so the focus effect below runs again when the ids change and not
  // whenever the array is a new one. Items a and b give 'a,b', which is split again for the
  // action.
  const ids = notifications.map(({ id }) => id).join();
  useFocusEffect(
    useCallback(() => {
      // Runs on focus, and once more if other ids arrive while the screen is in focus. An empty
      // list dispatches nothing.
      if (ids) dispatch(markNotificationsAsSeen(ids.split(',')));
    }, [ids, dispatch]),
  );

  // Has to stay below the hooks, which must run in the same order on each render. While loading,
  // the spinner takes the place of notifications that are already in the store as well.
  if (isLoading) return <LoadingSpinner isAlternate style={styles.spinner} />;
  return (
    <Fetched requests={fetches} empty={<EmptyState />}>
      {notifications.length > 0 && <Sections notifications={notifications} />}
    </Fetched>
  );
}

function Sections({ notifications }: { notifications: NotificationsCenterItem[] }) {
  const isUrgent = ({ level }: NotificationsCenterItem) => level === NotificationCenterLevel.URGENT;
  const urgent = notifications.filter(isUrgent);
  // Urgent ones are left out here so that none shows twice. With an urgent a, and b and c from one
  // day, the page has a under Urgent and b and c under that day.
  const days = groupItemsByDate(
    notifications.filter(item => !isUrgent(item)),
    'createdAt',
  );
  return (
    <>
      {urgent.length > 0 && <Section title={copy.URGENT_TITLE} notifications={urgent} />}
      {Object.entries(days).map(([day, items]) => (
        <Section key={day} title={formatDate(day, 'MMM Do')} notifications={items} />
      ))}
    </>
  );
}

type SectionProps = { title: string; notifications: NotificationsCenterItem[] };

/**
 * Items keep the order they come in. The location goes along with each card so that a press here
 * can be told from one in the bar.
 */
const Section = ({ title, notifications }: SectionProps) => (
  <View style={styles.section}>
    <Header weight={HeaderWeight.BOLD} size={18} lineHeight={24}>
      {title}
    </Header>
    {notifications.map(notification => (
      <NotificationCard
        key={notification.id}
        notification={notification}
        appLocation={BaseNotificationItemAppLocation.NOTIFICATIONS_CENTER_SCREEN}
      />
    ))}
  </View>
);

/**
 * Handed to Fetched as what to show when there is nothing to list.
 */
function EmptyState() {
  const name = useAppSelector(selectUserFullName);
  return (
    <View style={styles.empty}>
      <Header uppercase weight={HeaderWeight.BLACK} size={72} lineHeight={62} style={styles.caughtUp}>
        {copy.CAUGHT_UP(name)}
      </Header>
      <SVGComponent name={SVGName.AUBERGINE} width={180} height={180} />
      <View style={styles.bubbles}>
        <ChatBubbles animateBubbles messages={copy.EMPTY_MESSAGES} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.white },
  content: { padding: Spacing.S, paddingBottom: Spacing.XL, gap: Spacing.M },
  compactTitle: { position: 'absolute', left: 0, right: 0 },
  spinner: { width: 100, height: 100, alignSelf: 'center' },
  section: { gap: Spacing.XS },
  empty: { alignItems: 'center', gap: Spacing.M },
  caughtUp: { alignSelf: 'stretch' },
  bubbles: { alignSelf: 'stretch' },
});
