import { orFalse, type FieldShapes } from '../../core/shape'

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
  firstName: 'string',
  lastName: 'string',
  'gender?': 'string',
  'birthDate?': 'string',
  'email?': 'string',
}

export interface User extends Person {
  /** The language in which the insurer writes to the member. */
  lang: string | null
  createdAt: string | null
}

export const userShape: FieldShapes<User> = { ...personShape, 'lang?': 'string', 'createdAt?': 'string' }

/** What the member may see and do. */
export interface Capabilities {
  hospitalization: boolean
  /** Set while the member is in a waiting period. */
  waitingPeriod?: unknown
  severeIllnesses: boolean
  videoConsultation: boolean
  videoTherapy: boolean
  mindfulness: boolean
  wellbeingSpecialists: boolean
  dependentManagement: boolean
  /** The member is one of the insurer's own staff. */
  duDoziza: boolean
}

export const capabilitiesShape: FieldShapes<Capabilities> = {
  hospitalization: orFalse,
  severeIllnesses: orFalse,
  videoConsultation: orFalse,
  videoTherapy: orFalse,
  mindfulness: orFalse,
  wellbeingSpecialists: orFalse,
  dependentManagement: orFalse,
  duDoziza: orFalse,
}
