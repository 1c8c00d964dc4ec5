/*
 * Shows the photos of the latest image search as a grid of two columns, with pulsing tiles while a
 * search runs. Images, search term and loading flag come from the savings slice, so the search
 * field and this grid share them without passing props. A press on a photo goes up through
 * `onSelect`, while a press on the author's name opens their page in a web view. Failure and
 * emptiness are checked only when nothing is loading.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { EmptyStateView } from '@/features/money/transactions/components/listParts';
import { openWebviewURL } from '@/notices/webview';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Gradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { savingsCopy } from '../savingsCopy';
import type { GoalImageRecord } from '../savingsRecords';
import {
  getImages,
  selectIsSearchingImages,
  selectSavingsImageSearchTerm,
  selectSavingsImages,
} from '../savingsSlice';

type Props = { onSelect: (image: GoalImageRecord) => void };

/**
 * Six tiles make three rows of two. The numbers serve both as React keys and as steps of the
 * animation delay.
 */
const PLACEHOLDERS = [0, 1, 2, 3, 4, 5];

/** What the latest search has found. */
export function GoalImageResults({ onSelect }: Props) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeArea();
  const images = useAppSelector(selectSavingsImages);
  const term = useAppSelector(selectSavingsImageSearchTerm);
  const isLoading = useAppSelector(selectIsSearchingImages);
  // Asks for images with the term in the store, or with an empty string when there is none yet.
  // `askAgain` is what the error block calls when pressed.
  const { state, askAgain } = useFetch([getImages.request(term ?? '')]);
  // Half the width, less 8 for each tile's share of the spacing. At a width of 390 that is 195 - 8
  // = 187, and two tiles of 187, a gap of 4 and side padding of 6 + 6 make 390 exactly. Rounding
  // down matters: at 375 the tiles are 179, and a fraction too much would push the second one onto
  // its own row.
  const side = Math.floor(width / 2) - 8;
  const size = { width: side, height: side };

  // Loading is tested first, so a new search shows placeholders even if the one before it failed.
  if (!isLoading && state === 'failed') {
    return <ErrorBlock msg={sharedStrings.NOT_FETCHED} onPress={askAgain} style={styles.failure} />;
  }
  // With a term, an empty list means the search found nothing, and says so. Without one there is
  // no search to report on, so nothing is shown.
  if (!isLoading && images.length === 0) {
    return term ? <EmptyStateView text={savingsCopy.SEARCH_GOAL_IMAGE_NO_RESULTS} /> : null;
  }
  // Placeholders take the same `size` as the photos, so the grid keeps its shape when results
  // arrive. Padding at the bottom keeps the last row clear of the screen's safe area.
  return (
    <View style={[styles.grid, { paddingBottom: bottom }]}>
      {isLoading
        ? PLACEHOLDERS.map(index => (
            <Animated.View
              key={index}
              style={[styles.tile, pulse.tile, size, { animationDelay: index * AnimationDurations.tiny }]}
            />
          ))
        : images.map(image => <Tile key={image.id} image={image} size={size} onSelect={onSelect} />)}
    </View>
  );
}

type TileProps = Props & { image: GoalImageRecord; size: { width: number; height: number } };

/**
 * Two touchables share the tile: one fills it and selects the photo, the other holds the author's
 * name. The band is rendered after the photo, so it lies on top and a press on the name opens the
 * author's page instead of choosing the photo.
 */
function Tile({ image, size, onSelect }: TileProps) {
  const dispatch = useAppDispatch();
  const imageSearchTerm = useAppSelector(selectSavingsImageSearchTerm);
  // The event carries the search term along with the photo, which is why the tile reads the term
  // from the store.
  const select = () => {
    onSelect(image);
    logEventDeprecated(AnalyticEvents.GOAL_IMAGE_SELECTED, { item: image, imageSearchTerm });
  };
  const openAuthor = () => {
    dispatch(openWebviewURL({ url: image.userLink }));
    logEventDeprecated(AnalyticEvents.GOAL_IMAGE_AUTHOR_OPENED, { name: image.userName });
  };
  return (
    <View style={[styles.tile, size]}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={image.description || image.userName}
        onPress={select}
        style={StyleSheet.absoluteFill}
      >
        <Image source={{ uri: image.thumbnailUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      </Touchable>
      <Gradient gradient={GRADIENT.DARK_TRANSPARENT} style={styles.band}>
        <Touchable accessibilityRole="link" reach={8} onPress={openAuthor}>
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.white} numberOfLines={1} style={styles.author}>
            {image.userName}
          </Text>
        </Touchable>
      </Gradient>
    </View>
  );
}

/**
 * Fades from 0.3 to 1 and, through `alternate`, back again; without that the opacity would jump to
 * 0.3 at the start of each round. The delay set on each tile makes the pulse run across the grid.
 */
const pulse = css.create({
  tile: {
    animationName: { from: { opacity: 0.3 }, to: { opacity: 1 } },
    animationDuration: AnimationDurations.long,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
});

/**
 * The `gap` of 4 and the padding of 6 are part of the tile size sum above, so a change here needs
 * one there too. Hidden overflow clips the photo to the tile's rounded corners.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, paddingHorizontal: 6 },
  tile: { borderRadius: Radii.L, overflow: 'hidden', backgroundColor: rebrandColors.border },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: Spacing.XXS, paddingTop: Spacing.M },
  author: {
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 1 },
  },
  failure: { margin: Spacing.S },
});
