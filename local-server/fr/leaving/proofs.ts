import type { AniJustificationType } from '../../../src/api-sdk/fr/enums/portability'
import type { AniJustification, AniStatus } from '../../../src/api-sdk/fr/insurance/portability'
import type { Policy } from '../../../src/api-sdk/fr/records/policy'
import { toPdf } from '../../common/paper'
import type { Bytes, UploadedFile } from '../../common/uploads'
import { dayOfMonth } from '../../http'

interface Proof extends AniJustification {
  policyId: number
  type: AniJustificationType
  /** "yyyy-mm" */
  month: string | null
  /** None for one that came from the employment agency. */
  pdf?: () => Promise<Bytes>
}

const REMI = 458
const monthAgo = (months: number) => dayOfMonth(-months).slice(0, 7)

/** It was sent once its month was over. */
const sampleProof = (id: number, monthsAgo: number, fields: Partial<Proof>): Proof => ({
  id,
  policyId: REMI,
  type: 'unemployment_proof',
  month: monthAgo(monthsAgo),
  status: 'valid',
  createdAt: `${monthAgo(monthsAgo - 1)}-03T09:30:00`,
  justificationSource: 'upload',
  rejectionReason: null,
  pdf: () =>
    toPdf({
      kind: 'unemployment_proof',
      title: 'Avis de situation',
      issuer: ['France Travail', 'Agence de Lyon Part-Dieu'],
      facts: ['Demandeur d’emploi : Rémi Carpentier', `Mois : ${monthAgo(monthsAgo)}`],
      rows: [['Inscription', 'en cours']],
    }),
  ...fields,
})

/** A photo becomes a page. */
async function toPage({ bytes, contentType, fileName }: UploadedFile) {
  if (contentType === 'application/pdf') return bytes
  if (!/png|jpeg/.test(contentType))
    return toPdf({ kind: 'photo', title: 'Photo', issuer: [fileName], facts: [], rows: [] })
  const { PDFDocument } = await import('pdf-lib')
  const pdf = await PDFDocument.create()
  const picture = await (contentType === 'image/png' ? pdf.embedPng(bytes) : pdf.embedJpg(bytes))
  pdf.addPage([picture.width, picture.height]).drawImage(picture)
  return (await pdf.save()) as Bytes
}

const toPublic = (proofs: Proof[]): AniJustification[] =>
  proofs.map(({ id, status, createdAt, justificationSource, rejectionReason }) => ({
    id,
    status,
    createdAt,
    justificationSource,
    rejectionReason,
  }))

/** What former employees have sent to stay covered: `const proofs = world.state(frProofs)`. */
export function frProofs() {
  const all: Proof[] = [
    sampleProof(5801, 4, {}),
    sampleProof(5802, 2, { status: 'invalid', rejectionReason: 'invalid_proof_avis_situation' }),
  ]

  const add = (fields: Pick<Proof, 'policyId' | 'type' | 'month'> & Partial<Proof>) =>
    all.push({
      id: 5801 + all.length,
      status: 'unchecked',
      createdAt: new Date().toISOString(),
      justificationSource: 'upload',
      rejectionReason: null,
      ...fields,
    })

  /** Each month of portability until now, the newest first, with what was sent for it. */
  const monthsOf = ({ id, aniStartOn, endDate }: Pick<Policy, 'id' | 'aniStartOn' | 'endDate'>) =>
    Array.from({ length: 13 }, (_, ago) => monthAgo(ago))
      .filter(
        (month) => aniStartOn && month >= aniStartOn.slice(0, 7) && month <= (endDate ?? month).slice(0, 7),
      )
      .map((month) => ({
        month,
        proofs: all.filter((proof) => proof.policyId === id && proof.month === month),
      }))

  /** A month is proven once it is over, and the first one in its own course. */
  function requirementOf(policy: Policy) {
    const [current, ...over] = monthsOf(policy)
    if (!current) return null
    const due = over.length ? over : [current]
    const areAll = (...statuses: string[]) =>
      due.every(({ proofs }) => proofs.some(({ status }) => statuses.includes(status)))
    if (areAll('valid')) return null
    return areAll('valid', 'unchecked') ? 'justification_provided' : 'justification_needed'
  }

  /** None for a policy that never was in portability. A former employee first proves the end of the job. */
  function statusOf(policy: Policy): AniStatus | null {
    const { id, aniStartOn, blockReimbursementsReason } = policy
    if (!aniStartOn && !blockReimbursementsReason) return null
    const mine = all.filter(({ policyId }) => policyId === id)
    const isProven = (proofs: Proof[]) => proofs.some(({ status }) => status === 'valid')

    const payslips = mine.filter(({ type }) => type === 'last_payslip')
    if (!aniStartOn)
      return {
        blockReimbursementsReason: isProven(payslips) ? null : 'ani_missing_justifications',
        lastPayslip: { justifications: toPublic(payslips) },
        monthlyJustifications: [],
      }

    const months = monthsOf(policy)
    // Last month's proof has until the end of this one.
    const isLate = months.some(({ month, proofs }) => month < monthAgo(1) && !isProven(proofs))
    return {
      blockReimbursementsReason:
        months.length === 1 ? 'ani_entry' : isLate ? 'ani_missing_justifications' : null,
      lastPayslip: payslips.length ? { justifications: toPublic(payslips) } : null,
      monthlyJustifications: months.map(({ month, proofs }) => ({
        month: `${month}-01`,
        justifications: toPublic(proofs),
      })),
    }
  }

  return {
    all,
    add,
    addUpload: (file: UploadedFile, fields: Pick<Proof, 'policyId' | 'type' | 'month'>) =>
      add({ ...fields, pdf: () => toPage(file) }),
    statusOf,
    requirementOf,
  }
}
