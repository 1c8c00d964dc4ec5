/*
 * Plays an employer's payroll in a practice window, from the choice of a company to the
 * confirmation. The steps are functions that call one another, and each replaces the window's
 * content and reports itself through `onInteraction`. Confirming tells the local backend first,
 * then ends through `finish` or `leave`, which close the window before they call the session back.
 * The caller gets the window's own `end`, which goes past both.
 */
import { buildConfig } from '@/config/buildConfig';
import { readAmount } from '@/utils/money';
import { element } from './browserPanel.web';
import type { PayrollSession } from './payrollKit';
import { button, credentials, openPracticeWindow, searchAmong } from './practiceWindow.web';

// Those who pay the local backend's people are among them.
const companies = [
  { name: 'Saltmarsh Foods', color: '#003b35' },
  { name: 'Willow Street Clinic', color: '#118ab2' },
  { name: 'Portside Logistics', color: '#4f772d' },
  { name: 'Blue Kettle Cafés', color: '#00005e' },
];
type Company = (typeof companies)[number];

/**
 * The keys go to the backend as `type` and into the reports; the order here is the order of the
 * buttons.
 */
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
  const { isOpen, show, end } = openPracticeWindow('Connect your payroll', () => {
    report('Clicked Close');
    leave();
  });

  // Ending without a handoff still counts as a finish, with `handoff` undefined.
  const finish = (handoff?: string) => {
    end();
    onFinish({ handoff });
  };
  const leave = (reason?: string) => {
    end();
    onClose({ reason });
  };
  const byHand = () => button('Set it up by hand instead', () => leave('manual-fallback'), 'quiet');

  function chooseCompany() {
    report('Viewed Search By Company Page');
    const found = searchAmong('employer', companies, {
      onChoose: logIn,
      onSearch: () => report('Search By Company'),
    });
    show(element('h1', {}, 'Who pays you?'), ...found, byHand());
  }

  // Reports twice: the choice that led here, then the page that opens.
  function logIn({ name, color }: Company) {
    report('Selected Company From Search By Company Page');
    report('Viewed Login Page');
    const { name: user, password, submit } = credentials(color);
    const form = element('form', {}, user, password, submit);
    form.onsubmit = event => {
      // Without this the browser would submit the form itself and load another page, which would
      // end the practice.
      event.preventDefault();
      report('Clicked Continue From Form On Login Page');
      choosePart();
    };
    const hint = element('p', { className: 'hint' }, 'A practice payroll: any name gets you in.');
    show(element('h1', {}, `Log in to ${name}`), hint, form, button('Back', chooseCompany, 'quiet'));
    // Comes after `show`, because an element outside the document can't take the focus.
    user.focus();
  }

  function choosePart() {
    report('Viewed Select From Deposit Options Page');
    const choose = (part: Part) => {
      report('Clicked Continue From Select From Deposit Options Page', { depositOption: part });
      // The whole paycheck needs no amount, so that page is skipped and `amount` stays undefined
      // in `confirm`.
      if (part === 'total') confirm(part);
      else chooseAmount(part);
    };
    const options = Object.entries(parts).map(([part, label]) =>
      button(label, () => choose(part as Part), 'row'),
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
      const amount = readAmount(field.value);
      // An amount of zero, or none, keeps the page open and reports nothing. The upper limit holds
      // for percentages only: 250 passes as dollars but not as a percentage.
      if (!amount || (!isFixed && amount > 100)) return;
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
    // A fixed 250 reads "$250", 20 percent reads "20%", and the total reads "All".
    const sum = part === 'fixed' ? `$${amount}` : part === 'percent' ? `${amount}%` : 'All';
    // Both ways to confirm wait for the backend first; a failed request doesn't stop them, as
    // `tellBackend` swallows the error. The user may close the window meanwhile, which has already
    // ended the session: `go` would then report a second end.
    const after = (go: () => void) => async () => {
      // For the total, `JSON.stringify` leaves out the undefined amount and sends
      // {"type":"total"}.
      await tellBackend(config.publicToken, { type: part, amount });
      if (isOpen()) go();
    };
    // The buttons cover the different ends: a finish with the first handoff of the config, a close
    // with "task-pending", a finish without a handoff, and a close with "manual-fallback". Only
    // the first two tell the backend of the choice.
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

  // Reported ahead of the first page, so the session hears of the start before any step.
  report('Initialized Transact');
  chooseCompany();
  return end;
}
