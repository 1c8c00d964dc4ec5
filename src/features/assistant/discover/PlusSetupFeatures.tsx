/*
 * Shows a card with a sideways row of the plan's features, each of which opens its stories in a
 * modal. The selector joins the app's fixed list of features with the flags from the server, so
 * each entry arrives with its texts, icon, stories and `isActive`. Features already set up stay in
 * the row, faded and ticked.
 */
import { type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { StoriesRing } from '@/features/assistant/chat/components/avatar/StoriesRing';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/cards/Card';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { selectSetupFeaturesArray } from './discoverSelectors';
import { discoverStrings } from './discoverStrings';
import type { PlusSetupItem as Item } from './setUpItems';

/** What the plan brings. Each is explained by a story, whether or not the user has set it up. */
export function PlusSetupFeatures() {
  const features = useAppSelector(selectSetupFeaturesArray);
  // The list is empty when the server's answer names none of these features. Leaving here avoids a
  // card with a title and nothing under it. Before the first answer the slice's initial flags are
  // all false, which still counts as named, so the features appear as not set up.
  if (features.length === 0) return null;
  return (
    <Card>
      <GenericListHeader title={discoverStrings.GET_STARTED} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {features.map(feature => (
          <PlusSetupItem key={feature.id} {...feature} />
        ))}
      </ScrollView>
    </Card>
  );
}

/**
 * The tick and the fading are only visible, so the accessibility label says the same in words: a
 * title "Goals" is read as "Goals, set up" once active.
 */
function PlusSetupItem({ id, title, icon, stories, isActive }: Item & { isActive: boolean }) {
  const navigation = useStackNavigation();
  // The stories travel as a route parameter, so the modal needn't look the feature up. The log
  // gets only the id.
  const press = () => {
    navigation.navigate(Routes.FenuStoriesModal, { fenuStories: stories });
    logEventDeprecated(AnalyticEvents.DISCOVER_CLICKED_PLUS_SETUP_FEATURE, { feature: id });
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={isActive ? `${title}, set up` : title}
      onPress={press}
      style={styles.item}
    >
      <View style={[styles.item, isActive && styles.faded]}>
        <LocalFenuStoryButton icon={icon} />
        <Text centered size={TextSize.FOOTNOTE}>
          {title}
        </Text>
      </View>
      {isActive && (
        <View style={styles.tick}>
          <SVGComponent name={SVGName.TICK_CIRCLE} width={20} height={20} />
        </View>
      )}
    </Touchable>
  );
}

const LocalFenuStoryButton = ({ icon }: { icon: ImageSourcePropType }) => (
  <StoriesRing>
    <View style={styles.circle}>
      <Image source={icon} width={30} height={30} resizeMode="contain" />
    </View>
  </StoriesRing>
);

/**
 * `item` styles both the touchable and the view inside it, so the two are equally wide. The tick
 * is a sibling of the faded view, not its child, and so escapes the opacity of 0.25. With a width
 * of 20 and 10 from the right, it covers 54 to 74 of the 84.
 */
const styles = StyleSheet.create({
  row: { gap: Spacing.XS, paddingHorizontal: Spacing.S, paddingBottom: Spacing.S },
  item: { width: 84, alignItems: 'center', gap: Spacing.XXS },
  faded: { opacity: 0.25 },
  tick: { position: 'absolute', top: 0, right: 10 },
  circle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.lavender },
});
