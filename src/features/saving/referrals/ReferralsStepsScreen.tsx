/*
 * Shows how to earn a referral reward, as a heading and a panel of steps joined by arrows. The
 * parent passes in rewards, wallet state and handlers; this page keeps no state and reads just the
 * window width. `Fetched` wraps the content that depends on the rewards, while the footer is
 * handed to the template separately. That footer shares the link for users with a wallet and sets
 * one up for the others.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Fetched } from '@/ui/notices/Fetched';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { getRewardsAllocation } from './referralSlice';
import { type ReferralSetupItem, referralSetupItems, referralStrings } from './referralStrings';

/**
 * Kept outside the component so that `Fetched` gets the same array on each render instead of a new
 * one.
 */
const allocation = [getRewardsAllocation.request()];

type Props = {
  hasWallet: boolean;
  /**
   * Undefined as long as no such reward is known. Heading and steps need both amounts.
   */
  ownReward?: number;
  inviteeReward?: number;
  /** The link is on its way. */
  isSharing: boolean;
  onTNCPress: () => void;
  onShareLinkPress: () => void;
  onSetupWalletPress: () => void;
};

/** The way to a reward, step by step. */
export function ReferralsStepsScreen({
  hasWallet,
  ownReward,
  inviteeReward,
  isSharing,
  onTNCPress,
  onShareLinkPress,
  onSetupWalletPress,
}: Props) {
  const { width } = useWindowDimensions();
  // Below 360 points the title and the gift shrink, the picture from 110 to 72, to leave room for
  // the text beside it.
  const isNarrow = width < 360;
  // Whoever has a wallet isn't told to set one up. Filtering comes before the arrows are drawn, so
  // their number and direction follow the steps that remain.
  const steps = referralSetupItems(ownReward).filter(({ id }) => !(hasWallet && id === 'wallet'));
  // Both rewards must be known and not zero before heading and steps appear; the `!` assertions on
  // them rest on that check. `Boolean` keeps a reward of 0 from reaching React Native as a bare
  // number outside a text. Arrows stand between steps, so index 0 has none; index 1 gets a plain
  // one and index 2 a mirrored one, which makes the path swing from side to side.
  return (
    <ScreenTemplate
      hasBackButton
      Right={
        <Text accessibilityRole="link" color={colors.blue} onPress={onTNCPress}>
          {referralStrings.SEE_TNC}
        </Text>
      }
      contentContainerStyle={styles.content}
      FixedFooter={
        hasWallet ? (
          <Button label={referralStrings.SHARE_LINK_CTA} isLoading={isSharing} onPress={onShareLinkPress} />
        ) : (
          <Button label={referralStrings.SETUP_WALLET_CTA} onPress={onSetupWalletPress} />
        )
      }
    >
      <Fetched requests={allocation}>
        {Boolean(ownReward && inviteeReward) && (
          <>
            <View style={styles.heading}>
              <View style={styles.texts}>
                <Header
                  uppercase
                  hasRichText
                  weight={HeaderWeight.BLACK}
                  size={isNarrow ? TextSize.PAGE_TITLE : TextSize.MODAL_TITLE}
                  lineHeight={isNarrow ? TextSize.PAGE_TITLE : TextSize.MODAL_TITLE}
                >
                  {referralStrings.TITLE(ownReward!)}
                </Header>
                <Text hasRichText lineHeight={20} color={rebrandColors.grey}>
                  {referralStrings.SUB_TITLE(ownReward!, inviteeReward!)}
                </Text>
              </View>
              <Image name={ImageName.GIFT} width={isNarrow ? 72 : 110} height={isNarrow ? 72 : 110} />
            </View>
            <View style={styles.panel}>
              {steps.map((step, index) => (
                <Fragment key={step.id}>
                  {index > 0 && <Arrow isMirrored={index % 2 === 0} />}
                  <Step {...step} />
                </Fragment>
              ))}
            </View>
          </>
        )}
      </Fetched>
    </ScreenTemplate>
  );
}

/**
 * The picture's size comes with the item, while the circle around it is fixed, so the texts start
 * at the same distance from the left in all steps.
 */
const Step = ({ title, description, picture, size }: ReferralSetupItem) => (
  <View style={styles.step}>
    <View style={styles.circle}>
      <Image name={picture} width={size} height={size} />
    </View>
    <View style={styles.texts}>
      <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
        {title}
      </Text>
      <Text hasRichText lineHeight={19} color={rebrandColors.grey}>
        {description}
      </Text>
    </View>
  </View>
);

/**
 * Turns the one curved icon over with a style, so no second picture is needed for the other
 * direction.
 */
const Arrow = ({ isMirrored }: { isMirrored: boolean }) => (
  <View style={[styles.arrow, isMirrored && styles.mirrored]}>
    <SVGComponent name={SVGName.ARROW_CURVED} width={28} height={28} />
  </View>
);

/**
 * Shared by the circles and the arrows: an arrow's box is as wide as a circle, which centres it
 * beneath. Half of it, 28, is the radius that makes the square round.
 */
const CIRCLE = 56;

/**
 * `texts` serves both the heading and the steps; its `flex: 1` takes the width left by the
 * picture, so long lines wrap instead of pushing it out.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.M, padding: Spacing.S },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  texts: { flex: 1, gap: Spacing.XXXS },
  panel: {
    gap: Spacing.XXS,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.background,
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  arrow: { width: CIRCLE, alignItems: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
