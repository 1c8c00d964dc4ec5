/*
 * Renders a gallery page of the design tokens: colours, spacing, radii, shadows and dividers. The
 * samples are built from the token objects themselves, so they follow a changed value. Each colour
 * passes through Swatch, which has onWhite flatten it to an opaque hex colour and then picks black
 * or white text by its lightness.
 */
import { processColor, StyleSheet, View } from 'react-native';
import { Tones } from '@/config/enumerations';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Box } from '@/ui/tokens/Box';
import { colorRoles, colors, rebrandColors } from '@/ui/tokens/colors';
import { lightOrDark } from '@/ui/tokens/colorUtils';
import { Divider } from '@/ui/tokens/Divider';
import { Shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { getKeys } from '@/utils/lists';
import { Example } from './Example';

/**
 * The keys become the section titles and React keys. Each palette has to be a flat map from name
 * to colour string, since its entries go straight to Swatch.
 */
const palettes = {
  'colorRoles.background': colorRoles.background,
  'colorRoles.content': colorRoles.content,
  'colorRoles.border': colorRoles.border,
  rebrandColors,
  colors,
};

/**
 * The page uses each value as a key into Shadows to get its name back, then drops the word:
 * Depth01 is labelled "01".
 */
const depths = [Shadows.Depth01, Shadows.Depth02, Shadows.Depth03, Shadows.Depth04, Shadows.Depth05];

export default function Tokens() {
  return (
    <>
      {Object.entries(palettes).map(([name, palette]) => (
        <Example key={name} name={name}>
          <View style={styles.palette}>
            {Object.entries(palette).map(([color, value]) => (
              <Swatch key={color} name={color} value={value} />
            ))}
          </View>
        </Example>
      ))}
      <Example name="Spacing">
        {getKeys(Spacing).map(step => (
          <View key={step} style={styles.step}>
            <Text size={TextSize.FOOTNOTE} style={styles.stepName}>{`${step}  ${Spacing[step]}`}</Text>
            <View style={[styles.bar, { width: Spacing[step] }]} />
          </View>
        ))}
      </Example>
      <Example name="Radii">
        <View style={styles.row}>
          {getKeys(Radii).map(radius => (
            <Box
              key={radius}
              borderRadius={radius}
              p="S"
              backgroundColor={colorRoles.background.lightAccent}
              grow={1}
            >
              <Text centered>{radius}</Text>
            </Box>
          ))}
        </View>
      </Example>
      <Example name="Shadows">
        <View style={styles.row}>
          {depths.map(depth => (
            <Box
              key={depth}
              shadow={depth}
              borderRadius="M"
              py="S"
              grow={1}
              backgroundColor={colorRoles.background.primary}
            >
              <Text centered>{Shadows[depth].replace('Depth', '')}</Text>
            </Box>
          ))}
        </View>
      </Example>
      <Example name="Divider">
        <Divider />
        <Divider width={37} height={2} center style={styles.shortDivider} />
      </Example>
    </>
  );
}

function Swatch({ name, value }: { name: string; value: string }) {
  // The colour is flattened first because a faint black looks light on the page and needs black
  // text, although black itself is dark.
  const color = lightOrDark(onWhite(value)) === Tones.DARK ? colors.white : colors.black;
  return (
    <View style={[styles.swatch, { backgroundColor: value }]}>
      <Text size={11} weight={TextWeight.MEDIUM} color={color}>
        {name}
      </Text>
      <Text size={11} color={color}>
        {value}
      </Text>
    </View>
  );
}

/** Any colour as it looks on the white page behind it, in hex digits. */
function onWhite(color: string): string {
  // processColor packs alpha, red, green and blue into 32 bits, and Android gets them as a signed
  // number. The shift by 0 makes it unsigned; it also turns NaN into 0, which ends as white.
  const argb = Number(processColor(color)) >>> 0;
  // Half-transparent black, #00000080, has 128 in its top byte, so alpha is 128 / 255, about 0.5.
  const alpha = (argb >>> 24) / 255;
  // Mixes each channel with white: at alpha 0 it gives 255, at alpha 1 the channel itself. The
  // black above gives 127 three times, hence #7f7f7f.
  const channels = [16, 8, 0].map(shift => Math.round(255 - alpha * (255 - ((argb >>> shift) & 255))));
  // Padding keeps two digits per channel; a 5 would otherwise shorten the code.
  return `#${channels.map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
}

/**
 * Two swatches of 47% fit in a row beside the gap and grow to fill it; one left alone stretches
 * over the full width.
 */
const styles = StyleSheet.create({
  palette: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XXS },
  swatch: {
    width: '47%',
    flexGrow: 1,
    padding: Spacing.XXS,
    borderRadius: Radii.M,
    borderWidth: 1,
    borderColor: colorRoles.border.transparent,
  },
  step: { flexDirection: 'row', alignItems: 'center', paddingVertical: 2 },
  stepName: { width: 72 },
  bar: { height: 12, borderRadius: 2, backgroundColor: rebrandColors.blue },
  row: { flexDirection: 'row', gap: Spacing.XS },
  shortDivider: { marginTop: Spacing.S },
});
