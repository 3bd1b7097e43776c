import { z } from 'zod'
import { getAge } from '../../../src/foundation/dates'
import type { PrescriptionProblem } from '../../../src/api-sdk/fr/eyewear'
import { answer, body, day, found } from '../../http'
import type { Area, World } from '../../world'
import { frDocuments, type Document } from '../documents/documents'
import { frMembers, type Insured } from '../members'

const number = z.number().optional()
const content = z.strictObject({
  prescription_id: z.coerce.number(),
  prescription_date: z.iso.date().optional(),
  left_eye_sphere: number,
  left_eye_cylinder: number,
  left_eye_cylinder_axis: number,
  left_eye_addition: number,
  left_eye_curve: number,
  right_eye_sphere: number,
  right_eye_cylinder: number,
  right_eye_cylinder_axis: number,
  right_eye_addition: number,
  right_eye_curve: number,
})
type Content = z.infer<typeof content>
const checkBody = z.strictObject({
  beneficiary_user_id: z.coerce.number(),
  prescription_id: z.coerce.number(),
  prescription_content: content,
})

const written = ({ file }: Document, label: string) =>
  file.facts.find((fact) => fact.startsWith(`${label} : `))?.slice(label.length + 3)

/** The name on the paper counts, whoever has sent it. Of a photo that names nobody, nothing else is known. */
function isOf(document: Document, { user, profile }: Insured) {
  const patient = written(document, 'Patient')
  if (patient) return patient === user.normalizedFullName
  const people = document.record.beneficiariesInsuranceProfileIds
  return !people.length || people.includes(profile.id)
}
const dateOf = (document: Document) =>
  written(document, 'Date')?.split('/').reverse().join('-') ?? document.record.createdAt.slice(0, 10)

const FOR_EYES: readonly (string | null)[] = [
  'prescription',
  'prescription_glasses',
  'prescription_contact_lenses',
  'prescription_glasses_and_contact_lenses',
]

/** Nobody here can read a photo, nor what the app has joined from several pages: they pass. */
const isPrescription = ({ record: { displayableType }, file }: Document) =>
  displayableType ? FOR_EYES.includes(displayableType) : !file.kind || file.kind === 'prescription'

/**
 * Nobody says whether glasses or lenses are ordered by it. Only lenses have a curve, and only they are made by a paper
 * for lenses alone.
 */
const isForLenses = ({ record }: Document, { left_eye_curve, right_eye_curve }: Partial<Content>) =>
  (left_eye_curve ?? right_eye_curve) !== undefined ||
  record.displayableType === 'prescription_contact_lenses'

/** In years. */
function validity(age: number, forLenses: boolean) {
  if (age < (forLenses ? 16 : 19)) return 1
  return !forLenses && age <= 42 ? 5 : 3
}

/** The papers whose kind was doubted. Members know their own papers, so they may order by one all the same. */
const doubtedPapers = () => new Set<number>()

/** A paper that an order may go by. */
export function isPrescriptionOf(world: World, wearer: Insured, documentId: number) {
  const document = world.state(frDocuments).all.get(documentId)
  return Boolean(
    document &&
    isOf(document, wearer) &&
    (isPrescription(document) || world.state(doubtedPapers).has(documentId)),
  )
}

/** What the insurer's opticians find wrong with a prescription. */
export const frPrescriptions: Area = (world) => {
  const members = world.state(frMembers)
  const documents = world.state(frDocuments)
  const doubted = world.state(doubtedPapers)

  world.api.post('/eyewear/prescriptions/check', async (c) => {
    const { beneficiary_user_id, prescription_id, prescription_content } = await body(c, checkBody)
    const wearer = found(members.household(members.me(c)).find(({ user }) => user.id === beneficiary_user_id))
    const document = documents.mine(c, documents.all, String(prescription_id))
    const { prescription_date = dateOf(document), ...values } = prescription_content
    const problems: PrescriptionProblem[] = []

    if (!isOf(document, wearer)) problems.push({ type: 'beneficiary' })
    if (!isPrescription(document)) {
      doubted.add(document.record.id)
      problems.push({ type: 'type' })
    }
    const years = validity(getAge(wearer.user.birthDate ?? ''), isForLenses(document, values))
    const lastYear = Number(day().slice(0, 4)) - years
    if (prescription_date < `${lastYear}${day().slice(4)}`) problems.push({ type: 'date' })
    for (const eye of ['left', 'right'] as const) {
      const sphere = values[`${eye}_eye_sphere`]
      if (sphere !== undefined && Math.abs(sphere) > 8)
        problems.push({ type: `${eye}-sphere`, value: sphere })
    }
    return answer(problems)
  })
}
