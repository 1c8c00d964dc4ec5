/*
 * Adds sections to the gallery's shared `sections` object by changing it in place. It exports
 * nothing, so it has to be imported for its effect, before the gallery reads the list.
 */
import { sections } from '@/ui/gallery/sections';

/** What features draw is on show beside the design system. */
Object.assign(sections, {
  Illustrations: {
    about: 'Small films of the assistant',
    // Wrapped in a function so that the module is fetched only when its section is opened through
    // `load`.
    load: () => import('@/features/assistant/richChat/gallery/Illustrations'),
  },
  Titles: {
    about: 'Headlines that make an entrance',
    load: () => import('@/features/assistant/richChat/gallery/Titles'),
  },
  Forms: { about: 'What products ask of people', load: () => import('@/features/profile/kyc/gallery/Forms') },
  Charts: {
    about: 'Money in bars and on belts',
    load: () => import('@/features/assistant/richChat/gallery/Charts'),
  },
  'Card notices': {
    about: 'What the credit-builder card needs next',
    load: () => import('@/features/card/onSpend/gallery/CardNotices'),
  },
} satisfies typeof sections);
