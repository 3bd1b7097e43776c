/*
 * Runs the whole app against the local server as a relative whose cover has ended along with the
 * holder's, and opens three screens in turn. Each must offer support and leave out the name
 * Camille.
 */
import { act, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../FrApp'

// Three waits of up to 20 seconds each can follow one another in a case, far beyond Jest's default
// of five.
jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test.each([
  ['UpdateChildIban', { insuranceProfileId: 203 }, 'These details are protected'],
  ['AniDashboard', undefined, /^After a job, the contract holder sends/],
  ['PolicyEndedHelp', undefined, 'Can your cover go on?'],
])(
  'once the holder’s cover is over, %s sends a relative to support, not to the holder',
  async (name, params, text) => {
    // The records are changed before the sign-in, so the app never loads the cover as still
    // running.
    const members = server.world.state(frMembers)
    const policy = members.byId(101)!.profile!.currentPolicy!
    Object.assign(policy, {
      endDate: day(-9),
      isEnded: true,
      blockReimbursementsReason: 'ani_missing_justifications',
    })
    for (const id of [101, 102, 103]) members.byId(id)!.enrollment.endDate = day(-9)
    server.signIn(102)
    await renderApp(FrApp)
    await screen.findByText('Profile', {}, slowly)
    act(() => rootNavigation.navigate(name, params))
    await screen.findByText(text, {}, slowly)
    // While a request is still running, the name could be absent merely because its data hasn't
    // come.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
    expect(screen.queryByText(/Camille/)).toBeNull()
    expect(screen.getByText('Contact us')).toBeVisible()
  },
)
