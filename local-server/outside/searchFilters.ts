type Test = (record: Record<string, unknown>) => boolean

const TERM = String.raw`(?:NOT )?\w+:(?:"(?:[^"\\]|\\.)*"|[\w.-]+)`
const ANY_OF = `${TERM}(?: OR ${TERM})*`
const GROUP = String.raw`${TERM}|\(${ANY_OF}\)`
// The service takes conditions joined by AND, each a term or terms joined by OR. Nothing nests.
const WHOLE = new RegExp(`^(?:${ANY_OF}|(?:${GROUP})(?: AND (?:${GROUP}))*)$`)

function toTest(term: string): Test {
  const [, not, attribute = '', written = ''] = /^(NOT )?(\w+):(.*)$/s.exec(term) ?? []
  const value = written.startsWith('"') ? written.slice(1, -1).replace(/\\(.)/g, '$1') : written
  return (record) => [record[attribute]].flat().some((held) => String(held) === value) !== !!not
}

/** `is_hospital:true AND (codes:"01" OR codes:"02") AND NOT origin:gira`. Nothing for a malformed text. */
export function parseFilters(text: string): Test | undefined {
  if (text && !WHOLE.test(text)) return undefined
  const groups = (text.match(new RegExp(ANY_OF, 'g')) ?? []).map((group) =>
    (group.match(new RegExp(TERM, 'g')) ?? []).map(toTest),
  )
  return (record) => groups.every((tests) => tests.some((test) => test(record)))
}
