import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { frClaims } from '@local-server/fr/claims/claims'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

const isAt = (page: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(page), slowly)
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text, {}, slowly))

function lack(...papers: MissingInfo[]) {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9003)!
  for (const one of claim.careActs) one.missingInfoArray = papers
  return act(() => queryClient.invalidateQueries())
}

async function openPapers() {
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('CareEventDetail', { careEventId: 9003 }))
  await press(/^Send the /)
  await isAt('MissingCareDocumentsUpload')
}

test('a paper that has come from another phone isn’t asked for any more', async () => {
  await lack('health_professional_invoice', 'prescription')
  await openPapers()
  expect(await screen.findByText('The prescription', {}, slowly)).toBeVisible()
  await lack('health_professional_invoice')
  await waitFor(() => expect(screen.queryByText('The prescription')).toBeNull())
  expect(screen.getByText('The invoice')).toBeVisible()

  // What we ask for next, once we have read it.
  await lack('secu_decompte')
  expect(await screen.findByText(/Social Security statement$/, {}, slowly)).toBeVisible()

  // That is a question, which the claim’s own page asks.
  await lack('surco_suspicion')
  await isAt('CareEventDetail')
})

async function chooseBill() {
  await lack('health_professional_invoice')
  await openPapers()
  const uri = await files.write('downloads', 'bill', new TextEncoder().encode('%PDF-1.7 bill'))
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name: 'bill.pdf', size: 20 })
  await press('The invoice')
  await press('Choose a file')
  await isAt('MissingCareDocumentsUpload')
}

test.each([
  ['arrives', undefined, 'Your document has been sent.'],
  ['fails', 500, /^Your document wasn’t sent/],
  ['is for a claim that is no more', 404, /^This request no longer exists/],
])('whoever has left the page hears that the paper %s', async (_, status, words) => {
  await chooseBill()
  server.fault({ path: '/insurance_documents', method: 'POST', status, hold: 'upload', times: 1 })
  await press('Send')
  await waitFor(() => expect(server.requests).toContain('POST /insurance_documents'), slowly)
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  await server.control('/release/upload')
  expect(await screen.findByText(words, {}, slowly)).toBeVisible()
})

test('a paper that an earlier visit has left outlasts another try in vain', async () => {
  await chooseBill()

  const tries = () => server.requests.filter((request) => request === 'POST /insurance_documents').length
  server.fault({ path: '/insurance_documents', method: 'POST', status: 500, times: 2 })
  await press('Send')
  await screen.findByText(/^Not sent/, {}, slowly)
  act(() => rootNavigation.goBack())
  await press('Send the invoice')
  await isAt('MissingCareDocumentsUpload')
  await press('Send')
  await waitFor(() => expect(tries()).toBe(2), slowly)
  await screen.findByText(/^Not sent/, {}, slowly)
  await press('Send')
  await isAt('CareEventDetail')
  expect(server.world.state(arrivals)).toHaveLength(1)
})

test('a paper whose copy is gone has to be chosen again, which the member is told', async () => {
  await chooseBill()
  server.fault({ path: '/insurance_documents', method: 'POST', status: 500, times: 1 })
  await press('Send')
  await screen.findByText(/^Not sent/, {}, slowly)
  await files.empty('uploads')
  await press('Send')
  expect(await screen.findByText(/Choose it again\.$/, {}, slowly)).toBeVisible()
})
