/*
 * Takes claims with their papers, serves those papers to their sender, keeps the account to be
 * paid and lets a local route settle a claim. A claim starts in review and changes only through
 * that route. Stored requests hold files and the sender's id; toAnswer turns them into what the
 * app may see, so every answer with a request goes through it.
 */
import { z } from 'zod'
import { offeredSpecialties } from '../../../src/es-mobile/dashboard/claims/specialties'
import { compactIban, isIbanValid } from '../../../src/foundation/iban'
import { StoredFile } from '../../common/storedFile'
import { arrivals } from '../../common/uploads'
import { answer, body, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { esFamilies } from '../families'
import type { Insured } from '../samplePeople'
import { readAttachments } from './attachments'
import { NOTES, sampleRequests, type Request } from './sampleRequests'

const requestFields = z.strictObject({ specialty_name: z.string(), dependent_id: z.string() })
/**
 * The number must already be in the form that compactIban gives; a valid one written otherwise is
 * refused.
 */
const account = z.strictObject({
  iban: z.string().refine((iban) => isIbanValid(iban) && iban === compactIban(iban)),
})
const cents = z.number().int().nonnegative()
const settlement = z.strictObject({ invoiced: cents, reimbursed: cents, note: z.string().optional() })

/** For members who read the app in English. A note that a test has written stays as it is. */
const IN_ENGLISH: Record<string, string> = {
  Factura: 'Invoice',
  Receta: 'Prescription',
  [NOTES.limit]: 'Glasses are covered up to €90 a year.',
  [NOTES.noInvoice]: 'The invoice is missing.',
}

/**
 * Drops the sender and replaces each file with its address and content type. Without a language
 * the words stay Spanish.
 */
const toAnswer = ({ userId: _sender, documents, noteToUser, ...request }: Request, lang?: string | null) => {
  // Null, undefined and phrases without a translation come back as they are.
  const say = <Words extends string | null | undefined>(words: Words) =>
    (lang === 'en' && words && IN_ENGLISH[words]) || words
  return {
    ...request,
    noteToUser: say(noteToUser),
    documents: documents.map(({ file, typeToDisplay, ...document }) => ({
      ...document,
      typeToDisplay: say(typeToDisplay),
      publicUri: file.uri(document.id),
      contentType: file.contentType,
    })),
  }
}

const specialtiesOf = ({ enrollments, contract }: Insured) =>
  offeredSpecialties(
    enrollments.map(({ type }) => type),
    contract?.options.map(({ type }) => type) ?? [],
  )

/**
 * Zero is tested first, so 0 of 0 counts as not reimbursed. 9000 of 14900 is partial, and an
 * amount equal to or above the invoice is full.
 */
function coverageOf({ invoiced, reimbursed }: z.infer<typeof settlement>) {
  if (reimbursed === 0) return 'not_reimbursed'
  return reimbursed < invoiced ? 'partially_reimbursed' : 'fully_reimbursed'
}

/**
 * Requests for a reimbursement, their papers, and the account that is paid. `GET /local/es/requests` lists them,
 * newest first, and `POST /local/es/requests/:id/settle { invoiced, reimbursed, note? }` plays the insurer.
 */
export const esClaims: Area = (world) => {
  const families = world.state(esFamilies)
  const requests = sampleRequests()

  world.api
    .get('/users/:userId/reimbursement_requests', (c) => {
      const { user } = families.self(c)
      return answer(
        requests.filter(({ userId }) => userId === user.id).map((one) => toAnswer(one, user.lang)),
      )
    })
    .post('/reimbursement_requests', async (c) => {
      const member = families.me(c)
      const { fields, files } = await readAttachments(c, requestFields)
      const person = families.familyUser(c, fields.dependent_id)
      // Looked up among the sender's own specialties, even when the claim is for a dependent.
      const specialty =
        specialtiesOf(member).find(({ name }) => name === fields.specialty_name) ??
        refuse(400, 400, 'SPECIALTY_NOT_COVERED')
      // How many files each prescription rule allows: the invoice always, the prescription as a
      // second one. The number must match exactly, so a prescription that isn't needed is refused
      // too.
      const counts = { mandatory: [2], optional: [1, 2], not_needed: [1] }
      if (!counts[specialty.prescription].includes(files.length))
        refuse(400, 400, 'WRONG_NUMBER_OF_DOCUMENTS')

      const documents = files.map((file, index) => {
        const id = families.nextId()
        world.state(arrivals).push({ ...file, id, path: c.req.path, fields })
        // The position decides the type: the first file is the invoice and the next one the
        // prescription. The id is the one recorded with the arrival.
        return { id, typeToDisplay: index ? 'Receta' : 'Factura', file: new StoredFile(file) }
      })
      const request: Request = {
        id: families.nextId(),
        userId: member.user.id,
        createdAt: new Date().toISOString(),
        status: 'in_review',
        specialty: specialty.name,
        dependent: { firstName: person.user.firstName },
        settlements: [],
        documents,
      }
      // Put in front, which keeps the list newest first.
      requests.unshift(request)
      return answer(toAnswer(request, member.user.lang), 201)
    })
    .get('/files/:name', (c) => {
      const { user } = families.me(c)
      const papers = requests.flatMap(({ userId, documents }) => documents.map((one) => ({ ...one, userId })))
      // Matching the end of the path lets it have a prefix that the file's uri lacks. A name that
      // fits no paper goes to found(), while another member's paper is forbidden.
      const { userId, file } = found(papers.find(({ id, file }) => c.req.path.endsWith(file.uri(id))))
      return userId === user.id ? file.answer() : forbidden()
    })
    .get('/users/:userId/iban', (c) => answer({ iban: families.self(c).iban }))
    .post('/users/:userId/iban', async (c) => {
      const member = families.self(c)
      // Stored on the member's record, where the next read finds it.
      member.iban = (await body(c, account)).iban
      return answer({ iban: member.iban })
    })

  world.local
    .get('/es/requests', (c) => c.json(requests.map((one) => toAnswer(one))))
    .post('/es/requests/:id/settle', async (c) => {
      const request = found(requests.find(({ id }) => String(id) === c.req.param('id')))
      const paid = await body(c, settlement)
      // Zero gives "processed_not_paid" here and "not_reimbursed" in coverageOf, so status and
      // coverage agree.
      request.status = paid.reimbursed ? 'payment_submitted' : 'processed_not_paid'
      request.reimbursementCoverage = coverageOf(paid)
      // Settling again replaces the earlier outcome: the old settlement goes, and so does the old
      // note if none is sent.
      request.noteToUser = paid.note
      request.settlements = [
        {
          amountInvoicedInCents: paid.invoiced,
          amountReimbursedByKivoInCents: paid.reimbursed,
          updatedAt: new Date().toISOString(),
        },
      ]
      return c.json(toAnswer(request))
    })
}
