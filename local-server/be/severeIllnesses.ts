import { z } from 'zod'
import { toPdf } from '../common/paper'
import { fileAnswer } from '../common/uploads'
import { answer, checked } from '../http'
import type { Area } from '../world'
import { beFamilies } from './families'

/** The title, then the lines to fill in. */
const FORMS = {
  nl: [
    'Aangifte van een ernstige ziekte',
    'Patiënt',
    'Diagnose',
    'Datum van de diagnose',
    'Handtekening van de arts',
  ],
  fr: ['Déclaration de maladie grave', 'Patient', 'Diagnostic', 'Date du diagnostic', 'Signature du médecin'],
  en: [
    'Severe illness declaration',
    'Patient',
    'Diagnosis',
    'Date of the diagnosis',
    'Signature of the doctor',
  ],
} as const

/** A recognised illness, and the blank form that declares one. */
export const beSevereIllnesses: Area = (world) => {
  const { illnesses, me, mine } = world.state(beFamilies)

  world.api
    .get('/severe_illnesses/template', async (c) => {
      me(c)
      const [title, ...lines] = FORMS[checked(c.req.query('locale'), z.enum(['nl', 'fr', 'en']))]
      const form = await toPdf({
        kind: 'severe_illness_declaration',
        title,
        issuer: ['Kivo'],
        facts: [],
        rows: lines.map((line) => [line, '.'.repeat(80)]),
      })
      return fileAnswer(form, 'application/pdf')
    })
    .get('/severe_illnesses/:id', (c) => answer(mine(c, illnesses)))
}
