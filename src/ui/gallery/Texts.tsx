/*
 * Renders a gallery page of text samples, each group under its own Example. Texts draws the fixed
 * samples and loops over the weight and size tables, so an entry added to one of them shows up
 * without an edit here. The money samples sit in Amounts, which reads the mask flag from the store
 * and dispatches its opposite when the button is pressed. Texts uses no store hook, so a flip of
 * the flag does not by itself render the fixed samples again.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setIsCurrencyMasked } from '@/state/shared/actions';
import { selectIsCurrencyMasked } from '@/state/shared/selectors';
import { SecondaryRoundedSmallButton } from '@/ui/buttons/Button';
import { Currency } from '@/ui/text/Currency';
import { explicitPrefix } from '@/ui/text/currencyText';
import { getHeadingFontFamily, Header, HeaderWeight } from '@/ui/text/Header';
import { HeaderOutline } from '@/ui/text/HeaderOutline';
import { Label, SecondaryLabel } from '@/ui/text/Label';
import { SubHeading } from '@/ui/text/SubHeading';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { getKeys } from '@/utils/lists';
import { Example } from './Example';

const copy = {
  header: 'Money, minus the drama',
  italic: 'BOLD, italic',
  outline: 'Cashback',
  subHeading: 'Where did it all go?',
};

export default function Texts() {
  // In the loops a table key serves both as the React key and as sample text. For sizes the label
  // joins the value with the key in lower case; replace with a string pattern swaps the first
  // underscore, so PAGE_TITLE ends as "page title".
  return (
    <>
      <Example name="Header">
        <Header size={TextSize.PAGE_TITLE} weight={HeaderWeight.BLACK} uppercase lineHeight={44}>
          {copy.header}
        </Header>
        {getKeys(HeaderWeight).map(weight => (
          <Header key={weight} size={TextSize.MEDIUM_TITLE} weight={HeaderWeight[weight]}>
            {weight}
          </Header>
        ))}
        <Header size={TextSize.MEDIUM_TITLE} weight={HeaderWeight.BOLD} italic>
          {copy.italic}
        </Header>
      </Example>
      <Example name="HeaderOutline">
        <HeaderOutline
          strokeWidth={1}
          strokeColor={rebrandColors.blueTint2}
          style={styles.outline}
          headerProps={{ size: 64, weight: HeaderWeight.BLACK, color: rebrandColors.white, uppercase: true }}
        >
          {copy.outline}
        </HeaderOutline>
      </Example>
      <Example name="SubHeading">
        <SubHeading weight={HeaderWeight.MEDIUM}>{copy.subHeading}</SubHeading>
      </Example>
      <Example name="Text">
        {getKeys(TextSize).map(size => (
          <Text key={size} size={TextSize[size]} numberOfLines={1}>
            {`${TextSize[size]} ${size.toLowerCase().replace('_', ' ')}`}
          </Text>
        ))}
        {getKeys(TextWeight).map(weight => (
          <Text key={weight} size={TextSize.BODY} weight={TextWeight[weight]}>
            {weight} <Text size={TextSize.BODY} weight={TextWeight[weight]} italic>{`${weight} italic`}</Text>
          </Text>
        ))}
      </Example>
      <Example name="Text, hasRichText">
        <Text hasRichText size={TextSize.BODY} lineHeight={22}>
          {'You’re **<user_currency>25** closer to Lisbon. Keep going until **Friday**.'}
        </Text>
        <Text hasRichText size={TextSize.BODY} lineHeight={22}>
          {'Nice one! 🎉'}
        </Text>
      </Example>
      <Example name="Label, SecondaryLabel" note="Plain, and as a pill">
        <View style={styles.row}>
          <Label value="New" />
          <SecondaryLabel value="Beta" style={styles.framed} />
          <Label isPill value="3 days left" textStyle={styles.light} />
        </View>
      </Example>
      <Amounts />
    </>
  );
}

/**
 * Without the const assertion fontWeight would widen to string, which React Native's text style
 * type does not accept.
 */
const income = { color: rebrandColors.positiveGreen, fontWeight: 'bold' } as const;
/**
 * Each pair holds a caption and the props of one Currency. The caption is also the React key of
 * its row, so no two may be equal. Taking the prop type from Currency itself turns a renamed prop
 * into a compile error here.
 */
const amounts: [about: string, props: ComponentProps<typeof Currency>][] = [
  ['One line', { amount: 1234.5 }],
  ['showNegative', { amount: -42.2, showNegative: true }],
  ['explicitPrefix', { amount: 950, prefix: explicitPrefix, currencyStyles: income }],
  ['No decimals', { amount: 1234.5, decimalDigits: 0 }],
  ['Nothing', { amount: 0 }],
  ['Nothing, with showZeros', { amount: 0, showZeros: true }],
  ['Not known', { amount: undefined }],
];

function Amounts() {
  const dispatch = useAppDispatch();
  // The flag lives in the store and not in local state, so it outlasts this page and reaches
  // whatever else selects it.
  const isMasked = useAppSelector(selectIsCurrencyMasked);
  // Goes to Currency in one array with a colour. The two entries set different properties, so
  // neither overrides the other.
  const heading = { fontFamily: getHeadingFontFamily(HeaderWeight.BOLD) };

  // In the rows size stands before the spread, so a pair in amounts that carried its own size
  // would win over BODY.
  return (
    <Example name="Currency">
      <View style={styles.toggle}>
        <SecondaryRoundedSmallButton
          label={isMasked ? 'Show amounts' : 'Hide amounts'}
          onPress={() => dispatch(setIsCurrencyMasked(!isMasked))}
        />
      </View>
      <View style={styles.balance}>
        <Currency
          amount={12345.6}
          isSplitStyle
          size={TextSize.PAGE_TITLE}
          fractionalSize={TextSize.HEADLINE}
          currencyStyles={[heading, { color: colorRoles.content.onColor }]}
        />
      </View>
      {amounts.map(([about, props]) => (
        <View key={about} style={styles.amount}>
          <Text size={TextSize.BODY} color={colorRoles.content.secondary}>
            {about}
          </Text>
          <Currency size={TextSize.BODY} {...props} />
        </View>
      ))}
    </Example>
  );
}

/**
 * The blue ground of balance belongs with the onColor text of the large amount: change one and the
 * other may become hard to read.
 */
const styles = StyleSheet.create({
  outline: { height: 84 },
  row: { flexDirection: 'row', gap: Spacing.XXS, alignItems: 'center' },
  framed: { borderWidth: 1, borderColor: rebrandColors.blueTint3 },
  light: { color: rebrandColors.white },
  amount: { flexDirection: 'row', justifyContent: 'space-between' },
  toggle: { flexDirection: 'row' },
  balance: {
    padding: Spacing.M,
    borderRadius: 16,
    backgroundColor: rebrandColors.blue,
    alignItems: 'center',
  },
});
