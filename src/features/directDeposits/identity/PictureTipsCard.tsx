/*
 * Shows a titled list of photo tips, with an optional address below it. The heading and the list
 * are built once and then placed in one of two frames: a plain card that is always open, or an
 * item that folds the list away and keeps the heading in sight. Only the folding one logs taps.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import type { RouteName } from '@/navigation/routes';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { CollapsibleItem } from '@/ui/cards/CollapsibleItem';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = {
  title: string;
  tips: readonly string[];
  /** Follows the last tip: the user's address. */
  footer?: string;
  /**
   * Folds unless told otherwise; the fixed card has to be asked for with `false`.
   */
  isCollapsible?: boolean;
  /** Under which its taps are logged. */
  route: RouteName;
};

/** What a good photo of a document looks like. */
export function PictureTipsCard({ title, tips, footer, isCollapsible = true, route }: Props) {
  const heading = (
    <View style={styles.title}>
      <Image name={ImageName.EYE} width={28} height={22} />
      <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
        {title}
      </Text>
    </View>
  );
  // Each tip is its own key, so no two tips of a list may be alike. `Boolean` matters for the
  // footer: an empty string would otherwise be rendered bare, and React Native accepts text only
  // inside a `Text`. The address is wrapped as sensitive for the session recorder.
  const list = (
    <View style={styles.tips}>
      {tips.map(tip => (
        <Text key={tip} lineHeight={20}>{`• ${tip}`}</Text>
      ))}
      {Boolean(footer) && (
        <sessionRecorder.SensitiveView>
          <Text weight={TextWeight.BOLD} lineHeight={20} style={styles.footer}>
            {footer}
          </Text>
        </sessionRecorder.SensitiveView>
      )}
    </View>
  );
  if (!isCollapsible) {
    return (
      <View style={styles.card}>
        {heading}
        {list}
      </View>
    );
  }
  return (
    <CollapsibleItem
      NonCollapsibleContent={heading}
      onPressCallback={() => logActionEvent(AnalyticsEventAction.TAPPED, route)('picture_tips_collapsible')}
      style={styles.ground}
      nonCollapsibleContentStyle={styles.top}
    >
      {list}
    </CollapsibleItem>
  );
}

/**
 * `card` styles the fixed frame, `ground` and `top` the folding one; a change of colour belongs in
 * both.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.trustyBlue,
  },
  ground: { backgroundColor: rebrandColors.trustyBlue },
  top: { alignItems: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  tips: { gap: Spacing.XXS },
  footer: { paddingLeft: Spacing.XS },
});
