import type { HospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { hasEnded } from '@/foundation/dates'
import type { BeT } from '../../../typed'
import nl from '../texts/nl.json'
import { buildEditMessageInfo, isThreeMonthsAway } from './rules'

const today = '2026-01-15'

test.each([
  ['2026-04-15', true],
  ['2026-04-14', false],
  [null, false],
])('on 15 January, a stay on %s is three months away: %s', (plannedAt, expected) => {
  expect(isThreeMonthsAway(plannedAt, today)).toBe(expected)
})

test('a period ends after its last day', () => {
  expect(['2026-01-15', '2026-01-14'].map((lastDay) => hasEnded(lastDay, today))).toEqual([false, true])
})

test('a request for a change names the answers in the member’s language, and invents no date', () => {
  const lookUp = (key: string) => (nl as Record<string, string>)[key]
  const t = Object.assign(lookUp, { fromServer: lookUp }) as unknown as BeT
  const declaration = {
    type: 'accident',
    accidentCircumstance: 'school',
    roomType: 'multi',
    description: 'Pols',
    hospitalName: 'De Linde',
    beneficiaryFirstName: 'Noor',
    plannedAt: null,
  } as HospitalizationDeclaration
  expect(buildEditMessageInfo(declaration, t)).toBe(
    '\n\nVoor wie: Noor\nReden: Ongeval op school\nKamer: Gedeelde kamer\nBeschrijving: Pols\nZiekenhuis: De Linde\nDatum: ',
  )
})
