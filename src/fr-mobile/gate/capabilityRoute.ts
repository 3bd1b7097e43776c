import { isRecord } from '@/api-sdk/core/caseConversion'
import type { Capabilities } from '@/api-sdk/fr/records/user'

/** Where an account belongs instead of the tabs. An answer that makes no sense sends nobody away. */
export function capabilityRoute(
  capabilities: Partial<Capabilities> | null | undefined,
  exemptsOnWeb: boolean,
) {
  if (!isRecord(capabilities)) return undefined
  if (capabilities.employeeOnboarding) return 'EmployeeOnboarding'
  if (capabilities.exemptionOnboarding) return exemptsOnWeb ? 'FinishExemptingOnWeb' : 'EmployeeExemption'
  if (capabilities.dashboard) return undefined
  if (capabilities.activeExemption) return 'Exempted'
  if (capabilities.endedExemption) return 'EndedExempted'
  if (capabilities.adminDashboard) return 'AdminDashboard'
  return capabilities.dashboard === false ? 'InvalidAccount' : undefined
}

export type AccountStateRoute = NonNullable<ReturnType<typeof capabilityRoute>>
