/*
 * Carries an exemption from the company's contract through its life: opened from an invitation,
 * signed, justified, restarted or given up. The records and their rules live in the held
 * exemptions; the routes here find the sender's own record first and then change it together with
 * the member's states and capabilities. Signatures finish later, through callbacks. Giving up an
 * exemption leads back to an ordinary invitation.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { ExemptionType } from '../../../src/api-sdk/fr/enums/policies'
import { answer, body, found, refuse } from '../../http'
import { requestSignature } from '../../outside/signatureService'
import type { Area } from '../../world'
import type { Member } from '../member'
import { frMembers } from '../members'
import { frHeldExemptions } from './heldExemptions'
import { dropExemption } from './invitations'
import { jobToJoin } from './newPolicies'
import { exempt, invite } from './sampleEmployees'
import { frSentInvitations } from './sentInvitations'

const exemptionId = z.strictObject({ exemption_id: z.int() })
const signing = exemptionId.extend({ hellosign_client: z.string().min(1) })
const swornStatement = signing.extend({
  insurer_name: z.string().nullish(),
  contract_end_date: z.iso.date().nullish(),
  cdd_end_date: z.iso.date().nullish(),
})

const certificate = ({ user }: Member) => ({
  kind: 'certificate',
  title: 'Attestation de couverture',
  issuer: ['Kivo', 'Complémentaire santé'],
  facts: [`Assuré : ${user.normalizedFullName}`],
  rows: [],
})

/** Exemptions: asked for, signed, proved by us for whom we cover, and left. The proofs that employees send arrive in documents/. */
export const frExemptions: Area = (world) => {
  const { api, local } = world
  const members = world.state(frMembers)
  const exemptions = world.state(frHeldExemptions)
  // By exemption id. An entry appears once the statement is signed, and a later signature for the
  // same exemption replaces it.
  const swornStatements = new Map<number, object>()

  /** An exempted employee joins the company's contract after all: their onboarding begins. */
  function joinContract(member: Member) {
    Object.assign(member.capabilities, { activeExemption: false, endedExemption: false })
    dropExemption(member)
    // An invitation that is still open is kept, so only a member without a job to join is invited
    // anew.
    if (!jobToJoin(member)) invite(member, found(member.employer))
    return answer({ id: member.user.id })
  }

  async function leave(c: Context) {
    // The exemption must be looked up before joinContract, which removes the states that prove it
    // belongs to the sender.
    const exemption = exemptions.mine(c)
    // The id is sent twice, in the path and in the body, and both must name the same exemption.
    if ((await body(c, exemptionId)).exemption_id !== exemption.id) refuse(400, 400, 'exemption_id')
    Object.assign(exemption, { isActive: false, isEnded: true })
    return joinContract(members.me(c))
  }

  api
    .post('/employments/exemption_onboarding_info', async (c) => {
      const { token } = await body(c, z.strictObject({ token: z.string() }))
      const { user, employer } = world.state(frSentInvitations).invited(token, 'exemption')
      return answer({ firstName: user.firstName, companyDisplayName: employer?.company.displayName })
    })
    .post('/employments/:employmentId/exemption', (c) => {
      // Order matters: jobToJoin reads the invited state and the employeeOnboarding capability,
      // and both are cleared below. Sending the request again therefore finds no job and gets a
      // 404.
      const member = members.me(c)
      const employer = found(member.employer)
      if (String(jobToJoin(member)?.employmentId) !== c.req.param('employmentId'))
        refuse(404, 404, 'NOT_FOUND')
      member.states = member.states.filter(({ type }) => type !== 'invited')
      member.capabilities.employeeOnboarding = false
      const { id } = exemptions.open(member)
      exempt(member, employer, id)
      return answer({ id })
    })

    .get('/exemptions/:id', (c) => answer(exemptions.mine(c)))
    .patch('/exemptions/:id', async (c) => {
      // The strict body lets nothing but the type change; null clears it. The stored record itself
      // is altered and sent back.
      const exemption = exemptions.mine(c)
      return answer(
        Object.assign(exemption, await body(c, z.strictObject({ type: z.enum(ExemptionType).nullable() }))),
      )
    })
    .get('/exemptions/:id/company_contract', (c) =>
      answer(exemptions.ownerOf(exemptions.seen(c)).employer?.contract),
    )
    .get('/exemptions/:id/signed_sworn_statement', (c) => answer(swornStatements.get(exemptions.seen(c).id)))
    .post('/exemption_sworn_statement_documents', async (c) => {
      // The id and the client field are split off, so that what is stored is the statement alone:
      // the insurer and the two end dates.
      const { exemption_id: id, hellosign_client: _, ...statement } = await body(c, swornStatement)
      // Called for its refusal: nobody may request a signature for an exemption that isn't theirs.
      exemptions.mine(c, id)
      return answer(
        requestSignature(world, {
          owner: members.me(c).user.id,
          title: 'Attestation sur l’honneur',
          onSigned: () => swornStatements.set(id, statement),
        }),
      )
    })
    .post('/exemption_signed_documents', async (c) => {
      const member = members.me(c)
      const exemption = exemptions.mine(c, (await body(c, signing)).exemption_id)
      // The callback reads signature.id, so it must not run before requestSignature has returned
      // and the constant is set. That id becomes the exemption's signed document id, which is what
      // later allows a justification.
      const signature = requestSignature(world, {
        owner: member.user.id,
        title: 'Demande de dispense',
        onSigned: () => exemptions.sign(member, exemption, signature.id),
      })
      return answer(signature)
    })
    .post('/exemptions/:id/generate_justification', (c) => {
      const member = members.me(c)
      const exemption = exemptions.mine(c)
      // The certificate states that we cover the member, so it takes an active policy with us.
      if (!member.profile?.currentPolicy?.isActive) refuse(400, 400, 'NOT_COVERED_BY_US')
      // Our own certificate needs no checking: validated replaces the pending_validation that
      // prove would set. An unsigned exemption is still refused there.
      exemptions.prove(exemption, certificate(member), { status: 'validated' })
      return answer({})
    })
    .post('/exemptions/:id/restart_exemption_onboarding', (c) => {
      const exemption = exemptions.mine(c)
      exemptions.restart(members.me(c), exemption)
      return answer({ id: exemption.id })
    })

    .get('/exemptions/:id/subscribe_as_employee_from_exempted/info', (c) => {
      // Only the ownership check is wanted here; the answer comes from the member's employer.
      exemptions.mine(c)
      return answer({ contractId: members.me(c).employer?.contract.id })
    })
    .post('/exemptions/:id/subscribe_as_employee_from_exempted', leave)
    .post('/exemptions/:id/end_exemption_and_start_employee_onboarding', leave)
    .post('/users/:userId/employee_exempting_to_onboarding', (c) => joinContract(members.self(c)))

  local.get('/fr/exemptions', (c) => c.json(exemptions.all))
}
