/*
 * Lists the everyday words for what money goes on, so that a question need not use the name of a
 * category or a merchant's own word. One table adds phrases to the categories, another adds them
 * to words that merchants have, and a third, keyed by stems such as "phon" and "movi", gives the
 * form that reads well after "on". The phrases of the first two and the keys of the second are
 * also gathered in one plain list, which the speller takes as words that are spelt right and from
 * which the check at the end is built.
 */
import type { CategoryKey } from '../../../money/ledger/categories';
import { plain, stem, stems } from './words';

/** Further words for what a category is spent on. */
export const categoryWords: Partial<Record<CategoryKey, string>> = {
  bankCharges:
    'bank charged, charged by my bank, anything by my bank, bank fees, bank charge, fees, overdraft fees, overdraft charges, interest',
  bills: 'bill, household bills, utilities, utility bills, direct debits, standing orders',
  cash: 'atm, atms, cash machine, cashpoint, cash withdrawals, withdrawals, withdraw, withdrew, withdrawn',
  eatingOut:
    'eating, eat out, ate out, eaten out, restaurant, restaurants, dining, dining out, meal, meals, meals out, lunch, lunches, dinner, dinners, brunch, breakfast, breakfasts, going out to eat',
  entertainment: 'fun, nights out, night out, hobbies, leisure, partying, events',
  groceries:
    'grocery, grocery shopping, grocery shop, grocery store, supermarket, supermarkets, food shop, food shopping, weekly shop, household shopping',
  holidays: 'holiday, vacation, vacations, travel, travelling, traveling, trips',
  shopping: 'the shops, online shopping, retail therapy',
  transport: 'transportation, commute, commuting, getting around, getting to work, travel to work',
  savings: 'my savings',
  loans: 'loan',
};

/** Other words for what the merchants' own words say. */
export const alike: Record<string, string> = {
  coffee: 'coffees, lattes, cappuccinos, espresso, caffeine, flat whites, coffee shops, coffee shop, cafes',
  takeaway:
    'takeaways, take away, take aways, takeouts, delivery, deliveries, food delivery, fast food, junk food, ordering in',
  pub: 'booze, alcohol, beers, wine, pints, cocktails, boozing, the pub, clubs, clubbing',
  taxi: 'taxis, cabs, lifts, ride sharing, rideshares, rideshare',
  train:
    'trains, public transport, public transit, metro, the tube, train tickets, bus fares, bus fare, tickets for the bus',
  petrol: 'diesel, filling up, fill up, filled up',
  electricity: 'electric, power, heating, electricity bill, gas bill, gas and electric, light and heat',
  phone: 'phones, cellphone, cell phone, phone plan, mobile phone, phone contract',
  internet: 'wi fi, web access',
  insurance: 'car insurance, home insurance, house insurance, health insurance, renters insurance',
  rent: 'landlord, renting',
  gym: 'working out, gym membership',
  streaming: 'streaming services, tv subscriptions, tv subscription',
  clothes: 'clothing, outfits, fashion, apparel',
  cinema: 'the movies, the pictures, films',
  games: 'video games, video game, gaming, computer games',
  flights: 'plane tickets, airfare, air travel, flying',
  pizza: 'pizzas',
  corner: 'corner shop, corner store',
  bakery: 'bakeries, bread, pastries, cakes',
  student: 'student loan, student loans, student debt, college loan',
  council: 'council tax, local tax',
};

/** Words that need another form after "on". */
export const called: Record<string, string> = {
  pub: 'drinks',
  bar: 'drinks',
  train: 'public transport',
  bu: 'public transport',
  subway: 'public transport',
  tub: 'public transport',
  transit: 'public transport',
  taxi: 'taxis',
  cab: 'taxis',
  phon: 'your phone',
  mobil: 'your phone',
  game: 'games',
  movi: 'movies',
  flight: 'flights',
};

/** All of it, for those who check the spelling. */
export const thingWords = [
  ...Object.keys(alike),
  ...Object.values(alike),
  ...Object.values(categoryWords),
].map(plain);

/**
 * Built once from the gathered list, so that each check is a single lookup. The set holds stems
 * and isThing stems the word it is given, so both sides have to go through the same function, or
 * forms of one word would no longer meet. Words from the third table, and the category keys
 * themselves, count only if they stand in the gathered list too.
 */
const things = new Set(thingWords.flatMap(phrases => stems(phrases)));
/** A word for what somebody pays for: where a thing was recognised, it says nothing else. */
export const isThing = (word: string) => things.has(stem(word));
