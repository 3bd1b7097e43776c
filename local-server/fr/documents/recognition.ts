import { z } from 'zod'
import type {
  CareTypeHub,
  DocumentCategory,
  RecognizedDocument,
} from '../../../src/api-sdk/fr/insurance/documentRecognition'
import { answer, body, found } from '../../http'
import { kindOfPdf, toPdf } from '../../papers/paper'
import { fileAnswer, readUpload, type UploadedFile } from '../../uploads'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { unsentPapers } from './frenchPapers'

const CATEGORIES = ['ss_decompte', 'invoice', 'prescription', 'mutuelle_decompte', 'other'] as const

const reading = z.strictObject({
  category: z.enum(CATEGORIES),
  parsedCategory: z.string().nullable().default(null),
  subcategory: z.string().nullable().default(null),
  insurerName: z.string().nullable().default(null),
})

/** The server knows its own sample papers, and is unsure of anything else. */
function read({ bytes }: UploadedFile): RecognizedDocument {
  const kind = kindOfPdf(bytes) ?? null
  const category = CATEGORIES.find((one) => one === kind) ?? 'other'
  return { category, parsedCategory: kind, subcategory: null, insurerName: null }
}

function careTypeHubs(isSurco: boolean, hasTeletransmission: boolean): CareTypeHub[] {
  const statement: DocumentCategory[] = hasTeletransmission ? [] : ['ss_decompte']
  const hub = (
    key: string,
    title: string,
    emoji: string,
    care: string,
    needs: DocumentCategory[],
    code?: string,
  ) => {
    const categories: DocumentCategory[] = isSurco && code ? [...needs, 'mutuelle_decompte'] : needs
    const requiredDocuments = categories.map((category) => ({ category }))
    const careTypes = [{ title: care, requiredDocuments, guaranteeShortCodes: code ? [code] : [] }]
    return { key, title, emoji, description: null, careTypes }
  }
  return [
    hub('consultation', 'Consultation', '🩺', 'Médecin', statement, 'GENERALIST'),
    hub('analyses', 'Analyses', '🧪', 'Prise de sang', statement, 'GENERALIST'),
    hub('radiologie', 'Radiologie', '🩻', 'Échographie', statement, 'GENERALIST'),
    hub('lunettes', 'Lunettes', '👓', 'Monture et verres', ['invoice', 'prescription'], 'GLASSES'),
    {
      ...hub(
        'medecines_douces',
        'Médecines douces',
        '🪷',
        'Ostéopathie',
        ['invoice'],
        'ALTERNATIVE_MEDICINE',
      ),
      description: 'La facture doit porter le nom du praticien.',
    },
    hub('cure', 'Cure thermale', '♨️', 'Cure', ['invoice'], 'THERMAL_CURE'),
    hub('other', 'Autre soin', '📄', 'Autre soin', []),
  ]
}

/** `POST /local/recognition` dictates every later reading; `GET /local/papers/:name` gives a paper to send. */
export const frRecognition: Area = (world) => {
  const members = world.state(frMembers)
  let dictated: RecognizedDocument | undefined

  world.api
    .get('/doc_upload_flow/available_care_types', (c) => {
      members.me(c)
      return answer({
        careTypeHubs: careTypeHubs(c.req.query('surco') === 'true', c.req.query('active_tt') === 'true'),
      })
    })
    .post('/doc_upload_flow/retrieve_document_category', async (c) => {
      members.me(c)
      const [file] = (await readUpload(c, z.strictObject({}))).files
      return answer(dictated ?? read(found(file)))
    })

  world.local
    .post('/recognition', async (c) => c.json((dictated = await body(c, reading))))
    .get('/papers/:name', async (c) => {
      const [, paper] = found(Object.entries(unsentPapers()).find(([name]) => name === c.req.param('name')))
      return fileAnswer(await toPdf(paper), 'application/pdf')
    })
}
