/*
 * Connects the Belgian members to the clinic that the countries share: it enrols them as patients,
 * keeps their consent and stores their survey answers. Consents live in the world's state, where
 * both the routes and the enrolled patients read them, so a change counts at once.
 */
import { z } from 'zod'
import { clinicConversations } from '../common/clinic/conversations'
import { clinicPatients, type Patient } from '../common/clinic/patients'
import { answer, body, day, found } from '../http'
import { forbidden, type Area, type World } from '../world'
import { isCovered } from './cover'
import { beFamilies } from './families'
import type { Insured } from './records'

/**
 * The user id may come as text or as a number; the version has to be a whole number.
 */
const surveyRecord = z.strictObject({
  user_id: z.coerce.number(),
  health_interest_name: z.enum(['sleep', 'nutrition', 'stress']),
  medical_conversation_id: z.string(),
  survey_version: z.int(),
})

/** When each member gave their consent, by user id. */
const clinicConsents = () => new Map<number, { createdAt: string }>()

/**
 * Appends without looking for people who are already enrolled, so pass each person once.
 */
export function enrolAtClinic(world: World, people: Insured[]) {
  const families = world.state(beFamilies)
  const consents = world.state(clinicConsents)

  function toPatient(member: Insured): Patient {
    const { id, firstName, lastName, gender } = member.user
    // The clinic's user id differs from the account id: 2101 becomes "cu-2101". A missing gender
    // stays missing.
    return {
      accountId: id,
      user: {
        id: `cu-${id}`,
        firstName,
        lastName,
        gender: gender && { F: 'female', M: 'male' }[gender],
        phone: '+32470123456',
        properties: { hasAccessToOrientation: true },
      },
      language: 'nl',
      // Functions, not values: consent and cover can change after enrolment and are looked up at
      // each call.
      hasConsented: () => consents.has(id),
      isCovered: () => isCovered(member, day()),
      hasAssistant: () => false,
      // A partner in the household doesn't count, only a child. The ids are compared as text.
      mayBookFor: (userId) =>
        families.household(member).some(({ type, user }) => type === 'child' && String(user.id) === userId),
    }
  }
  world.state(clinicPatients).all.push(...people.map(toPatient))
}

/**
 * Enrols the Belgian members at the clinic, all without consent. `POST /local/be/members/2101/consent` gives it,
 * and `GET /local/be/surveys` lists the surveys that were saved.
 */
export const beClinic: Area = (world) => {
  const families = world.state(beFamilies)
  const consents = world.state(clinicConsents)
  const surveys: z.infer<typeof surveyRecord>[] = []
  // Consenting again replaces the earlier time.
  const giveConsent = ({ user }: Insured) => consents.set(user.id, { createdAt: new Date().toISOString() })
  enrolAtClinic(world, families.people)

  world.api
    .get('/consent', (c) => answer(consents.get(families.me(c).user.id)))
    .post('/consent', async (c) => {
      const member = families.me(c)
      const { consent_choice } = await body(c, z.strictObject({ consent_choice: z.boolean() }))
      // A refusal is stored as no record, so it reads the same as never having answered.
      if (consent_choice) giveConsent(member)
      else consents.delete(member.user.id)
      return answer(consents.get(member.user.id))
    })
    .post('/health_interest_survey_answer', async (c) => {
      const { id } = families.me(c).user
      const record = await body(c, surveyRecord)
      const { patient } = world.state(clinicConversations).byId(record.medical_conversation_id)
      // Both the id in the survey and the patient of the conversation must be the caller. With one
      // check alone, a member could attach a survey to somebody else's conversation or id.
      if (record.user_id !== id || patient.accountId !== id) forbidden()
      surveys.push(record)
      return answer({})
    })

  world.local
    .get('/be/surveys', (c) => c.json(surveys))
    .post('/be/members/:userId/consent', (c) => {
      giveConsent(found(families.byId(c.req.param('userId'))))
      return c.json({})
    })
}
