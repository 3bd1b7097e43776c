// The compiler and the linter keep these out of our own code. Taking them away shows a library that needs one.
const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()))
const allBut = (object, kept) => Object.getOwnPropertyNames(object).filter((name) => !kept.includes(name))

const lacking = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Promise, ['withResolvers']],
  [Uint8Array.prototype, ['toBase64']],
  [iterators, allBut(iterators, ['constructor'])],
  [Intl, allBut(Intl, ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'])],
]
for (const [object, names] of lacking) for (const name of names) delete object[name]
