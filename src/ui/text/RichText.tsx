import { Children, type ReactNode, useId } from 'react';
import { Text, type TextProps } from 'react-native';
import { parseText } from './richTextParser';
import { withOwnCut } from './typefaces';
import { useUserCurrencySymbol } from './userCurrency';

/** A text whose markup is resolved: see `parseText`. */
export function RichText({ children, style, ...props }: TextProps) {
  const id = useId();
  const currencySymbol = useUserCurrencySymbol();
  const { fontFamily, fontWeight } = withOwnCut([style, { fontWeight: 'bold' }]);

  return joinTexts(children).map((child, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a text's place is all that tells it from the others
    <Text key={`rich_text_${id}_${position}`} style={style} {...props}>
      {typeof child === 'string' ? parseText(child, currencySymbol, { fontFamily, fontWeight }) : child}
    </Text>
  ));
}

/** `Hi {name}` arrives as two children, but is one text. */
function joinTexts(children: ReactNode): ReactNode[] {
  const joined: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    const last = joined.at(-1);
    if (typeof child === 'object') joined.push(child);
    else if (typeof last === 'string') joined[joined.length - 1] = last + child;
    else joined.push(String(child));
  }
  return joined;
}
