import type { Context } from 'hono'
import { z } from 'zod'
import * as codes from '../../../src/api-sdk/fr/enums/errorCodes'
import { isValidSsn } from '../../../src/api-sdk/fr/ssn'
import { isIbanValid } from '../../../src/foundation/iban'
import { answer, body, day, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { frDirectBillingContracts } from '../billing/directBilling'
import { frAdministration } from '../company/administration'
import type { Member } from '../member'
import { frMembers, toBeneficiary, type Insured } from '../members'
import { frSentInvitations } from '../onboarding/sentInvitations'
import { ageOf } from '../pricing/prices'
import { frNewcomers } from './newcomers'

const type = z.enum(['partner', 'child'])
const ssn = z.string().length(15).refine(isValidSsn)
const iban = z.string().refine(isIbanValid)
const name = z.string().trim().min(1).max(100)
const identity = { first_name: name, last_name: name, birth_date: z.iso.date(), lang: z.enum(['fr', 'en']) }

const enrollment = z.strictObject({
  type,
  start_date: z.iso.date(),
  policy_id: z.coerce.number(),
  insurance_profile_params: z.strictObject({ ssn: ssn.nullish(), referent_ssns: z.array(ssn).max(2) }),
  user_params: z.strictObject(identity),
  child_beneficiary_eligibility_extension_params: z
    .strictObject({
      has_child_beneficiary_eligibility_extension: z.boolean(),
      child_beneficiary_eligibility_extension_proof_link: z.url(),
      child_beneficiary_eligibility_extension_end_date: z.iso.date(),
    })
    .optional(),
  settlement_iban_params: z
    .strictObject({ type: z.literal('settlement'), name: z.string(), iban })
    .optional(),
  expand: z.string(),
})

const savedForm = z.strictObject({
  ...identity,
  enrollment_type: type,
  start_date: z.iso.date(),
  ssn: ssn.nullable(),
  referent_ssns: z.array(ssn).max(2),
  settlement_iban: iban.nullable(),
})

const legacyChild = z.strictObject({ insurance_profile_id: z.coerce.number(), expand: z.string() })
const invitation = z.strictObject({ beneficiary_invite_id: z.number(), beneficiary_invite_email: z.email() })
const invitationByEnrollment = z.strictObject({
  beneficiary_enrollment_id: z.number(),
  beneficiary_invite_email: z.email(),
})
const dependents = z.strictObject({ has_partner: z.boolean(), has_children: z.boolean() })

const ACCOUNT_AGE = 16

const personIn = (fields: z.infer<typeof enrollment>['user_params']) => ({
  firstName: fields.first_name,
  lastName: fields.last_name,
  birthDate: fields.birth_date,
  lang: fields.lang,
})

function toAnswer(person: Insured) {
  const { id, type: kind, startDate, insuranceProfile } = toBeneficiary(person)
  const user = { ...person.user, insuranceProfile: undefined }
  const profile = { ...insuranceProfile, userId: undefined, user }
  const policy = person.profile.currentPolicy
  return { id, type: kind, startDate, insuranceProfile: profile, policy }
}

/** Adding a partner or a child, and inviting them to an account. It stands before the area that lists the family. */
export const frAdding: Area = (world) => {
  const members = world.state(frMembers)
  const newcomers = world.state(frNewcomers)
  const forms = new Map<string, z.infer<typeof savedForm>>()
  const declared = new Map<number, z.infer<typeof dependents>>([
    [101, { has_partner: true, has_children: true }],
  ])

  function holderOf(c: Context, policyId?: number) {
    const me = members.me(c)
    const policy = members.myPolicy(c, policyId)
    if (me.profile?.lastEnrollmentType !== 'primary' || policy.isEnded) forbidden()
    return { me, policy }
  }

  function invite(me: Member, email: string, isAsked: (relative: Insured) => boolean) {
    if (me.profile?.lastEnrollmentType !== 'primary') forbidden()
    const family = members.household(me)
    const invited =
      family.find(isAsked) ?? refuse(400, codes.INVITE_BENEFICIARY_WRONG_POLICY_ERROR_CODE, 'WRONG_POLICY')
    const { type: kind, birthDate } = toBeneficiary(invited)
    if (kind === 'primary' || (kind === 'child' && ageOf(birthDate ?? day()) < ACCOUNT_AGE))
      refuse(400, codes.INVITE_BENEFICIARY_WRONG_ENROLLMENT_TYPE_ERROR_CODE, 'WRONG_ENROLLMENT_TYPE')
    invited.user.beneficiaryInviteEmail = email
    if (!invited.hasAccount) world.state(frSentInvitations).send('beneficiary', invited, email)
    return answer(family.map(toAnswer))
  }

  world.api
    .get('/users/:userId/beneficiaries', (c, next) => {
      newcomers.noteReadOfFamily(members.self(c))
      return next()
    })
    .get('/users/:userId/dependents', (c) =>
      answer(declared.get(members.self(c).user.id) ?? { hasPartner: null, hasChildren: null }),
    )
    .post('/users/:userId/dependents', async (c) => {
      const { id } = members.self(c).user
      return answer(declared.set(id, await body(c, dependents)).get(id))
    })
    .get('/users/:userId/dependents_for_company/:companyId', (c) => {
      const { company } = world.state(frAdministration).administered(c)
      const employee = found(members.byId(c.req.param('userId')))
      if (employee.employer?.company.id !== company.id) forbidden()
      return answer(declared.get(employee.user.id) ?? { hasPartner: null, hasChildren: null })
    })
    .get('/policy/:policyId/add_beneficiary_form/:type', (c) =>
      answer(forms.get(`${holderOf(c).policy.id} ${c.req.param('type')}`)),
    )
    .post('/policy/:policyId/add_beneficiary_form', async (c) => {
      const { me, policy } = holderOf(c)
      const form = await body(c, savedForm)
      const person = {
        ...personIn(form),
        type: form.enrollment_type,
        startDate: form.start_date,
        ssn: form.ssn,
        referentSsns: form.referent_ssns,
        iban: form.settlement_iban,
      }
      // A payment follows, so whoever can't join is refused now.
      newcomers.check(me, person)
      forms.set(`${policy.id} ${form.enrollment_type}`, form)
      newcomers.lastSaved.set(policy.id, person)
      return answer(form)
    })
    .post('/enrollments', async (c) => {
      members.me(c)
      const asked = await body(c, enrollment)
      const { me } = holderOf(c, asked.policy_id)
      const person = {
        ...personIn(asked.user_params),
        type: asked.type,
        startDate: asked.start_date,
        ssn: asked.insurance_profile_params.ssn,
        referentSsns: asked.insurance_profile_params.referent_ssns,
        iban: asked.settlement_iban_params?.iban,
        isExtended:
          asked.child_beneficiary_eligibility_extension_params?.has_child_beneficiary_eligibility_extension,
      }
      newcomers.check(me, person)
      world.state(frDirectBillingContracts).checkMandate(me, person)
      return answer(toAnswer(newcomers.add(me, person)))
    })
    .post('/policies/:policyId/add_legacy_child_beneficiary', async (c) => {
      holderOf(c)
      const child = members.familyProfile(c, (await body(c, legacyChild)).insurance_profile_id)
      const { type: kind, isEnded } = toBeneficiary(child)
      if (kind !== 'child' || !isEnded) refuse(400, codes.MODEL_VALIDATION_ERROR_CODE, 'not a former child')
      child.enrollment = { startDate: day() }
      return answer(toAnswer(child))
    })
    .post('/users/:userId/invite_beneficiary', async (c) => {
      const me = members.self(c)
      const asked = await body(c, invitation)
      return invite(me, asked.beneficiary_invite_email, ({ user }) => user.id === asked.beneficiary_invite_id)
    })
    .post('/policies/:policyId/invite-beneficiary', async (c) => {
      const { me } = holderOf(c)
      const asked = await body(c, invitationByEnrollment)
      return invite(
        me,
        asked.beneficiary_invite_email,
        (one) => toBeneficiary(one).id === asked.beneficiary_enrollment_id,
      )
    })
}
