import { screen } from '@testing-library/react-native'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import FrApp from '../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()

test.each([
  ['an invitation to the next job', { type: 'invited', ...period(day(10)) }],
  ['an exemption from the next cover', { type: 'exempted', ...period(day(-10)), exemptionId: 1148 }],
] as const)('between two jobs, %s doesn’t hide that the cover has ended', async (_, next) => {
  const bruno = server.world.state(frMembers).byId(154)!
  bruno.states.push({ id: 790, companyDisplayName: 'Caravelle', ...next })
  server.signIn(154)
  await renderApp(FrApp)
  await screen.findByText(/^Your cover ended on/, {}, { timeout: 20_000 })
})
