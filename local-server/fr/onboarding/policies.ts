/*
 * Serves the papers a new employee reads and creates the policy they agree to. Creating and
 * completing only check the request here; the shared store of new policies does the work and copes
 * with repeats. The papers are PDFs made on request from the member's contract, except for one
 * notice that is served outside the API.
 */
import { z } from 'zod'
import { toPdf } from '../../common/paper'
import { answer, body, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { tablePdf } from '../coverage/tablePdf'
import { frMembers } from '../members'
import { frNewPolicies, jobToJoin } from './newPolicies'

const newPolicy = z.strictObject({
  contract_id: z.int(),
  insurance_profile_id: z.int(),
  employment_id: z.int(),
})

const ISSUER = ['Kivo', 'Complémentaire santé']
/**
 * Sent with each PDF answer below.
 */
const PDF = { 'Content-Type': 'application/pdf' }

/** What a new employee agrees to, and the policy that follows. `GET /local/fr/new-policies` lists them. */
export const frOnboardingPolicies: Area = (world) => {
  const members = world.state(frMembers)
  const policies = world.state(frNewPolicies)

  world.api
    .post('/policies', async (c) => {
      const member = members.me(c)
      const sent = await body(c, newPolicy)
      const job = jobToJoin(member)
      // All three ids must fit the sender's profile and open invitation. Without a job the
      // employment id is undefined and never equals the number sent, so the contract is no longer
      // looked at.
      const isTheirs =
        sent.insurance_profile_id === member.profile?.id &&
        sent.employment_id === job?.employmentId &&
        sent.contract_id === job.contractId
      if (!isTheirs) forbidden()
      // The terms must have been opened before a policy can follow from them.
      if (!member.user.viewedTermsAt) refuse(400, 400, 'TERMS_NOT_VIEWED')
      return answer(policies.open(member))
    })
    .patch('/policies/:policyId', async (c) => {
      const policy = members.myPolicy(c)
      // Only an empty object is accepted, so the request changes nothing and returns the policy as
      // it stands.
      await body(c, z.strictObject({}))
      return answer(policy)
    })
    .post('/policies/:policyId/employee_completed_onboarding', (c) => {
      const member = members.me(c)
      // A policy that begins later isn't the current one yet.
      if (!policies.isOf(member, c.req.param('policyId'))) members.myPolicy(c)
      // Relies on the policy having been opened by the first route. A repeat finds no invitation
      // and gets the same empty answer.
      policies.complete(member)
      return answer({})
    })

    .get('/contracts/:contractId/documents/coverage_table', async (c) => {
      const { currentPlanId } = members.myContract(c)
      // The contract holds just the id of its plan. The plan itself is taken from the first cover
      // whose contract has the same one.
      const plan = found(members.covers.find(({ contract }) => contract.currentPlanId === currentPlanId)).plan
      // Anything but exactly en, a missing header included, gives the French table.
      const language = c.req.header('X-APP-LANGUAGE') === 'en' ? 'en' : 'fr'
      return c.body(await tablePdf(plan.fullDisplayName, { language, option: 0 }), 200, PDF)
    })
    .get('/contracts/:contractId/documents/notice', async (c) => {
      const { id, startDate } = members.myContract(c)
      // The start date is turned round for French readers: 2026-01-31 becomes 31/01/2026.
      const notice = await toPdf({
        kind: 'notice',
        title: 'Notice d’information',
        issuer: ISSUER,
        facts: [`Contrat n° ${id}, en vigueur depuis le ${startDate.split('-').reverse().join('/')}`],
        rows: [
          ['Qui est couvert', 'Vous, et les proches que vous ajoutez'],
          ['Début de la couverture', 'Le premier jour de votre contrat de travail'],
          ['Fin de la couverture', 'À la fin de votre contrat de travail'],
        ],
      })
      return c.body(notice, 200, PDF)
    })
    .get('/contracts/:contractId/documents/due', async (c) => {
      const { currentParticipation } = members.myContract(c)
      // The issuer is the employer, not the insurer, because this paper is the employer's own
      // decision. The share printed is the contract's current participation.
      const decision = await toPdf({
        kind: 'due',
        title: 'Décision unilatérale de l’employeur',
        issuer: [found(members.me(c).employer).company.name],
        facts: ['Mise en place d’une couverture santé obligatoire'],
        rows: [
          ['Salariés concernés', 'Tous'],
          ['Part de la cotisation payée par l’entreprise', `${currentParticipation} %`],
        ],
      })
      return c.body(decision, 200, PDF)
    })

  // The pattern is part of the route: prevoyance_notice_v2-10.pdf matches, while a name without
  // the number after the hyphen doesn't.
  world.outside.get('/web/doc/:file{prevoyance_notice_v\\w+-\\d+\\.pdf}', async (c) => {
    const notice = await toPdf({
      kind: 'notice',
      title: 'Notice de prévoyance',
      issuer: ISSUER,
      facts: [c.req.param('file')],
      rows: [
        ['Arrêt de travail', 'Indemnités journalières'],
        ['Invalidité', 'Rente'],
        ['Décès', 'Capital et rente éducation'],
      ],
    })
    return c.body(notice, 200, PDF)
  })

  world.local.get('/fr/new-policies', (c) => c.json(policies.all))
}
