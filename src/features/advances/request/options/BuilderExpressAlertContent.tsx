/*
 * Explains the payout to the credit-builder card with a title and a description that depend on the
 * user's bucket in one experiment, next to a group of stars. The bucket gives a key, and the key
 * selects the text from the shared copy.
 */
import { StyleSheet, View } from 'react-native';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { requestCopy } from '../requestCopy';

const { ALERT_TITLE, ALERT_DESCRIPTION } =
  requestCopy.SalaryAdvancePaymentOptionsScreen.CREDIT_BUILDER_CARD_EXPRESS_PAYOUT;

/**
 * Every star has an xx and either a y or a yy, and some values are negative. ScreenEmojis
 * interprets them, so the two spellings are not interchangeable.
 */
const stars = [
  { name: ImageName.GOLD_STAR, xx: -6, y: -10, width: 28, height: 28 },
  { name: ImageName.RED_STAR, xx: 30, y: 4, width: 18, height: 18 },
  { name: ImageName.BLUE_STAR, xx: 2, y: 30, width: 22, height: 22 },
  { name: ImageName.BLUE_STAR, xx: 40, yy: 0, width: 16, height: 16 },
  { name: ImageName.GOLD_STAR, xx: -4, yy: -8, width: 24, height: 24 },
];

/** Why the credit-builder card is the best place for an advance. */
export function BuilderExpressAlertContent() {
  const { SALARY_ADVANCE_ON_CBC } = MultivariateTests;
  const isCheaper = useIsInMultivariateTest(SALARY_ADVANCE_ON_CBC, MultivariateTestBucket.C_SIDE);
  const isCheapest = useIsInMultivariateTest(SALARY_ADVANCE_ON_CBC, MultivariateTestBucket.D_SIDE);
  // The D side is tested first and gets the LOWEST title, the C side gets DISCOUNTED, everyone
  // else DEFAULT. The description knows just two variants, so the D side shows LOWEST above the
  // DISCOUNTED description.
  const title = isCheapest ? 'LOWEST' : isCheaper ? 'DISCOUNTED' : 'DEFAULT';
  return (
    <View style={styles.content}>
      <Header
        uppercase
        weight={HeaderWeight.BOLD}
        size={TextSize.SMALL_TITLE}
        color={colorRoles.content.accent}
      >
        {ALERT_TITLE[title]}
      </Header>
      <Text size={TextSize.CALLOUT} lineHeight={20}>
        {ALERT_DESCRIPTION[isCheaper || isCheapest ? 'DISCOUNTED' : 'DEFAULT']}
      </Text>
      <ScreenEmojis emojis={stars} />
    </View>
  );
}

/**
 * The padding keeps the title and the description 60 units away from the right edge.
 */
const styles = StyleSheet.create({ content: { flex: 1, paddingRight: 60 } });
