/*
 * Lays out a message about the physical card: its picture with the user's name, a header, a list
 * of points and one or two buttons in the footer. It keeps no state and decides nothing; texts and
 * actions come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { scaleSmallDevice, scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { isEven } from '@/utils/numbers';
import { CreditBuilderCardImageWithUserName } from './CreditBuilderCardImageWithUserName';

const testId = 'card-shipping-status-change-screen';
const COLUMN = scaleWidth(288, 330);
/**
 * At the second of the two sizes the picture is 24 narrower than the column. Its height follows
 * from the width as 0.6 of it, so a width of 200 gives 120.
 */
const CARD = scaleSmallDevice(200, COLUMN - 24);

type Props = {
  header: string;
  /**
   * Each text is also the React key of its row, so two equal points would clash. The icons
   * alternate from the sparkle at index 0 to the star at index 1; an empty list shows no rows.
   */
  starPoints: string[];
  primaryButtonLabel: string;
  primaryButtonOnPress: () => void;
  /**
   * The second button needs this label and its handler; with one of them missing it isn't
   * rendered.
   */
  secondaryButtonLabel?: string;
  secondaryButtonOnPress?: () => void;
  onClose: () => void;
};

/** News of the plastic card. */
export const CardShippingStatusChangeScreen = ({
  header,
  starPoints,
  primaryButtonLabel,
  primaryButtonOnPress,
  secondaryButtonLabel,
  secondaryButtonOnPress,
  onClose,
}: Props) => (
  <ScreenTemplate
    hasCloseButton
    onClose={onClose}
    closeButtonTestID={`${testId}-close-button`}
    FixedFooter={
      <>
        <Button label={primaryButtonLabel} onPress={primaryButtonOnPress} />
        {secondaryButtonLabel && secondaryButtonOnPress && (
          <SecondaryButton label={secondaryButtonLabel} onPress={secondaryButtonOnPress} />
        )}
      </>
    }
  >
    <View style={styles.column}>
      <CreditBuilderCardImageWithUserName width={CARD} height={0.6 * CARD} />
      <Header centered uppercase size={TextSize.LARGE_TITLE} lineHeight={34} weight={HeaderWeight.BOLD}>
        {header}
      </Header>
      {starPoints.map((text, index) => (
        <View key={text} testID={`${testId}-list-item`} style={styles.row}>
          <Image name={isEven(index) ? ImageName.SPARKLE_BLUE : ImageName.BLUE_STAR} width={30} height={40} />
          <Text size={TextSize.BODY} lineHeight={22} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  </ScreenTemplate>
);

/**
 * The column centres its children, so the rows stretch themselves to its full width. Without that,
 * the icons of short and long points wouldn't line up, and flex then lets the text wrap beside its
 * icon.
 */
const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    alignItems: 'center',
    width: COLUMN,
    gap: Spacing.M,
    paddingVertical: Spacing.S,
  },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: Spacing.S },
  text: { flex: 1 },
});
