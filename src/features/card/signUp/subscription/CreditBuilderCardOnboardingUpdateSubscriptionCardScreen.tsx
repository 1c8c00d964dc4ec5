/*
 * Lists the user's cards and lets one of them be made the card that pays. The store holds the card
 * in force, local state holds the one picked, and the update button compares the two. Each focus
 * fetches the cards again, so one added on the next page shows up on return. A saved choice goes
 * out as a request that carries the way on, and the link to add a card passes the same way on
 * along.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { providerImages } from '@/config/appConstants';
import { type PaymentCardProvider, RequestState } from '@/config/enumerations';
import { getCreditBuilderCardTopupSources } from '@/features/card/state/cardActions';
import type { SubscriptionPaymentCard } from '@/features/card/state/cardRecords';
import {
  selectAllSubscriptionCards,
  selectCreditBuilderCardRequestState,
  selectCreditBuilderCardTopupCard,
  selectIsLoading,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { changeDefaultStripeCard } from '@/features/plus/subscription/subscriptionActions';
import { selectIsSubscriptionsLoading } from '@/features/plus/subscription/subscriptionSlice';
import { type ScreenProps, useBackAs, useOnFocus } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckBox, CheckBoxIconType, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { capitalizeFirstLetterOfWord } from '@/utils/text';
import { useStepEvents } from '../useStepEvents';
import { subscriptionCopy } from './subscriptionCopy';

const route = Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen;
const copy = subscriptionCopy[route];

/**
 * Kept outside the component because it depends on nothing in it, so every render uses the same
 * function.
 */
const selectSourcesState = (state: RootState) =>
  selectCreditBuilderCardRequestState(state, CreditBuilderCardRequest.TOPUP_SOURCES);

/** Which of the user's cards pays. */
export default function CreditBuilderCardOnboardingUpdateSubscriptionCardScreen({
  navigation,
  route: { params },
}: ScreenProps<typeof route>) {
  const { onSuccessGoToRoute, onSuccessParams } = params ?? {};
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.SUBSCRIPTION_CARD_LIST_PAGE_LOAD);
  const paying = useAppSelector(selectCreditBuilderCardTopupCard);
  // No list yet is treated like an empty one, which lets the length check and the map below run
  // without a guard.
  const cards = useAppSelector(selectAllSubscriptionCards) ?? [];
  // Covers both slices, as the lookup belongs to the card state and the change of card to the
  // subscription state.
  const isLoading = useAppSelector(state => selectIsLoading(state) || selectIsSubscriptionsLoading(state));
  const hasFailed = useAppSelector(selectSourcesState) === RequestState.FAILURE;
  const [selected, setSelected] = useState(paying);
  // The initial state is read on the first render only. If the paying card arrives later, or
  // another one takes over, this brings the tick along. It also drops a pick that wasn't saved
  // yet.
  useEffect(() => setSelected(paying), [paying]);
  // Runs on every focus and not just on mount, since this page stays mounted while the add card
  // page lies over it.
  useOnFocus(() => {
    dispatch(getCreditBuilderCardTopupSources.request());
  });

  const goBack = () => {
    track(OnboardingEvent.SUBSCRIPTION_CARD_LIST_HEADER_ACTION, { action: 'back' });
    navigation.goBack();
  };
  useBackAs(goBack);
  // Handed on unchanged, even when both values are undefined. The add page then uses its own
  // default.
  const wayOn = { onSuccessGoToRoute, onSuccessParams };

  // The button is disabled while the pick equals the card in force. With card A paying, picking B
  // enables it and picking A again disables it. Before any card is known both ids are undefined,
  // hence equal, and it stays disabled too. The error block appears only if the lookup failed and
  // there is nothing to list: cards from an earlier answer stay on show instead.
  return (
    <OnboardingScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.CTA}
      isDisabled={selected?.id === paying?.id}
      isLoading={isLoading}
      onButtonPress={() =>
        selected && dispatch(changeDefaultStripeCard.request({ id: selected.id, ...wayOn }))
      }
      onBack={goBack}
    >
      <View style={styles.content}>
        <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
          {copy.MAKE_PAYMENT}
        </Header>
        {hasFailed && cards.length === 0 && (
          <ErrorBlock
            msg={sharedStrings.NOT_FETCHED}
            onPress={() => dispatch(getCreditBuilderCardTopupSources.request())}
          />
        )}
        {cards.map((card, index) => (
          <CardRow
            key={card.id}
            card={card}
            testID={`payment-card-checkbox-${index}`}
            isSelected={card.id === selected?.id}
            onPress={() => setSelected(card)}
          />
        ))}
        <Touchable
          accessibilityRole="link"
          reach={12}
          onPress={() =>
            navigation.navigate(Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen, {
              ...sideways,
              ...wayOn,
            })
          }
        >
          <Text centered color={rebrandColors.blue}>
            {copy.ADD_CARD}
          </Text>
        </Touchable>
      </View>
    </OnboardingScreenTemplate>
  );
}

type RowProps = { card: SubscriptionPaymentCard; testID: string; isSelected: boolean; onPress: () => void };

/**
 * Draws one card as a boxed choice. It keeps no state: the parent compares ids to decide which row
 * is ticked, so at most one id is chosen at a time.
 */
function CardRow({ card, testID, isSelected, onPress }: RowProps) {
  // Provider and digits fall back to empty strings, so that joining them and toLowerCase can't
  // fail on a card without them. The label joins provider, stars and digits, as in "Visa ****
  // 1234". The picture is looked up by the provider in lower case, and one that isn't in the table
  // gives no image.
  const { provider = '', last4Digits = '', expiryMonth, expiryYear } = card;
  return (
    <CheckBox
      isBoxed
      testID={testID}
      isChecked={isSelected}
      iconType={CheckBoxIconType.DOT}
      labelSide={CheckBoxLabelSide.LEFT}
      label={capitalizeFirstLetterOfWord(provider) + copy.ASTERISK + last4Digits}
      // Its stars are no markup.
      labelProps={{ hasRichText: false }}
      subLabel={copy.CARD_EXPIRY(expiryMonth, expiryYear)}
      imageUri={providerImages[provider.toLowerCase() as PaymentCardProvider]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.S, marginVertical: Spacing.M } });
