import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { canBeSent, getMissingInfoItems } from '../../../../policy/claim/missingInfo'
import type { Stage } from '../../../../policy/claim/stage'

const FOR_OTHERS: readonly Stage[] = [
  'awaited',
  'reading',
  'computing',
  'inReview',
  'careToCome',
  'hospital',
  'checkedPayment',
]

/** The claim's alert says that the member has nothing to do. */
export const asksForNothing = (stage: Stage) => FOR_OTHERS.includes(stage)

const PAPERS: Partial<Record<MissingInfo, 'invoice' | 'prescription' | 'secuDecompte' | 'surcoDecompte'>> = {
  health_professional_invoice: 'invoice',
  tp_partiel_requires_proof: 'invoice',
  tp_partiel_auto_refund: 'invoice',
  prescription: 'prescription',
  secu_decompte: 'secuDecompte',
  surco_mutuelle_decompte: 'surcoDecompte',
}

/** The one paper that is missing. With several, or a choice between some, the next screen lists them. */
export function getMissingPaper(careEvent: CareEventPublic) {
  const codes = getMissingInfoItems(careEvent).filter(canBeSent)
  const [paper, ...others] = new Set(codes.map((code) => PAPERS[code]))
  return paper && !others.length ? paper : 'several'
}
