/*
 * Lays out the offer of the credit-builder card: its picture, a list of features, a disclaimer,
 * two buttons and the legal links. Three ways lead on, to the stories, to the card's checklist and
 * to the initial chat, and each logs the same event with an action of its own before it navigates.
 * The largest advance from the store goes into that event and into the salary text. The legal
 * links open in a web view and log nothing here.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useGoToInitialChat } from '@/features/wayIn/registration/useGoToInitialScreen';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { FeatureRow } from '../FeatureRow';
import { MissingPrice } from '../MissingPrice';
import { upsellPagesCopy } from '../upsellPagesCopy';
import { cardUpsellStories } from './cardUpsellStories';

const { FEATURES, TERMS } = upsellPagesCopy.OnboardingSplitUpsellScreen;
const { CREDIT, SALARY, COACH, SUPPORT, CASHBACK } = FEATURES;

/**
 * A function, because the salary text depends on the amount; the other texts are used as they are.
 * The title becomes the React key of the row, so titles must differ. The flag for the link is
 * taken out before the rest of an item is spread onto FeatureRow.
 */
const featureItems = (localeMax?: string | number | null) => [
  { image: ImageName.MONEY_BURGER, title: CREDIT.TITLE, text: CREDIT.TEXT, showLearnMore: true },
  { image: ImageName.FLYIN_MONEY, title: SALARY.TITLE, text: SALARY.TEXT(localeMax) },
  { image: ImageName.EYE, title: COACH.TITLE, text: COACH.TEXT },
  { image: ImageName.GLASSES, title: SUPPORT.TITLE, text: SUPPORT.TEXT },
  { image: ImageName.PIRANHA_PLANT, title: CASHBACK.TITLE, text: CASHBACK.TEXT },
];

/** The credit-builder card, and all that its plan brings besides. */
export function CreditBuilderCardSplitUpsell() {
  const navigation = useStackNavigation();
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // This content is a tab within the split screen and has no route of its own, so it passes on
  // that screen's route.
  const goToInitialChat = useGoToInitialChat(Routes.OnboardingSplitUpsellScreen);

  // Without an action the key is left out altogether instead of being sent as undefined. So
  // `log()` sends the amount alone, which marks the opening, and `log('signup')` sends the action
  // beside it.
  const log = (action?: string) =>
    logEventDeprecated(AnalyticEvents.CARD_SPLIT_UPSELL_MODAL, {
      ...(action && { action }),
      maxPossibleAmount,
    });
  useOnOpen(() => log());

  // The stories travel along as a route parameter, so the modal receives its content from here.
  const onTellMeMore = () => {
    log('tell-me-more');
    navigation.navigate(Routes.FenuStoriesModal, { fenuStories: cardUpsellStories });
  };

  return (
    <View style={styles.content}>
      <MissingPrice />
      <View style={styles.ledge}>
        <Image name={ImageName.CREDIT_BUILDER_CARD_LEDGE} width={scaledValue(343)} height={scaledValue(91)} />
      </View>
      {featureItems(maxPossibleAmount).map(({ showLearnMore, ...item }) => (
        <FeatureRow key={item.title} imageSize={72} {...item}>
          {showLearnMore && (
            <Text accessibilityRole="link" lineHeight={24} color={rebrandColors.blue} onPress={onTellMeMore}>
              {FEATURES.LEARN_MORE}
            </Text>
          )}
        </FeatureRow>
      ))}
      <Text size={11} lineHeight={16} color={colors.darkGrey}>
        {FEATURES.DISCLAIMER}
      </Text>
      <View style={styles.buttons}>
        <Button
          label={FEATURES.CTA}
          onPress={() => {
            log('signup');
            navigation.navigate(Routes.CreditBuilderCardOnboardingChecklistScreen, {});
          }}
        />
        <SecondaryButton
          label={FEATURES.SECONDARY_CTA}
          onPress={() => {
            // A second tap comes when the page is already leaving: the conversation begins once.
            if (!navigation.isFocused()) return;
            // Comes after the focus check, so a tap that is ignored is not counted as a
            // cancellation either.
            log('cancel');
            goToInitialChat();
          }}
        />
        <Terms />
      </View>
    </View>
  );
}

/**
 * Builds one paragraph with the links nested inside it as text, so that they wrap along with the
 * sentence instead of standing in boxes of their own.
 */
function Terms() {
  const dispatch = useAppDispatch();
  // Spread onto the paragraph and onto its links, so size and line height cannot drift apart.
  const look = { size: TextSize.FOOTNOTE, lineHeight: 18 };
  // Called as a plain function that returns an element. Used as a component it would be a new type
  // at each render, since it is created anew to reach `dispatch` and `look`.
  const link = (label: string, path: string) => (
    <Text
      {...look}
      accessibilityRole="link"
      color={rebrandColors.blue}
      onPress={() => dispatch(openWebviewURL({ url: externalLinks(path) }))}
    >
      {label}
    </Text>
  );
  return (
    <Text {...look} centered color={colors.darkGrey}>
      {TERMS.READ_FENU}
      {link(TERMS.TERMS, externalURL.TERMS)}
      {TERMS.AND}
      {link(TERMS.PRIVACY, externalURL.PRIVACY)}
      {`${TERMS.DOT}\n${TERMS.AGREE}`}
    </Text>
  );
}

/**
 * The border under the ledge is the line on which the picture of the card stands.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.M, padding: Spacing.S, paddingTop: Spacing.M },
  ledge: { alignItems: 'center', borderBottomWidth: 1, borderBottomColor: rebrandColors.blueTint3 },
  buttons: { gap: Spacing.XXXS },
});
