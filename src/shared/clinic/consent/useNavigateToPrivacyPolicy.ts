import { useCallback } from 'react'
import { links } from '@/platform/links'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { useLanguage } from '@/foundation/texts'

/** One page serves every country. */
export function useNavigateToPrivacyPolicy() {
  const { KIVO_COM_HOST } = useConfig()
  const language = useLanguage()
  return useCallback(
    () => void links.openInBrowser(`${KIVO_COM_HOST}/${language}-fr/privacy`),
    [KIVO_COM_HOST, language],
  )
}
