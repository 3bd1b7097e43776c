import { useRawApi } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { shareDocumentCommon } from '@/foundation/files'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '../../forms/failures'
import { localCopy } from './localCopy'
import { useT } from './typed'

interface Props {
  /** As for `DocumentPreview`. */
  fileUri?: string | null
  mimeType?: string | null
  /** May be a title. */
  fileName?: string | null
}

/** For a screen's bar. Opens the share sheet; a browser saves the file. */
export function ScreenShareDocumentButton({ fileUri, mimeType, fileName }: Props) {
  const t = useT()
  const api = useRawApi()
  const { guard } = useSendGuard()
  const isMounted = useIsMounted()
  if (!fileUri || !mimeType || !fileName) return null

  const share = async () => {
    try {
      const copy = await localCopy(api, fileUri, mimeType)
      if (isMounted.current) await shareDocumentCommon({ fileUri: copy, mimeType, fileName })
    } catch (error) {
      Logger.info('Could not share a document', { error })
      if (isMounted.current) tellFailure(error, t('commonMobile:documentPreview.notShared'))
    }
  }
  return <Screen.NavButton visual="Share" onPress={() => guard(share)} />
}
