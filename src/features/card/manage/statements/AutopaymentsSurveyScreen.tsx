/*
 * Asks why somebody wants to stop automatic payment, and sends the answer along with the request
 * to switch it off. The chosen index and the typed words are kept in local state; the option
 * behind the index decides whether the button can be pressed and what reason is sent. The request
 * goes through the store, which also tells when the change is running. The second button changes
 * nothing and leads to the autopayments screen.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { requestCreditBuilderCardAutopaymentSettingChange } from '@/features/card/state/cardActions';
import { selectIsChangingAutopayment } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/choices/CheckBox';
import { styles as fieldStyles, noBrowserOutline, PLACEHOLDER_TEXT_COLOR } from '@/ui/fields/fieldStyles';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { autoPaymentSurveyOptions, statementsCopy as copy } from './statementsCopy';

/** Beside the title. */
const PICTURE = { width: scaleWidth(64, 90), height: scaleWidth(92, 129) };
const MOST_CHARACTERS = 70;

/** Nobody turns off what protects them without having said why. */
export default function AutopaymentsSurveyScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Read from the store and not kept here, so the button stays busy for as long as the store says
  // that the change is running.
  const isLoading = useAppSelector(selectIsChangingAutopayment);
  // An index into autoPaymentSurveyOptions. No element lies at -1, so option starts as undefined,
  // which keeps the button disabled until a box is pressed. Pressing another box replaces the
  // index, so at most one answer is chosen.
  const [chosen, setChosen] = useState(-1);
  const [typed, setTyped] = useState('');
  const option = autoPaymentSurveyOptions[chosen];
  // What the title may fill beside the picture: the window less the picture and three spacings,
  // two for the padding of the page and one left between title and picture. The hook renders the
  // screen again when the window changes, so the size follows.
  const room = useWindowDimensions().width - 3 * Spacing.S - PICTURE.width;
  // The line height is taken from the result: a size of 64 gives lines of 57.6.
  const titleSize = fittingSize(copy.ARE_YOU_SURE, 64, room);

  const turnOff = () => {
    // Besides stopping an early call, this narrows option for the lines below.
    if (!option) return;
    // Typed words count only for the option with freeType, and an empty field falls back to the
    // value. The second option gives 'nervous' whatever was typed; 'Other' gives the typed words,
    // or 'other' when there are none.
    const reason = ('freeType' in option && typed) || option.value;
    dispatch(requestCreditBuilderCardAutopaymentSettingChange.request({ enabled: false, reason }));
  };
  return (
    <ScreenTemplate
      hasBackButton
      isTransparentNavbar
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <View style={styles.head}>
        <Header
          uppercase
          size={titleSize}
          lineHeight={titleSize * 0.9}
          weight={HeaderWeight.BOLD}
          style={styles.title}
        >
          {copy.ARE_YOU_SURE}
        </Header>
        <View aria-hidden>
          <Image name={ImageName.POPCORN_BOMB} {...PICTURE} />
        </View>
      </View>
      <Text size={15} lineHeight={21}>
        {copy.BUILDER_DESIGNED}
        <Text size={15} weight={TextWeight.BOLD}>
          {copy.CAREFREE_PAYMENTS}
        </Text>
        {copy.TURNING_OFF}
      </Text>
      <Text size={TextSize.BODY} lineHeight={22} weight={TextWeight.MEDIUM}>
        {copy.WHY_ARE_YOU}
      </Text>
      {autoPaymentSurveyOptions.map((each, index) => (
        <View key={each.value} style={styles.option}>
          <CheckBox
            label={each.label}
            labelSize={TextSize.BODY}
            isChecked={index === chosen}
            onPress={() => setChosen(index)}
          />
          {'freeType' in each && index === chosen && (
            <TextInput
              multiline
              numberOfLines={4}
              maxLength={MOST_CHARACTERS}
              aria-label={copy.OTHER_PLACEHOLDER}
              placeholder={copy.OTHER_PLACEHOLDER}
              placeholderTextColor={PLACEHOLDER_TEXT_COLOR}
              onChangeText={setTyped}
              style={[fieldStyles.input, styles.words, noBrowserOutline]}
            />
          )}
        </View>
      ))}
      <Button label={copy.TURN_OFF} disabled={!option} isLoading={isLoading} onPress={turnOff} />
      <SecondaryButton
        label={copy.IM_HAPPY_WITH}
        onPress={() => navigation.navigate(Routes.CreditBuilderCardAutopaymentsScreen)}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.redTint3 },
  content: { gap: Spacing.S, padding: Spacing.S },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  option: {
    paddingHorizontal: Spacing.S,
    paddingVertical: Spacing.XXS,
    borderWidth: 1,
    borderRadius: Radii.L,
    borderColor: rebrandColors.redTint2,
    backgroundColor: rebrandColors.white,
  },
  words: { minHeight: 88, textAlignVertical: 'top' },
});
