import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frDocuments, type NewDocument } from '@local-server/fr/documents/documents'
import { frRights } from '@local-server/fr/family/privacy'
import { frMembers, type Insured } from '@local-server/fr/members'
import { frWorkStoppages, type Stoppage } from '@local-server/fr/prevoyance'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { BeneficiaryPrivacySettingType as Setting } from '@/api-sdk/core/enums/members'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

const server = withLocalServer()

test('a refused request stands at the top, and an answered one among the documents', async () => {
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
  ])
  // One press leads to what mends it.
  fireEvent.press(screen.getByText('Alternative medicine'))
  expect(await screen.findByText('Send a new version', {}, { timeout: 20_000 })).toBeVisible()
}, 90_000)

test('a sick leave that lacks a paper stands among the claims, and a refused paper isn’t taken for enough', async () => {
  const [{ record }] = server.world.state(frWorkStoppages).all as [Stoppage]
  const uploader = { uploadedByKivo: false, userId: 101 }
  const uploadDate = '2026-12-24'
  record.documents.push({ id: 1, type: 'payslip', validationStatus: 'rejected', uploadDate, uploader })
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  act(() => rootNavigation.navigate('InsuranceTab'))
  fireEvent.press(await screen.findByText('Sick leave', {}, { timeout: 20_000 }))
  expect(
    await screen.findByText(/^The document sent on December 24, 2026 isn’t enough/, {}, { timeout: 20_000 }),
  ).toBeVisible()
}, 90_000)

test('a transfer says when it is due and whose account it goes to, and a care that is kept private isn’t named', async () => {
  const transfer = { amount: 1735, succeeded_at: null, indu_recovery_care_event_id: null }
  server.fault({
    path: '/users/102/reimbursements',
    body: [
      { ...transfer, id: 1, care_events: [{ id: 9013, label: 'Soin dentaire' }] },
      { ...transfer, id: 2, care_events: [{ id: 9001, label: 'Ostéopathie' }] },
    ],
  })
  const members = server.world.state(frMembers)
  const [camille, julien] = [101, 102].map((id) => members.byId(id) as Insured)
  server.world.state(frRights).set(camille!, Setting.ForbidsAccessToInsuranceData, julien!, true)
  server.signIn(102)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  act(() => rootNavigation.navigate('InsuranceTab', { subTab: 'wireTransfers' }))
  await screen.findByText(/^Expected on .+ · to Camille’s account$/, {}, { timeout: 20_000 })
  expect(screen.getByText('Reimbursement')).toBeVisible()
  expect(screen.queryByText(/Ost/)).toBeNull()
}, 90_000)
