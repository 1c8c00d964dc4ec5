/*
 * Explains how bank details and data are handled, in one of two layouts chosen by an experiment.
 * Control lists the points with icons and lets the user start linking from here; Test gives them
 * as plain text and only closes. Both draw on feature rows built once when the module loads.
 * Opening the page also asks for the experiment's current variant.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTests } from '@/config/experiments';
import { selectIsUKUser } from '@/features/profile/user/userSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMultivariateTest } from '@/state/shared/actions';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ListItem } from '@/ui/lists/ListItem';
import { Bubble } from '@/ui/pictures/Bubble';
import { FenuLogo } from '@/ui/pictures/FenuLogo';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, colors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { bankConnectCopy as copy } from './bankConnectCopy';
import { useIsInBankConnectStagesRedesignTest } from './bankConnectExperiments';
import { ConnectBank } from './PlaidWidget';
import { StagePage } from './StagePage';

type FeatureRow = { svgName: SVGName; title: string; text?: string };

/**
 * Builds the four rows in display order. Only the third, on protection, differs between callers;
 * its icon is fixed here, and the Omit type keeps callers from passing one.
 */
const listFeatures = (protection: Omit<FeatureRow, 'svgName'>): FeatureRow[] => [
  { svgName: SVGName.PRIVACY, title: copy.PRIVACY_LOGIN_TITLE, text: copy.PRIVACY_LOGIN },
  { svgName: SVGName.CASHBACK, title: copy.PRIVACY_READ_ONLY_TITLE, text: copy.PRIVACY_READ_ONLY },
  { svgName: SVGName.FUCK_UP_FUND, ...protection },
  { svgName: SVGName.TRUST, title: copy.PRIVACY_DATA_TITLE, text: copy.PRIVACY_DATA },
];

const privacyFeatures = listFeatures({
  title: copy.PRIVACY_PROTECTION_TITLE,
  text: copy.PRIVACY_PROTECTION,
});
/**
 * Differs from the list above in the protection row alone, so changes to the other three rows in
 * listFeatures reach both lists.
 */
const privacyFeaturesUK = listFeatures({
  title: copy.PRIVACY_PROTECTION_TITLE_UK,
  text: copy.PRIVACY_PROTECTION_UK,
});

/** What happens to a user's bank details and data. */
export default function BankConnectPrivacyScreen() {
  // Read on each render, while the request goes out on opening. The first render does not wait for
  // an answer and uses whatever variant is already known.
  const isRedesigned = useIsInBankConnectStagesRedesignTest();
  const dispatch = useAppDispatch();
  useOnOpen(() => {
    dispatch(getMultivariateTest.request(MultivariateTests.BANK_CONNECT_STAGES_REDESIGN));
  });
  return isRedesigned ? <Test /> : <Control />;
}

function Control() {
  const navigation = useStackNavigation();
  const isUKUser = useAppSelector(selectIsUKUser);
  return (
    <StagePage
      hasBackButton
      onBack={() => {
        logEventDeprecated(AnalyticEvents.BANK_CONNECT_BACK_BUTTON_PRESSED);
        // This page is a route of its own, so back is a real navigation step, unlike the error
        // stage, where the same event goes with a stage change.
        navigation.goBack();
      }}
      contentStyle={styles.control}
      footerStyle={styles.footer}
      footer={<ConnectBank label={copy.BUTTON_LABEL} />}
    >
      <FenuLogo noShadow style={styles.logo} />
      <Text size={18} weight={TextWeight.MEDIUM} centered accessibilityRole="header" style={styles.title}>
        {copy.TITLE}
      </Text>
      <FeatureList features={isUKUser ? privacyFeaturesUK : privacyFeatures} />
    </StagePage>
  );
}

/**
 * Offers no bank link of its own: the footer button pops back to the page beneath, where linking
 * can start. Titles serve as React keys here, so they must differ from one another.
 */
function Test() {
  const navigation = useStackNavigation();
  return (
    <StagePage contentStyle={styles.test} footer={<Button label="Close" onPress={() => navigation.pop()} />}>
      <Header uppercase centered size={32} lineHeight={32} weight={HeaderWeight.BLACK}>
        {copy.TITLE}
      </Header>
      {privacyFeatures.map(({ title, text }) => (
        <View key={title}>
          <Text size={TextSize.BODY} lineHeight={20} weight={TextWeight.BOLD}>
            {title}
          </Text>
          <Text size={TextSize.BODY} lineHeight={20}>
            {text}
          </Text>
        </View>
      ))}
      <View style={styles.plaid}>
        <Image name={ImageName.PLAID} width={48} height={48} />
        <Text size={TextSize.FOOTNOTE} lineHeight={16} centered>
          {copy.PLAID_TEST}
        </Text>
      </View>
    </StagePage>
  );
}

type FeatureListProps = {
  features: FeatureRow[];
  wrapperStyles?: StyleProp<ViewStyle>;
  textWrapper?: StyleProp<ViewStyle>;
};

function FeatureList({ features, wrapperStyles, textWrapper }: FeatureListProps) {
  // One row with a text is enough to align all rows to the top, which keeps the icons in line with
  // the titles. With no texts at all, the rows keep ListItem's own alignment.
  const hasTexts = features.some(({ text }) => text);
  // The index works as a key because the lists are module constants whose rows never move. A title
  // has a line height of 18 when a text follows it and 22 when it stands alone.
  return features.map(({ svgName, title, text }, index) => (
    <ListItem
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
      key={`feature-item-${index}`}
      wrapperStyles={wrapperStyles}
      containerStyles={hasTexts && styles.alignedToTop}
      Avatar={
        <Bubble size={48} color={colors.lilac}>
          <SVGComponent name={svgName} width={28} height={28} />
        </Bubble>
      }
      Left={
        <View style={[styles.texts, textWrapper]}>
          <Text size={15} lineHeight={text ? 18 : 22} weight={TextWeight.MEDIUM}>
            {title}
          </Text>
          {Boolean(text) && (
            <Text size={15} lineHeight={21} color={colors.darkGrey}>
              {text}
            </Text>
          )}
        </View>
      }
    />
  ));
}

/**
 * Control centres its content in the free height, while Test sets no alignment and so starts from
 * the top. The gap in texts takes effect only in rows that have a text under the title.
 */
const styles = StyleSheet.create({
  control: { justifyContent: 'center', paddingTop: Spacing.XXL },
  logo: { position: 'relative', top: 0, left: 0, alignSelf: 'center' },
  title: { marginTop: Spacing.XL, marginBottom: Spacing.XXS },
  footer: { backgroundColor: colorRoles.background.primary, ...sharedStyles.shadow.cardShadow },
  alignedToTop: { alignItems: 'flex-start' },
  texts: { gap: Spacing.XXXS },
  test: { gap: Spacing.M, padding: Spacing.S, paddingTop: Spacing.M },
  plaid: { alignItems: 'center', gap: Spacing.XXXS },
});
