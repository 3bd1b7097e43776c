import type { BeDependent } from '@/api-sdk/be/records/family'
import type { UserDocument } from '@/api-sdk/be/records/document'
import type { DocumentToUpload } from '@/api-sdk/be/records/reimbursementReason'
import { day } from '@local-server/http'
import { CLAIM_REASONS } from '@local-server/be/reasons'
import type { DocumentState } from '../documents/upload/documentState'
import { DENTAL_QUOTE_REASONS } from './reasons/ownReasons'
import { createReasonSearch } from './reasons/reasonSearch'
import {
  asSent,
  withStatementForInvoice,
  hasUnsentFiles,
  lacksRequired,
  papersToSend,
  slotsFor,
} from './slots'
import { firstStep, onlyPerson } from './steps'

const person = (id: number, startsIn: number) => ({ startDate: day(startsIn), user: { id } }) as BeDependent

test.each([
  ['one person', [person(1, 0)], undefined, 'ReimbursementReasonChoice'],
  ['one person, for a quote', [person(1, -9)], 'quote', 'DentalQuoteDocuments'],
  [
    'a second one whose cover starts later',
    [person(1, -9), person(2, 20)],
    'claim',
    'SelectBeneficiaryScreen',
  ],
  ['only one whose cover starts later', [person(2, 20)], 'claim', 'SelectBeneficiaryScreen'],
] as const)('the first step with %s', (_, people, requestType, step) => {
  expect(firstStep({ beneficiaryId: onlyPerson(people, day()), requestType })).toBe(step)
})

test('a person who is named skips the question only when they may claim', () => {
  const people = [person(1, -9), person(2, 20), person(3, -9)]
  expect(['3', 2, 4].map((id) => onlyPerson(people, day(), id))).toEqual([3, undefined, undefined])
})

describe('the search', () => {
  const search = createReasonSearch({
    options: CLAIM_REASONS,
    namesOf: ({ reason }) => [reason === 'glasses' ? 'Bril' : undefined],
    coverageItems: [
      {
        id: 'medicines',
        category: 'pharmacy_purchase',
        content: { title: 'Medicijnen', searchKeywords: ['BVAC'] },
      },
      {
        id: 'speechTherapist',
        category: 'consultation_or_therapy',
        content: { title: 'Logopedist', searchKeywords: ['stotteren'] },
      },
      { id: 'ambulance', category: 'other', content: { title: 'Ziekenwagen', searchKeywords: [] } },
    ],
  })

  test.each([
    ['bril', ['glasses', 'mutuality_listing']],
    ['osteo', ['osteopathy', 'mutuality_listing']],
    ['pharmacy', ['medicines', 'mutuality_listing']],
    ['bvac', ['medicines', 'mutuality_listing']],
    ['stotteren', ['specialist_consultation', 'mutuality_listing']],
    ['ziekenwagen', ['mutuality_listing']],
  ])('"%s" gives %j', (text, reasons) => {
    expect(search(text).items.map(({ reason }) => reason)).toEqual(reasons)
  })
})

describe('the slots', () => {
  const file: DocumentState = { status: 'picked', localFile: { fileUri: 'file:///a.pdf' } }
  const reused: DocumentState = { status: 'picked', userDocument: { id: 3204 } as UserDocument }
  const itemOf = (reason: string) =>
    [...CLAIM_REASONS, ...DENTAL_QUOTE_REASONS].find((item) => item.reason === reason)!
  const asked = (reason: string) => itemOf(reason).documentsToUpload

  test('the dentist’s papers have their own, although their class is "prescription"', () => {
    expect(slotsFor(asked('periodontal_treatment'))).toEqual([
      { slot: 'mutualityDocument', required: false },
      { slot: 'medicalImagery', required: true },
      { slot: 'detailedQuote', required: true },
    ])
  })

  test('a paper of a class that is newer than the app is still asked for', () => {
    const documentClassType = 'a_new_class' as DocumentToUpload['documentClassType']
    expect(slotsFor([{ documentClassType, documentType: 'a_new_type', isMandatory: true }])).toEqual([
      { slot: 'invoice', required: true },
    ])
  })

  test('a reused prescription fills its slot, and a removed one doesn’t', () => {
    expect(lacksRequired(asked('physiotherapy'), { invoice: file, prescription: reused })).toBe(false)
    expect(lacksRequired(asked('physiotherapy'), { invoice: file, prescription: { status: 'empty' } })).toBe(
      true,
    )
  })

  test('a fund’s statement stands for the invoice of a visit, and of no other care', () => {
    const visit = itemOf('doctor_visit')
    const [invoice] = visit.documentsToUpload
    const statement = { documentClassType: 'mutuality_document', documentType: 'mutuality_document' } as const
    const documentsToUpload = [
      { ...invoice!, isMandatory: false },
      { ...statement, isMandatory: true },
    ]
    const cases = [
      [visit, true],
      [itemOf('mutuality_listing'), true],
      [itemOf('glasses'), false],
      [itemOf('periodontal_treatment'), false],
      [{ ...visit, documentsToUpload }, false],
    ] as const
    for (const [item, isInvoice] of cases)
      expect(Object.keys(withStatementForInvoice(item, { mutualityDocument: file }))).toEqual([
        isInvoice ? 'invoice' : 'mutualityDocument',
      ])
  })

  test('files go in the slots’ order under their part names, and a reused paper by its id', () => {
    const { documents, existingDocumentsIds } = papersToSend({
      detailedQuote: file,
      prescription: reused,
      invoice: file,
    })
    expect(documents.map(({ documentType }) => documentType)).toEqual([
      'insurance_document',
      'detailed_quote_document',
    ])
    expect(existingDocumentsIds).toEqual([3204])
  })

  test('only a file that hasn’t gone can be lost', () => {
    const cases = [{ invoice: file }, { prescription: reused }, asSent({ invoice: file })]
    expect(cases.map(hasUnsentFiles)).toEqual([true, false, false])
  })
})
