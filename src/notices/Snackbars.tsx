import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Moving, useIsLeaving } from '@/ui/animation/Moving';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import {
  SnackbarPalette,
  type SnackbarPayload,
  SnackbarPosition,
  SnackbarType,
  selectSnackbars,
  snackbarConstants,
  snackbarDismiss,
} from './snackbarsSlice';

const snackbarCopy = { TRY_AGAIN_BUTTON: 'Try again' };

/** Wraps what stands at the bottom of a screen, as a rule its button: snackbars show above it, or below. */
export function Snackbars({ children }: { children?: ReactNode }) {
  const snackbars = useAppSelector(selectSnackbars);
  const { bottom } = useSafeArea();

  return (
    <View>
      {snackbars.map(snackbar => (
        <View
          key={snackbar.id}
          style={[
            styles.box,
            snackbar.position === SnackbarPosition.ABOVE ? styles.above : styles.below,
            snackbar.atScreenBottom && { paddingBottom: bottom },
          ]}
        >
          {snackbar.hasButton ? <SnackbarItem snackbar={snackbar} /> : <Dismissable snackbar={snackbar} />}
        </View>
      ))}
      {children}
    </View>
  );
}

function useDismiss({ id, text, type }: SnackbarPayload) {
  const dispatch = useAppDispatch();
  return () => dispatch(snackbarDismiss({ id, text, type, userDismissed: true }));
}

function Dismissable({ snackbar }: { snackbar: SnackbarPayload }) {
  return (
    <Pressable accessibilityHint="Dismisses the message" onPress={useDismiss(snackbar)}>
      <SnackbarItem snackbar={snackbar} />
    </Pressable>
  );
}

const { content, background } = colorRoles;
type Look = { text: string; background: string; buttonText: string; buttonBackground: string };

const looks: Record<SnackbarType, Record<SnackbarPalette, Look>> = {
  [SnackbarType.GENERAL]: {
    [SnackbarPalette.DEFAULT]: {
      text: content.inversePrimary,
      background: background.accent,
      buttonText: content.primary,
      buttonBackground: background.primary,
    },
    [SnackbarPalette.LIGHT]: {
      text: content.accent,
      background: background.lightAccent,
      buttonText: content.inversePrimary,
      buttonBackground: background.accent,
    },
  },
  [SnackbarType.SUCCESS]: {
    [SnackbarPalette.DEFAULT]: {
      text: content.primary,
      background: background.positive,
      buttonText: content.primary,
      buttonBackground: background.primary,
    },
    [SnackbarPalette.LIGHT]: {
      text: content.primary,
      background: background.lightPositive,
      buttonText: content.primary,
      buttonBackground: background.positive,
    },
  },
  [SnackbarType.ERROR]: {
    [SnackbarPalette.DEFAULT]: {
      text: content.inversePrimary,
      background: background.negative,
      buttonText: content.negative,
      buttonBackground: background.primary,
    },
    [SnackbarPalette.LIGHT]: {
      text: content.negative,
      background: background.lightNegative,
      buttonText: content.inversePrimary,
      buttonBackground: background.negative,
    },
  },
};

/** A snackbar comes out of what it stands by, and goes back there. */
const motions = {
  [SnackbarPosition.ABOVE]: { in: 'fadeInUp', out: 'fadeOutDown' },
  [SnackbarPosition.BELOW]: { in: 'fadeInDown', out: 'fadeOutUp' },
} as const;

function SnackbarItem({ snackbar }: { snackbar: SnackbarPayload }) {
  const { text, position, autoDismissAfter, hasButton, onButtonPress } = snackbar;
  const look = looks[snackbar.type ?? SnackbarType.GENERAL][snackbar.palette ?? SnackbarPalette.DEFAULT];
  const { ANIMATION_IN_DURATION, ANIMATION_OUT_DURATION } = snackbarConstants;
  const dispatch = useAppDispatch();
  const dismiss = useDismiss(snackbar);
  const isLeaving = useIsLeaving(autoDismissAfter, ANIMATION_OUT_DURATION);
  const isBelow = position === SnackbarPosition.BELOW;

  const pressButton = () => {
    if (onButtonPress) dispatch(onButtonPress);
    dismiss();
  };

  return (
    <Moving
      motion={motions[isBelow ? SnackbarPosition.BELOW : SnackbarPosition.ABOVE][isLeaving ? 'out' : 'in']}
      duration={isLeaving ? ANIMATION_OUT_DURATION : ANIMATION_IN_DURATION}
      role="alert"
      accessibilityLiveRegion="polite"
      style={[styles.item, { backgroundColor: look.background }]}
    >
      <Text size={TextSize.CALLOUT} lineHeight={20} color={look.text} style={styles.text}>
        {text}
      </Text>
      {hasButton && (
        <Touchable
          accessibilityRole="button"
          reach={6}
          onPress={pressButton}
          style={[styles.button, { backgroundColor: look.buttonBackground }]}
        >
          <Text size={TextSize.BODY} weight={TextWeight.BOLD} color={look.buttonText}>
            {snackbarCopy.TRY_AGAIN_BUTTON}
          </Text>
        </Touchable>
      )}
    </Moving>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: 0, right: 0, zIndex: 1, borderRadius: Radii.M },
  above: { bottom: '100%', paddingBottom: Spacing.XXS },
  below: { top: '100%', paddingTop: Spacing.XXS },
  item: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.XXS,
    padding: Spacing.XS,
    borderRadius: Radii.M,
    ...shadows[Shadows.Depth03],
  },
  text: { flexShrink: 1 },
  button: { marginLeft: 'auto', padding: Spacing.XXS, borderRadius: Radii.M },
});
