export type Id = string | number

type Value = string | number | boolean | null | undefined
export type QueryParams = Record<string, Value | readonly Value[]>

declare const answer: unique symbol

/** A path built by `url`, with the type of its answer. `ready` is false while one of its values is not set. */
export interface Path<Answer = unknown> {
  text: string
  ready: boolean
  [answer]?: Answer
}

/** A plain text must be a constant: only `url` encodes values. */
export type Target<Answer = unknown> = Path<Answer> | string

export const toPath = <Answer>(target: Target<Answer>): Path<Answer> =>
  typeof target === 'string' ? { text: target, ready: true } : target

// Half an emoji, as a cut text leaves it, would make encodeURIComponent throw.
const encode = (value: Value) =>
  encodeURIComponent(String(value ?? '').replace(/[\uD800-\uDFFF]/gu, '\uFFFD'))

// "." and ".." survive encoding and would climb out of the path.
const NOT_SET: Value[] = [undefined, null, '', 0, NaN, '.', '..']

/** Each value becomes one encoded segment. The number 0 counts as not set: where it is an id, pass it as text. */
export const url = <Answer = unknown>(parts: TemplateStringsArray, ...values: Value[]): Path<Answer> => ({
  text: parts.reduce((text, part, index) => text + encode(values[index - 1]) + part),
  ready: !values.some((value) => NOT_SET.includes(value)),
})

/** In the order given, without "?". Empty values are left out, and a list repeats its name. */
export const createQueryString = (params: QueryParams) =>
  Object.entries(params)
    .flatMap(([name, values]) =>
      [values]
        .flat()
        .filter((value) => (value ?? '') !== '')
        .map((value) => `${encode(name)}=${encode(value)}`),
    )
    .join('&')

/** Adds the parameters that are set to the path's query. */
export function search<Answer = unknown>(target: Target<Answer>, params: QueryParams): Path<Answer> {
  const { text, ready } = toPath(target)
  const added = createQueryString(params)
  return { text: added ? `${text}${text.includes('?') ? '&' : '?'}${added}` : text, ready }
}

/** Like `search`, for a path that keeps its "?" when no parameter is set. */
export function filtered<Answer = unknown>(target: Target<Answer>, params: QueryParams): Path<Answer> {
  const { text, ready } = toPath(target)
  return { text: `${text}?${createQueryString(params)}`, ready }
}
