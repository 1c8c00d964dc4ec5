import { sections } from '@/ui/gallery/sections';

/** What features draw is on show beside the design system. */
Object.assign(sections, {
  Illustrations: {
    about: 'Small films of the assistant',
    load: () => import('@/features/richChat/gallery/Illustrations'),
  },
  Titles: {
    about: 'Headlines that make an entrance',
    load: () => import('@/features/richChat/gallery/Titles'),
  },
  Forms: { about: 'What products ask of people', load: () => import('@/features/kyc/gallery/Forms') },
  Charts: { about: 'Money in bars and on belts', load: () => import('@/features/richChat/gallery/Charts') },
  'Card notices': {
    about: 'What the credit-builder card needs next',
    load: () => import('@/features/cardOnSpend/gallery/CardNotices'),
  },
} satisfies typeof sections);
