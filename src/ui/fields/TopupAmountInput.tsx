import { type ReactNode, type RefObject, useRef, useState } from 'react';
import {
  Text as PlainText,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getHeadingFontFamily, Header, HeaderWeight } from '@/ui/text/Header';
import { getFontFamily, Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { noBrowserOutline, PLACEHOLDER_TEXT_COLOR } from './fieldStyles';

type Props = {
  /** A currency symbol or a percent sign. */
  amountSymbol?: string;
  amountSymbolPosition?: 'left' | 'right';
  amount?: string;
  /** The whole text, just as typed. */
  onChange?: (text: string) => void;
  /** Half as large, with a link that puts the cursor into the amount. */
  compact?: boolean;
  ref?: RefObject<TextInput | null>;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the sign and of the amount. */
  textStyle?: StyleProp<TextStyle>;
  /** Stands under the box: a hint, or an error. */
  children?: ReactNode;
  editable?: boolean;
};

/** So many characters fit into a narrow phone at full size. Android's typeface is wider. */
const ROOM = Platform.OS === 'android' ? 5 : 7;

export function TopupAmountInput({
  amountSymbol = '',
  amountSymbolPosition = 'left',
  amount,
  onChange,
  compact,
  ref,
  testID,
  style,
  textStyle,
  children,
  editable,
}: Props) {
  const ownInput = useRef<TextInput>(null);
  const input = ref ?? ownInput;
  const [isFocused, setIsFocused] = useState(false);
  const height = compact ? 44 : 94;
  const size = height * Math.min(1, ROOM / (amount?.length || 1));
  const lineHeight = height * 1.1;
  const amountStyle = [styles.amount, { fontSize: size, lineHeight }, textStyle];

  const sign = (
    <Header weight={HeaderWeight.BOLD} size={size} lineHeight={lineHeight} style={textStyle}>
      {amountSymbol}
    </Header>
  );

  return (
    <View>
      <View style={[styles.box, compact && styles.compactBox, isFocused && styles.focusedBox, style]}>
        {amountSymbolPosition === 'left' && sign}
        <View style={styles.room}>
          {/* An input can't grow with its text in a browser: this copy gives it its width. */}
          <PlainText aria-hidden allowFontScaling={false} style={[amountStyle, styles.measure]}>
            {amount || '0'}
          </PlainText>
          <TextInput
            ref={input}
            testID={testID}
            aria-label="Amount"
            allowFontScaling={false}
            style={[StyleSheet.absoluteFill, amountStyle, noBrowserOutline]}
            value={amount}
            // A sign that was pasted stands beside the amount already.
            onChangeText={text => onChange?.(text.replace(amountSymbol, ''))}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            keyboardType="phone-pad"
            returnKeyType="done"
            textContentType="none"
            placeholder="0"
            // Phones have a colour of their own for it; a browser would draw it like an amount.
            placeholderTextColor={Platform.OS === 'web' ? PLACEHOLDER_TEXT_COLOR : undefined}
            editable={editable}
          />
        </View>
        {amountSymbolPosition === 'right' && sign}
        {compact && (
          <Pressable role="button" style={styles.link} onPress={() => input.current?.focus()}>
            <Text size={TextSize.FOOTNOTE} color={rebrandColors.blue}>
              Change amount
            </Text>
          </Pressable>
        )}
      </View>
      <View style={styles.below}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: rebrandColors.blueTint3,
    backgroundColor: rebrandColors.trustyBlue,
  },
  compactBox: { paddingBottom: 24 },
  focusedBox: { borderColor: rebrandColors.blueTint2 },
  room: { marginHorizontal: 4 },
  amount: {
    fontFamily:
      Platform.OS === 'android'
        ? getFontFamily(TextWeight.MEDIUM, false)
        : getHeadingFontFamily(HeaderWeight.BOLD, false),
    textAlign: 'center',
    paddingVertical: 0,
    color: colorRoles.content.primary,
  },
  // Room for the cursor behind the last digit.
  measure: { opacity: 0, paddingHorizontal: 2 },
  link: { position: 'absolute', bottom: 0, paddingHorizontal: 16, paddingTop: 14, paddingBottom: 9 },
  below: { alignItems: 'center', marginTop: 8 },
});
