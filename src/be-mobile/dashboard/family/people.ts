import type { BeDependent } from '@/api-sdk/be/records/family'
import type { LinkedDependent } from '@/api-sdk/be/records/linking'
import { isSameId, type Id } from '@/api-sdk/core'

export const entryOf = (dependents: readonly BeDependent[] | undefined, userId: Id | null | undefined) =>
  dependents?.find(({ user }) => isSameId(user.id, userId))

export const partnerOf = (dependents: readonly BeDependent[] | undefined) =>
  dependents?.find(({ type }) => type === 'partner')

export function asPerson({ id, type, user }: BeDependent): LinkedDependent {
  const { firstName, lastName, gender, birthDate } = user
  return { userId: user.id, enrollmentId: id, type, firstName, lastName, gender, birthDate }
}

type Someone = Pick<LinkedDependent, 'userId' | 'firstName' | 'birthDate'>

/** Somebody who was typed in has no id yet. Within one family, a first name and a birth date tell people apart. */
export const isSamePerson = (one: Someone, other: Someone) =>
  one.userId && other.userId
    ? one.userId === other.userId
    : one.firstName.toLowerCase() === other.firstName.toLowerCase() && one.birthDate === other.birthDate
