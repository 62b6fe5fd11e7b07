type QueryValue = string | number | boolean | null | undefined;

/** Broken codes stay as they are. */
function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** Reads "a=1&b=two". Of a key that comes twice the last value counts. */
function parse(query: string): Record<string, string> {
  const pairs = query
    .replace(/^[?#&]/, '')
    .split('&')
    .filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [key = '', ...value] = pair.split('=');
      return [decode(key), decode(value.join('='))];
    }),
  );
}

/** Splits an address into the part before its query, and the query. */
function parseUrl(address: string): { url: string; query: Record<string, string> } {
  const [page = ''] = address.split('#', 1);
  const [url = ''] = page.split('?', 1);
  return { url, query: parse(page.slice(url.length)) };
}

/** Adds a query to an address. Values that are missing are left out, the others encoded. */
function stringifyUrl({ url, query }: { url: string; query: Record<string, QueryValue> }): string {
  const text = Object.entries(query)
    .filter(([, value]) => value != null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value!)}`)
    .join('&');
  return text ? `${url}${url.includes('?') ? '&' : '?'}${text}` : url;
}

export const queryString = { decode, parse, parseUrl, stringifyUrl };

/**
 * Nothing uses it. It adds the fields of a query text to a request, unless its payload already holds
 * that text.
 */
export const getAdditionalParams = (
  params: Record<string, unknown>,
  payload: unknown,
  query: string,
): Record<string, unknown> =>
  JSON.stringify(payload ?? null).includes(query) ? params : { ...params, ...parse(query) };
