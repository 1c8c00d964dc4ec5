/*
 * Shows one labelled number with a button that copies it to the clipboard. The parent passes the
 * value and the state of its loading, and the box keeps no state itself. While loading or after an
 * error, a spinner or a sign takes the place of both number and button, so there is nothing to
 * press.
 */
import { StyleSheet, View } from 'react-native';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppDispatch } from '@/state/hooks';
import { copyToClipboard } from '@/state/shared/actions';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = {
  name: string;
  /** What is shown and copied. */
  value?: string | null;
  ctaLabel: string;
  /** Confirms that it has been copied. */
  notificationText: string;
  /**
   * Called after the copy has been dispatched, and not at all when there is no value.
   */
  onCopy?: () => void;
  /**
   * Sits on the copy button, so it can't be found while the box is loading or shows an error.
   */
  testID: string;
  isLoading: boolean;
  hasError: boolean;
};

/** A number, and the way to take it along. */
export function CopyPasteBox({ name, value, ctaLabel, notificationText, onCopy, testID, ...state }: Props) {
  const dispatch = useAppDispatch();
  const copy = () => {
    // Null, undefined and an empty string end here, so no notification claims a copy that didn't
    // happen.
    if (!value) return;
    dispatch(copyToClipboard({ value, notificationText }));
    onCopy?.();
  };
  const title = (
    <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
      {name}
    </Text>
  );
  // Loading wins over an error: when both are set, as on a new try after a failure, the spinner
  // shows.
  if (state.isLoading || state.hasError) {
    return (
      <View style={[styles.box, styles.empty]}>
        {title}
        {state.isLoading ? (
          <LoadingSpinner isAlternate style={styles.sign} />
        ) : (
          <View accessible role="img" aria-label="Not available">
            <SVGComponent
              name={SVGName.BANG_ICON}
              width={30}
              height={30}
              strokeColor={rebrandColors.white}
              fillColor={rebrandColors.reallyRed}
            />
          </View>
        )}
      </View>
    );
  }
  // The number itself is wrapped in the session recorder's sensitive view; the title stays outside
  // it. The button's spoken label adds the name in lower case, so that two boxes can be told
  // apart: "Copy" and "Account number" give "Copy account number".
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        {title}
        <sessionRecorder.SensitiveView>
          <Text size={TextSize.CALLOUT}>{value}</Text>
        </sessionRecorder.SensitiveView>
      </View>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`${ctaLabel} ${name.toLowerCase()}`}
        testID={testID}
        reach={12}
        onPress={copy}
      >
        <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={colorRoles.content.accent}>
          {ctaLabel}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The minimum height applies to the filled and the empty box alike, which limits the jump when a
 * spinner gives way to a number.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 76,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.trustyBlue,
  },
  empty: { flexDirection: 'column', gap: Spacing.XXXS, paddingVertical: Spacing.XXS },
  texts: { flex: 1, gap: Spacing.XXXS },
  sign: { width: 30, height: 30 },
});
