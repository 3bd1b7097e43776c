import { z } from 'zod'
import { convertObjectKeysToCamelCase } from '../../src/api-sdk/core/caseConversion'
import { EMAIL_TAKEN_ERROR_CODE } from '../../src/api-sdk/core/errors'
import type { User } from '../../src/api-sdk/fr/records/user'
import { flagChange } from '../common/flags'
import { answer, body, found, refuse } from '../http'
import { plainRoutes } from '../plainRoutes'
import { forbidden, type Area } from '../world'
import { deleteConversations } from './clinic'
import { frRights } from './family/privacy'
import { programProgress } from './health-programs/healthPrograms'
import { frUnpaidLeaves } from './leaving/unpaidLeaves'
import type { Member } from './member'
import { frMembers } from './members'
import { frMedicalProfiles } from './medical-profile/medicalProfile'
import { frHeldExemptions } from './onboarding/heldExemptions'
import { jobToJoin } from './onboarding/newPolicies'
import { frAskedRelations } from './web/askedRelations'

const name = z.string().trim().min(1).max(100).nullable()

const userChange = z
  .strictObject({
    lang: z.enum(['fr', 'en']),
    first_name: name,
    last_name: name,
    birth_date: z.iso.date().nullable(),
    email: z.email().toLowerCase(),
    phone: z
      .string()
      .regex(/^\+?\d{9,15}$/)
      .nullable(),
    viewed_terms_at: z.iso.datetime(),
    first_mobile_app_login_on: z.union([z.iso.date(), z.iso.datetime()]).transform((on) => on.slice(0, 10)),
  })
  .partial()

const consent = z.strictObject({ accepted: z.boolean(), delete_existing_datas: z.boolean() })

function update(user: User, change: Partial<User>) {
  const { firstName, lastName } = Object.assign(user, change)
  user.normalizedFirstName = firstName
  user.normalizedLastName = lastName
  user.normalizedFullName = [firstName, lastName].filter(Boolean).join(' ') || null
}

/** A French member's account, rights, history and flags. `POST /local/fr/members/101/flags` switches a flag. */
export const frUsers: Area = (world) => {
  const { api, local } = world
  const members = world.state(frMembers)
  const exemptions = world.state(frHeldExemptions)
  const leaves = world.state(frUnpaidLeaves)
  const relations = world.state(frAskedRelations)

  /** A company's contract is its own. */
  function ownContract(member: Member) {
    const isHolder = member.profile?.lastEnrollmentType === 'primary'
    const contract = members.coverOf(member)?.contract
    return isHolder && contract?.contracteeType === 'individual' ? contract : null
  }

  const whole = (member: Member) => ({
    ...member.user,
    type: member.profile?.lastEnrollmentType ?? null,
    currentPlan: member.profile?.currentPolicy ? members.coverOf(member)?.plan : null,
    currentContract: ownContract(member),
  })

  api.get('/users/:userId', (c) => {
    const member = members.familyUser(c)
    if (member === members.me(c))
      return answer({ ...whole(member), ...relations.of(member, c.req.queries('expand')) })
    // A relative's notices and consents are their own.
    const hidden = {
      visibleNotifications: [],
      hasGivenConsentForClinicAt: null,
      hasGivenConsentForPrevention: null,
    }
    return answer({ ...whole(member), ...hidden })
  })

  api.patch('/users/:userId', async (c) => {
    const member = members.familyUser(c)
    if (!world.state(frRights).mayEdit(members.me(c), member)) forbidden()
    const change = await body(c, userChange)
    if (change.email) {
      if (world.accounts.some(({ id, email }) => email === change.email && id !== member.user.id))
        refuse(400, EMAIL_TAKEN_ERROR_CODE, 'EMAIL_ALREADY_EXISTS')
      const account = world.accounts.find(({ id }) => id === member.user.id)
      if (account) account.email = change.email
    }
    update(member.user, convertObjectKeysToCamelCase(change))
    return answer(whole(member))
  })

  api.get('/users/:userId/capabilities', (c) => answer(members.self(c).capabilities))

  api.get('/users/:userId/company', (c) => answer(members.self(c).employer?.company))

  // No sample state is cancelled.
  api.get('/users/:userId/states', (c) => {
    const { states } = members.familyUser(c)
    if (c.req.query('is_cancelled') === 'true') return answer([])
    const withUnsigned = c.req.query('include_unsigned_exemptions') === 'true'
    return answer(states.filter(({ exemptionId }) => withUnsigned || !exemptions.isUnsigned(exemptionId)))
  })

  api.get('/users/:userId/pending_onboardings', (c) => {
    const member = members.self(c)
    const exemption = exemptions.waitingFor(member)
    const job = jobToJoin(member)
    const isUnpaidLeave = leaves.all.some(({ employmentId }) => employmentId === job?.employmentId)
    return answer({
      pendingEmployeeOnboarding: job && { ...job, isUnpaidLeave },
      pendingExemptionOnboarding: exemption
        ? { employmentId: 800 + member.user.id, exemptionId: exemption.id }
        : null,
    })
  })

  api.post('/users/:userId/medical_chat_consent', async (c) => {
    const { user } = members.self(c)
    const { accepted, delete_existing_datas } = await body(c, consent)
    user.hasGivenConsentForClinicAt = accepted ? new Date().toISOString() : null
    if (!accepted && delete_existing_datas) deleteConversations(world, user.id)
    return answer({})
  })

  api.post('/users/:userId/prevention_consent', async (c) => {
    const { user } = members.self(c)
    const { accepted, delete_existing_datas } = await body(c, consent)
    user.hasGivenConsentForPrevention = accepted
    if (!accepted && delete_existing_datas) {
      world.state(programProgress).forget(user.id)
      world.state(frMedicalProfiles).delete(String(user.id))
    }
    return answer({})
  })

  api.post('/users/enable_telemedicine', async (c) => {
    const { user } = members.me(c)
    if ((await body(c, z.strictObject({ id: z.number() }))).id !== user.id) forbidden()
    user.hasConsentedSsnForTelemedicinePartnership = true
    return answer({})
  })

  api.get('/users/:userId/intercom_id_with_pro_perso', (c) => answer(`member-${members.self(c).user.id}`))

  plainRoutes(api, (c) => members.self(c), {
    'GET /users/:userId/care': {},
    'GET /users/:userId/id_verification': { status: 'not_requested' },
    'GET /users/:userId/overpayment_severity': { severity: null },
    'GET /users/:userId/redirection_status': {},
  })

  api.delete('/notifications/:id', (c) => {
    const { user } = members.me(c)
    const notice = found(user.visibleNotifications?.find(({ id }) => String(id) === c.req.param('id')))
    user.visibleNotifications = user.visibleNotifications?.filter((one) => one !== notice)
    return answer({})
  })

  api.get('/features', (c) => answer(members.me(c).features))

  local.post('/fr/members/:userId/flags', async (c) => {
    const member = found(members.byId(c.req.param('userId')))
    const { name, enabled, metadata } = await body(c, flagChange)
    member.features = member.features.filter((flag) => flag.name !== name)
    if (enabled) member.features.push({ name, featureMetadata: metadata })
    return c.json({})
  })
}
