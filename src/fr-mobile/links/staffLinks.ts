import { parseDeeplink } from '@/shared/common-mobile/deep-links/parseDeeplink'
import { IMPERSONATE_PATH } from '@/shared/common-mobile/deep-links/staffLinks'

export const DOGFOOD_PATH = '/dogfood-on'

/** These count only when pressed themselves: no other link and no notification may forward to them. */
export const isStaffLink = (uri: string) =>
  [IMPERSONATE_PATH, DOGFOOD_PATH].includes(parseDeeplink(uri, 'fr')?.path ?? '')
