/** "plus/upsell/modal" becomes "app_plus.upsell.modal". */
export function formatReferral(path: string): string {
  return `app_${path.replace(/^\/|\/$/g, '').replaceAll('/', '.')}`;
}

/** The query that tells a web page where in the app it was opened from. */
export function referralParam(path: string): { ref: string } {
  return { ref: formatReferral(path) };
}
