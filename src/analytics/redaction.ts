type Details = Record<string, unknown>;

/** "cardNumber", "card_number" and "CARD-NUMBER" are all "card number". */
const toWords = (key: string) =>
  key
    .replace(/([a-z\d])([A-Z])|([A-Z])([A-Z][a-z])/g, '$1$3 $2$4')
    .replace(/[^A-Za-z\d]+/g, ' ')
    .trim()
    .toLowerCase();

/** Short names count only as words of their own: "ssn" is also in "businessname". */
const SECRET_WORD = /\b(ssn|cvv|cvc|csc|cvn|pin|pan)\d*\b|\bcards? (no|num|nr)\b|^(cookie|authori[sz]ation)$/;
const SECRET_PHRASE =
  /cards?number|accountnumber|routingnumber|securitycode|verification(code|value)|socialsecurity|passcode|password|pincode|token/;

const isSecret = (key: string) => {
  const words = toWords(key);
  return SECRET_WORD.test(words) || SECRET_PHRASE.test(words.replaceAll(' ', ''));
};

const PERSONAL = ['expirymonth', 'expiryyear', 'address', 'line2', 'city', 'state', 'zip'];
const isPersonal = (key: string) => PERSONAL.includes(toWords(key).replaceAll(' ', ''));

const mask = (value: unknown) => (value === undefined ? undefined : '*'.repeat(String(value).length));

/** Dates and the like write themselves as texts. */
const isRecord = (value: unknown): value is Details =>
  typeof value === 'object' && value !== null && !('toJSON' in value);

/**
 * A copy in which asterisks stand for what nobody may read in a log. A record or list keeps its shape; under a
 * secret's key everything in it is masked.
 */
export function redactSensitiveParams<Data extends object>(data: Data): Data {
  const redact = (value: unknown, key: string, above: string, isInSecret: boolean): unknown => {
    // A failed request carries what was sent, and with which session.
    if (value instanceof Error) return isInSecret ? mask(value.message) : value.message;
    // A card's number may also stand as "number" in a record called "card".
    const hides = isInSecret || isSecret(key) || isSecret(`${above} ${key}`);
    if (Array.isArray(value)) {
      return value.map(each => (isRecord(each) || hides ? redact(each, key, above, hides) : each));
    }
    if (isRecord(value)) {
      return Object.fromEntries(
        Object.entries(value).map(([name, inner]) => [name, redact(inner, name, key, hides)]),
      );
    }
    return hides || isPersonal(key) ? mask(value) : value;
  };
  return redact(data, '', '', false) as Data;
}
