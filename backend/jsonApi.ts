type Link = { type: string; id: string };
/** A JSON:API resource whose relations are still attached; `document` moves them to "included". */
export type Resource = Link & {
  attributes: object;
  /** A bare link (type and id) stays a link. */
  relations?: Record<string, Resource | Link | (Resource | Link)[] | null>;
};

/** Attributes may be named as in code: the backend's names are hyphenated. */
export function resource(
  type: string,
  id: string,
  attributes: object,
  relations?: Resource['relations'],
): Resource {
  return { type, id, attributes: hyphenate(attributes), relations };
}

export function document(data: Resource | Resource[] | null, meta?: object) {
  const included = new Map<string, object>();

  function plain({ type, id, attributes, relations }: Resource) {
    if (!relations) return { type, id, attributes };
    const relationships = Object.entries(relations).map(([name, related]) => {
      const links = [related ?? []].flat().map(each => {
        const key = `${each.type} ${each.id}`;
        if ('attributes' in each && !included.has(key)) included.set(key, plain(each));
        return { type: each.type, id: each.id };
      });
      return [hyphenated(name), { data: Array.isArray(related) ? links : (links[0] ?? null) }];
    });
    return { type, id, attributes, relationships: Object.fromEntries(relationships) };
  }

  return {
    data: Array.isArray(data) ? data.map(plain) : data && plain(data),
    ...(included.size > 0 && { included: [...included.values()] }),
    ...(meta && { meta: hyphenate(meta) }),
  };
}

const hyphenated = (name: string) => name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`);
const hyphenate = (record: object) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [hyphenated(name), value]));
