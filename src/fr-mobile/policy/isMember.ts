import type { Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'

export const isMember = (person: Beneficiary | undefined, userId: Id | null | undefined) =>
  Number(person?.userId) === Number(userId)
