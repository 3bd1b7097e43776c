/*
 * Keeps the invitations in a map by token, from the mail that carries one to the moment it stops
 * working. Sending adds a token and puts its link in the world's mailbox; looking one up gives the
 * invited member or throws a 400. Using or cancelling works on the person, not on the token, and
 * marks whatever invitations that person has.
 */
import { HTTPException } from 'hono/http-exception'
import { INVALID_TOKEN_ERROR_CODE } from '../../../src/api-sdk/fr/enums/errorCodes'
import { errorBody, found, randomToken } from '../../http'
import type { World } from '../../world'
import type { Member } from '../member'
import { frMembers } from '../members'

const links = {
  employee: (token: string) => `kivomobile://employee-signup/${token}`,
  exemption: (token: string) => `kivomobile://exemption-signup/${token}`,
  beneficiary: (token: string) => `kivomobile://beneficiary-signup?token=${token}`,
}
type Kind = keyof typeof links

const reasons = { cancelled: '1', expired: '2', used: '99' }

interface Invitation {
  userId: number
  kind: Kind
  /** Why it no longer works. */
  end?: keyof typeof reasons
}

function refuseInvitation(end: keyof typeof reasons): never {
  // The specific reason is spread in last, so that it replaces the error_code of the general body.
  const error = { ...errorBody(INVALID_TOKEN_ERROR_CODE, 'INVALID_TOKEN'), error_code: reasons[end] }
  throw new HTTPException(400, { res: Response.json(error, { status: 400 }) })
}

/** The invitations that were sent by e-mail. One person may have several, and each works once. */
export function frSentInvitations(world: World) {
  const members = world.state(frMembers)
  const byToken = new Map<string, Invitation>([
    ['fr-employee-1', { userId: 131, kind: 'employee' }],
    ['fr-employee-expired', { userId: 131, kind: 'employee', end: 'expired' }],
    ['fr-employee-cancelled', { userId: 131, kind: 'employee', end: 'cancelled' }],
    ['fr-exemption-1', { userId: 135, kind: 'exemption' }],
    ['fr-beneficiary-1', { userId: 172, kind: 'beneficiary' }],
  ])

  function send(kind: Kind, { user }: Member, to: string) {
    const token = randomToken()
    byToken.set(token, { userId: user.id, kind })
    world.mailbox.push({ to, subject: 'Your invitation to Kivo', link: links[kind](token), country: 'fr' })
  }

  function endAll({ user }: Member, end: keyof typeof reasons) {
    // An end that was set earlier is overwritten: once member 131 has signed up, the expired token
    // answers '99' instead of '2' and can't be sent again.
    for (const invitation of byToken.values()) if (invitation.userId === user.id) invitation.end = end
  }

  return {
    send,

    sendAgain(token: string) {
      const { userId, kind, end } = found(byToken.get(token))
      // An invitation that still works has no end, and is refused here as cancelled.
      if (end !== 'expired') refuseInvitation(end ?? 'cancelled')
      const member = found(members.byId(userId))
      // The old token stays expired; the new one is a separate entry.
      send(kind, member, found(member.user.proEmail))
    },

    /** The invited person, if it is an invitation of these kinds and still works. */
    invited(token: string | undefined, ...kinds: Kind[]) {
      const invitation = byToken.get(token ?? '')
      // An unknown token and one of another kind get the same answer.
      if (!invitation || !kinds.includes(invitation.kind)) return refuseInvitation('cancelled')
      if (invitation.end) refuseInvitation(invitation.end)
      return found(members.byId(invitation.userId))
    },

    /** All of that person's invitations have served. */
    use: (member: Member) => endAll(member, 'used'),
    cancel: (member: Member) => endAll(member, 'cancelled'),
  }
}
