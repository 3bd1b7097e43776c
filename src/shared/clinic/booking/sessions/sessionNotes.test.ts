import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { storage } from '@/foundation/storage'
import { sessionNotes, useHasSessionNews } from './sessionNotes'

const server = withLocalServer()
const startsAt = new Date(Date.now() + 86_400_000).toISOString()

test.each([
  [{ id: 'ma-1', fullName: 'Inès Roy' }, true],
  [null, false],
])('the badge tells of a cancelled session with %j: %s', async (expert, isTold) => {
  const item = { id: 'gone', sessionType: 'therapy', startsAt, endsAt: startsAt, expert }
  storage.setObject(sessionNotes.key, { answeredAt: 0, noted: [{ item, knownStart: Date.parse(startsAt) }] })
  const { result } = renderApiHook(server, () => useHasSessionNews({ enabled: true }), { as: 101 })
  await waitFor(() => expect(JSON.stringify(storage.getObject(sessionNotes.key))).toContain('"isGone":true'))
  expect(result.current).toBe(isTold)
})
