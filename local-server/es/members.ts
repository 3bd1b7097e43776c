/*
 * Lets a member read their own records, change their language and have the invitation mail sent
 * again. `self` ties each path to the sender, and answers come from the live records of
 * `esFamilies`.
 */
import { z } from 'zod'
import { answer, body, refuse } from '../http'
import type { Area } from '../world'
import { esFamilies, toDependent } from './families'

/**
 * Being strict, it keeps `Object.assign` below from overwriting an id or email.
 */
const userChange = z.strictObject({ lang: z.enum(['es', 'en']) })

/** A Spanish member's own record, rights, enrolments and contract, and the list of their family. */
export const esMembers: Area = (world) => {
  const { self, household } = world.state(esFamilies)

  world.api
    .get('/users/:userId', (c) => answer(self(c).user))
    .patch('/users/:userId', async (c) => answer(Object.assign(self(c).user, await body(c, userChange))))
    .get('/users/:userId/capabilities', (c) => answer(self(c).capabilities))
    .get('/users/:userId/enrollments', (c) => answer(self(c).enrollments))
    .get('/users/:userId/contract_info', (c) => answer(self(c).contract))
    .get('/users/:userId/dependents', (c) => answer(household(self(c)).map(toDependent)))
    .post('/users/:userId/resend_invite_email', (c) => {
      if (self(c).capabilities.hasOnboarded) refuse(400, 400, 'ALREADY_ONBOARDED')
      // Taken from the account, as the insured person's own email may be missing.
      const to = world.self(c).email
      world.mailbox.push({
        to,
        subject: 'Termina de darte de alta en Kivo',
        link: 'dorererodode://login',
        country: 'es',
      })
      return c.json({})
    })
}
