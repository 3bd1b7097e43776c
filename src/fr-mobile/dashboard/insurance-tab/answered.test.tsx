import { act, screen, waitFor } from '@testing-library/react-native'
import { frDocuments, type NewDocument } from '@local-server/fr/documents/documents'
import { frMembers, type Insured } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

const server = withLocalServer()

test('an answered request keeps its row: a refusal at the top, an estimate in its month', async () => {
  const documents = server.world.state(frDocuments)
  const malik = server.world.state(frMembers).byId(140) as Insured
  const send = (title: string, bytes: number, document: NewDocument) => {
    const documentGroupId = documents.addGroup(malik, { title, emoji: '💆' })
    const photo = { bytes: new Uint8Array(bytes), contentType: 'image/jpeg' }
    documents.add(malik, photo, { ...document, documentGroupId })
  }
  send('Devis', 7, { type: 'quote', status: 'quote_not_refunded' })
  send('Médecines douces', 8, { type: 'claim', status: 'rejected_unreadable' })
  server.signIn(140)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  act(() => rootNavigation.navigate('InsuranceTab'))
  await screen.findByText('Needs checking', {}, { timeout: 20_000 })
  const rows = /^(In progress|This month|Alternative medicine|Quote|Needs checking|Not reimbursed|Processed)$/
  expect(screen.getAllByText(rows).map(({ children }) => children.join(''))).toEqual([
    'In progress',
    'Alternative medicine',
    'Needs checking',
    'This month',
    'Quote',
    'Not reimbursed',
  ])
}, 60_000)
