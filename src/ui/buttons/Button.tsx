import { BaseButton, type ButtonProps } from './BaseButton';
import type { ButtonStyle } from './buttonStyles';

const variant = (buttonStyle: ButtonStyle) => (props: ButtonProps) => (
  <BaseButton {...props} buttonStyle={buttonStyle} />
);

/** The main action of a page. */
export const Button = variant('primary');
export const SecondaryButton = variant('secondary');
export const Danger = variant('danger');
export const SecondaryDangerButton = variant('secondaryDanger');
/** As wide as its label. */
export const AccessoryButton = variant('accessory');
export const SecondaryAccessoryButton = variant('secondaryAccessory');
/** A pill, which shares the width of its row. */
export const RoundedButton = variant('rounded');
export const SecondaryRoundedButton = variant('roundedSecondary');
export const SecondaryRoundedSmallButton = variant('roundedSecondarySmall');
/** From edge to edge. */
export const FullWidthButton = variant('fullWidthButton');
export const PrimaryOutlinedButton = variant('primaryOutlined');
/** For coloured grounds, as is the next. */
export const SecondaryOutlinedButton = variant('secondaryOutlined');
export const PrimaryInvertedButton = variant('primaryInverted');
