import { device } from '@/platform/device'
import { links } from '@/platform/links'
import type { FrConfig } from '../../../config'

/** The partner's app, or its page in the store on a phone that lacks it. False when neither opens. */
export async function openPartnerApp({ LIVI_APP_LINK, LIVI_APP_STORE_URL, LIVI_PLAY_STORE_URL }: FrConfig) {
  const storePage = device.os === 'ios' ? LIVI_APP_STORE_URL : LIVI_PLAY_STORE_URL
  return (await links.open(LIVI_APP_LINK)) || links.open(storePage)
}
