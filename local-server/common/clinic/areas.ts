import type { Area } from '../../world'
import { assistant } from './assistant'
import { bookingAreas } from './booking/areas'
import { controls } from './controls'
import { doctorsGroup } from './doctorsGroup'
import { medicalAdmins } from './medicalAdmins'
import { clinicUser } from './patients'
import { ratings } from './ratings'
import { reading } from './reading'
import { team } from './team'
import { writing } from './writing'

/** The clinic is one for all countries. Each enrols its members in `clinicPatients`. */
export const clinicAreas: Area[] = [
  clinicUser,
  team,
  reading,
  writing,
  ratings,
  assistant,
  ...bookingAreas,
  doctorsGroup,
  medicalAdmins,
  controls,
]
