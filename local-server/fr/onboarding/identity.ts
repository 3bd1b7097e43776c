/*
 * Gives a new employee their personal number, or recognises that the number already belongs to an
 * existing member. In the second case the sender proves with that member's password that both are
 * one person; the invitation then moves to the older member and the session continues under that
 * account.
 */
import { z } from 'zod'
import * as codes from '../../../src/api-sdk/fr/enums/errorCodes'
import { prehashed } from '../../common/signIn'
import { answer, body, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { personalNumbers } from '../households'
import { identify } from '../member'
import { frMembers } from '../members'
import { moveInvitation } from './invitations'

/**
 * Either number will do, but at least one must be there.
 */
const newProfile = z
  .strictObject({
    user_id: z.int(),
    ssn: personalNumbers.ssn.optional(),
    ntt: personalNumbers.ntt.optional(),
    ntt_includes_siren: z.literal(true).optional(),
  })
  .refine(({ ssn, ntt }) => ssn ?? ntt, 'a number is missing')

const migration = z.strictObject({ prehashed_password: prehashed, ssn: personalNumbers.ssn })

/** The number, the names and the address of a new employee. */
export const frOnboardingIdentity: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const holderOf = (ssn: string) => members.all.find(({ profile }) => profile?.ssn === ssn)

  api.post('/insurance_profiles', async (c) => {
    const member = members.me(c)
    const { user_id, ssn = null, ntt = null } = await body(c, newProfile)
    if (user_id !== member.user.id) forbidden()
    // A member has one insurance profile, so a repeated request is refused and doesn't overwrite
    // the first.
    if (member.profile) refuse(400, codes.MODEL_VALIDATION_ERROR_CODE, 'a second profile')
    if (ssn && holderOf(ssn)) refuse(400, codes.SSN_ALREADY_EXISTS_ERROR_CODE, 'SSN_ALREADY_EXISTS')
    // Profile ids derive from the user id: member 146 gets profile 246.
    return answer(identify(member, { id: 100 + member.user.id, ssn, ntt }))
  })

  api.post('/migrate_existing_ssn_to_employee', async (c) => {
    const member = members.me(c)
    if (!member.capabilities.employeeOnboarding) forbidden()
    const sent = await body(c, migration)
    const holder = holderOf(sent.ssn)
    const account = world.accounts.find(({ id }) => id === holder?.user.id)
    // An unknown number, the sender's own and a wrong password all get the same answer, which
    // doesn't tell whether the number is in use. Past this line both holder and account exist.
    if (!holder || holder === member || account?.prehashedPassword !== sent.prehashed_password)
      return refuse(401, 205, 'USER_LOGIN_ERROR')
    moveInvitation(member, holder)
    return world.signIn(c, account)
  })
}
