/*
 * Lays out an attention modal from the texts it is given and logs one event on opening and another
 * on the press of its button. Where the press leads is up to the caller.
 */
import type { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { SVGName } from '@/ui/icons/SVGName';
import { AttentionModal } from '@/ui/templates/AttentionModal';
import { useOnOpen } from '@/utils/hooks';

type Props = {
  /**
   * Copy with further texts, such as WEB_VIEW_TITLE, fits as well.
   */
  copy: { TITLE: string; HEADING: string; SUBHEADING: string; ACTION_TEXT: string };
  seenEvent: AnalyticEvents;
  clickedEvent: AnalyticEvents;
  onPress: () => void;
};

/** One of the modals that the app opens with, and what is logged of it. */
export function AttentionPage({ copy, seenEvent, clickedEvent, onPress }: Props) {
  useOnOpen(() => logEventDeprecated(seenEvent));

  return (
    <AttentionModal
      svgName={SVGName.EXCLAMATION_CIRCLE}
      title={copy.TITLE}
      heading={copy.HEADING}
      subheading={copy.SUBHEADING}
      actionText={copy.ACTION_TEXT}
      actionPress={() => {
        // Logged first, so that an error in onPress can't lose the click.
        logEventDeprecated(clickedEvent);
        onPress();
      }}
    />
  );
}
