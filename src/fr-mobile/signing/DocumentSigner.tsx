import { useRef, useState } from 'react'
import { useLanguage } from '@/foundation/texts'
import { WebPage } from '@/platform/WebPage'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useFrConfig } from '../config'
import { useT } from '../typed'
import { signingOutcome, signingPageUri } from './signingPage'
import { useSignUrl, type SignUrlSource } from './useSignUrl'
import { WebviewError } from './WebviewError'

interface Props extends SignUrlSource {
  onSuccess(): void
  onCancel(): void
}

/** Shows the page on which a document is signed, and reports one outcome, once. It fills its space. */
export function DocumentSigner({ onSuccess, onCancel, ...source }: Props) {
  const t = useT()
  const language = useLanguage()
  const { WEB_HOST, KIVO_COM_HOST, SIGNING_SITE_HOSTS = [KIVO_COM_HOST] } = useFrConfig()
  const { signUrl, hasFailed, retry } = useSignUrl(source)
  const [isPageLost, setIsPageLost] = useState(false)
  const hasReported = useRef(false)

  function watch(address: string) {
    const outcome = signingOutcome(address, SIGNING_SITE_HOSTS)
    if (!outcome || hasReported.current) return
    hasReported.current = true
    if (outcome === 'success') onSuccess()
    else onCancel()
  }

  if (hasFailed) return <WebviewError message={t('onboarding:documentSigner.error')} onRefresh={retry} />
  if (!signUrl) return <LoadingScreen />
  if (isPageLost) return <WebviewError onRefresh={() => setIsPageLost(false)} />
  return (
    <WebPage
      uri={signingPageUri(WEB_HOST, signUrl, language)}
      label={t('onboarding:documentSigner.label')}
      onAddress={watch}
      // A signature stands even if the page that follows it fails.
      onFailure={() => setIsPageLost(!hasReported.current)}
    />
  )
}
