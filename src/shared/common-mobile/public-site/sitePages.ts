import { useCallback } from 'react'
import { search } from '@/api-sdk/core'
import { links } from '@/platform/links'
import { useLanguage } from '@/foundation/texts'
import { useConfig } from '../config/ConfigProvider'

/** The addresses of the insurer's public pages, in the app's language. */
export function useSitePages() {
  const { KIVO_COM_HOST: host } = useConfig()
  const language = useLanguage()
  return {
    terms: `${host}/terms-of-service?language=${language}`,
    help: `${host}/help?language=${language}`,
    // One page serves every country.
    privacy: `${host}/${language}-fr/privacy`,
    offer: (token: string) => search(`${host}/offer`, { token, language }).text,
  }
}

export function useNavigateToPrivacyPolicy() {
  const { privacy } = useSitePages()
  return useCallback(() => void links.open(privacy), [privacy])
}
