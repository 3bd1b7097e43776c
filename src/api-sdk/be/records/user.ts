import { personShape, type Person } from '../../common/person'
import { orFalse, type FieldShapes } from '../../core/shape'

export { personShape, type Gender, type Person } from '../../common/person'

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
