import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { aDocument } from '@test/frClaims'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { frStore } from '../../../store/frStore'
import type { FrRoutes } from '../../../typed'
import { postCare } from '../../papers/post-care/feature'
import { documents } from '../../papers/sent/feature'
import { documentDetails } from './feature'

jest.mock('../../help/support-chat/ContactUsLink', () => ({ ContactUsLink: () => null }))
const local = withLocalServer()

test.each([
  ['health', null],
  ['claim', 1301],
] as const)(
  'a new version of a rejected %s paper (request %s) takes its place',
  async (type, documentGroupId) => {
    local.signIn(101)
    const routes = { UploadDocument: screenSaying('the picker') }
    await renderApp(testApp([documentDetails, documents, { routes }], { store: frStore }))
    await screen.findByText('Dashboard')
    const insuranceDocument = aDocument({
      id: 9999,
      type,
      documentGroupId,
      status: 'rejected_unreadable',
      isTerminal: true,
      rejectionReason:
        'On ne peut pas lire ce document.\nTransférer une nouvelle version du document: https://app.kivo.com/documents/upload',
    })
    act(() => rootNavigation.navigate('InsuranceDocumentDetails', { insuranceDocument }))
    fireEvent.press(await screen.findByText(/new version|again|another/i))
    await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('UploadDocument'))
    const params = rootNavigation.getCurrentRoute()?.params as FrRoutes['UploadDocument']
    expect(params).toMatchObject({ documentType: type, ...(documentGroupId && { documentGroupId }) })

    // The rejected one would ask for a new version again.
    act(() => callbacksOf(params?.callbacks)?.onComplete?.({ error: null, localFileUri: '/a.pdf' }))
    expect(rootNavigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'Dashboard',
      'UploadDocument',
    ])
  },
  20000,
)

test.each([
  ['active', /they’ll then send us their statement/],
  ['no_teletransmission', /then send us their statement: it lets us pay/],
])(
  'a treatment form goes to the health fund, and with a link that is %s: %s',
  async (status, next) => {
    await local.control('/fr/members/101/teletransmission', { status })
    local.signIn(101)
    await renderApp(testApp([documentDetails, postCare], { store: frStore }))
    await screen.findByText('Dashboard')
    const insuranceDocument = aDocument({ displayableType: 'feuille_de_soins', status: 'document_received' })
    act(() => rootNavigation.navigate('InsuranceDocumentDetails', { insuranceDocument }))
    await screen.findByText(next)
  },
  20000,
)
