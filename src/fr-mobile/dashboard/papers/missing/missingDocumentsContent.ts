import type { ReactNode } from 'react'
import { CARE_EVENTS_MISSING_INFO, type MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { TeletransmissionStatus } from '@/api-sdk/fr/enums/members'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { useT, type FrT } from '../../../typed'
import { isRegimeGeneral } from '../../../policy/teletransmission/rules'
import {
  isPharmacyEventWithMissingDocs,
  lacksExactly,
  type PaperType,
} from '../../../policy/claim/missingInfo'

export interface MissingDocumentsContent {
  paragraph1: ReactNode
  paragraph2: ReactNode
  requiredDocuments: { type: PaperType; title: string; subtitle?: string }[]
  helpArticlesSlugs: string[]
}

type Link = { caisseRegime?: string | null; status?: TeletransmissionStatus } | null | undefined

const {
  secu_decompte: STATEMENT,
  health_professional_invoice: INVOICE,
  prescription: PRESCRIPTION,
} = CARE_EVENTS_MISSING_INFO

const EMPTY: MissingDocumentsContent = {
  paragraph1: '',
  paragraph2: '',
  requiredDocuments: [],
  helpArticlesSlugs: [],
}

const AMELI_ARTICLES = [
  'comment-telecharger-un-decompte-sur-lapplication-ameli',
  'comment-telecharger-un-decompte-sur-le-site-ameli',
]

function describe(type: PaperType, name: 'secuDecompte' | 'pharmacyInvoice' | 'prescription', t: FrT) {
  const prefix = `frShared:missingCareDocumentsUpload.cta.uploadDocument.beforeUpload.${name}` as const
  return { type, title: t(`${prefix}.title`), subtitle: t(`${prefix}.subtitle`) }
}

function askForStatement(link: Link, t: FrT): MissingDocumentsContent {
  // Only members of the general scheme have an Ameli account, and nearly everybody is one.
  const hasAmeli = !link?.caisseRegime || isRegimeGeneral(link.caisseRegime)
  const name = hasAmeli ? 'ameliDecompte' : 'genericDecompte'
  const documentName = t(`frShared:missingCareDocumentsUpload.secuDecompte.documentName.${name}`)
  const state = link?.status === TeletransmissionStatus.Active ? 'Active' : 'Inactive'
  const paragraph = (rank: 'first' | 'second') =>
    link?.status
      ? t.rich(
          `frShared:missingCareDocumentsUpload.secuDecompte.teletransmission${state}.paragraph.${rank}`,
          {},
          { documentName },
        )
      : t(`frShared:missingCareDocumentsUpload.other.paragraph.${rank}`)

  const { subtitle, ...statement } = describe(STATEMENT, 'secuDecompte', t)
  return {
    paragraph1: paragraph('first'),
    paragraph2: paragraph('second'),
    requiredDocuments: [hasAmeli ? { ...statement, subtitle } : statement],
    helpArticlesSlugs: hasAmeli ? AMELI_ARTICLES : [],
  }
}

/** A paragraph is named after the paper that we already have. */
const PHARMACY_CASES = [
  { codes: [INVOICE, PRESCRIPTION], paragraph: 'second' },
  { codes: [INVOICE], paragraph: 'prescriptionOnly' },
  { codes: [PRESCRIPTION], paragraph: 'invoiceOnly' },
] as const

function askForPharmacyPapers(missing: readonly MissingInfo[], t: FrT): MissingDocumentsContent {
  const found = PHARMACY_CASES.find(({ codes }) => lacksExactly(missing, ...codes))
  if (!found) return EMPTY
  return {
    paragraph1: t('frShared:missingCareDocumentsUpload.pharmacyInvoiceAndPrescription.paragraph.first'),
    paragraph2: t(
      `frShared:missingCareDocumentsUpload.pharmacyInvoiceAndPrescription.paragraph.${found.paragraph}`,
    ),
    requiredDocuments: found.codes.map((code) =>
      describe(code, code === INVOICE ? 'pharmacyInvoice' : 'prescription', t),
    ),
    helpArticlesSlugs: [],
  }
}

/** What the screen for sending a claim's missing papers says and asks for. */
export function useMissingCareDocumentsUploadContent(
  missing: readonly MissingInfo[],
  careEvent: CareEventPublic | null | undefined,
  teletransmission: Link,
) {
  const t = useT()
  if (lacksExactly(missing, STATEMENT)) return askForStatement(teletransmission, t)
  return careEvent && isPharmacyEventWithMissingDocs(careEvent) ? askForPharmacyPapers(missing, t) : EMPTY
}
