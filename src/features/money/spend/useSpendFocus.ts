import { useEffect } from 'react';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useShouldRenderVordaAwarenessPrompt } from '@/features/card/state/awarenessPrompt';
import { getCreditBuilderCardShippingDetails, setCreditBuilderTip } from '@/features/card/state/cardActions';
import { useCreditBuilderTip } from '@/features/card/state/cardHooks';
import { getCreditBuilderTip } from '@/features/card/state/cardState';
import { hasScreen } from '@/navigation/joinedFeatures';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { enterMultivariateTestWithCallback } from '@/state/shared/actions';
import { shortDelays } from '@/utils/shortDelays';

/** What happens each time the user comes to the Spend tab, also from a screen that lay over it. */
export function useSpendFocus(isViewingCard: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Only the prompt itself puts the prompt away: a page in its place would open again and again.
  const isPromptDue =
    useShouldRenderVordaAwarenessPrompt() && hasScreen(Routes.CreditBuilderNoSubscriptionTutorialScreen);
  const { isCreditBuilderTipsEnabled, isEnteredIntoTipsTest } = useCreditBuilderTip();

  // What changes while the user looks at the tab is no reason to do it all again.
  useOnFocus(() => {
    dispatch(getCreditBuilderCardShippingDetails.request());
    if (isPromptDue) navigation.navigate(Routes.CreditBuilderNoSubscriptionTutorialScreen);
    if (!isViewingCard || !isCreditBuilderTipsEnabled || isEnteredIntoTipsTest) return;
    dispatch(
      enterMultivariateTestWithCallback.request({
        multivariateTest: MultivariateTests.CREDIT_BUILDER_TIPS,
        callbacks: {
          [MultivariateTestBucket.B_SIDE]: () => dispatch(setCreditBuilderTip(getCreditBuilderTip())),
        },
      }),
    );
  });
}

/** The card's tutorial opens a moment after the tab that was asked for it. */
export function useCardTutorial(params?: { openCreditBuilderTutorialModal?: boolean }) {
  const navigation = useStackNavigation();
  useEffect(() => {
    if (!params?.openCreditBuilderTutorialModal) return;
    const timer = setTimeout(() => {
      // It points at places of this tab.
      if (navigation.isFocused()) navigation.navigate(Routes.CreditBuilderSpendTabTutorialModal);
    }, shortDelays.small);
    return () => clearTimeout(timer);
  }, [params, navigation]);
}
