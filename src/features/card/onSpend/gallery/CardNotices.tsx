/*
 * Gallery page that shows the priority notice in three situations. Each example has a Redux store
 * of its own, because the notice takes no card data as props and reads it through selectors. A
 * stub navigation context lets the notice's buttons be pressed without going anywhere.
 */
import { NavigationContext } from '@react-navigation/native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { type CreditBuilderCardSliceState, initialState } from '@/features/card/state/cardState';
import { sharedReducer } from '@/state/shared/reducer';
import { Example } from '@/ui/gallery/Example';
import { CreditBuilderCardPriorityNotice } from '../notices/CreditBuilderCardPriorityNotice';

/**
 * Lays the given fields over the initial card state. The card's reducer ignores its arguments and
 * returns the same values for any action, so an example can't drift from its situation.
 */
const holding = (card: Partial<CreditBuilderCardSliceState>) =>
  createStore(
    combineReducers({ shared: sharedReducer, creditBuilderCard: () => ({ ...initialState, ...card }) }),
  );
const posted = { shippingState: 'shipping' } as const;
/**
 * The dates lie far in the past and far in the future, so the examples don't change with the day
 * on which they are viewed.
 */
const examples = [
  { note: 'It should have arrived', store: holding({ ...posted, estimatedArrivalDate: '2020-01-01' }) },
  { note: 'It is on its way', store: holding({ ...posted, estimatedArrivalDate: '2120-01-01' }) },
  { note: 'It can’t pay in shops yet', store: holding({ isPhysical: true, hasPinSet: false }) },
];

/** There is one page here, and it leads nowhere. */
const page = { navigate: () => {} } as never;

/** What the credit-builder card needs next from its holder. */
export default () => (
  <NavigationContext.Provider value={page}>
    {examples.map(({ note, store }) => (
      <Provider key={note} store={store}>
        <Example name="CreditBuilderCardPriorityNotice" note={note}>
          <CreditBuilderCardPriorityNotice />
        </Example>
      </Provider>
    ))}
  </NavigationContext.Provider>
);
