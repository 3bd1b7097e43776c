import { useCallback } from 'react'
import { links } from '@/platform/links'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'

export function useNavigateToPrivacyPolicy() {
  const { privacy } = useSitePages()
  return useCallback(() => void links.openInBrowser(privacy), [privacy])
}
