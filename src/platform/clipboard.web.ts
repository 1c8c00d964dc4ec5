import { element } from './browserPanel.web';
import type { Clipboard } from './clipboard';

let written = '';

/** The old way, for pages without https, which get no clipboard from the browser. */
function copyFromField(text: string) {
  const field = element('textarea', { value: text });
  document.body.append(field);
  field.select();
  document.execCommand('copy');
  field.remove();
}

export const clipboard: Clipboard = {
  async write(text) {
    written = text;
    if (navigator.clipboard) await navigator.clipboard.writeText(text);
    else copyFromField(text);
  },

  /** A page that may not read the clipboard still knows what it wrote there: the user is not asked. */
  async read() {
    const permission = await navigator.permissions
      ?.query({ name: 'clipboard-read' as PermissionName })
      .catch(() => undefined);
    return permission?.state === 'granted' ? navigator.clipboard.readText().catch(() => written) : written;
  },
};
