/*
 * Supplies the icon catalogue with its sheets: the vector drawings as they are, those that can be
 * recoloured, and the line icons plain, sized and turned. The names come from the icon tables
 * themselves, so a new icon turns up without a change here. Only the line icons use the ink that
 * the catalogue passes in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineIcon, LineIconMargin, LineIconRotateDirection, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { getKeys } from '@/utils/lists';
import { Catalogue, type Sheet } from './Catalogue';

/** The drawings that take colours from their callers. */
const recoloured = `
  FENU_LOGO HOME SEND TICK_CIRCLE TICK_THIN_CIRCLE BANG_ICON CROSS CROSS_THICK CHEVRON BADGE_STAMP STAR_BADGE
  BACK_BUTTON TICK EXCLAMATION PLUS_CIRCLE MINUS_CIRCLE CAT ROCKET STAR_LINE_ICON PERSON_ICON COG ARROW_SWIGGLE
  THUMB_CIRCLE QUOTATION_MARK ARROW_SKETCH ARROW_THICK ARROW_ZIG_ZAG BELL_BACKGROUND CARD CHAT_ICON_LARGE CLIPBOARD
  ELIPSES_CIRCLE FACEBOOK FIN_STRENGTH_BELL HEART PADLOCK_WITH_CUTOUT QUESTION_MARK REFRESH TICKET_STUB TICK_LONG`;

/**
 * Four colours far apart, one for each role, to show which part of a drawing answers to which
 * prop. The sheet's title names them, so change both together.
 */
const allFour = {
  fillColor: rebrandColors.blueTint2,
  accentColor: rebrandColors.jollyOrange,
  backgroundColor: rebrandColors.greenTint2,
  strokeColor: rebrandColors.reallyRed,
};

/**
 * Gives drawings of different sizes the same 48-point box, so the names beneath them line up.
 */
const Frame = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>;

const sheets = (ink: string): Sheet[] => {
  // Without `colours`, nothing is passed on and the drawing keeps its defaults.
  const draw = (key: keyof typeof SVGName, colours = {}): Sheet['items'][number] => [
    key,
    <Frame key={key}>
      <SVGComponent name={SVGName[key]} {...colours} />
    </Frame>,
  ];
  const { CHEVRON, PIGGY_BANK } = LineIconName;
  // The recoloured names are compared whole, so CARD doesn't bring in other names that contain it.
  // Splitting also gives an empty first entry, from the line break at the start, which matches no
  // icon. The order is that of `SVGName`, and a listed name missing there is simply not drawn. In
  // the last sheet, sizes and turns share one list, so their names must not coincide.
  return [
    { title: 'Vector icons', items: getKeys(SVGName).map(key => draw(key)) },
    {
      title: 'In colours of the caller: blue fills, orange accents, green plates, red lines',
      items: getKeys(SVGName)
        .filter(key => recoloured.split(/\s+/).includes(key))
        .map(key => draw(key, allFour)),
    },
    {
      title: 'Line icons',
      items: getKeys(LineIconName).map(key => [
        key,
        <LineIcon key={key} name={LineIconName[key]} color={ink} margin={LineIconMargin.NONE} />,
      ]),
    },
    {
      title: 'Line icons in their sizes, and turned',
      items: [
        ...getKeys(LineIconSize).map((size): Sheet['items'][number] => [
          size,
          <LineIcon key={size} name={PIGGY_BANK} size={LineIconSize[size]} color={ink} />,
        ]),
        ...getKeys(LineIconRotateDirection).map((turn): Sheet['items'][number] => [
          turn,
          <LineIcon key={turn} name={CHEVRON} rotate={LineIconRotateDirection[turn]} color={ink} />,
        ]),
      ],
    },
  ];
};

/**
 * `sheets` is passed as a function, not called here, because the ink is known only to the
 * catalogue and changes with the ground.
 */
export default function Icons() {
  return <Catalogue width={84} sheets={sheets} />;
}

const styles = StyleSheet.create({
  frame: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
