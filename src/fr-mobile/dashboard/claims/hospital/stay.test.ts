import { canBeRequested, toStay, toUnsentRequest, type TypedStay } from './stay'

const typed: TypedStay = {
  establishment: ' Clinique ',
  fax: '',
  careType: 'surgery',
  startDate: '2026-03-10',
}

const request = { establishment: 'Clinique', careType: 'surgery', careMt: null, careDate: '2026-03-10' }

afterEach(() => jest.useRealTimers())

test.each<[Partial<TypedStay>, object | undefined]>([
  [{}, { establishmentFax: null, careEndDate: null }],
  [
    { fax: '01.99 00 12 34', endDate: '2026-03-10' },
    { establishmentFax: '0199001234', careEndDate: '2026-03-10' },
  ],
  [{ fax: '+33 (0)1 99 00 12 34' }, { establishmentFax: '+33199001234', careEndDate: null }],
  [{ fax: '(+33) (0)1 99 00 12 34' }, { establishmentFax: '+33199001234', careEndDate: null }],
  [{ fax: '01 99 00 12 3' }, undefined],
  [{ establishment: ' ' }, undefined],
  [{ careType: undefined }, undefined],
  [{ startDate: null }, undefined],
  [{ endDate: null }, undefined],
  [{ endDate: '2026-03-09' }, undefined],
])('%j is sent as %j', (fields, sent) => {
  expect(toStay({ ...typed, ...fields })).toEqual(sent && { ...request, ...sent })
})

test.each([
  ['2026-03-09', false, true],
  ['2026-03-10', true, false],
  ['2026-05-09', true, false],
  ['2026-05-10', false, false],
])('late on 10 March, an arrival on %s: can be requested %s, is past %s', (startDate, ...expected) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 23, 50) })
  const stay = toStay({ ...typed, startDate })!
  expect([canBeRequested(stay), toUnsentRequest(stay, 'Camille').isCareInThePast()]).toEqual(expected)
})
