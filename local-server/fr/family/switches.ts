/*
 * Puts a member into a rare state on demand, by changing the records that the other areas read. A
 * named switch is looked up in a table and run on the member from the path, while teletransmission
 * has a route of its own because it needs a body.
 */
import { z } from 'zod'
import { TeletransmissionStatus } from '../../../src/api-sdk/fr/enums/members'
import { body, day, found } from '../../http'
import type { Area } from '../../world'
import { frTeletransmission } from '../claims/otherPayers'
import type { Member } from '../member'
import { frMembers } from '../members'
import { frInvalidIbans } from './details'

const link = z.strictObject({ status: z.enum(Object.values(TeletransmissionStatus)) })

/**
 * Controls for single cases, under `/local/fr/members/103`: `POST …/teletransmission` with `{ status }`,
 * and `POST …/switches/invalid-iban` with the other names below.
 */
export const frFamilySwitches: Area = (world) => {
  const members = world.state(frMembers)

  const switches: Record<string, (person: Member) => unknown> = {
    'invalid-iban'({ user }) {
      // An IBAN already there is kept. The sample fills the gap, so that there is one to be
      // invalid.
      user.currentSettlementIban ??= { iban: 'FR7610107001011234567890129' }
      world.state(frInvalidIbans).add(user.id)
    },
    'second-insurer': ({ profile }) =>
      (found(profile).surcomplementaireStatusToDisplay = 'surcomplementaire'),
    'second-insurer-suspected'(person) {
      const profile = found(person.profile)
      profile.surcomplementaireStatusToDisplay = 'suspicion'
      // The notice goes to the policy's holder, though it is about the person in the path. Its id
      // comes from that person's profile: profile 103 gives 7503.
      const holder = members.household(person).find((one) => one.profile.lastEnrollmentType === 'primary')
      found(holder).user.visibleNotifications?.push({
        id: 7400 + profile.id,
        insuranceProfileId: profile.id,
        notificationType: 'surco_declaration',
        parameters: null,
        title: null,
        content: null,
        createdAt: `${day(-2)}T09:00:00`,
      })
    },
    'pending-paper-card'({ user }) {
      // The switch changes a notice that the member already has, and doesn't create one.
      const notice = user.visibleNotifications?.find((one) => one.notificationType === 'tp_card_status')
      found(notice).parameters = { isPendingCreation: true }
    },
    committed: ({ enrollment }) => (enrollment.commitmentEndDate = day(90)),
    'not-removable': ({ enrollment }) => (enrollment.isRemovable = false),
    removed: ({ enrollment }) => (enrollment.endDate = day(-1)),
  }

  world.local
    .post('/fr/members/:userId/switches/:name', async (c, next) => {
      const turn = switches[c.req.param('name')]
      // Unknown names pass on to later handlers, which leaves room for switches defined elsewhere,
      // such as "survey" in the feedback area.
      if (!turn) return next()
      turn(found(members.byId(c.req.param('userId'))))
      return c.json({})
    })
    .post('/fr/members/:userId/teletransmission', async (c) => {
      const profile = found(members.byId(c.req.param('userId'))?.profile)
      // The path takes a user id, but the status is stored under the profile id.
      world.state(frTeletransmission).set(profile.id, (await body(c, link)).status)
      return c.json({})
    })
}
