import { useState } from 'react'
import { clearToast, showToast } from '@/design-system'
import { appState } from '@/platform/appState'
import { pickers, type Chosen } from '@/platform/pickers'
import type { LocalFile } from '@/platform/files'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { skipNextAppLockOnAndroid } from '../../app-lock/skipNextAppLock'
import { MAX_FILE_MEGABYTES, RefusedFileError } from '../sending/checkFile'
import { acceptDocument, acceptPhoto, discard, DocumentTypes, IMAGES_AND_PDF } from './accepting'
import { useT } from './typed'

type OnPicked = (file: LocalFile) => void

/** The system's choosers. `onPicked` hears only of a file that can be sent; of any other, the member is told why. */
export function usePickers(accepted: readonly DocumentTypes[] = IMAGES_AND_PDF) {
  const t = useT()
  const [isBusy, setIsBusy] = useState(false)
  const { guard } = useSendGuard()
  const isMounted = useIsMounted()

  function explain(error: unknown) {
    const refusal = error instanceof RefusedFileError ? error.reason : 'failed'
    const reason = refusal === 'wrongKind' && !accepted.includes(DocumentTypes.pdf) ? 'notAPicture' : refusal
    if (reason === 'failed') Logger.warn('Could not take a picked file', { error })
    const message = t(`commonMobile:documentPicker.error.${reason}`, { megabytes: MAX_FILE_MEGABYTES })
    showToast({ variant: 'negative', message, duration: 8000 })
  }

  async function pick(
    choose: () => Promise<Chosen | undefined>,
    accept: (chosen: Chosen) => Promise<LocalFile>,
    onPicked: OnPicked,
  ) {
    clearToast()
    const lockAgain = skipNextAppLockOnAndroid()
    // Android's chooser closes first, and then copies the file, which may come from a cloud.
    const stopListening = appState.onReturn(() => setIsBusy(true))
    const file = await choose()
      .finally(lockAgain)
      .finally(stopListening)
      .then((chosen) => {
        if (!chosen) return undefined
        setIsBusy(true)
        return accept(chosen).finally(() => discard(chosen.uri))
      })
      .catch(explain)
    setIsBusy(false)
    if (!file) return
    if (isMounted.current) onPicked(file)
    else await discard(file.fileUri)
  }

  return {
    /** While a chosen file is checked and copied. */
    isBusy,
    pickPhoto: (onPicked: OnPicked) => guard(() => pick(pickers.photo, acceptPhoto, onPicked)),
    pickDocument: (onPicked: OnPicked) =>
      guard(() =>
        pick(
          () => pickers.file(accepted),
          (chosen) => acceptDocument(chosen, accepted),
          onPicked,
        ),
      ),
  }
}
