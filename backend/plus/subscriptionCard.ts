/*
 * Lists the cards in somebody's wallet and lets them choose which one pays for their plan, or put
 * in a new one. The listed cards' forms and the new-card form post to the same path, so one
 * handler serves both: a known card id picks that card, anything else is read as a new card. The
 * choice is written to the wallet before cardPage reads it again for the answer.
 */
import { cardForm, readCard } from '../advances/cardForm';
import { addCard, fateOf, walletOf } from '../advances/cards';
import { type Backend, type BackendModule, open } from '../backend';
import { appButton, escaped, page, withUser } from '../pages';
import type { Person } from '../people';

const path = '/profile/payment-methods/subscription/card/details';

/** Every card that is known, with a way to let it pay. */
function cardPage(backend: Backend, { id: userId }: Person, fault?: string) {
  const { cards, subscription } = walletOf(backend, userId);
  const list = cards.map(({ id, brand, last4 }) => {
    const name = `💳 ${escaped(brand)} •••• ${last4}`;
    // Without a subscription card, each row gets the button, since no id equals undefined.
    const choice =
      id === subscription
        ? '<span>This one pays</span>'
        : `<form method="post" action="${path}" enctype="multipart/form-data"><input type="hidden" name="card" value="${escaped(id)}"><button class="quiet">Use this one</button></form>`;
    return `<div class="row"><span>${name}</span>${choice}</div>`;
  });
  return page({
    title: 'Your card',
    emoji: '💳',
    heading: 'Which card pays?',
    content: `<p>For your plan, and for the money that you put on your Fenu card.</p>${list.join('')}${cardForm({ title: 'Or another one', path, fault })}${appButton('Done', {}, 'quiet')}`,
  });
}

/** The web app's page on which another debit card is put on file. */
export const subscriptionCard: BackendModule = backend => ({
  [`GET ${path.slice(1)}`]: open(call => withUser(backend, call, person => cardPage(backend, person))),

  [`POST ${path.slice(1)}`]: open(call =>
    withUser(backend, call, person => {
      const wallet = walletOf(backend, person.id);
      const chosen = wallet.cards.find(({ id }) => id === call.body?.card);
      const facts = chosen ? undefined : readCard(call.body ?? {});
      // A chosen card skips both tests. Otherwise the details must be readable and the last four
      // digits must not belong to a dead card; on failure the page comes back with a fault and the
      // wallet is untouched.
      if (!chosen && (!facts || fateOf(facts.last4).isDead)) {
        return cardPage(backend, person, 'That card doesn’t work here');
      }
      // The guard above has returned if both chosen and facts are missing, so facts is there
      // whenever addCard runs.
      wallet.subscription = chosen?.id ?? addCard(backend, person.id, facts!).id;
      return cardPage(backend, person);
    }),
  ),
});
