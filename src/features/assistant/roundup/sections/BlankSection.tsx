import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import type { SectionProps } from './sectionProps';

/** In the place of a section that this version doesn't know: the story can go on. */
export function BlankSection({ name, isActive, onNextSection }: SectionProps) {
  return (
    <View style={[styles.section, useWindowDimensions()]}>
      <Text>{name}</Text>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel="Next"
        disabled={!isActive}
        onPress={() => onNextSection({ text: '' })}
        style={styles.square}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 100, alignItems: 'center' },
  square: { width: 50, height: 50, backgroundColor: '#696969' },
});
