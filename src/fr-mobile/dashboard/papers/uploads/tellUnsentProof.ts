import { UnconfirmedError } from '@/api-sdk/core'
import { dropToasts, showToast } from '@/design-system'
import { failureText, tellFailure } from '@/shared/common-mobile/forms/failures'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import type { FrT } from '../../../typed'
import type { UploadResult } from './useStartUpload'

const ABOUT = 'an unsent proof'

/** The same proof may come anew from its page: then nobody sends the old one as well. */
export const forgetUnsentProof = () => dropToasts(ABOUT)

/** No list keeps a proof that has failed, so this notice stays until the member has sent it again or hidden it. */
export function tellUnsentProof({ error, sendAgain }: UploadResult, ownWords: string, t: FrT) {
  if (isFileRefused(error)) return tellFailure(error, refusalText(error, t))
  // What may have arrived isn't sent again by a single press.
  if (!sendAgain || error instanceof UnconfirmedError) return tellFailure(error, ownWords)
  showToast({
    about: ABOUT,
    variant: 'negative',
    message: failureText(error, ownWords),
    action: { label: t('app:cta.retry'), onPress: () => void sendAgain() },
    duration: null,
  })
}
