import { frMembers } from '@local-server/fr/members'
import { openFrApp, readPage } from '@test/frPages'
import { withLocalServer } from '@test/server'

jest.setTimeout(120_000)
const server = withLocalServer()

test.each([
  ['a partner who is paid into the contract holder’s account reads that it shows there', 102, true],
  ['the contract holder, whose account it is, doesn’t', 101, false],
])('%s', async (_, reader, isTold) => {
  const [camille, julien] = [101, 102].map((id) => server.world.state(frMembers).byId(id)!.user)
  julien!.currentSettlementIban = camille!.currentSettlementIban
  server.signIn(reader)
  await openFrApp()
  const page = await readPage('WhoCanSeeMyCaresScreen')
  expect(page).toContain('see your claims')
  expect(page.includes('paid into Camille’s account')).toBe(isTold)
})
