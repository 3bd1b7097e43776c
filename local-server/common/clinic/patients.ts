import type { Context } from 'hono'
import { z } from 'zod'
import type { MedicalConversationSpecialty } from '../../../src/api-sdk/clinic/enums'
import type { ClinicUser } from '../../../src/api-sdk/clinic/records'
import { answer, body } from '../../http'
import { forbidden, type Area, type World } from '../../world'
import { isLanguage, type Language } from './words'

/** A member as the clinic knows them. Their country enrols them, and answers what only it can know. */
export interface Patient {
  accountId: number
  user: ClinicUser
  /** That of the app that they used last. */
  language: Language
  hasConsented(): boolean
  /** Whether a plan pays for sessions today. Without it, one always does. */
  isCovered?(): boolean
  hasAssistant(specialty: MedicalConversationSpecialty): boolean
  /** Without it, they book only for themself. */
  mayBookFor?(appUserId: string): boolean
}

/** For `world.state`. */
export function clinicPatients(world: World) {
  const all: Patient[] = []
  return {
    all,
    /** Who sent the request. */
    me(c: Context) {
      const { id } = world.member(c)
      const patient = all.find(({ accountId }) => accountId === id) ?? forbidden()
      const language = c.req.header('X-APP-LOCALE')?.split('-')[0]
      if (isLanguage(language)) patient.language = language
      return patient
    },
  }
}

export const clinicUser: Area = (world) => {
  const { me } = world.state(clinicPatients)

  world.api.get('/clinic/clinic_user', (c) => answer(me(c).user))

  world.api.patch('/clinic/clinic_user', async (c) =>
    answer(Object.assign(me(c).user, await body(c, z.strictObject({ phone: z.e164() })))),
  )
}
