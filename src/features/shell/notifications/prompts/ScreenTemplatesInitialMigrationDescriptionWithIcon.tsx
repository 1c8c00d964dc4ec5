/*
 * Shows a backend prompt as an attention modal with an icon, a heading and a single button.
 * usePrompt turns the route into a configuration and a press handler, and nothing is drawn while
 * there is no configuration. Prompts listed in the legacy table are also logged under their older
 * names, once seen and when the button is pressed.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import type { SVGName } from '@/ui/icons/SVGName';
import { AttentionModal } from '@/ui/templates/AttentionModal';
import { useOnChange } from '@/utils/hooks';
import type { CtaItem } from './screenTemplates';
import { usePrompt } from './usePrompt';

type Configuration = {
  title?: string | null;
  header: string;
  description: string;
  icon: SVGName;
  cta: CtaItem;
};

/** How the logs know the app's own pages that these prompts have taken the place of. */
const LegacyModalName: Record<string, string> = {
  subscription_payment_modal: 'lapsed_payment_modal',
  advance_repayment_modal: 'advance_repay_modal',
  reconnect_modal: 'reconnect_modal',
};

/** A message with an icon and one button. */
export default function ScreenTemplatesInitialMigrationDescriptionWithIcon({ route }: ScreenProps) {
  const prompt = usePrompt<Configuration>(route, { isComplete: ({ cta }) => cta });
  const { configuration, pressPrimary } = prompt;
  const name = prompt.name ?? '';
  // Only the table's own keys count: a prompt named 'toString' would otherwise find an inherited
  // function. 'subscription_payment_modal' gives 'lapsed_payment_modal', so the events are
  // 'lapsed_payment_modal_seen' and 'lapsed_payment_modal_clicked'.
  const legacyName = Object.hasOwn(LegacyModalName, name) ? LegacyModalName[name] : undefined;
  useOnChange(() => {
    if (legacyName) logEventDeprecated(`${legacyName}_seen`);
  }, [legacyName]);
  if (!configuration) return null;

  const { title, header, description, icon, cta } = configuration;
  return (
    <AttentionModal
      title={title ?? undefined}
      heading={header}
      subheading={description}
      svgName={icon}
      actionText={cta.text}
      actionPress={pressPrimary(cta, () => legacyName && logEventDeprecated(`${legacyName}_clicked`))}
    />
  );
}
