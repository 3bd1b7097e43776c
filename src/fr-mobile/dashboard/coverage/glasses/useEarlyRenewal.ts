import { DocumentGroupContext } from '@/api-sdk/fr/enums/documents'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { LocalFile } from '@/platform/files'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { newPaper } from '../../papers/pages/paper'
import { useGroupRequest } from '../../papers/pages/useGroupRequest'

const GROUP = { title: 'Renouvellement anticipé', emoji: '👓', context: DocumentGroupContext.GlassesRenewal }

/** The prescriptions of an early renewal, and their sending. */
export function useEarlyRenewal() {
  const { papers, all, pagesOnlyHere, choose, ...request } = useGroupRequest<'new' | 'old'>(GROUP)
  const { guard, ...state } = useSendGuard()
  useIsUnfinished(all.length > 0, state)

  const send = () =>
    guard(async () => {
      await request.send()
      return DONE
    })

  return {
    papers,
    pagesOnlyHere,
    /** Without pages, the card is emptied. */
    choosePages: (name: 'new' | 'old', pages?: LocalFile[]) =>
      choose(name, pages && newPaper(pages, DocumentCategory.Prescription)),
    send,
    ...state,
  }
}
