import { query, url } from './endpoints'
import { fitShape, orElse, orNull, orZero, wholeList, type AnyShape } from './shape'

const row = { id: 'id', label: orElse('string', 'Autre'), 'sum?': 'number' } as const
const good = { id: 1, label: 'Lunettes' }
const UNFIT = 'does not fit'

test.each<[string, AnyShape, unknown, unknown, string[]]>([
  ['a default', row, { id: 'a', more: 1 }, { id: 'a', label: 'Autre', more: 1 }, []],
  ['a default for nonsense', row, { id: 1, label: {} }, { id: 1, label: 'Autre' }, ['object at value.label']],
  ['a sum that is left out', { due: orZero }, {}, { due: 0 }, []],
  ['a sum that can’t be read', { due: orZero }, { due: '12,50' }, UNFIT, ['string at value.due']],
  ['a number for a text', row, { id: 1, label: 7 }, { id: 1, label: '7' }, []],
  ['a text for a number', row, { ...good, id: '007', sum: '-12.50' }, { ...good, id: '007', sum: -12.5 }, []],
  ['no text for a number', row, { ...good, sum: '' }, UNFIT, ['string at value.sum']],
  ['a field of another kind', row, { ...good, sum: 'secret' }, UNFIT, ['string at value.sum']],
  ['a bad row', [row], [{}, good, null], [good], ['nothing at value[].id', 'nothing at value[]']],
  ['only bad rows', [row], [{}, {}], UNFIT, ['nothing at value[].id']],
  ['a bad row of a whole list', wholeList(row), [good, {}], UNFIT, ['nothing at value[].id']],
  ['a record for a list', [row], {}, UNFIT, ['object at value']],
  ['a list for a record', {}, [], UNFIT, ['list at value']],
  ['an allowed null', orNull(row), null, null, []],
  ['an empty record, which is no null', orNull(row), {}, UNFIT, ['nothing at value.id']],
  ['a bad part', { 'part?': orElse(row, null) }, { part: {} }, { part: null }, ['nothing at value.part.id']],
  ['a bad row under a key', { '*': 'number' }, { 7: 1, 8: 'x' }, { 7: 1 }, ['string at value.*']],
  ['only bad rows under keys', { '*': 'number' }, { 8: 'x' }, UNFIT, ['string at value.*']],
])('%s', (_, shape, value, expected, faults) => {
  const fit = fitShape(value, shape)
  expect([fit.fits ? fit.value : UNFIT, fit.faults]).toEqual([expected, faults])
})

test('a value that fits is not copied', () => {
  const value = { rows: [good] }
  const fit = fitShape(value, { rows: [row] })
  expect(fit.fits && fit.value).toBe(value)
})

// What follows is for the compiler, which must refuse a declaration that says less than its type.
const read = { key: [], get: url<{ id: number; note?: string }[]>`/notes` }
query(() => ({ ...read, shape: [{ id: 'number' }] }))
// @ts-expect-error no shape
query(() => read)
// @ts-expect-error a record for a list
query(() => ({ ...read, shape: { id: 'number' } }))
// @ts-expect-error a required field is missing
query(() => ({ ...read, shape: [{ 'id?': 'number' }] }))
// @ts-expect-error another kind
query(() => ({ ...read, shape: [{ id: 'number', 'note?': 'number' }] }))
// @ts-expect-error the type knows no null
query(() => ({ ...read, shape: orNull([{ id: 'number' }]) }))
// @ts-expect-error a default of another kind
query(() => ({ ...read, shape: [{ id: orElse('number', 'none') }] }))
// @ts-expect-error no way round
query(() => ({ ...read, shape: 'unknown' }))
// @ts-expect-error what is picked is saved, and couldn't be checked
query(() => ({ ...read, shape: [{ id: 'number' }], pick: (notes) => notes.length }))
// @ts-expect-error it is a number
query(() => ({ ...read, shape: [{ id: 'number' }], pick: (notes) => notes.length, pickedShape: 'string' }))
