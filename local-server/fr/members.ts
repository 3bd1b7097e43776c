import type { Context } from 'hono'
import type { Beneficiary } from '../../src/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '../../src/api-sdk/fr/records/policy'
import { found } from '../http'
import { forbidden, type World } from '../world'
import type { Cover } from './employers'
import { period, type Member } from './member'
import { sampleMembers } from './sampleMembers'

export type Insured = Member & { profile: NonNullable<Member['profile']> }
type Asked = string | number | undefined

const policyOf = (member: Member) => member.profile?.currentPolicy ?? null
const policiesOf = (member: Member) => [policyOf(member), ...member.formerPolicies]
const is = (id: number | undefined, asked: Asked) => id !== undefined && String(id) === String(asked)

export function toBeneficiary({ user, profile, enrollment, hasAccount }: Insured): Beneficiary {
  const { id, currentPolicy, ...onProfile } = profile
  const { firstName, lastName, guessGender, birthDate, email, phone = null, createdAt } = user
  const startDate = enrollment.startDate ?? currentPolicy?.startDate ?? createdAt.slice(0, 10)
  return {
    ...onProfile,
    ...period(startDate, enrollment.endDate ?? currentPolicy?.endDate),
    id: 100 + id,
    type: profile.lastEnrollmentType ?? 'primary',
    insuranceProfileId: id,
    insuranceProfile: { id, ...onProfile },
    referentSsns: profile.referentSsns ?? [],
    firstName,
    lastName,
    guessGender,
    birthDate,
    email,
    phone,
    createdAt,
    startDate,
    hasAccount,
    beneficiaryInviteEmail: user.beneficiaryInviteEmail,
    isCancelled: false,
    currentSettlementIban: user.currentSettlementIban ?? null,
  }
}

/**
 * The French members, and who may see what: `const members = world.state(frMembers)`.
 * Each check takes the id from the path's parameter of the usual name unless given one, and refuses a stranger's.
 */
export function frMembers(world: World) {
  const { all, covers } = sampleMembers()
  const byId = (userId: Asked) => all.find(({ user }) => is(user.id, userId))

  /** Who sent the request. */
  const me = (c: Context) => byId(world.member(c).id) ?? forbidden()

  /** Everybody on the member's policy, the member too. */
  const household = (member: Member) =>
    all.filter(
      (other): other is Insured =>
        !!other.profile && (other === member || (!!policyOf(member) && policyOf(other) === policyOf(member))),
    )

  /** Whom the policy insures, or has insured before their next one. */
  const insuredOn = ({ id }: Policy) =>
    all.filter((one): one is Insured => !!one.profile && policiesOf(one).some((policy) => policy?.id === id))

  /** The contract and plan that cover the member: for a partner or a child, the policy holder's. */
  const coverOf = (member: Member): Cover | null =>
    covers.find(({ contract }) => contract.id === policyOf(member)?.contractId) ?? member.employer

  /** What covers the member, and what their company offers, which they may still have to join. */
  const coversFor = (member: Member) => [coverOf(member), member.employer]

  return {
    all,
    covers,
    byId,
    household,
    insuredOn,
    coverOf,
    me,
    /** The sender, for a path with ":userId". */
    self: (c: Context) => byId(world.self(c).id) ?? forbidden(),
    myPolicy: (c: Context, id: Asked = c.req.param('policyId')) =>
      policiesOf(me(c)).find((policy) => is(policy?.id, id)) ?? forbidden(),
    myContract: (c: Context, id: Asked = c.req.param('contractId')) =>
      coversFor(me(c)).find((cover) => is(cover?.contract.id, id))?.contract ?? forbidden(),
    /** Whoever runs a company may read every plan, to choose one for it. */
    myPlan(c: Context, id: Asked = c.req.param('planId')) {
      const member = me(c)
      const offered = member.user.adminedCompanies?.length ? covers : coversFor(member)
      return offered.find((cover) => is(cover?.plan.id, id))?.plan ?? forbidden()
    },
    myState: (c: Context, id: Asked = c.req.param('stateId')) =>
      found(me(c).states.find((state) => is(state.id, id))),
    /** The member of my household who has this insurance profile. */
    familyProfile: (c: Context, id: Asked = c.req.param('insuranceProfileId')) =>
      household(me(c)).find(({ profile }) => is(profile.id, id)) ?? forbidden(),
    /** The member of my household who has this user id. */
    familyUser: (c: Context, id: Asked = c.req.param('userId')) =>
      [me(c), ...household(me(c))].find(({ user }) => is(user.id, id)) ?? forbidden(),
  }
}
