/*
 * Makes two files on request: a barcode picture for one person, and a PDF that lists who is
 * insured on a given day. Both routes resolve the member first and then search only that member's
 * household.
 */
import { z } from 'zod'
import { printable, toPdf } from '../common/paper'
import { fileAnswer } from '../common/uploads'
import { checked, day, found, refuse } from '../http'
import type { Area } from '../world'
import { barcodePng } from './barcode'
import { isCovered } from './cover'
import { beFamilies } from './families'
import type { Insured } from './records'

/**
 * Query values are text, so "600" becomes 600 before the bounds are checked. Any other parameter
 * is refused.
 */
const size = z.strictObject({
  width: z.coerce.number().int().min(200).max(1600),
  height: z.coerce.number().int().min(20).max(300),
})
const attestationDay = z.strictObject({ on_date: z.iso.date().optional() })

/**
 * "2025-03-01" becomes "01/03/2025".
 */
const written = (date: string) => date.split('-').reverse().join('/')

const nameOf = ({ user }: Insured) => printable(`${user.firstName} ${user.lastName}`)

/** What a Belgian member shows to others: the pharmacy's barcode and the proof of insurance. */
export const beCards: Area = (world) => {
  const families = world.state(beFamilies)

  world.api
    .get('/users/:userId/dependents/:id/assur_pharma_barcode', (c) => {
      const household = families.household(families.self(c))
      // Compared as text, so an id that isn't a number simply matches nobody.
      const { profile } = found(
        household.find(({ enrollmentId }) => String(enrollmentId) === c.req.param('id')),
      )
      const { width, height } = checked(c.req.query(), size)
      return fileAnswer(barcodePng(found(profile.assurPharmaId), width, height), 'image/png')
    })
    .get('/users/:userId/attestation', async (c) => {
      const member = families.self(c)
      const date = checked(c.req.query(), attestationDay).on_date ?? day()
      // The member must be covered on that day, even if others in the household are. Those who
      // aren't covered are left out of the rows below.
      if (!isCovered(member, date)) refuse(422, 422, 'NOT_COVERED')
      const pdf = await toPdf({
        kind: 'insurance_attestation',
        title: 'Verzekeringsattest',
        issuer: ['Kivo', 'Voorbeeldlaan 1', '1000 Brussel'],
        facts: [`Voor ${nameOf(member)}`, `Polis ${member.policy.id}`, `Verzekerd op ${written(date)}:`],
        rows: families
          .household(member)
          .filter((person) => isCovered(person, date))
          .map((person) => [nameOf(person), `sinds ${written(person.startDate)}`]),
      })
      return fileAnswer(pdf, 'application/pdf')
    })
}
