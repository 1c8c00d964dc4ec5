/*
 * Draws six slots for a numeric code and lays one invisible text field over them, which does the
 * actual typing. Typed text and a code taken from the clipboard both go through handleChange,
 * which strips them to digits, drops repeats, updates the slots and hands a complete code to
 * `send`. The callback given to `send` logs the submission and dispatches it with the new-user
 * flag. The offer to paste appears only while the clipboard holds exactly a code.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useClipboard } from '@/navigation/useClipboard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useCoveredHeight } from '@/ui/tokens/useCoveredHeight';
import { useOnOpen } from '@/utils/hooks';
import { useSendOnceOnline } from '../../twoFactor/useSendOnceOnline';
import { ENTER_CODE_STRINGS as copy } from '../copy/registrationCopy';
import { selectIsNewUser, selectRegistrationEmail, submitFallbackCode } from '../registrationSlice';
import { rebrandStyles } from './emailScreenStyles';

/**
 * The pattern in isCode below spells out its own 6, so a change of length must be made in both
 * places.
 */
const CODE_LENGTH = 6;
/**
 * The positions 0 to 5, used both as keys and to pick a digit out of the code.
 */
const slots = Array.from({ length: CODE_LENGTH }, (_, index) => index);

/**
 * Filters first and cuts afterwards, so separators do not use up places: "12-34 567" becomes
 * "1234567" and then "123456".
 */
const sanitiseCode = (text: string) => text.replace(/[^0-9]/g, '').slice(0, CODE_LENGTH);
/**
 * Stricter than the function above, as it repairs nothing. Seven digits are refused here, where
 * sanitiseCode would keep the first six, so a longer number on the clipboard is not offered as a
 * code.
 */
const isCode = (text: string) => /^[0-9]{6}$/.test(text);
const timestamp = () => ({ timestamp: new Date().toISOString() });

/** Takes the code from the e-mail, and submits it as soon as it is whole. */
export default function EnterCodeScreen() {
  const dispatch = useAppDispatch();
  // Without an address the whole explanation is left out, not just the address, since its text
  // leads up to it.
  const email = useAppSelector(selectRegistrationEmail);
  const isNewUser = useAppSelector(selectIsNewUser);
  const [clipboardText] = useClipboard();
  // Drives the slots and the field. The field's selection is pinned to the end of this value, so
  // typing appends and deleting takes the last digit, wherever the user touches.
  const [code, setCode] = useState('');
  // Holds the same value as the state but changes at once. Two calls before the next render would
  // both see the old state, whereas the second already sees the new ref.
  const latestCode = useRef(code);
  const { top } = useSafeArea();

  useOnOpen(() => logEventDeprecated(AnalyticEvents.ENTER_CODE_SCREEN_RENDERED, timestamp()));

  const send = useSendOnceOnline(fallbackCode => {
    logEventDeprecated(AnalyticEvents.ENTER_CODE_SCREEN_SUBMIT_CODE, timestamp());
    dispatch(submitFallbackCode({ fallbackCode, isNewUser }));
  });
  const handleChange = (text: string) => {
    // The comparison is made on the cleaned text. Typing a letter after "123" gives "123" again,
    // which counts as no change and goes no further.
    const typed = sanitiseCode(text);
    // A code serves once: the second tap on an offer must not use it again.
    if (typed === latestCode.current) return;
    // Must be set before `send`, so that a repeat arriving straight afterwards is stopped by the
    // check above.
    latestCode.current = typed;
    setCode(typed);
    // An incomplete code is passed on as undefined, never as a fragment. Deleting the last digit
    // of "123456" therefore calls `send` with undefined, and typing a different sixth digit calls
    // it with the new code.
    send(typed.length === CODE_LENGTH ? typed : undefined);
  };
  // Blanks are removed before the test, so "123 456" is offered as "123456". Other characters
  // stay, so a sentence containing a code is not offered.
  const copiedCode = clipboardText.replace(/\s/g, '');

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasBackButton
      backButtonSvgStyle={{ strokeColor: rebrandColors.white }}
    >
      <View style={[rebrandStyles.page, styles.body, { paddingTop: top + NAV_BAR_HEIGHT }]}>
        <Header
          uppercase
          centered
          weight={HeaderWeight.BOLD}
          size={TextSize.MODAL_TITLE}
          color={rebrandColors.green}
        >
          {copy.TITLE}
        </Header>
        {Boolean(email) && (
          <Text centered size={TextSize.BODY} lineHeight={22} color={rebrandColors.white}>
            {copy.TEXT}
            {'\n'}
            <Text weight={TextWeight.BOLD} size={TextSize.BODY} color={rebrandColors.white}>
              {email}
            </Text>
          </Text>
        )}
        <View style={styles.slots}>
          {slots.map(slot => (
            <View key={slot} style={styles.slot} aria-hidden>
              {code[slot] ? (
                <Header weight={HeaderWeight.BOLD} size={TextSize.MODAL_TITLE} color={rebrandColors.white}>
                  {code[slot]}
                </Header>
              ) : (
                <View style={styles.dot} />
              )}
            </View>
          ))}
          <TextInput
            testID="code_input"
            aria-label={copy.TITLE}
            value={code}
            onChangeText={handleChange}
            selection={{ start: code.length, end: code.length }}
            keyboardType="number-pad"
            autoCapitalize="none"
            textContentType="oneTimeCode"
            autoFocus
            caretHidden
            selectionColor="transparent"
            style={[styles.input, noBrowserOutline]}
          />
        </View>
        {isCode(copiedCode) && (
          <PasteOffer
            text={copiedCode}
            onPress={() => {
              logEventDeprecated(AnalyticEvents.PASTE_AUTH_CODE);
              // Takes the same path as typing, so the slots fill, and the code is submitted
              // without a further press unless it is already the current one.
              handleChange(copiedCode);
            }}
          />
        )}
      </View>
    </ScreenTemplate>
  );
}

