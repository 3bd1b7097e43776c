import type { Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isChild } from '../identity/family'
import { isMember } from './isMember'

/** The member's children. A teenager with a login is a child of the contract, whose other children are no children of theirs. */
export const getOwnChildren = (family: readonly Beneficiary[], userId: Id | null | undefined) => {
  const children = family.filter(isChild)
  return children.some((one) => isMember(one, userId)) ? [] : children
}
