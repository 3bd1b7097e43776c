import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { startTexts } from '@/foundation/texts'
import {
  formatAdditionalCorrectionValue,
  formatCylinderAxisValue,
  formatCylinderValue,
  formatSphereValue,
  keepNumber,
  readNumber,
} from './numbers'
import { mayBeMistyped, problemsToShow } from './problems'
import { findLatestPrescriptions, getPrescriptionValidity } from './rules'
import { toContent, toFields } from './typedPrescription'

describe('a typed number', () => {
  const signed = { withDecimals: true, withNegativeSign: true }
  it.each([
    ['-2,25', signed, '-2,25', '-2.25'],
    ['−9', signed, '-9', '-9'],
    ['+1.5.0 d', signed, '1.5', '1.5'],
    ['(-0,755', signed, '-0,75', '-0.75'],
    ['2,', signed, '2,', '2'],
    ['-', signed, '-', ''],
    [',', signed, ',', ''],
    ['-8,6', { withDecimals: true }, '8,6', '8.6'],
    ['90,5°', {}, '90', '90'],
  ])('%s stands as %s and is sent as a number or not at all', (typed, allowed, kept, sent) => {
    expect(keepNumber(typed, allowed)).toBe(kept)
    expect(readNumber(kept)).toBe(sent)
  })

  it('is written as on a prescription, in the member’s language', async () => {
    await startTexts('fr-FR', [])
    expect(['-1.5', '2', '0', '-0'].map(formatSphereValue)).toEqual(['-1,50', '+2,00', '+0,00', '+0,00'])
    expect(formatCylinderValue('-0.75')).toBe('(-0,75)')
    expect(formatCylinderAxisValue('90')).toBe('90°')
    expect(formatAdditionalCorrectionValue('2.50')).toBe('+2,50')
    await startTexts('en-FR', [])
    expect(formatSphereValue('-1.5')).toBe('-1.50')
  })
})

it('sends 0, drops what was emptied, and gives both eyes one addition', () => {
  const known = {
    prescriptionDate: '2026-01-02',
    leftEyeSphere: -1,
    rightEyeSphere: -2.25,
    rightEyeCurve: 8.6,
  }
  const fields = toFields(known)
  expect(fields).toMatchObject({
    rightEyeSphere: '-2.25',
    rightEyeCurve: '8.6',
    leftEyeCurve: '',
    addition: '',
  })

  const typed = {
    ...fields,
    prescriptionDate: undefined,
    leftEyeSphere: '',
    rightEyeSphere: '0',
    addition: '2',
  }
  expect(JSON.parse(JSON.stringify(toContent(typed, known)))).toEqual({
    rightEyeSphere: 0,
    rightEyeCurve: 8.6,
    leftEyeAddition: 2,
    rightEyeAddition: 2,
  })
})

it.each([
  ['glasses', { 18: 1, 19: 5, 42: 5, 43: 3 }],
  ['contactLenses', { 15: 1, 16: 3 }],
] as const)('a prescription for %s holds for so many years at each age', (type, years) => {
  const now = new Date()
  for (const [age, validity] of Object.entries(years)) {
    const birthDate = new Date(now.getFullYear() - Number(age), now.getMonth(), now.getDate() - 1)
    expect([age, getPrescriptionValidity(type, birthDate)]).toEqual([age, validity])
  }
})

it('offers the newest prescription of the wearer, whatever it was sent for, and no other paper', () => {
  const paper = (id: number, displayableType: string | null, owner = 1, rest = {}) =>
    ({
      id,
      displayableType,
      type: 'health',
      status: 'document_received',
      documentGroupId: null,
      createdAt: `2026-01-0${id}T10:00:00`,
      beneficiariesInsuranceProfileIds: [owner],
      ...rest,
    }) as InsuranceDocumentPublic
  const documents = [
    paper(1, 'prescription_contact_lenses'),
    paper(2, 'prescription_glasses_and_contact_lenses'),
    paper(3, null),
    paper(4, 'prescription_glasses'),
    paper(5, 'prescription_contact_lenses', 2),
    paper(6, 'medical_results'),
  ]
  const latest = (type: 'glasses' | 'contactLenses', ...usedIds: number[]) =>
    findLatestPrescriptions(documents, { type, insuranceProfileId: 1, usedIds }).map(({ id }) => id)
  expect([latest('contactLenses'), latest('contactLenses', 3), latest('glasses')]).toEqual([[2], [3], [4]])

  const renewal = { type: 'claim', documentGroupId: 50 }
  documents.push(
    paper(7, 'prescription_glasses', 1, renewal),
    paper(8, 'prescription_glasses', 1, renewal),
    paper(9, 'prescription_glasses', 1, { type: 'claim', status: 'rejected_unreadable' }),
  )
  // The old one is among them, and only the member knows which it is.
  expect(latest('glasses')).toEqual([8, 7])
  documents.push(paper(8.5, 'prescription_glasses', 1, { createdAt: '2026-01-08T11:00:00' }))
  expect(latest('glasses')).toEqual([8.5, 8])
})

it('offers the partners once, whichever corrections can’t be made', () => {
  const problems = ['date', 'left-sphere', 'right-sphere', 'left-addition'].map((type) => ({ type }))
  const shown = (hasPartners: boolean) => problemsToShow(problems, hasPartners).map(({ type }) => type)
  expect(shown(true)).toEqual(['date', 'left-sphere'])
  expect(shown(false)).toHaveLength(4)
})

it('leaves no way on with somebody else’s paper', () => {
  const problems = ['date', 'type', 'beneficiary'].map((type) => ({ type }))
  expect(problemsToShow(problems, true)).toEqual([{ type: 'beneficiary' }])
  expect([problems, problems.slice(0, 2), problems.slice(1, 2)].map(mayBeMistyped)).toEqual([
    false,
    true,
    false,
  ])
})
