// The company's own name is a setting of the build.
const company = process.env.EXPO_PUBLIC_COMPANY_NAME || 'Fenu Finance Inc.';

export const quizCopy = {
  HEADER: 'Getting\nReady',
  CHAT_BUBBLES: [
    'Just putting on our Sunday best',
    "Let’s play a 'lil game while you wait! Or skip the quiz to progress to the next screen ✨",
  ],
  QUIZ_HEADER: 'guess what PEOPLE have said\nabout USING CREDIT BUILDER...',
  SECONDARY_CTA: 'Skip The Quiz',
  ALPHABET: ['a', 'b', 'c'],
  DISCLAIMER: `*Review provided by customer to ${company}, d/b/a Fenu. The comment above is related to individual experiences or results. Individual results may vary.`,
};

/** What people have said. Each of them is a right answer. */
export const quizTestimonials = [
  '"My credit score has actually gone\nup since using Credit Zaduzaz"',
  '"It\'s been an awesome, easy,\nmindless way to build credit"',
  '"This is a great secured card without\nneeding a <user_currency>200-<user_currency>500 deposit"',
] as const;
