import { act, screen, waitFor } from '@testing-library/react-native'
import { frDocuments } from '@local-server/fr/documents/documents'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { frStore } from '../../../store/frStore'
import { quotes } from '../feature'

jest.mock('../../help/support-chat/ContactUsLink', () => ({ ContactUsLink: () => null }))
const local = withLocalServer()

async function open(quoteInsuranceDocumentId: number) {
  const features = [quotes, { routes: { InsuranceTab: screenSaying('tab') } }]
  await renderApp(testApp(features, { store: frStore, useFlagsQuery: useFeatureFlagsQuery }))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('QuotePage', { quoteInsuranceDocumentId }))
}

test('an estimate that was only e-mailed is pointed to, and nothing loads for ever in its place', async () => {
  local.signIn(101)
  const { record } = [...local.world.state(frDocuments).all.values()].find(
    ({ record, owner }) => owner === 201 && record.type === 'quote' && record.status === 'quote_validated',
  )!
  const sentAt = '2026-03-07T10:00:00'
  const estimate = { id: 3, public_uri: '/files/x.pdf', created_at: sentAt, email_sent_at: sentAt }
  Object.assign(record, { quotesCoverageComputationResultGroups: [], quoteInfoItems: [estimate] })
  await open(record.id)
  expect(await screen.findByText(/Open the estimate/)).toBeVisible()
  expect(screen.getByText('Estimation')).toBeVisible()
  expect(screen.queryByText('Treatment by treatment')).toBeNull()
}, 20_000)

test('a link to a quote that is gone says so', async () => {
  local.signIn(101)
  await open(987_654)
  expect(await screen.findByText(/no longer exists/, {}, { timeout: 10_000 })).toBeVisible()
}, 20_000)

test.each([
  ['still holds', -1, 'Your quote has been reviewed', /, valid until/],
  ['has expired since', -70, 'Ask for a review', /^This estimate .* has expired/],
])(
  'after a review, an estimate that %s leads on',
  async (_, estimatedOn, expected, subtitle) => {
    local.signIn(101)
    local.world.state(frMembers).byId(101)!.features.push({ name: 'quote-page-with-options' })
    const { record, reprocessRequests } = local.world.state(frDocuments).all.get(1202)!
    const at = `${day(estimatedOn)}T10:00:00`
    record.quotesCoverageComputationResultGroups![0]!.estimatedAt = at
    reprocessRequests.push({ status: 'done', createdAt: at })
    await open(record.id)
    expect(await screen.findByText(expected, {}, { timeout: 10_000 })).toBeVisible()
    expect(screen.getByText(subtitle)).toBeVisible()
    await waitFor(() => expect(local.requests).toContain('GET /policies/401/option-settings'))
    const offers = () => screen.queryAllByText('What about more cover?')
    await waitFor(() => expect(offers()).toHaveLength(estimatedOn === -1 ? 1 : 0))
  },
  20_000,
)

test('an estimate keeps its dates and the offer of a new one while nothing else can be loaded', async () => {
  local.signIn(101)
  for (const path of ['/policies/*/option-settings', '/users/*/states', '/insurance_documents/*/reprocess'])
    local.fault({ path, status: 400 })
  await open(1202)
  expect(await screen.findByText(/, valid until/, {}, { timeout: 10_000 })).toBeVisible()
  expect(await screen.findByText('Ask for a review', {}, { timeout: 10_000 })).toBeVisible()
}, 20_000)
