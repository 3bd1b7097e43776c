import { act, screen, waitFor } from '@testing-library/react-native'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test.each([
  ['is shown how to join their company’s contract', false],
  ['isn’t, once they are invited to it', true],
])('a former partner who is exempted at work %s', async (_, isInvited) => {
  const julien = server.world.state(frMembers).byId(102)!
  julien.enrollment.endDate = day(-1)
  Object.assign(julien.states[0]!, period('2022-01-01', day(-1)))
  const job = { ...period('2023-01-01'), companyDisplayName: 'Studio Caravelle' }
  julien.states.push({ id: 991, type: 'exempted', exemptionId: 1102, ...job })
  if (isInvited) julien.states.push({ id: 992, type: 'invited', employmentId: 902, ...job })

  server.signIn(102)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('PolicyEndedHelp'))
  await screen.findByText('Your cover has ended', {}, slowly)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
  expect(screen.queryByText(/an exemption at Studio Caravelle/) === null).toBe(isInvited)
})
