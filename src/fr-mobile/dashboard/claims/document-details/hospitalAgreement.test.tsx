import { act, screen } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { frStore } from '../../../store/frStore'
import { documents } from '../../papers/sent/feature'
import { documentDetails } from './feature'

jest.mock('../../help/support-chat/ContactUsLink', () => ({ ContactUsLink: () => null }))
const server = withLocalServer()

test.each([
  ['given', 'pec_acknowledged', undefined, /^The hospital has our agreement/, 'Hospital informed', 1],
  ['withdrawn', 'pec_cancelled', undefined, /^This request has been cancelled/, 'Cancelled', 0],
  [
    'given for a day after the cover',
    'pec_acknowledged',
    day(5),
    /so we can’t pay the hospital/,
    'Cover to check',
    0,
  ],
  [
    'of a status that is newer than the app',
    'pec_anew',
    day(5),
    /so we can’t pay the hospital/,
    'Cover to check',
    0,
  ],
])(
  'an agreement that was %s is offered only while it holds',
  async (_, status, endDate, said, tag, count) => {
    server.signIn(143)
    const policy = server.world.state(frMembers).byId(143)!.profile!.currentPolicy!
    if (endDate) policy.endDate = endDate
    server.fault({ path: '/pec_requests/*/status', body: { status } })
    await renderApp(testApp([documentDetails, documents], { store: frStore }))
    await screen.findByText('Dashboard')
    act(() => rootNavigation.navigate('PECRequestDetail', { pecRequest: policy.pecRequests![0] }))
    await screen.findByText(said)
    expect(screen.getByText(tag)).toBeVisible()
    expect(screen.queryAllByText('Direct payment agreement')).toHaveLength(count)
  },
  20000,
)
