import { useEffect, useLayoutEffect, useRef } from 'react';
import type { WebPageProps } from './webPage';

type PageWindow = Window & { ReactNativeWebView?: { postMessage(data: string): void } };

/** Where a frame stands; a page of another site keeps that to itself. */
const addressOf = (frame: HTMLIFrameElement) => {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
};

/** A frame sends no headers of ours, but the browser's cookies for the page's own site. */
const lendCookie = (header = '') => {
  const [pair = ''] = header.split(';');
  if (!pair) return undefined;
  const keep = (age: string) => {
    // biome-ignore lint/suspicious/noDocumentCookie: Safari and Firefox have no other way yet.
    document.cookie = `${pair}; path=/; SameSite=Strict${age}`;
  };
  keep('');
  return () => keep('; max-age=0');
};

export function WebPage({ url, headers, script, onMessage, onLoadEnd }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const cookie = headers?.Cookie;

  useLayoutEffect(() => lendCookie(cookie), [cookie]);

  useEffect(() => {
    // A "javascript:" address would run as the app itself.
    const isPage = /^https?:/i.test(url);
    if (isPage && frame.current && addressOf(frame.current) !== url) frame.current.src = url;
  }, [url]);

  const onLoad = () => {
    const page = frame.current?.contentWindow as PageWindow | undefined;
    const address = frame.current && addressOf(frame.current);
    if (!page || address === 'about:blank') return;
    if (address) {
      page.ReactNativeWebView = { postMessage: data => onMessage({ data, url: page.location.href }) };
      const element = page.document.createElement('script');
      element.textContent = script;
      page.document.head.append(element);
    } else {
      // The title of another site's page can't be read: its host has to do.
      onMessage({ data: JSON.stringify({ type: 'title', value: new URL(url).host }) });
    }
    onLoadEnd();
  };

  return (
    <iframe
      ref={frame}
      title="Page"
      onLoad={onLoad}
      // All but leading the whole app away.
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads"
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
