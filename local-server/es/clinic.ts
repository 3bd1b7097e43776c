import { HOUR, MINUTE } from '../common/clinic/booking/clock'
import { diaryOf } from '../common/clinic/booking/diary'
import { clinicPatients, type Patient } from '../common/clinic/patients'
import { answer, day } from '../http'
import type { Area, World } from '../world'
import { esFamilies } from './families'
import type { Insured } from './samplePeople'

const toPatient = ({ user: { id, firstName, lastName, gender, phone }, contract }: Insured): Patient => ({
  accountId: id,
  user: {
    id: `cu-${id}`,
    firstName,
    lastName,
    gender: gender && { F: 'female', M: 'male' }[gender],
    phone,
    properties: { hasAccessToOrientation: true },
  },
  // Spain has video sessions only: no doctor writes in this language, and no consent is asked for.
  language: 'en',
  hasConsented: () => true,
  isCovered: () => (contract.coverageStartDate ?? '') <= day(),
  hasAssistant: () => false,
  mayBookFor: () => false,
})

export const enrolAtClinic = (world: World, people: Insured[]) =>
  world.state(clinicPatients).all.push(...people.map(toPatient))

/** Enrols the Spanish members at the clinic and, when they ask, at the teleconsultation service. */
export const esClinic: Area = (world) => {
  const families = world.state(esFamilies)
  enrolAtClinic(world, families.people)

  const startsAt = Date.parse(`${day(2)}T16:00:00Z`)
  diaryOf(world).add({
    id: 's61',
    opentokSessionId: 'ot61',
    patientId: 6101,
    medicalAdminId: 'ma-4',
    sessionType: 'therapy',
    startsAt,
    endsAt: startsAt + 45 * MINUTE,
    confirmedAt: Date.now() - 48 * HOUR,
  })

  world.api.post('/users/:userId/add_access_to_meeting_doctors', (c) => {
    families.self(c).user.hasAccessToMeetingDoctors = true
    return answer({})
  })
}
