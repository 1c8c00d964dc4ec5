/*
 * Looks up addresses while the user types and passes the chosen one on in parts. The text goes
 * through useSuggestions, which waits for a pause before it asks; a tap on a row then fetches the
 * details of that place, decodes them and calls onFound. Both requests can be overtaken, so each
 * checks that its answer is still wanted before using it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { interactionsApi } from '@/analytics/interactionsApi';
import type { UserData } from '@/features/profile/user/userData';
import { useAppSelector } from '@/state/hooks';
import { selectGoogleCustomSearchKey } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { InputField } from '@/ui/fields/InputField';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { addressFieldCopy as copy } from './addressFieldCopy';
import { decodeGoogleAddressSuggestion } from './addressSuggestions';
import { getPlaceParts, type PlaceSuggestion, suggestPlaces } from './placesSearch';

/** Between two letters of a fast typist, in milliseconds. */
const PAUSE = 250;

type Props = {
  /**
   * line2 is left out because a search result doesn't supply it; the receiver has to keep its own.
   */
  onFound: (address: Omit<UserData['address'], 'line2'>) => void;
  onEnterManually: () => void;
  testID?: string;
  isDisabled?: boolean;
};

export function AddressSearch({ onFound, onEnterManually, testID, isDisabled }: Props) {
  const key = useAppSelector(selectGoogleCustomSearchKey);
  const [text, setText] = useState('');
  const { suggestions, isLoading } = useSuggestions(text, key);

  /** Whoever has picked another one, or types by hand by now, wants no answer to this one. */
  const picked = useRef<PlaceSuggestion>(undefined);
  useEffect(
    () => () => {
      // After unmounting, no suggestion equals undefined, so an answer still on its way is dropped
      // in pick.
      picked.current = undefined;
    },
    [],
  );

  const pick = async (suggestion: PlaceSuggestion) => {
    // Set before the wait, so that a later tap replaces it. If A is tapped and then B, the answer
    // for A finds B here and stops.
    picked.current = suggestion;
    const details = await getPlaceParts(suggestion.place_id, key);
    if (picked.current !== suggestion) return;
    const address = details && decodeGoogleAddressSuggestion(details);
    const event = { suggestion, details, address, searchText: text };
    // Logged even if no details came, in which case address is empty and onFound isn't called.
    interactionsApi.logInteraction('address_suggestion_press', event);
    if (address) onFound(address);
  };
  // Only used when there is text but no suggestion to list. Earlier suggestions stay on the page
  // while newer ones are fetched, so the spinner doesn't replace them.
  const results = () => {
    if (isLoading) return <LoadingSpinner style={styles.spinner} />;
    return <Text style={styles.row}>{copy.NO_RESULTS}</Text>;
  };
  return (
    <View>
      <InputField
        testID={testID}
        label={copy.SEARCH_LABEL}
        placeholder={copy.SEARCH_PLACEHOLDER}
        value={text}
        onChangeText={setText}
        onFocus={() => interactionsApi.logInteraction('address_search_focus', {})}
        autoCorrect={false}
        editable={!isDisabled}
        isDisabled={isDisabled}
        secondaryActionButtonText={copy.ENTER_MANUALLY}
        onSecondaryActionPress={onEnterManually}
      />
      {Boolean(text) && (
        <View style={styles.list}>
          {suggestions.length
            ? suggestions.map(suggestion => (
                <Touchable
                  key={suggestion.place_id}
                  accessibilityRole="button"
                  style={styles.row}
                  onPress={() => pick(suggestion)}
                >
                  <Text lineHeight={20}>{suggestion.description}</Text>
                </Touchable>
              ))
            : results()}
        </View>
      )}
    </View>
  );
}

/** What the newest letters give: an answer to earlier ones comes too late. */
function useSuggestions(text: string, key: string) {
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    let isNewest = true;
    setIsLoading(true);
    // An emptied box clears its list at once and doesn't wait for the pause.
    if (!text) setSuggestions([]);
    // With letters 100 ms apart each one cancels the timer before it, so only the last leads to a
    // request, 250 ms after it was typed.
    const asking = setTimeout(async () => {
      const found = text ? await suggestPlaces(text, key) : [];
      if (isNewest) setSuggestions(found);
    }, PAUSE);
    // The spinner runs by the clock, counted from the newest text, and not by the answer.
    const waiting = setTimeout(() => setIsLoading(false), AnimationDurations.long);
    return () => {
      // Both are needed: clearTimeout stops a request that hasn't been sent, and the flag discards
      // the answer to one that has.
      isNewest = false;
      clearTimeout(asking);
      clearTimeout(waiting);
    };
  }, [text, key]);
  return { suggestions, isLoading };
}

const styles = StyleSheet.create({
  list: {
    marginTop: Spacing.XXS,
    borderTopWidth: 1,
    borderTopColor: rebrandColors.blue,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.white,
  },
  row: { minHeight: 44, justifyContent: 'center', padding: Spacing.XS },
  spinner: { width: 32, height: 32, margin: Spacing.XS },
});
