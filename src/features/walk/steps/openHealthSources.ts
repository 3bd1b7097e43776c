import { links } from '@/platform/links'

/** Where an iPhone lists the apps that may read steps. Some versions refuse the address. */
export const openHealthSources = async () =>
  (await links.open('App-prefs:HEALTH&path=SOURCES')) || links.openSettings()
