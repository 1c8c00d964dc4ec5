import { useMemo } from 'react';
import { partsOf, recordOf, textOf, textsOf } from '@/api/fields';
import { type ScreenProps, useStackNavigation } from '@/navigation/navigationHooks';
import type { RouteName } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { useOnChange } from '@/utils/hooks';
import {
  type CtaItem,
  handleScreenTemplateCTA,
  LogScreenTemplateEvent,
  logScreenTemplateEvent,
} from './screenTemplates';
import type { ScreenTemplateData } from './screenTemplatesApi';

export type PromptParams = { screenTemplateData: ScreenTemplateData };

declare module '@/navigation/routes' {
  interface RouteParams {
    ScreenTemplatesInitialMigrationDescriptionWithIcon: PromptParams;
    ScreenTemplatesInitialMigrationHeadingWithChatMessages: PromptParams;
    ScreenTemplatesInitialMigrationListWithHeroImage: PromptParams;
    ScreenTemplatesInitialMigrationMultiScreenSuccess: PromptParams;
    ScreenTemplatesInterstitialChatMessagesAnimated: PromptParams;
    ScreenTemplatesModalBottomSheetEditorial: PromptParams;
    ScreenTemplatesModalBottomSheetList: PromptParams;
  }
}

/** Tells the backend what became of a prompt. One without a decision was nobody's to decide. */
export function useLogUserPromptEventData(decisionId?: string | number | null) {
  const dispatch = useAppDispatch();
  return useMemo(() => {
    const log = (event: LogScreenTemplateEvent) => () => {
      if (decisionId !== undefined && decisionId !== null)
        dispatch(logScreenTemplateEvent({ id: decisionId, event }));
    };
    return {
      logRenderEvent: log(LogScreenTemplateEvent.RENDERED),
      logPrimaryCtaTappedEvent: log(LogScreenTemplateEvent.PRIMARY_CTA_TAPPED),
      logSecondaryCtaTappedEvent: log(LogScreenTemplateEvent.SECONDARY_CTA_TAPPED),
      logDismissEvent: log(LogScreenTemplateEvent.DISMISSED),
    };
  }, [dispatch, decisionId]);
}

/** What the pages say. A button without words is none. */
const readConfiguration = partsOf(({ record, list }) => {
  const button = (value: unknown) => {
    const raw = record(value);
    return raw?.text ? raw : undefined;
  };
  return {
    cta: button,
    primaryCta: button,
    secondaryCta: button,
    closeButton: record,
    startScreen: record,
    endScreen: record,
    illustration: value => record(value) ?? textOf(value),
    listItems: list,
    headingLines: textsOf,
    chatMessages: textsOf,
    footNotes: textsOf,
    action: textsOf,
    routeParams: recordOf,
  };
});

type Options<Configuration> = {
  /** Whether all is there that the page can't do without. */
  isComplete: (configuration: Partial<Configuration>) => unknown;
  countsRenders?: boolean;
};

/** What the backend wants said, and what its buttons do. A page that has nothing to say, or half of it, leaves. */
export function usePrompt<Configuration>(
  route: ScreenProps<RouteName>['route'],
  { isComplete, countsRenders = false }: Options<Configuration>,
) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const data = (route.params as Partial<PromptParams> | undefined)?.screenTemplateData;
  const log = useLogUserPromptEventData(data?.decisionId);
  const sent = useMemo(
    () => data?.configuration && (readConfiguration(data.configuration) as Configuration),
    [data],
  );
  const configuration = sent && isComplete(sent) ? sent : undefined;
  useLeaveUnless(configuration);
  const render = countsRenders ? {} : undefined;
  // The backend hears of some pages whenever they are drawn.
  useOnChange(() => {
    if (configuration) log.logRenderEvent();
  }, [log, render]);

  /** A second tap must not act on the page below as well. */
  const press = (logTap: () => void, button?: CtaItem, before?: () => void) => () => {
    if (!navigation.isFocused()) return;
    logTap();
    before?.();
    dispatch(handleScreenTemplateCTA(button));
  };
  return {
    name: data?.name,
    decisionId: data?.decisionId,
    configuration,
    pressPrimary: (button?: CtaItem, before?: () => void) =>
      press(log.logPrimaryCtaTappedEvent, button, before),
    pressSecondary: (button?: CtaItem, before?: () => void) =>
      press(log.logSecondaryCtaTappedEvent, button, before),
    logDismissEvent: log.logDismissEvent,
  };
}
