/*
 * Serves the network's sample doctors, their clinics and free slots, along with tips and the map's
 * search reports. Doctors are read from a constant list, while slots and reports belong to one
 * world and change with its requests. Most routes are open to visitors; the search radius and the
 * reports need a signed-in member.
 */
import { z } from 'zod'
import { answer, body, checked, found } from '../../http'
import type { Area } from '../../world'
import { sampleDoctors } from './sampleDoctors'
import { doctorOf, networkSlots, slotsQuestion } from './slots'

/**
 * Each code is one that doctors in sampleDoctors.ts have.
 */
const POPULAR = [
  { code: '01000', name: 'MEDICINA GENERAL' },
  { code: '64000', name: 'PSICOLOGIA' },
  { code: '12000', name: 'DERMATOLOGIA' },
]

const TIPS = {
  es: ['Caminar media hora al día cuida tu corazón.', 'Apunta tus preguntas antes de la cita.'],
  en: [
    'Half an hour’s walk a day looks after your heart.',
    'Write your questions down before the appointment.',
  ],
}

const clinicQuestion = z.strictObject({ clinic_zir_id: z.string(), specialty_code: z.string().optional() })
const tipsQuestion = z.strictObject({ lang: z.enum(['es', 'en']) })
const ids = z.array(z.string())
const searchReport = z.strictObject({ source: z.literal('map'), network_doctors: ids, network_clinics: ids })

/** The network's doctors and their free slots, for visitors too. `GET /local/es/search-reports` lists the map's reports. */
export const esNetwork: Area = (world) => {
  const slots = world.state(networkSlots)
  // Starts empty for each world and is only appended to.
  const reports: z.infer<typeof searchReport>[] = []

  world.api
    .get('/network_doctors/popular_specialties', () => answer(POPULAR))
    .get('/healthy_tips', (c) =>
      answer(TIPS[checked(c.req.query(), tipsQuestion).lang].map((text) => ({ text }))),
    )
    .get('/network_clinics/network_doctors', (c) => {
      const { clinic_zir_id, specialty_code } = checked(c.req.query(), clinicQuestion)
      // A clinic's own record carries the same `clinic_zir_id` as its doctors and is left out by
      // its flag. For 'zc-1' this leaves 'zd-1' and 'zd-6', and the code '12000' then narrows it
      // to 'zd-6'.
      const doctors = sampleDoctors.filter(
        (one) => one.clinic_zir_id === clinic_zir_id && !one.is_point_of_service,
      )
      return c.json(doctors.filter((one) => !specialty_code || one.specialty_codes?.includes(specialty_code)))
    })
    .get('/network_doctors/:id/main_network_clinic', (c) => {
      const doctor = found(sampleDoctors.find((one) => one.objectID === c.req.param('id')))
      // A clinic's `objectID` equals its `clinic_zir_id`, so 'zd-1' leads to 'zc-1'. A doctor
      // without a clinic has null there, finds nothing and is refused.
      return c.json(found(sampleDoctors.find((one) => one.objectID === doctor.clinic_zir_id)))
    })
    .get('/booking/availability/:activityId', (c) => {
      const activityId = c.req.param('activityId')
      doctorOf(activityId)
      return answer(slots.free(activityId, checked(c.req.query(), slotsQuestion)))
    })
    .get('/users/:userId/features/searchDoctorsV2', (c) => {
      // Called to hold the path's user to the sender; the answer is the same for everyone.
      world.self(c)
      return answer({ searchDoctorRadiusKm: 25 })
    })
    .post('/medical_network/search_analytics', async (c) => {
      world.member(c)
      reports.push(await body(c, searchReport))
      return c.json({})
    })

  world.local.get('/es/search-reports', (c) => c.json(reports))
}
