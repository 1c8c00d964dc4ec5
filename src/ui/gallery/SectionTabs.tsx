/*
 * Draws the names of all sections as a list of tabs, either in a row that scrolls sideways or in a
 * column. It holds no state of its own: the parent says which section is open and is told of each
 * press. Whenever a tab becomes the open one, it scrolls itself into view.
 */
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sections } from './sections';

type Props = { open: string; onOpen: (section: string) => void; isColumn?: boolean };

export function SectionTabs({ open, onOpen, isColumn = false }: Props) {
  return (
    <ScrollView
      horizontal={!isColumn}
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.tabs, !isColumn && styles.line]}
      contentContainerStyle={styles.content}
    >
      {Object.keys(sections).map(name => (
        <Tab key={name} name={name} isOpen={name === open} onPress={() => onOpen(name)} />
      ))}
    </ScrollView>
  );
}

function Tab({ name, isOpen, onPress }: { name: string; isOpen: boolean; onPress: () => void }) {
  const tab = useRef<View>(null);
  // This also runs after the first mount, so a section opened directly has its tab in view even
  // when it is far along the row.
  useEffect(() => {
    // On the web the ref holds a DOM element, hence the cast; scrollIntoView is a browser method.
    // 'nearest' avoids vertical movement when the tab is already visible.
    if (isOpen) (tab.current as unknown as Element).scrollIntoView({ inline: 'center', block: 'nearest' });
  }, [isOpen]);

  return (
    <Pressable ref={tab} role="tab" aria-selected={isOpen} onPress={onPress} style={styles.tab}>
      <View style={[styles.pill, isOpen && styles.openPill]}>
        <Text weight={TextWeight.MEDIUM} color={isOpen ? content.onColor : content.secondary}>
          {name}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Has to come before styles, which reads border and background as soon as the module is evaluated.
 * Tab reads content only when it renders.
 */
const { background, border, content } = colorRoles;

/**
 * Zero flexGrow keeps the ScrollView from taking up spare room. The pressable tab is at least 44
 * high, though the pill seen inside it may be smaller.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 0, flexShrink: 0 },
  line: { borderBottomWidth: 1, borderColor: border.opaque },
  content: { paddingHorizontal: Spacing.XS, paddingVertical: Spacing.XXXS },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 2 },
  pill: { paddingHorizontal: Spacing.XS, paddingVertical: 6, borderRadius: 16 },
  openPill: { backgroundColor: background.accent },
});
