import { buildConfig } from '@/config/buildConfig';
import { bankLinkLook } from './bankLinkLook.web';
import { element } from './browserPanel.web';
import type { PayrollSession } from './payrollKit';

const companies = [
  { name: 'Saltmarsh Foods', color: '#003b35' },
  { name: 'Harbor Light Clinics', color: '#341cff' },
  { name: 'Cedar & Finch', color: '#9a1e27' },
  { name: 'Blue Kettle Cafés', color: '#00005e' },
];
type Company = (typeof companies)[number];

const parts = { fixed: 'A fixed amount', percent: 'A percentage', total: 'My whole paycheck' };
type Part = keyof typeof parts;

/** The local backend pays from now on what was chosen here. */
const tellBackend = (token: string, choice: object) =>
  fetch(`${buildConfig.BASE_API_URL}/_backend/payroll/${encodeURIComponent(token)}`, {
    method: 'POST',
    credentials: 'omit',
    body: JSON.stringify(choice),
  }).catch(() => undefined);

/** An employer's payroll to practise with: choose it, log in, choose what to send, and how it is to end. */
export function openPayrollPages({ config, onInteraction, onFinish, onClose }: PayrollSession) {
  const report = (name: string, value: Record<string, unknown> = {}) => onInteraction({ name, value });
  const dialog = element('dialog', { className: 'bank-link', ariaLabel: 'Connect your payroll' });
  const page = element('main');

  const end = () => {
    dialog.close();
    dialog.remove();
  };
  const finish = (handoff?: string) => {
    end();
    onFinish({ handoff });
  };
  const leave = (reason?: string) => {
    end();
    onClose({ reason });
  };
  const show = (...content: (Node | string)[]) => {
    page.replaceChildren(...content);
    page.scrollTop = 0;
  };
  const button = (label: string, onclick: () => void, className = 'main') =>
    element('button', { type: 'button', className, onclick }, label);
  const byHand = () => button('Set it up by hand instead', () => leave('manual-fallback'), 'quiet');

  function chooseCompany() {
    report('Viewed Search By Company Page');
    const list = element('div');
    const search = element('input', {
      type: 'search',
      placeholder: 'Search for your employer',
      ariaLabel: 'Search for your employer',
    });
    const fill = () => {
      const wanted = search.value.trim().toLowerCase();
      const found = companies.filter(({ name }) => name.toLowerCase().includes(wanted));
      list.replaceChildren(
        ...found.map(company => {
          const logo = element('span', { className: 'logo', ariaHidden: 'true' }, company.name[0]!);
          logo.style.background = company.color;
          const onclick = () => logIn(company);
          return element('button', { type: 'button', className: 'bank', onclick }, logo, company.name);
        }),
      );
      if (!found.length) list.append(element('p', { className: 'hint' }, 'No employer of that name here.'));
    };
    search.oninput = fill;
    search.onchange = () => report('Search By Company');
    fill();
    show(element('h1', {}, 'Who pays you?'), search, list, byHand());
  }

  function logIn({ name, color }: Company) {
    report('Selected Company From Search By Company Page');
    report('Viewed Login Page');
    const user = element('input', { ariaLabel: 'User name', placeholder: 'User name', autocomplete: 'off' });
    const password = element('input', {
      type: 'password',
      ariaLabel: 'Password',
      placeholder: 'Password',
      autocomplete: 'off',
    });
    const submit = element('button', { className: 'main' }, 'Log in');
    submit.style.background = color;
    const form = element('form', {}, user, password, submit);
    form.onsubmit = event => {
      event.preventDefault();
      report('Clicked Continue From Form On Login Page');
      choosePart();
    };
    const hint = element('p', { className: 'hint' }, 'A practice payroll: any name gets you in.');
    show(element('h1', {}, `Log in to ${name}`), hint, form, button('Back', chooseCompany, 'quiet'));
    user.focus();
  }

  function choosePart() {
    report('Viewed Select From Deposit Options Page');
    const choose = (part: Part) => {
      report('Clicked Continue From Select From Deposit Options Page', { depositOption: part });
      if (part === 'total') confirm(part);
      else chooseAmount(part);
    };
    const options = Object.entries(parts).map(([part, label]) =>
      button(label, () => choose(part as Part), 'bank'),
    );
    show(element('h1', {}, 'How much goes to your Fenu card?'), ...options);
  }

  function chooseAmount(part: Exclude<Part, 'total'>) {
    const isFixed = part === 'fixed';
    report(`Viewed ${isFixed ? 'Fixed' : 'Percentage'} Deposit Amount Page`);
    const label = isFixed ? 'Dollars from each paycheck' : 'Percent of each paycheck';
    const field = element('input', { inputMode: 'decimal', ariaLabel: label, value: isFixed ? '250' : '20' });
    const form = element('form', {}, field, element('button', { className: 'main' }, 'Continue'));
    form.onsubmit = event => {
      event.preventDefault();
      const amount = Number(field.value);
      if (!(amount > 0) || (!isFixed && amount > 100)) return;
      report(`Clicked Continue From ${isFixed ? 'Fixed' : 'Percentage'} Deposit Amount Page`, {
        distributionAmount: amount,
        distributionType: part,
      });
      confirm(part, amount);
    };
    show(element('h1', {}, label), form, button('Back', choosePart, 'quiet'));
    field.focus();
  }

  function confirm(part: Part, amount?: number) {
    report('Viewed Distribution Confirmation Page');
    const sum = part === 'fixed' ? `$${amount}` : part === 'percent' ? `${amount}%` : 'All';
    const after = (go: () => void) => async () => {
      await tellBackend(config.publicToken, { type: part, amount });
      if (dialog.open) go();
    };
    show(
      element('h1', {}, `${sum} of each paycheck`),
      element('p', { className: 'hint' }, 'It goes to your Fenu card from the next payday on.'),
      button(
        'Confirm',
        after(() => finish(config.handoff[0])),
      ),
      button(
        'Confirm, and let the payroll take its time',
        after(() => leave('task-pending')),
        'quiet',
      ),
      button('End without a result', () => finish(), 'quiet'),
      byHand(),
    );
  }

  const cross = element('button', { type: 'button', ariaLabel: 'Close' }, '✕');
  cross.onclick = () => {
    report('Clicked Close');
    leave();
  };
  dialog.append(
    element('style', {}, bankLinkLook),
    element('header', {}, element('span', { className: 'safe' }, '🔒 Secure connection'), cross),
    page,
  );
  dialog.oncancel = event => {
    event.preventDefault();
    leave();
  };
  document.body.append(dialog);
  dialog.showModal();
  report('Initialized Transact');
  chooseCompany();
  return end;
}
