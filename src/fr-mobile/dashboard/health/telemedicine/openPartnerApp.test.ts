import { links } from '@/platform/links'
import { frConfig } from '../../../config'
import { openPartnerApp } from './openPartnerApp'

const { LIVI_APP_LINK: app, LIVI_APP_STORE_URL: store } = frConfig

test.each([
  ['the app', [app, store], [app], true],
  ['the store', [store], [app, store], true],
  ['nothing', [], [app, store], false],
])('an iPhone that can open %s', async (_case, openable: string[], tried, result) => {
  const open = jest.spyOn(links, 'open').mockImplementation(async (url) => openable.includes(url))
  open.mockClear()
  expect(await openPartnerApp(frConfig)).toBe(result)
  expect(open.mock.calls.flat()).toEqual(tried)
})
