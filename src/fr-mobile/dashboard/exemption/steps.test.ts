import type { UserStateType } from '@/api-sdk/fr/enums/members'
import { afterSignature } from './steps'

const STARTS = '2026-06-01'

test.each<[types: UserStateType[], requiresJustification: boolean, step: string, lastDay: string | null]>([
  [['exempted'], true, 'EmployeeExemptionJustification', null],
  [['exempted'], false, 'EmployeeExemptionFinished', null],
  [[], true, 'EmployeeExemptionJustification', null],
  [['exempted', 'beneficiary'], true, 'InsuredAndExemptedEmployeeExemptionFinished', null],
  [['individual'], false, 'InsuredAndExemptedEmployeeExemptionFinished', null],
  [['exempted', 'employee'], true, 'EmployeeExemptionJustification', '2026-05-31'],
  [['exempted', 'employee'], true, 'InsuredAndExemptedEmployeeExemptionFinished', '2026-12-31'],
])(
  'active as %j, with a proof to send: %s, leads to %s (covered until %s)',
  (types, requiresJustification, step, lastDay) => {
    const states = types.map((type) => ({ type, endDate: lastDay }))
    expect(afterSignature({ requiresJustification, startDate: STARTS }, states)).toBe(step)
  },
)

test('portability after a former job proves nothing in the next', () => {
  const former = { type: 'employee', endDate: '2027-03-31', employeeTerminationDate: '2026-03-31' } as const
  const exemption = { requiresJustification: true, startDate: STARTS }
  expect(afterSignature(exemption, [former])).toBe('EmployeeExemptionJustification')
})
