/*
 * Draws a large centred title and, where there is one, a grey text beneath it. The title keeps its
 * line breaks on the page, while its label for screen readers is in lower case with spaces in
 * their place, so that a title of two lines is read as one phrase.
 */
import { StyleSheet, View } from 'react-native';
import { unbroken } from '@/features/plus/upsells/unbroken';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

type Props = { title: string; text?: string; uppercase?: boolean };

/** How the pages of direct deposits begin. */
export const PageHeading = ({ title, text, uppercase }: Props) => (
  <View style={styles.heading}>
    <Header
      centered
      uppercase={uppercase}
      size={TextSize.LARGE_TITLE}
      lineHeight={TextSize.LARGE_TITLE}
      weight={HeaderWeight.BOLD}
      aria-label={title.toLowerCase().replaceAll('\n', ' ')}
    >
      {title}
    </Header>
    {text && (
      <Text centered lineHeight={20} color={rebrandColors.grey}>
        {unbroken(text)}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({ heading: { gap: Spacing.XXS, paddingVertical: Spacing.XS } });
