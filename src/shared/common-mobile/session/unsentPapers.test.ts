import { authHelpers } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { LAST_COUNTRY_KEY } from '../country/countries'
import { DATA_OWNER_KEY } from './keptAtSignOut'
import { unsentPapers } from './unsentPapers'

test.each([
  ['their owner', 'fr', 7, false],
  ['another member', 'fr', 8, true],
  ['a member of another country with the same number', 'be', 7, true],
])('of %s who signs in', (_, country, id, mustGo) => {
  storage.setString(DATA_OWNER_KEY, '7')
  storage.setString(LAST_COUNTRY_KEY, 'fr')
  unsentPapers.keep()
  storage.setString(LAST_COUNTRY_KEY, country)
  authHelpers.set('tokenPayload', JSON.stringify({ id }))
  expect(unsentPapers.mustGo()).toBe(mustGo)
})
