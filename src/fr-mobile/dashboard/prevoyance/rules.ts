import type { Id } from '@/api-sdk/core'
import {
  PrevoyanceDocumentType as Type,
  PrevoyanceDocumentTypeWithStatus,
  PrevoyanceDocumentValidationStatus,
  PrevoyanceWorkStoppageStatus as Status,
} from '@/api-sdk/fr/enums/prevoyance'
import type { PrevoyanceDocument, PrevoyanceEvent, WorkStoppage } from '@/api-sdk/fr/records/prevoyance'
import { newestFirst } from '@/foundation/dates'

export type MissingDocument = Type | PrevoyanceDocumentTypeWithStatus

/** Each such status says so in its name, also one that is newer than the app. */
const lacksDocuments = ({ workStoppageStatus }: PrevoyanceEvent) =>
  workStoppageStatus?.includes('action_needed') ?? false

/** Social Security itself sends what is missing. */
const comesByItself = ({ workStoppageStatus }: PrevoyanceEvent) =>
  workStoppageStatus === Status.ActionNeededIjssAutomatedReceptionActive

export const waitsForMember = (event: PrevoyanceEvent) => lacksDocuments(event) && !comesByItself(event)

const REFUSALS: Partial<Record<string, 'outsideCover' | 'tooShort'>> = {
  [Status.RefusedCoverageOutsideCoveredPeriod]: 'outsideCover',
  [Status.RefusedDeductibleNotReached]: 'tooShort',
}

/** Why nothing is paid for a stoppage. Each refusal says so in its name, also one that is newer than the app. */
export const refusalOf = ({ workStoppageStatus: status = '' }: PrevoyanceEvent) =>
  status.startsWith(Status.Refused) ? (REFUSALS[status] ?? 'other') : undefined

const ORDER: MissingDocument[] = [
  Type.WorkStoppageJustificationDocument,
  Type.ProofOfRelapse,
  Type.IdentityDocument,
  Type.Payslip,
  Type.MaintienDeSalaireProof,
  Type.TherapeuticPartTimeSalary,
  Type.IjssAttestation,
  Type.MedicalDocument,
  Type.BeneficiaryClause,
  Type.DeathCertificate,
  Type.DeathLumpSumBeneficiaries,
  Type.FuneralsInvoice,
  Type.InvalidityCertificate,
  Type.Kbis,
  Type.ProofOfApprenticeship,
  Type.ProofOfGuardianRelationship,
  Type.ProofOfDependency,
  Type.ProofOfNonCoverageBySecu,
  Type.ProofOfProcuration,
  Type.ProofOfRelationship,
  Type.ProofOfUnemploymentWithoutBenefits,
  Type.Rib,
  Type.SwornStatement,
  Type.SecuInvalidityAnnuityAttestation,
  Type.SecuInvalidityCertificate,
  Type.StudentCertificate,
  Type.TaxStatement,
  Type.UnemploymentBenefitsAttestation,
  Type.Unknown,
  Type.Unsupported,
]

/** A type that the app doesn't know comes first. */
const byType = (a: MissingDocument, b: MissingDocument) => ORDER.indexOf(a) - ORDER.indexOf(b)

export const sortDocuments = ({ documents }: WorkStoppage): PrevoyanceDocument[] =>
  [...(documents ?? [])].sort((a, b) => byType(a.type, b.type) || newestFirst(a.uploadDate, b.uploadDate))

/** What was sent and waits to be checked isn't asked for again. */
export function getMissingDocuments(stoppage: WorkStoppage) {
  const { documents, missingDocuments } = stoppage
  if (!lacksDocuments(stoppage)) return []
  const isPending = (missing: MissingDocument) =>
    documents?.some(
      ({ type, validationStatus }) =>
        type === missing && validationStatus === PrevoyanceDocumentValidationStatus.Pending,
    )
  return [...new Set(missingDocuments)]
    .filter((type) => !isPending(type))
    .sort(byType)
    .map((type) =>
      comesByItself(stoppage) && type === Type.IjssAttestation
        ? PrevoyanceDocumentTypeWithStatus.IjssAttestationAutomatedReceptionActive
        : type,
    )
}

const TITLES = {
  [Type.WorkStoppageJustificationDocument]: 'workStoppageJustificationDocument',
  [Type.IdentityDocument]: 'identityDocument',
  [Type.Payslip]: 'payslip',
  [Type.MaintienDeSalaireProof]: 'maintienDeSalaireProof',
  [Type.IjssAttestation]: 'ijssAttestation',
  [Type.MedicalDocument]: 'medicalDocument',
  [Type.Rib]: 'rib',
  [Type.ProofOfRelapse]: 'proofOfRelapse',
  [Type.TherapeuticPartTimeSalary]: 'therapeuticPartTimeSalary',
  [Type.UnemploymentBenefitsAttestation]: 'unemploymentBenefitsAttestation',
  [Type.ProofOfUnemploymentWithoutBenefits]: 'proofOfUnemploymentWithoutBenefits',
  [Type.ProofOfNonCoverageBySecu]: 'proofOfNonCoverageBySecu',
  [Type.ProofOfApprenticeship]: 'proofOfApprenticeship',
  [Type.SwornStatement]: 'swornStatement',
  [Type.TaxStatement]: 'taxStatement',
  [Type.Kbis]: 'kbis',
} as const

const hasTitle = (type: Type): type is keyof typeof TITLES => type in TITLES

export const titleKeyOf = (type: Type) =>
  `app:prevoyanceEventDetail.documents.documentTitle.${hasTitle(type) ? TITLES[type] : 'default'}` as const

/** Nothing for the member's own, or when the server gives no name. */
export function getUploaderName({ uploader }: PrevoyanceDocument, userId: Id | null | undefined) {
  const { uploadedByKivo, normalizedFirstName: first, normalizedLastName: last } = uploader
  if (String(uploader.userId) === String(userId)) return undefined
  if (uploadedByKivo) return 'Kivo'
  return first && last ? `${first[0]}. ${last}` : undefined
}
