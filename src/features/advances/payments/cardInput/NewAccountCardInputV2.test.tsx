/*
 * Renders the card input against a fixed store, to show that a bank colour it can't use, or none,
 * still gives a card with the user's name.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { PaymentCardType } from '@/config/enumerations';
import { NewAccountCardInputV2 } from './NewAccountCardInputV2';

/**
 * Holds the user's name and the key that the Stripe field selects; the reducer returns it
 * unchanged.
 */
const state = {
  user: { userData: { firstName: 'Maya' } },
  shared: { environment: { stripe: { publicKey: '' } } },
};

it.each(['blurple', 'rgb(0, 0, 0)', null])('takes a card whose bank has the colour %p', colour => {
  render(
    <Provider store={legacy_createStore(() => state as never)}>
      <NewAccountCardInputV2
        paymentCardType={PaymentCardType.DEBIT}
        mainAccount={{ bankPrimaryColor: colour as string, bankIcon: undefined as never }}
        onChange={() => {}}
      />
    </Provider>,
  );
  expect(screen.getByText('Maya')).toBeOnTheScreen();
});
