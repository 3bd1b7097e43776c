import { openLink } from '@/shared/common-mobile/deep-links/openLink'

/** What pressing a link of the storefront's editors does. It may open a page, and nothing else. */
export const pressOfPage = (url: string) =>
  /^https?:\/\//i.test(url) ? () => void openLink(url, 'fr') : undefined
