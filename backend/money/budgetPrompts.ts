import type { Backend, Call } from '../backend';
import { pictureUrl } from '../pictures';
import { experimentSides } from '../shell/environment';
import { type Checklist, choicesOf, type Period } from './ledger/budget';
import { type CategoryKey, categories } from './ledger/categories';
import type { Money } from './ledger/money';

const DAY = 86_400_000;

type Banner = Record<string, string | boolean>;

/** What most needs saying about the budget, if anything does. */
export function bannerFor(call: Call, money: Money, current?: Period): Banner | null {
  const icon = (category: CategoryKey) => pictureUrl(call, `category_icons/${categories[category].id}.svg`);
  const { mainIncome, logins } = money;
  const broken = logins.find(({ status }) => status === 'needs_reconnect');
  const period = current?.start;
  const span = current?.cycle === 'monthly' ? 'this month' : 'since payday';

  const all: (Banner | false | undefined)[] = [
    mainIncome?.missedDay !== undefined && {
      copy: `Your pay from ${mainIncome.name} didn’t turn up. Let’s find out why`,
      iconUrl: icon('salary'),
      color: '#ffd1d5',
      inlineChat: true,
      botRequestBody: 'Where’s my pay?',
      postback: 'ASK#question=when is payday',
    },
    broken && {
      copy: `${broken.name} has lost its connection, so I can’t see all you spend. Tap to fix it`,
      iconUrl: icon('bankCharges'),
      color: '#ffd1d5',
      appRoute: 'AccountsScreen',
      dismissable: true,
      closeBannerReference: `reconnect-${broken.id}`,
    },
    current &&
      current.leftCents < 0 && {
        // It also stands above past budgets.
        copy: `Over budget ${span}. It happens. Want to see where it went?`,
        iconUrl: icon('transferOut'),
        color: '#eed8fe',
        botRequestBody: 'Where did it all go?',
        postback: `ASK#question=where did my money go ${span}`,
        dismissable: true,
        closeBannerReference: `over_budget-${period}`,
      },
    current?.dayNumber === 1 && {
      copy: 'New budget, clean slate. Here’s how it works',
      iconUrl: icon('income'),
      color: '#c9ffe4',
      url: `http://${call.headers.host ?? 'localhost:8080'}/help/how-your-budget-works`,
      dismissable: true,
      closeBannerReference: `new_budget-${period}`,
    },
  ];
  const { clearedBanners } = choicesOf(money);
  return all.find(banner => banner && !clearedBanners.includes(String(banner.closeBannerReference))) || null;
}

/**
 * The drawer that leads on with the set-up: from the start for whoever has no budget, then to the first step that is
 * left. One that was closed leaves the user alone for a day. In a test of the design there are others.
 */
export function drawerFor(backend: Backend, money: Money, checklist: Checklist, current?: Period) {
  const isTest = experimentSides(backend).budget_upsell_drawers === 'b_side';
  const { drawerClosedAt = 0 } = choicesOf(money);
  const isResting = backend.now().getTime() < drawerClosedAt + DAY;
  const step = Object.entries(checklist).find(([, isDone]) => !isDone)?.[0];
  if (isResting || !step) return null;
  if (!current && step === 'income') return isTest ? 'preview_reduced_friction' : 'preview';
  return isTest ? `${step}_v2` : step;
}
