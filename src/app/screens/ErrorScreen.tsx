import { lifecycle } from '@/platform/lifecycle';
import { ErrorFallbackComponent } from '@/ui/templates/ErrorFallbackComponent';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';

/** The last resort: its one button starts the app again. */
export default function ErrorScreen() {
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN}>
      <ErrorFallbackComponent onResetError={() => void lifecycle.restart()} />
    </ScreenTemplate>
  );
}
