import type { ComponentProps } from 'react';
import { BaseText } from '@/ui/text/BaseText';
import { BOLD_REGEX, toBoldFromMarkdown, withCurrency } from '@/ui/text/richTextParser';
import { getFontFamily, TextWeight } from '@/ui/text/typefaces';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { withLinks } from './withLinks';

type Props = Omit<ComponentProps<typeof BaseText>, 'fontFamily' | 'children'> & {
  text?: string | null;
  weight?: TextWeight;
  hasLinks?: boolean;
};

/**
 * A text of the conversation, with its markup. People write with emojis here, and such a text keeps its typeface, other
 * than on pages.
 */
export function ChatText({ text, weight = TextWeight.REGULAR, hasLinks = false, ...props }: Props) {
  const currencySymbol = useUserCurrencySymbol();
  const words = withCurrency(text ?? '', currencySymbol);
  // Asterisks that enclose nothing are the speaker's own: "I'm f**ked".
  const runs = words.match(BOLD_REGEX) ? toBoldFromMarkdown(words, bold) : [words];
  return (
    <BaseText {...props} fontFamily={getFontFamily(weight)}>
      {hasLinks ? runs.map(withLinks) : runs}
    </BaseText>
  );
}

const bold = { fontFamily: getFontFamily(TextWeight.BOLD) };
