/*
 * Turns e-mailed invitations into accounts, or hands them to an account that exists already. The
 * sign-up routes check the address, find the invited member by token, adjust what they are invited
 * to and then open the account, which uses up the invitation and signs the member in. The
 * migration route checks a password instead and moves the invitation over. Other onboarding code
 * shares the helpers for dropping an exemption and moving an invitation.
 */
import type { Context } from 'hono'
import { HTTPException } from 'hono/http-exception'
import { z } from 'zod'
import { EMAIL_TAKEN_ERROR_CODE } from '../../../src/api-sdk/core/errors'
import * as codes from '../../../src/api-sdk/fr/enums/errorCodes'
import { prehashed } from '../../common/signIn'
import { answer, body, day, errorBody, found, refuse } from '../../http'
import type { Area } from '../../world'
import type { Member } from '../member'
import { frMembers } from '../members'
import { invite } from './sampleEmployees'
import { frSentInvitations } from './sentInvitations'

const token = z.string()
/**
 * Only tidied here, not validated: a malformed address must reach checkAddress, which answers with
 * an error of its own shape. Lower case makes the later comparison with existing accounts
 * dependable.
 */
const email = z.string().trim().toLowerCase()
const newAccount = { prehashed_password: prehashed, email, token }
const name = z.string().trim().min(1).max(100)

const migration = z.strictObject({
  prehashed_password: prehashed,
  email,
  source_user_token: token,
  exempted: z.boolean(),
  mobile_app_support_exempted_and_invited: z.literal(true),
})

/** Nobody signs an exemption from a contract that they join. */
export function dropExemption(member: Member) {
  // Both parts are needed: the capability asks for the signature, and the exempted states tie the
  // exemption to the member.
  member.capabilities.exemptionOnboarding = false
  member.states = member.states.filter(({ type }) => type !== 'exempted')
}

/** Whoever was invited to an exemption may join the company's contract instead. */
function joinContract(member: Member) {
  // Someone invited as an employee already has what they need and is left as is.
  if (!member.capabilities.exemptionOnboarding) return
  dropExemption(member)
  invite(member, found(member.employer), day())
}

/**
 * Hands the invitation of one member record to another record of the same person. The source keeps
 * its employer but loses its states and both onboarding capabilities.
 */
export function moveInvitation(from: Member, to: Member) {
  // Must come before the employer is overwritten, since afterwards the two would be equal in every
  // case. An exemption from another company's contract is left alone.
  if (from.capabilities.employeeOnboarding && to.employer === from.employer) dropExemption(to)
  to.employer = from.employer
  // The company knows its employee by this address.
  to.user.proEmail = from.user.proEmail ?? to.user.proEmail
  // Splice empties the source while filling the target, so no state is held by both.
  to.states.push(...from.states.splice(0))
  for (const capability of ['employeeOnboarding', 'exemptionOnboarding'] as const) {
    // A capability that the target already has survives; the source can only add to it.
    to.capabilities[capability] ||= from.capabilities[capability]
    from.capabilities[capability] = false
  }
}

/** Invitations by e-mail, and the accounts that come of them. */
export const frInvitations: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const invitations = world.state(frSentInvitations)

  function checkAddress(address: string) {
    if (!z.email().safeParse(address).success) {
      const error = errorBody(codes.MODEL_VALIDATION_ERROR_CODE, 'MODEL_VALIDATION')
      // The response is built by hand because it carries an additional error text beside the usual
      // error body.
      const res = Response.json({ ...error, error: 'email address is not valid' }, { status: 400 })
      throw new HTTPException(400, { res })
    }
    if (world.accountOf(address)) refuse(400, EMAIL_TAKEN_ERROR_CODE, 'EMAIL_ALREADY_EXISTS')
  }

  function openAccount(c: Context, member: Member, sent: { email: string; prehashed_password: string }) {
    const { user } = member
    // The account takes the id of the user, and other code relies on this to get from one to the
    // other.
    const account = {
      id: user.id,
      country: 'fr' as const,
      firstName: user.firstName ?? '',
      lastName: user.lastName ?? '',
      email: sent.email,
      prehashedPassword: sent.prehashed_password,
    }
    world.accounts.push(account)
    member.hasAccount = true
    user.email = sent.email
    invitations.use(member)
    return world.signIn(c, account)
  }

  api.post('/users/employee_from_invite', async (c) => {
    const sent = await body(c, z.strictObject({ token }))
    return answer({ id: invitations.invited(sent.token, 'employee', 'exemption').user.id })
  })

  api.post('/users/check_email_does_not_exist', async (c) => {
    checkAddress((await body(c, z.strictObject({ email }))).email)
    return answer({})
  })

  api.post('/users/resend_employee_invite_email', async (c) => {
    invitations.sendAgain((await body(c, z.strictObject({ token }))).token)
    return answer({})
  })

  api.post('/beneficiary-signup', async (c) => {
    const sent = await body(c, z.strictObject({ ...newAccount, token: token.optional() }))
    checkAddress(sent.email)
    return openAccount(c, invitations.invited(sent.token, 'beneficiary'), sent)
  })

  api.post('/employee-signup', async (c) => {
    const sent = await body(c, z.strictObject(newAccount))
    // A bad or taken address is refused before the invitation is touched, so the same token can be
    // tried again with another address.
    checkAddress(sent.email)
    const member = invitations.invited(sent.token, 'employee', 'exemption')
    joinContract(member)
    return openAccount(c, member, sent)
  })

  api.post('/exemption-signup', async (c) => {
    const sent = await body(c, z.strictObject({ ...newAccount, first_name: name, last_name: name }))
    checkAddress(sent.email)
    const member = invitations.invited(sent.token, 'exemption')
    // The names must be set before openAccount, which copies them from the user into the account.
    Object.assign(member.user, { firstName: sent.first_name, lastName: sent.last_name })
    return openAccount(c, member, sent)
  })

  api.post('/migrate_existing_email_to_employee', async (c) => {
    const sent = await body(c, migration)
    const account = world.known(c, world.accountOf(sent.email))
    if (account?.prehashedPassword !== sent.prehashed_password) return refuse(401, 205, 'USER_LOGIN_ERROR')
    // Who wants the exemption must have been invited to one; who wants the contract may come from
    // either kind.
    const kinds = sent.exempted ? (['exemption'] as const) : (['employee', 'exemption'] as const)
    const member = invitations.invited(sent.source_user_token, ...kinds)
    if (!sent.exempted) joinContract(member)
    // The invitation is used up while the member still holds its states, which the next line moves
    // away.
    invitations.use(member)
    moveInvitation(member, found(members.byId(account.id)))
    return world.signIn(c, account)
  })
}
