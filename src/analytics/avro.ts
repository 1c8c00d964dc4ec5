type Json = any;

type Type = {
  /** What a union calls a value of this type. */
  name: string;
  /** The value in Avro's JSON encoding. Fails where it does not fit, and says at which `place`. */
  encode(value: unknown, place: string): Json;
};

/** Types by full name, and the namespace in which shorter names are looked up. */
type Scope = { types: Map<string, Type>; space: string };

/** Says what did not fit, never the value: failures are reported, and the values are the user's. */
const misfit = (place: string, expected: string, value: unknown) =>
  new TypeError(`${place}: ${expected} expected, got ${value === null ? 'null' : typeof value}`);

const scalar = (name: string, fits: (value: any) => boolean): Type => ({
  name,
  encode(value, place) {
    if (!fits(value)) throw misfit(place, name, value);
    return value;
  },
});

const isText = (value: unknown): value is string => typeof value === 'string';
/** Bytes are written as a text with one character for each. */
const isBytes = (value: unknown): value is string =>
  isText(value) && [...value].every(character => character <= '\u00ff');
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const primitives = [
  scalar('null', value => value === null),
  scalar('boolean', value => typeof value === 'boolean'),
  scalar('int', value => (value | 0) === value),
  scalar('long', Number.isSafeInteger),
  scalar('float', Number.isFinite),
  scalar('double', Number.isFinite),
  scalar('string', isText),
  scalar('bytes', isBytes),
];

/** The first branch that the value fits gives it its name. */
const union = (branches: Type[]): Type => ({
  name: 'union',
  encode(value, place) {
    const failures: string[] = [];
    for (const branch of branches) {
      try {
        const encoded = branch.encode(value, place);
        return branch.name === 'null' ? null : { [branch.name]: encoded };
      } catch (error) {
        failures.push((error as Error).message);
      }
    }
    throw new TypeError(failures.join('; '));
  },
});

const list = (item: Type): Type => ({
  name: 'array',
  encode(value, place) {
    if (!Array.isArray(value)) throw misfit(place, 'array', value);
    return value.map((each, index) => item.encode(each, `${place}[${index}]`));
  },
});

const map = (item: Type): Type => ({
  name: 'map',
  encode(value, place) {
    if (!isRecord(value)) throw misfit(place, 'map', value);
    const encoded = Object.entries(value).map(([key, each]) => [key, item.encode(each, `${place}.${key}`)]);
    return Object.fromEntries(encoded);
  },
});

const record = (name: string, fields: { name: string; type: Type; default?: Json }[]): Type => ({
  name,
  encode(value, place) {
    if (!isRecord(value)) throw misfit(place, name, value);
    const encoded = fields.map(field => {
      const given = value[field.name];
      return [
        field.name,
        field.type.encode(given === undefined ? field.default : given, `${place}.${field.name}`),
      ];
    });
    return Object.fromEntries(encoded);
  },
});

function toType(schema: Json, scope: Scope): Type {
  if (Array.isArray(schema)) return union(schema.map(branch => toType(branch, scope)));
  if (isText(schema)) {
    const known = scope.types.get(schema) ?? scope.types.get(`${scope.space}.${schema}`);
    if (!known) throw new TypeError(`Unknown type ${schema}`);
    return known;
  }
  switch (schema?.type) {
    case 'array':
      return list(toType(schema.items, scope));
    case 'map':
      return map(toType(schema.values, scope));
    case 'record':
    case 'enum':
    case 'fixed':
      return toNamedType(schema, scope);
    case undefined:
      throw new TypeError('Not a schema');
    default:
      return toType(schema.type, scope);
  }
}

function toNamedType(schema: Json, { types, space: outerSpace }: Scope): Type {
  const [, ownSpace = schema.namespace ?? outerSpace, shortName] = /^(?:(.*)\.)?(.*)$/.exec(schema.name)!;
  const name = ownSpace ? `${ownSpace}.${shortName}` : schema.name;
  // Known before its fields are: a record may hold others of its own kind.
  const type = { name } as Type;
  types.set(name, type);

  const toField = (field: Json) => ({ ...field, type: toType(field.type, { types, space: ownSpace }) });
  if (schema.type === 'record') return Object.assign(type, record(name, schema.fields.map(toField)));
  const fits =
    schema.type === 'enum'
      ? (value: unknown) => schema.symbols.includes(value)
      : (value: unknown) => isBytes(value) && value.length === schema.size;
  return Object.assign(type, scalar(name, fits));
}

/** Writes values as the event stream wants them: in the JSON encoding of Avro, under a schema. */
export const avro = {
  /** The schema as a record, or as the text of one. */
  parse(schema: unknown): { encode(value: unknown): Json } {
    const isJson = isText(schema) && /^\s*[{["]/.test(schema);
    const types = new Map(primitives.map(type => [type.name, type]));
    const { name, encode } = toType(isJson ? JSON.parse(schema) : schema, { types, space: '' });
    return { encode: value => encode(value, name) };
  },
};
