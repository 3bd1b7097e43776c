import type { Context } from 'hono'
import { z } from 'zod'
import { toPdf } from '../../common/paper'
import { answer, body, day, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { period } from '../member'
import { frMembers, toBeneficiary, type Insured } from '../members'

const ending = z
  .strictObject({
    end_date: z.iso.date().nullable(),
    beneficiary_termination_reason: z
      .enum([
        'has_other_insurer_with_mandatory_coverage',
        'has_madelin_coverage',
        'has_special_local_regime',
        'has_civil_cervants_coverage',
      ])
      .nullable(),
  })
  .partial()

const child = z.strictObject({
  type: z.literal('child'),
  user_params: z.strictObject({ first_name: z.string(), last_name: z.string(), birth_date: z.iso.date() }),
})

const frenchDay = (text: string) => text.split('-').reverse().join('/')

function toEnrollment(person: Insured) {
  const { id, type, startDate, endDate, insuranceProfile } = toBeneficiary(person)
  const { firstName, lastName, birthDate, currentSettlementIban } = person.user
  const user = { id: person.user.id, firstName, lastName, birthDate, currentSettlementIban }
  return {
    ...person.enrollment,
    id,
    type,
    startDate,
    endDate,
    insuranceProfile: { ...insuranceProfile, user },
  }
}

/** A person's entry on a policy: reading it, ending it, and the certificate that says it has ended. */
export const frEnrollments: Area = (world) => {
  const members = world.state(frMembers)
  const enrolled = (c: Context) =>
    members.household(members.me(c)).find((one) => String(toBeneficiary(one).id) === c.req.param('id')) ??
    forbidden()

  world.api
    .post('/enrollments/check_double_coverage_for_child', async (c) => {
      members.me(c)
      return answer((await body(c, child)).user_params.last_name === 'Doublon')
    })
    .get('/enrollments/:id{\\d+}', (c) => answer(toEnrollment(enrolled(c))))
    .patch('/enrollments/:id{\\d+}', async (c) => {
      const person = enrolled(c)
      const { enrollment } = person
      const { type, startDate, isEnded } = toBeneficiary(person)
      const isHolder = members.me(c).profile?.lastEnrollmentType === 'primary'
      if (!isHolder || type === 'primary' || isEnded || enrollment.isRemovable === false) forbidden()

      const { end_date: endDate, beneficiary_termination_reason: reason } = await body(c, ending)
      // A day of slack, since the member's today may be the server's yesterday.
      const bounds = [day(-1), startDate, !reason && enrollment.commitmentEndDate]
      if (endDate && bounds.some((bound) => bound && endDate < bound)) refuse(400, 400, 'end_date: too early')
      if (reason !== undefined) enrollment.beneficiaryTerminationReason = reason
      if (endDate !== undefined) {
        enrollment.endDate = endDate
        for (const state of person.states.filter((one) => one.enrollmentId))
          Object.assign(state, period(state.startDate, endDate))
      }
      return answer(toEnrollment(person))
    })
    .get('/policies/:policyId/certificat_radiation/:userId', async (c) => {
      const policy = members.myPolicy(c)
      const isAsked = ({ user }: Insured) => String(user.id) === c.req.param('userId')
      const person = members.insuredOn(policy).find(isAsked) ?? forbidden()
      const { startDate, endDate } = toBeneficiary(person)
      const pdf = await toPdf({
        kind: 'certificat_radiation',
        title: 'Certificat de radiation',
        issuer: ['Kivo', 'Complémentaire santé'],
        facts: [`Personne assurée : ${person.user.normalizedFullName}`, `Contrat n° ${policy.id}`],
        rows: [
          ['Début des garanties', frenchDay(startDate)],
          ['Fin des garanties', frenchDay(found(endDate ?? policy.endDate))],
        ],
      })
      return c.body(pdf, 200, { 'Content-Type': 'application/pdf' })
    })
}
