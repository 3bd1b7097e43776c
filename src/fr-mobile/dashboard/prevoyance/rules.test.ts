import type { PrevoyanceDocument, WorkStoppage } from '@/api-sdk/fr/records/prevoyance'
import { getMissingDocuments, getUploaderName, refusalOf, sortDocuments, waitsForMember } from './rules'

const paper = (fields: object) => ({ validationStatus: 'validated', ...fields }) as PrevoyanceDocument
const stoppage = (fields: object) => ({ workStoppageStatus: 'action_needed_ijss', ...fields }) as WorkStoppage
const automated = {
  workStoppageStatus: 'action_needed_ijss_automated_reception_active',
  missingDocuments: ['ijss_attestation'],
}
const pending = (type: string) => [paper({ type, validationStatus: 'pending' })]

test.each([
  [{}, []],
  [{ missingDocuments: ['payslip', 'identity_document', 'new'] }, ['new', 'identity_document', 'payslip']],
  [{ missingDocuments: ['payslip'], documents: pending('payslip') }, []],
  [{ missingDocuments: ['payslip'], documents: [paper({ type: 'payslip' })] }, ['payslip']],
  [{ missingDocuments: ['ijss_attestation'] }, ['ijss_attestation']],
  [automated, ['ijss_attestation_automated_reception_active']],
  [{ ...automated, documents: pending('ijss_attestation') }, []],
])('%j lacks %j', (fields, missing) => {
  expect(getMissingDocuments(stoppage(fields))).toEqual(missing)
})

test('the list calls for the member only where something is theirs to send', () => {
  const newer = { workStoppageStatus: 'action_needed_anew' }
  expect([{}, newer, automated].map((fields) => waitsForMember(stoppage(fields)))).toEqual([
    true,
    true,
    false,
  ])
})

test.each([
  ['refused_deductible_not_reached', 'tooShort'],
  ['refused_anew', 'other'],
  ['paying', undefined],
])('a stoppage that is %s was refused for %s', (workStoppageStatus, refusal) => {
  expect(refusalOf(stoppage({ workStoppageStatus }))).toBe(refusal)
})

test('documents stand by type, then newest first', () => {
  const documents = [
    paper({ id: 3, type: 'medical_document', uploadDate: '2026-03-09' }),
    paper({ id: 2, type: 'payslip', uploadDate: '2026-03-01' }),
    paper({ id: 1, type: 'payslip', uploadDate: '2026-03-02' }),
  ]
  expect(sortDocuments(stoppage({ documents })).map(({ id }) => id)).toEqual([1, 2, 3])
})

test.each([
  [{ userId: 101, normalizedFirstName: 'Camille', normalizedLastName: 'Moreau' }, undefined],
  [{ userId: 102, normalizedFirstName: 'Julien', normalizedLastName: 'Moreau' }, 'J. Moreau'],
  [{ uploadedByKivo: true }, 'Kivo'],
  [{ userId: 7, normalizedFirstName: null }, undefined],
])('the sender %j is named %s', (uploader, name) => {
  expect(getUploaderName(paper({ uploader }), '101')).toBe(name)
})
