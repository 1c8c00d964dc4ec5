/*
 * Lays out named drawings in titled sheets, under a search field and a row of background colours.
 * The chosen ground decides the ink, and the caller's `sheets` function is called with that ink on
 * every render, so its drawings and the texts here change colour together. The search then filters
 * the items within their sheets; a sheet with no match keeps its title and an empty grid. Ground
 * and search live in this component alone, so they are lost when it unmounts.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { InputField } from '@/ui/fields/InputField';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { calculateContrastingColor } from '@/ui/tokens/colorUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';

const { trustyBlue, white, blue, bullishBlue, greenTint3, purpleTint3 } = rebrandColors;
/**
 * The first entry is the ground at the start. The strings also serve as React keys and as the test
 * for the chosen swatch, so they have to differ from one another.
 */
const grounds: string[] = [trustyBlue, white, blue, bullishBlue, greenTint3, purpleTint3];

/**
 * Titles become React keys among the sheets, and names among the items of one sheet, so neither
 * may repeat there. A name may well recur in another sheet.
 */
export type Sheet = { title: string; items: [name: string, drawing: ReactNode][] };

type Props = {
  /** Drawn anew on each ground, in the colour of its texts. */
  sheets: (ink: string) => Sheet[];
  /** Of a tile. */
  width: number;
};

/** Art by its names, on a ground that can be changed: it has to hold on all of them. */
export function Catalogue({ sheets, width }: Props) {
  const [ground, setGround] = useState(grounds[0]!);
  const [search, setSearch] = useState('');
  const ink = calculateContrastingColor(ground);
  // Compares what the reader sees, not the raw key: PIGGY_BANK becomes "piggy bank", so a search
  // for " Piggy B" is trimmed and lowered to "piggy b" and finds it. An empty search is part of
  // any name and lets everything through.
  const isFound = ([name]: Sheet['items'][number]) =>
    name.toLowerCase().replaceAll('_', ' ').includes(search.trim().toLowerCase());

  return (
    <View style={styles.catalogue}>
      <InputField label="Find by name" value={search} onChangeText={setSearch} />
      <View role="radiogroup" aria-label="Ground" style={styles.grounds}>
        {grounds.map(colour => (
          <Pressable
            key={colour}
            role="radio"
            aria-checked={colour === ground}
            aria-label={colour}
            onPress={() => setGround(colour)}
            style={[styles.swatch, { backgroundColor: colour }, colour === ground && styles.chosen]}
          />
        ))}
      </View>
      {sheets(ink).map(({ title, items }) => (
        <View key={title} style={[styles.sheet, { backgroundColor: ground }]}>
          <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD} color={ink} style={styles.title}>
            {title}
          </Text>
          <View style={styles.grid}>
            {items.filter(isFound).map(([name, drawing]) => (
              <View key={name} style={[styles.tile, { flexBasis: width }]}>
                {drawing}
                <Text size={11} centered color={ink}>
                  {name.toLowerCase().replaceAll('_', ' ')}
                </Text>
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  catalogue: { gap: Spacing.S },
  grounds: { flexDirection: 'row', justifyContent: 'space-between' },
  swatch: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colorRoles.border.transparent,
  },
  chosen: { borderWidth: 3, borderColor: colorRoles.border.accent },
  sheet: { paddingVertical: Spacing.S, borderRadius: Radii.XL },
  title: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.S },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.S },
  tile: { flexGrow: 1, alignItems: 'center', gap: Spacing.XXS, paddingHorizontal: Spacing.XXXS },
});
