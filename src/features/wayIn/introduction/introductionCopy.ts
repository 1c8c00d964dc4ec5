/** The words that fill a slide. */
export const titles = {
  salaryAdvance: 'CASH\nADVANCE',
  budget: 'BUDGET',
  roast: 'ROAST',
  hype: 'HYPE',
  credit: 'BUILD\nCREDIT',
  save: 'SAVE',
} as const;

/** What the user asks on each slide, and the assistant's answer in two lines. */
export const chats = {
  salaryAdvance: {
    userMsg: 'spot me',
    fenuMsg: 'I got you',
    fenuMsgTwo: 'Can cover up to $100 today',
  },
  budget: {
    userMsg: 'how’s my budget going?',
    fenuMsg: '5 days til payday',
    fenuMsgTwo: "And you've got $200 to spend",
  },
  roast: {
    userMsg: 'roast me, Fenu',
    fenuMsg: '12 trips to McDonalds this month',
    fenuMsgTwo: 'Any more and I’ll start listing it as a bill',
  },
  hype: {
    userMsg: 'hype! me!',
    fenuMsg: 'New week, or month or whatever',
    fenuMsgTwo: 'We’re gonna smash it 🙌',
  },
  credit: {
    userMsg: 'unf**ck my credit score, pls',
    fenuMsg: 'Fall in love with your credit score',
    fenuMsgTwo: 'With a new credit builder card',
    /** For those who came from an advert for that card. */
    fenuMsgTwoTest: 'My unique type of secured card can help build your credit while you spend',
  },
  save: {
    userMsg: 'save $15',
    fenuMsg: "I've hidden it in your savings",
    fenuMsgTwo: 'For something that brings you JOY',
  },
} as const;

export const slideLabel = (position: number, isSelected: boolean) =>
  `Slide ${position}${isSelected ? ', selected' : ''}`;
