import { screen } from '@testing-library/react-native'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import FrApp from '../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const exemption = { type: 'exempted', ...period(day(-10)), exemptionId: 1148 } as const

test.each([
  ['an invitation to the next job', 154, { type: 'invited', ...period(day(10)) }, /^Your cover ended on/],
  ['an exemption from the next cover', 154, exemption, /^Your cover ended on/],
  ['an exemption from the present job', 142, exemption, /^Your cover starts on/],
] as const)('%s doesn’t hide how the cover stands (%i)', async (_, id, other, banner) => {
  server.world
    .state(frMembers)
    .byId(id)!
    .states.push({ id: 790, companyDisplayName: 'Caravelle', ...other })
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText(banner, {}, { timeout: 20_000 })
})
