const NAME = /^_*[A-Za-z]\w*$/
const WORD = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g

const words = (name: string) => name.match(WORD)?.map((word) => word.toLowerCase()) ?? []
const capitalise = (word: string) => word.charAt(0).toUpperCase() + word.slice(1)

export const toCamelCase = (name: string) =>
  words(name)
    .map((word, index) => (index ? capitalise(word) : word))
    .join('')
export const toSnakeCase = (name: string) => words(name).join('_')

/** False for lists, dates, files, forms and every other instance of a class. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false
  const prototype: unknown = Object.getPrototypeOf(value)
  return prototype === null || Object.getPrototypeOf(prototype) === null
}

/** Keys that are data rather than names (numbers, dates, UUIDs, phrases) stay as they are. */
function convertKeys(root: unknown, rename: (name: string) => string) {
  const renamed = new Map<string, string>() // the rows of a list share their keys
  const convert = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(convert)
    if (!isRecord(value)) return value
    const copy: Record<string, unknown> = {}
    for (const key of Object.keys(value)) {
      let name = renamed.get(key)
      if (name === undefined) renamed.set(key, (name = NAME.test(key) ? rename(key) : key))
      copy[name] = convert(value[key])
    }
    return copy
  }
  return convert(root)
}

export const convertObjectKeysToCamelCase = <Result = unknown>(value: unknown) =>
  convertKeys(value, toCamelCase) as Result

export const convertObjectKeysToSnakeCase = <Result = Record<string, unknown>>(value: unknown) =>
  convertKeys(value, toSnakeCase) as Result
