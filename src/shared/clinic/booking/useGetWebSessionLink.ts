import { useLanguage } from '@/foundation/texts'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'

/** The page of the public site on which a session is held. */
export function useGetWebSessionLink(sessionId: string) {
  const { KIVO_COM_HOST } = useConfig()
  return `${KIVO_COM_HOST}/${useLanguage()}/video/session/${encodeURIComponent(sessionId)}`
}
