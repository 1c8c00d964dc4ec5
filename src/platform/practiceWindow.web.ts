/*
 * Builds the practice window and the parts that fill its pages: buttons, logos, a search and a
 * login. The cross and the Escape key don't close the window but call onLeave, and the caller
 * decides whether to call end. show swaps the page's content while the dialog stays open.
 */
import { element } from './browserPanel.web';
import { practiceLook } from './practiceLook.web';

/** The window that an outside partner lays over the app, to practise with. Its pages follow one another until it ends. */
export function openPracticeWindow(label: string, onLeave: () => void) {
  const page = element('main');
  const cross = element('button', { type: 'button', ariaLabel: 'Close', onclick: onLeave }, '✕');
  const dialog = element(
    'dialog',
    { className: 'practice', ariaLabel: label },
    element('style', {}, practiceLook),
    element('header', {}, element('span', { className: 'safe' }, '🔒 Secure connection'), cross),
    page,
  );
  dialog.oncancel = event => {
    // By default the dialog would close at once, without waiting for the caller to call end.
    event.preventDefault();
    onLeave();
  };
  // showModal throws for a dialog that isn't in the document, so it is added first.
  document.body.append(dialog);
  dialog.showModal();
  return {
    isOpen: () => dialog.open,
    show(...content: (Node | string)[]) {
      page.replaceChildren(...content);
      // The scrolling element stays the same from page to page, so a new page could otherwise
      // begin partway down.
      page.scrollTop = 0;
    },
    end() {
      dialog.close();
      dialog.remove();
    },
  };
}

export const button = (label: string, onclick: () => void, className = 'main') =>
  element('button', { type: 'button', className, onclick }, label);

type Partner = { name: string; color: string; logo?: string };

export const logoOf = ({ name, logo, color }: Partner) => {
  // Without a logo the first letter stands on the partner's colour, so a name mustn't be empty.
  const letter = element('span', { className: 'logo', ariaHidden: 'true' }, name[0]!);
  letter.style.background = logo ? `center / cover url("${logo}")` : color;
  if (logo) letter.textContent = '';
  return letter;
};

/** A field to search in, and what it finds. `kind` is what they are: "bank". */
export function searchAmong<Item extends Partner>(
  kind: string,
  items: Item[],
  { onChoose, onSearch }: { onChoose: (item: Item) => void; onSearch: (text: string) => void },
) {
  const label = `Search for your ${kind}`;
  const search = element('input', { type: 'search', placeholder: label, ariaLabel: label });
  const list = element('div');
  const none = element('p', { className: 'hint' }, `No ${kind} of that name here.`);
  // Rebuilds the whole list from what is typed now. Nothing typed, or only spaces, finds every
  // item.
  const fill = () => {
    const wanted = search.value.trim().toLowerCase();
    const found = items.filter(({ name }) => name.toLowerCase().includes(wanted));
    const rows = found.map(item => {
      const onclick = () => onChoose(item);
      return element('button', { type: 'button', className: 'row', onclick }, logoOf(item), item.name);
    });
    list.replaceChildren(...(rows.length ? rows : [none]));
  };
  search.oninput = fill;
  // Fires when the text is committed, by Enter or by leaving the field, not at each key as oninput
  // does.
  search.onchange = () => onSearch(search.value);
  fill();
  return [search, list];
}

/** What somebody logs in with: any name will do. */
export function credentials(color: string) {
  const name = element('input', { ariaLabel: 'User name', placeholder: 'User name', autocomplete: 'off' });
  const password = element('input', {
    type: 'password',
    ariaLabel: 'Password',
    placeholder: 'Password',
    autocomplete: 'off',
  });
  // A button without a type submits the form it stands in, so within a form Enter in either field
  // works too.
  const submit = element('button', { className: 'main' }, 'Log in');
  submit.style.background = color;
  return { name, password, submit };
}
