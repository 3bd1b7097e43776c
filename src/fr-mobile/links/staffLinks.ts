import { parseDeeplink } from '@/shared/common-mobile/deep-links/parseDeeplink'

export const LOGIN_AS_PATH = '/impersonate'
export const DOGFOOD_PATH = '/dogfood-on'

/** These count only when pressed themselves: no other link and no notification may forward to them. */
export const isStaffLink = (uri: string) =>
  [LOGIN_AS_PATH, DOGFOOD_PATH].includes(parseDeeplink(uri, 'fr')?.path ?? '')
