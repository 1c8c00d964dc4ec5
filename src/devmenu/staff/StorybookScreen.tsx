/*
 * Browses the design system within a single route: first a list of sections with what each is
 * about, then the page of the one that was tapped. The name of the open section is the whole state
 * and decides which of the two is rendered. The import without a name is there for what loading it
 * does, so it must stay although nothing refers to it.
 */
import '../gallerySections';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SectionPage } from '@/ui/gallery/SectionPage';
import { sections } from '@/ui/gallery/sections';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { MenuPage } from './MenuPage';
import { pawGateCopy as copy } from './pawGateCopy';

/** The design system, on the device that it is for. */
export default function StorybookScreen() {
  const navigation = useStackNavigation();
  const [section, setSection] = useState<string>();
  // Back closes an open section and returns to the list; from the list it leaves the screen. The
  // section's header and useBackAs share this function, so both ways back do the same.
  const goBack = () => (section ? setSection(undefined) : navigation.goBack());
  useBackAs(goBack);

  if (section) {
    return (
      <ScreenTemplate title={section} hasBackButton onBack={goBack} noScrollView>
        <SectionPage name={section} />
      </ScreenTemplate>
    );
  }
  return (
    <MenuPage title={copy.UI_LIBRARY}>
      <View>
        {Object.entries(sections).map(([name, { about }]) => (
          <Touchable
            key={name}
            accessibilityRole="button"
            style={styles.row}
            onPress={() => setSection(name)}
          >
            <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD}>
              {name}
            </Text>
            <Text color={colorRoles.content.secondary}>{about}</Text>
          </Touchable>
        ))}
      </View>
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: Spacing.XXXS,
    paddingVertical: Spacing.XS,
    borderBottomWidth: 1,
    borderBottomColor: rebrandColors.border,
  },
});
