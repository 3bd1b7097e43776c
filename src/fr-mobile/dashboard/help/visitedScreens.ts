import { getScreenHistory } from '@/shared/common-mobile/navigation/screenHistory'

interface Params {
  slug?: string
  healthGuarantee?: { shortCode?: string }
}

const visits = () => getScreenHistory() as readonly { name: string; params?: Params }[]

/** Newest first, each once. The server suggests articles by them. */
export function getLastVisitedScreens() {
  const names = visits()
    .slice(0, 10)
    .map(({ name, params }) => {
      const shortCode = name === 'HealthGuaranteeDetailV2' && params?.healthGuarantee?.shortCode
      return shortCode ? `${name}__${shortCode}` : name
    })
  return [...new Set(names)]
}

/** Where the member came from to a help screen, which may or may not be in the history yet. */
export function getOrigin(screen: string, slug: string) {
  const origin = visits().find(({ name, params }) => name !== screen || params?.slug !== slug)
  return { origin_name: origin?.name ?? '', origin_content: origin?.params ? origin.params.slug : '' }
}
