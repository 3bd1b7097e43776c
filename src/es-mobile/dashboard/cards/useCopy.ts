import { showToast } from '@/design-system'
import { copyText } from '@/platform/clipboard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../typed'

/** Copies a text and says so. A failure isn't logged, since its error could quote the text. */
export function useCopy() {
  const t = useT()
  return (text: string, message: string) =>
    void copyText(text).then(
      () => showToast({ message, duration: 3000 }),
      (error) => tellFailure(error, t('app:cards.notCopied')),
    )
}
