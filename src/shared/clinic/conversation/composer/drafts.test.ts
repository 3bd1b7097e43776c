import { DRAFTS_KEY } from '@/shared/common-mobile/session/keptAtSignOut'

/** A run of the app, which finds on the phone what the last one has left. */
async function start(left: string | null = null) {
  jest.resetModules()
  const { storage } = await import('@/foundation/storage')
  const { appState } = await import('@/platform/appState')
  const { forgetMember } = await import('@/foundation/signOut')
  const listen = jest.spyOn(appState, 'onChange')
  if (left) storage.setString(DRAFTS_KEY, left)
  const drafts = await import('./drafts')
  const leave = () => {
    for (const [listener] of listen.mock.calls) listener('background')
    return storage.getString(DRAFTS_KEY)
  }
  return { ...drafts, forgetMember, leave }
}

test('what was being written outlasts the end of the app, until it is sent, deleted or its writer signs out', async () => {
  const first = await start()
  for (const id of ['mc-1', 'mc-2', 'mc-3']) first.draftOf(id).current = `About ${id}`
  first.draftOf('mc-3').current = ''
  first.draftOf('skin', 'I have a question about my skin.')
  const left = first.leave()
  expect(left).not.toContain('skin')

  const next = await start(left)
  const read = () => ['mc-1', 'mc-2', 'mc-3'].map((id) => next.draftOf(id).current)
  expect(read()).toEqual(['About mc-1', 'About mc-2', ''])
  next.forgetDrafts('mc-2')
  await next.forgetMember({ keepsUnsent: true })
  expect(read()).toEqual(['About mc-1', '', ''])
  await next.forgetMember({ keepsUnsent: false })
  expect([read(), next.leave()]).toEqual([['', '', ''], null])
})
