import type { Id } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { paperFor, type PaperType } from '../../../policy/claim/missingInfo'
import { newPaper, type Paper } from '../pages/paper'
import { useChosenPapers } from '../pages/useChosenPapers'
import { useSendPapers } from '../pages/useSendPapers'
import { isForClaim, pagesOf, type FileUpload } from '../uploads/fileUploads'
import { usePendingUploads } from '../uploads/usePendingUploads'

/** A slot names the claim and the card, so a later visit finds what didn't get through. */
const cardsOf = (attempts: FileUpload[]) =>
  Object.fromEntries(
    attempts.flatMap((entry) => {
      const type = entry.slot?.split(' ')[1] as PaperType | undefined
      if (!entry.slot || !type) return []
      return [
        [
          type,
          { slot: entry.slot, category: paperFor(type)?.category, pages: pagesOf(entry), isLeftover: true },
        ],
      ]
    }),
  ) as Partial<Record<PaperType, Paper>>

/** The papers chosen for a claim, and their sending. The cards begin with what an earlier visit didn't get through. */
export function useMissingPapers(careEventId: Id) {
  const { sendEach } = useSendPapers()
  const pending = usePendingUploads()
  const { papers, pagesOnlyHere, stateOf, choose, unsent, note } = useChosenPapers<PaperType>(() =>
    cardsOf(pending.filter((one) => isForClaim(one, careEventId))),
  )
  useIsUnfinished(pagesOnlyHere > 0)

  /** Without pages, the card is emptied. */
  function choosePages(type: PaperType, pages?: LocalFile[]) {
    const paper = pages && newPaper(pages, paperFor(type)?.category)
    choose(type, paper && { ...paper, slot: `${careEventId} ${type} ${paper.slot}` })
  }

  /** Sends these at once, except what went through before. Gives true when the server has them all. */
  async function send(types: readonly PaperType[]) {
    const waiting = unsent().filter((paper) => types.some((type) => papers[type] === paper))
    note(waiting, [])
    const settings = { documentType: InsuranceDocumentTypes.Claim, relatedCareEventId: careEventId }
    const refusals = await sendEach(waiting, settings)
    note(waiting, refusals)
    return !refusals.some(Boolean)
  }

  return { papers, pagesOnlyHere, stateOf, choosePages, send }
}
