/*
 * Shows a dialog that invites the user to the card tutorial, over a half-transparent ground. There
 * are two outcomes: starting replaces the dialog with the tutorial, and leaving goes back one
 * page. Each logs its own action. The cross, a dismissal of the dialog and the back action share
 * one function, so all three count as not started.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { SecondaryRoundedButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Dialog } from '@/ui/drawers/Dialog';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { useGoBackOnce } from '../useGoBackOnce';
import { explainersCopy } from './explainersCopy';

const copy = explainersCopy.SPEND_TUTORIAL_MODAL;
/**
 * One event for both outcomes, told apart by its action.
 */
const log = (action: 'start' | 'did-not-start') =>
  logEventDeprecated(CardEvents.CBC_SPEND_TAB_TUTORIAL_MODAL, { action });

/** Invites a new holder to a walk around their card, which shows through. */
export default function CreditBuilderSpendTabTutorialModal() {
  const navigation = useStackNavigation();
  const goBack = useGoBackOnce();
  // The log goes in as a callback and not as a call before it, so that it falls under the same
  // guard as going back: two quick taps on the cross log one event.
  const close = () => goBack(() => log('did-not-start'));
  // Without this, going back would leave the dialog without logging that the tutorial wasn't
  // started.
  useBackAs(close);
  const start = () => {
    // A second tap finds the dialog no longer in front and stops here, before it can log or
    // replace again.
    if (!navigation.isFocused()) return;
    log('start');
    // Replaces and doesn't push: the invitation leaves the stack, so going back from the tutorial
    // leads to the page beneath and not to this dialog again.
    navigation.replace(Routes.CreditBuilderCardSpendTabTutorialScreen);
  };
  return (
    <Dialog style={styles.backdrop} onDismiss={close}>
      <View style={styles.box}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Close"
          reach={5}
          onPress={close}
          style={styles.close}
        >
          <SVGComponent name={SVGName.CROSS} width={32} height={32} />
        </Touchable>
        <Header
          uppercase
          weight={HeaderWeight.BLACK}
          size={scaledValue(96)}
          lineHeight={scaledValue(84)}
          color={rebrandColors.white}
          style={styles.title}
        >
          {copy.TITLE}
        </Header>
        <Text size={TextSize.BODY} lineHeight={22} color={rebrandColors.white} style={styles.words}>
          {copy.DESCRIPTION}
        </Text>
        <SecondaryRoundedButton
          label={copy.CTA}
          onPress={start}
          style={styles.button}
          textStyle={styles.label}
        />
      </View>
    </Dialog>
  );
}

/**
 * The backdrop is black at half strength, which lets the page beneath show, and centres the box in
 * the height of the screen. The title's line height, 84, is smaller than its letters, 96, before
 * scaling; its top padding lies within the text's own box, where the letters may reach into it,
 * while the margin lies outside.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: Spacing.S, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: { padding: Spacing.M, borderRadius: 24, backgroundColor: rebrandColors.redTint1 },
  close: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    borderRadius: 16,
    backgroundColor: rebrandColors.white,
  },
  title: { marginTop: 14, paddingTop: 14 },
  words: { marginTop: 10, marginBottom: 42 },
  button: {
    flex: 0,
    alignSelf: 'center',
    paddingVertical: 10,
    paddingHorizontal: 28,
    borderWidth: 0,
    borderRadius: Radii.L,
  },
  label: { color: rebrandColors.blue },
});
