import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import '@/platform/browserAlert.web';
import { websiteData } from '@/platform/websiteData';
import './fileLoading';

const [, page, section] = window.location.pathname.split('/');

if ('isStage' in window) {
  // A wide window only frames the app, which runs inside the frame.
} else if (page === 'gallery') {
  // The design system on show: /gallery, or /gallery/<section>.
  import('@/devmenu/gallerySections')
    .then(() => import('@/ui/gallery/Gallery'))
    .then(({ Gallery }) => registerRootComponent(() => createElement(Gallery, { section })));
} else {
  // An app that was closed with a web page open has left behind what the page had borrowed.
  websiteData.clearCookies();
  // Comes with this file, and runs only here.
  require('./start');
  require('./browserHistory').followBrowserHistory();
  require('./browserFocus').leadFocus();
}
