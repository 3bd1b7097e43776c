import type { UserStateType } from '@/api-sdk/fr/enums/members'
import { afterSignature } from './steps'

test.each<[UserStateType[], requiresJustification: boolean, step: string]>([
  [['exempted'], true, 'EmployeeExemptionJustification'],
  [['exempted'], false, 'EmployeeExemptionFinished'],
  [[], true, 'EmployeeExemptionJustification'],
  [['exempted', 'beneficiary'], true, 'InsuredAndExemptedEmployeeExemptionFinished'],
  [['individual'], false, 'InsuredAndExemptedEmployeeExemptionFinished'],
])('active as %j, with a proof to send: %s, leads to %s', (types, requiresJustification, step) => {
  expect(
    afterSignature(
      { requiresJustification },
      types.map((type) => ({ type })),
    ),
  ).toBe(step)
})
