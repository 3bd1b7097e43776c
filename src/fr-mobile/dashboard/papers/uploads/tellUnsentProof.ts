import { UnconfirmedError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { failureText, tellFailure } from '@/shared/common-mobile/forms/failures'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import type { FrT } from '../../../typed'
import type { UploadResult } from './useStartUpload'

/** No list keeps a proof that has failed, so this notice stays until the member has sent it again or hidden it. */
export function tellUnsentProof({ error, unkept }: UploadResult, ownWords: string, t: FrT) {
  if (isFileRefused(error)) return tellFailure(error, refusalText(error, t))
  // What may have arrived isn't sent again by a single press.
  if (!unkept || error instanceof UnconfirmedError) return tellFailure(error, ownWords)
  showToast({
    about: unkept.about,
    variant: 'negative',
    message: failureText(error, ownWords),
    action: { label: t('app:cta.retry'), onPress: () => void unkept.sendAgain() },
    duration: null,
  })
}
