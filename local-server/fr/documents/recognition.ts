import { z } from 'zod'
import type { RecognizedDocument } from '../../../src/api-sdk/fr/insurance/documentRecognition'
import { answer, body, found } from '../../http'
import { kindOfPdf, toPdf } from '../../common/paper'
import { fileAnswer, readUpload, type UploadedFile } from '../../common/uploads'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { careTypeHubs } from './careTypeHubs'
import { OTHER_INSURER, unsentPapers } from './frenchPapers'

const CATEGORIES = ['ss_decompte', 'invoice', 'prescription', 'mutuelle_decompte', 'other'] as const

const reading = z.strictObject({
  /** "other" is what the server says when it is unsure. */
  category: z.enum(CATEGORIES).optional(),
  parsedCategory: z.string().nullable().default(null),
  subcategory: z.string().nullable().default(null),
  insurerName: z.string().nullable().default(null),
})

/** The server knows its own sample papers, and is unsure of anything else. */
function read({ bytes }: UploadedFile): RecognizedDocument {
  const kind = kindOfPdf(bytes) ?? null
  if (kind === 'laboratory')
    return { category: 'invoice', parsedCategory: 'invoice', subcategory: kind, insurerName: null }
  const category = CATEGORIES.find((one) => one === kind) ?? 'other'
  const insurerName = category === 'mutuelle_decompte' ? OTHER_INSURER : null
  return { category, parsedCategory: kind, subcategory: null, insurerName }
}

/**
 * `POST /local/recognition` dictates every later reading; `{}` ends that.
 * `GET /local/papers/:name` gives a paper to send.
 */
export const frRecognition: Area = (world) => {
  const members = world.state(frMembers)
  let dictated = reading.parse({})

  world.api
    .get('/doc_upload_flow/available_care_types', (c) => {
      members.me(c)
      const hubs = careTypeHubs({
        isSurco: c.req.query('surco') === 'true',
        hasTeletransmission: c.req.query('active_tt') === 'true',
        language: c.req.header('X-APP-LANGUAGE') === 'en' ? 'en' : 'fr',
      })
      return answer({ careTypeHubs: hubs })
    })
    .post('/doc_upload_flow/retrieve_document_category', async (c) => {
      members.me(c)
      const [file] = (await readUpload(c, z.strictObject({}))).files
      return answer(dictated.category ? dictated : read(found(file)))
    })

  world.local
    .post('/recognition', async (c) => c.json((dictated = await body(c, reading))))
    .get('/papers/:name', async (c) => {
      const [, paper] = found(Object.entries(unsentPapers()).find(([name]) => name === c.req.param('name')))
      return fileAnswer(await toPdf(paper), 'application/pdf')
    })
}
