import { registerRootComponent } from 'expo';
import { createElement } from 'react';

// The gallery of the design system lives beside the app, at /gallery and /gallery/<section>.
const [, page, section] = window.location.pathname.split('/');
if (page === 'gallery') {
  import('@/ui/gallery/Gallery').then(({ Gallery }) =>
    registerRootComponent(() => createElement(Gallery, { section })),
  );
} else {
  import('./start');
}
