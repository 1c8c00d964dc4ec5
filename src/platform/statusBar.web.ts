import type { SystemStatusBar } from './statusBar';

const themeColor = () =>
  document.querySelector<HTMLMetaElement>('meta[name="theme-color"]') ??
  document.head.appendChild(Object.assign(document.createElement('meta'), { name: 'theme-color' }));

/** The browser's own bar belongs to the browser. On phones it takes on the page's colour. */
export const statusBar: SystemStatusBar = {
  setStyle: () => {},
  setBackgroundColor: color => {
    themeColor().content = color;
  },
  setHidden: () => {},
};
