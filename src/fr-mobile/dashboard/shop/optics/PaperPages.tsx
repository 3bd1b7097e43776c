import { useState, type ReactNode } from 'react'
import { Box, Screen } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { LocalFile } from '@/platform/files'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { PagesBackButton } from '@/shared/common-mobile/papers/choosing/PagesBackButton'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { useFrNavigation, useT } from '../../../typed'
import { CustomDocumentPreview } from '../../papers/pages/CustomDocumentPreview'
import { usePickPage } from '../../papers/pages/usePickPage'

interface Props {
  title?: string
  rightItem?: ReactNode
  /** The page that was just picked, or a paper that may still get more of them. */
  first: LocalFile
  /** The form has `first` already, and keeps it. */
  isKept?: boolean
  /** Also runs when the member has gone back, and sends again what has failed by then. */
  onConfirm(pages: readonly LocalFile[]): unknown
  /** What the member reads when `onConfirm` fails. */
  notSent: string
}

/** A paper that was just picked, to be looked at before it is used. It goes with all its pages or not at all. */
export function PaperPages({ title, rightItem, first, isKept, onConfirm, notSent }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const [pages, setPages] = useState([first])
  const [triedPages, setTriedPages] = useState(pages)
  const { guard, isSending, isDone, failure } = useSendGuard()
  // What couldn’t be sent is forgotten with this page.
  useIsUnfinished(true, { isSending, isDone })

  const fresh = pages.filter(({ fileUri }) => !isKept || fileUri !== first.fileUri)
  const pickPage = usePickPage((page) => setPages((now) => [...now, page]))
  const takeOut = (fileUri: string) => setPages((now) => now.filter((page) => page.fileUri !== fileUri))

  const confirm = () =>
    guard(async () => {
      setTriedPages(pages)
      await onConfirm(pages)
      return DONE
    })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={title}
        leftItem={<PagesBackButton count={isSending ? 0 : fresh.length} onBack={navigation.goBack} />}
        rightItem={rightItem}
      />
      <Box sx={{ marginHorizontal: '$px16', marginBottom: '$px8' }}>
        {/* Other pages are another try. */}
        <SendFailure failure={triedPages === pages && failure}>
          {isFileRefused(failure) ? refusalText(failure, t) : notSent}
        </SendFailure>
      </Box>
      <CustomDocumentPreview
        previewedDocs={pages}
        isUploading={isSending}
        onDocValidated={confirm}
        onAddPage={() => pickPage(pages.length)}
        onTakeOut={takeOut}
      />
    </Screen.Container>
  )
}
