export const CIVIL_STATUSES = ['married', 'not_married'] as const

export function civilStatusKey(status: string | null) {
  if (status === 'married') return 'app:civilStatus.married'
  return status === 'not_married' ? 'app:civilStatus.notMarried' : 'app:civilStatus.unspecified'
}