/** Stands just above the keyboard. */
function PasteOffer({ text, onPress }: { text: string; onPress: () => void }) {
  // A covered height of 300 puts the offer 320 points from the bottom. At 0, with a bottom inset
  // of 34, it stands at 84, clear of the inset.
  const coveredHeight = useCoveredHeight();
  const { bottom } = useSafeArea();
  return (
    <View style={[styles.offer, { bottom: coveredHeight ? coveredHeight + 20 : bottom + 50 }]}>
      <Text centered size={TextSize.CALLOUT} color={rebrandColors.white}>
        {copy.PASTE_HINT}
      </Text>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`${copy.PASTE_HINT}, ${text}`}
        onPress={onPress}
        style={styles.paste}
      >
        <SVGComponent
          name={SVGName.CLIPBOARD}
          width={20}
          height={20}
          strokeColor={rebrandColors.white}
          fillColor={rebrandColors.white}
        />
        <Text weight={TextWeight.BOLD} size={TextSize.HEADLINE} style={styles.pasted}>
          {text}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The input fills the row of slots, and its text and background are transparent because the slots
 * beneath show the digits. Giving it a visible colour would show each digit twice. The slots share
 * the row equally, up to 400 points in all.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingHorizontal: Spacing.S },
  slots: { flexDirection: 'row', width: '100%', maxWidth: 400, height: 72, marginTop: Spacing.M },
  slot: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: rebrandColors.grey },
  // Over the slots, so that touching them touches it.
  input: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    borderWidth: 0,
    // Browsers zoom in on a field with smaller type.
    fontSize: 16,
  },
  offer: { position: 'absolute', left: 0, right: 0, alignItems: 'center', gap: Spacing.XXS },
  paste: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 48,
    paddingHorizontal: Spacing.M,
    borderWidth: 2,
    borderRadius: Radii.M,
    borderColor: rebrandColors.grey,
  },
  pasted: { color: rebrandColors.white, letterSpacing: 6 },
});
