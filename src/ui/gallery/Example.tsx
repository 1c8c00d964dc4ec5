import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  name: string;
  /** The states on show, in their order, or what to try. */
  note?: string;
  /** Between the children, in points. */
  gap?: number;
  children: ReactNode;
};

/** A component on show, with its name. */
export function Example({ name, note, gap = Spacing.XS, children }: Props) {
  return (
    <View role="group" aria-label={name}>
      <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD}>
        {name}
      </Text>
      {note && (
        <Text lineHeight={20} color={colorRoles.content.tertiary} style={styles.note}>
          {note}
        </Text>
      )}
      <View style={[styles.stage, { gap }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 2 },
  stage: { marginTop: Spacing.XS },
});
