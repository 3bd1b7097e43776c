import type { Id } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useT } from '../../../typed'
import { newPaper, type Paper } from '../pages/paper'
import { useChosenPapers } from '../pages/useChosenPapers'
import { useSendPapers } from '../pages/useSendPapers'
import { isForClaim, type FileUpload } from '../uploads/fileUploads'
import { usePendingUploads } from '../uploads/usePendingUploads'
import { CATEGORIES, type PaperType } from './missingItems'

/** A slot names the claim and the card, so a later visit finds what didn't get through. */
const cardsOf = (attempts: FileUpload[]) =>
  Object.fromEntries(
    attempts.flatMap((entry) => {
      const type = entry.slot?.split(' ')[1] as PaperType | undefined
      if (!entry.slot || !type) return []
      return [[type, { slot: entry.slot, category: CATEGORIES[type], pages: [entry], isLeftover: true }]]
    }),
  ) as Partial<Record<PaperType, Paper>>

/** The papers chosen for a claim, and their sending. The cards begin with what an earlier visit didn't get through. */
export function useMissingPapers(careEventId: Id) {
  const t = useT()
  const { sendPaper } = useSendPapers()
  const pending = usePendingUploads()
  const { papers, all, stateOf, choose, unsent, note } = useChosenPapers<PaperType>(() =>
    cardsOf(pending.filter((one) => isForClaim(one, careEventId))),
  )
  useIsUnfinished(all.some((paper) => stateOf(paper) === 'chosen'))

  /** Without pages, the card is emptied. */
  function choosePages(type: PaperType, pages?: LocalFile[]) {
    const paper = pages && newPaper(pages, CATEGORIES[type])
    choose(type, paper && { ...paper, slot: `${careEventId} ${type} ${paper.slot}` })
  }

  /** Sends these at once, except what went through before. Gives true when the server has them all. */
  async function send(types: readonly PaperType[]) {
    const waiting = unsent().filter((paper) => types.some((type) => papers[type] === paper))
    note(waiting, [])
    const settings = { documentType: InsuranceDocumentTypes.Claim, relatedCareEventId: careEventId }
    const refusals = await Promise.all(waiting.map((paper) => sendPaper(paper, settings)))
    note(waiting, refusals)
    if (refusals.some(isDuplicate))
      showToast({
        variant: 'negative',
        message: t('frShared:missingCareDocumentsUpload.documentError.duplicate'),
      })
    return !refusals.some(Boolean)
  }

  return { papers, stateOf, choosePages, send }
}
