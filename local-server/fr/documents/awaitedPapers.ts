import {
  CARE_ACT_STATUS_NOT_PROVEN_LEGIT,
  CLAIM_STAGES,
  type MissingInfo,
} from '../../../src/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '../../../src/api-sdk/fr/records/careEvent'

type Need = MissingInfo | 'proof_of_payment'

/** What a paper of each category answers. */
const ANSWERS: Record<string, Need[] | undefined> = {
  invoice: ['health_professional_invoice', 'tp_partiel_requires_proof', 'tp_partiel_auto_refund'],
  prescription: ['prescription'],
  ss_decompte: ['secu_decompte'],
  mutuelle_decompte: ['surco_mutuelle_decompte'],
  other: ['proof_of_payment'],
}

const WAITING = ['missing', 'awaited', 'reading', 'linked', 'computing', 'unproven']

interface Wait {
  /** The claim before its first paper came. */
  before: Pick<CareEventPublic, 'publicStatus' | 'careActs'>
  /** The category of each paper since, by its id. */
  papers: Map<number, string | undefined>
}

/** Each paper answers one request. One of no category is taken for the first that is left. */
function stillNeeded({ before, papers }: Wait) {
  let needs: Need[] = before.careActs.flatMap((act) => act.missingInfoArray)
  if (before.publicStatus === CARE_ACT_STATUS_NOT_PROVEN_LEGIT) needs.push('proof_of_payment')
  for (const category of papers.values()) {
    const answered = ANSWERS[category ?? ''] ?? needs.slice(0, 1)
    needs = needs.filter((need) => !answered.includes(need))
  }
  return needs
}

function update(event: CareEventPublic, wait: Wait) {
  const needs = stillNeeded(wait)
  const isComplete = wait.papers.size > 0 && needs.length === 0
  event.publicStatus = isComplete ? 'waiting_for_documents_processing' : wait.before.publicStatus
  event.careActs = wait.before.careActs.map((act) => ({
    ...act,
    missingInfoArray: act.missingInfoArray.filter((code) => needs.includes(code)),
  }))
}

/** A claim waits until it has every paper that it asks for, and waits again for one that is deleted. */
export function awaitedPapers() {
  const waits = new Map<CareEventPublic, Wait>()

  function attach(event: CareEventPublic, documentId: number, category: string | undefined) {
    event.relatedInsuranceDocumentIds.push(documentId)
    const { publicStatus, careActs } = event
    if (!WAITING.includes(CLAIM_STAGES[publicStatus])) return
    const wait: Wait = waits.get(event) ?? { before: { publicStatus, careActs }, papers: new Map() }
    waits.set(event, wait)
    wait.papers.set(documentId, category)
    update(event, wait)
  }

  function detach(event: CareEventPublic, documentId: number) {
    event.relatedInsuranceDocumentIds = event.relatedInsuranceDocumentIds.filter((one) => one !== documentId)
    const wait = waits.get(event)
    if (!wait?.papers.delete(documentId)) return
    update(event, wait)
    if (wait.papers.size === 0) waits.delete(event)
  }

  return { attach, detach }
}
