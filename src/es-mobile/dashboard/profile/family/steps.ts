import type { EsDependent, NewDependent } from '@/api-sdk/es/family'

export type Answers = Pick<NewDependent, 'type'> & Partial<NewDependent>

export const birthDateRule = ({ type }: Answers) => (type === 'child' ? 'LessThan25' : 'MoreThan18')

export const afterBirthDate = ({ type }: Answers) =>
  type === 'child' ? 'AddDependentConfirmation' : 'AddDependentNIF'

export const afterAdding = ({ type, user }: EsDependent) =>
  type === 'partner' && !user.email ? 'DependentInvite' : 'Profile'

/** A DNI is often written with blanks, dots or a hyphen. */
export const compactNIF = (typed: string) => typed.replace(/[\s.-]/g, '').toUpperCase()

/** What is sent. Nothing while an answer is missing. */
export function toNewDependent(answers: Answers): NewDependent | undefined {
  const { type, sex, firstName, lastName, birthDate, nif, civilStatusWithPrimary } = answers
  if (!sex || !firstName || !lastName || !birthDate) return undefined
  const person = { type, sex, firstName, lastName, birthDate }
  if (type === 'child') return person
  return nif && civilStatusWithPrimary ? { ...person, nif, civilStatusWithPrimary } : undefined
}

/** Within one family, a first name and a birth date tell people apart. */
export const isInFamily = ({ firstName, birthDate }: NewDependent, family: readonly EsDependent[]) =>
  family.some(
    ({ user }) => user.birthDate === birthDate && user.firstName.toLowerCase() === firstName.toLowerCase(),
  )
