import { orElse, type FieldShapes } from '../core/shape'

export type Gender = 'F' | 'M'

/** Anybody of a family, with or without an account. */
export interface Person {
  id: number
  firstName: string
  lastName: string
  gender: Gender | null
  birthDate: string | null
  email: string | null
}

export const personShape: FieldShapes<Person> = {
  id: 'number',
  firstName: orElse('string', ''),
  lastName: orElse('string', ''),
  'gender?': 'string',
  'birthDate?': 'string',
  'email?': 'string',
}
