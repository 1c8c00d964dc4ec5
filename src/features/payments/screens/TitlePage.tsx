/*
 * Draws a page with a back button and the given title as body text, shared by pages that have no
 * further content.
 */
import { StyleSheet } from 'react-native';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';

/** Holds the place of a page. */
export const TitlePage = ({ title }: { title: string }) => (
  <ScreenTemplate hasBackButton contentContainerStyle={styles.content}>
    <Text size={TextSize.BODY}>{title}</Text>
  </ScreenTemplate>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacing.S } });
