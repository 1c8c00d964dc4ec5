import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LineIcon, LineIconMargin, LineIconRotateDirection, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { colors, rebrandColors } from '@/ui/tokens/colors';

const backgrounds = [colors.lavender, rebrandColors.white, rebrandColors.bullishBlue];

// The drawings that take colours, painted with all four to show what each input reaches.
const recoloured = [
  ['FENU_LOGO', 'HOME', 'SEND', 'TICK_CIRCLE', 'TICK_THIN_CIRCLE', 'BANG_ICON', 'CROSS', 'CROSS_THICK'],
  [
    'CHEVRON',
    'BADGE_STAMP',
    'STAR_BADGE',
    'BACK_BUTTON',
    'TICK',
    'EXCLAMATION',
    'PLUS_CIRCLE',
    'MINUS_CIRCLE',
  ],
  [
    'CAT',
    'ROCKET',
    'STAR_LINE_ICON',
    'PERSON_ICON',
    'COG',
    'ARROW_SWIGGLE',
    'THUMB_CIRCLE',
    'QUOTATION_MARK',
  ],
  ['ARROW_SKETCH', 'ARROW_THICK', 'ARROW_ZIG_ZAG', 'BELL_BACKGROUND', 'CARD', 'CHAT_ICON_LARGE', 'CLIPBOARD'],
  [
    'ELIPSES_CIRCLE',
    'FACEBOOK',
    'FIN_STRENGTH_BELL',
    'HEART',
    'PADLOCK_WITH_CUTOUT',
    'QUESTION_MARK',
    'REFRESH',
  ],
  ['TICKET_STUB', 'TICK_LONG'],
].flat() as (keyof typeof SVGName)[];

export default function Icons() {
  const [background, setBackground] = useState<string>(colors.lavender);
  const ink = background === rebrandColors.bullishBlue ? rebrandColors.white : rebrandColors.black;

  const grid = (title: string, tiles: [name: string, icon: ReactNode][]) => (
    <View>
      <Text style={[styles.title, { color: ink }]}>{title}</Text>
      <View style={styles.grid}>
        {tiles.map(([name, icon]) => (
          <View key={name} style={styles.tile}>
            <View style={styles.icon}>{icon}</View>
            <Text style={[styles.name, { color: ink }]}>{name.toLowerCase().replaceAll('_', ' ')}</Text>
          </View>
        ))}
      </View>
    </View>
  );

  return (
    <View style={{ backgroundColor: background }}>
      <View style={styles.grid}>
        {backgrounds.map(colour => (
          <Pressable
            key={colour}
            accessibilityRole="button"
            accessibilityLabel={`Background ${colour}`}
            onPress={() => setBackground(colour)}
            style={[styles.swatch, { backgroundColor: colour }]}
          />
        ))}
      </View>
      {grid(
        'Vector icons',
        Object.entries(SVGName).map(([key, name]) => [key, <SVGComponent key={key} name={name} />]),
      )}
      {grid(
        'In the colours of the caller: fill blue, accent orange, plate green, line red',
        recoloured.map(key => [
          key,
          <SVGComponent
            key={key}
            name={SVGName[key]}
            fillColor={rebrandColors.blueTint2}
            accentColor={rebrandColors.jollyOrange}
            backgroundColor={rebrandColors.greenTint2}
            strokeColor={rebrandColors.reallyRed}
          />,
        ]),
      )}
      {grid(
        'Line icons',
        Object.entries(LineIconName).map(([key, name]) => [
          key,
          <LineIcon key={key} name={name} color={ink} />,
        ]),
      )}
      {grid('Line icons: sizes and turns', [
        ...Object.entries(LineIconSize).map(([key, size]): [string, ReactNode] => [
          key,
          <LineIcon
            key={key}
            name={LineIconName.PIGGY_BANK}
            size={size}
            margin={LineIconMargin.NONE}
            color={ink}
          />,
        ]),
        ...Object.entries(LineIconRotateDirection).map(([key, rotate]): [string, ReactNode] => [
          `chevron ${key}`,
          <LineIcon key={key} name={LineIconName.CHEVRON} rotate={rotate} color={ink} />,
        ]),
      ])}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: 'bold', margin: 8, marginTop: 32 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: 84, alignItems: 'center', padding: 6 },
  icon: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 10, textAlign: 'center', marginTop: 4 },
  swatch: {
    width: 44,
    height: 44,
    margin: 8,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: rebrandColors.blueTint3,
  },
});
