import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frDocuments } from '@local-server/fr/documents/documents'
import { leaveOut } from '@test/leanAnswers'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

jest.mock('@/platform/PdfView', () => ({ PdfView: () => null }))
jest.setTimeout(90_000)
const server = withLocalServer()

const isAt = (name: string) => waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))
const press = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text)).at(-1)!)

async function open(name: string, params?: object) {
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  act(() => rootNavigation.navigate(name, params))
}

async function choose(content: string) {
  await isAt('UploadDocument')
  const uri = await files.write('downloads', content, new TextEncoder().encode(`%PDF-1.7 ${content}`))
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name: `${content}.pdf`, size: 20 })
  await press('Choose a file')
}

const groupTitles = () =>
  [...server.world.state(frDocuments).groups.values()].map(({ record }) => record.title)
const refuseAsKnown = (times: number) =>
  server.fault({ path: '/insurance_documents', method: 'POST', status: 409, kivocode: 322, times })

async function openGrant() {
  const fileUri = await files.write('downloads', 'birth.pdf', new TextEncoder().encode('%PDF-1.7 birth'))
  const previewedDoc = {
    fileUri,
    fileName: 'birth.pdf',
    mimeType: 'application/pdf',
    title: 'Birth grant',
    category: 'other',
    uploadStatus: 'notUploaded',
    pages: [{ fileUri }],
  }
  const guarantee = { guaranteeTitle: 'Birth grant', guaranteeEmoji: '👶' }
  await open('BirthGrantUploadActionPreview', { previewedDoc, ...guarantee })
}

test('who sends the same birth certificate twice reads that the request stands', async () => {
  await openGrant()
  await press('Confirm this document')
  await isAt('LightSuccessfulDocUpload')
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  cleanup()
  queryClient.clear()
  server.fault({ path: '/insurance_document_groups/all', status: 500 })
  const [held] = [...server.world.state(frDocuments).all.values()].slice(-1)
  const refusal = { kivocode: 322, document_id: String(held!.record.id) }
  server.fault({ path: '/insurance_documents', method: 'POST', status: 409, body: refusal })
  await openGrant()
  await press('Confirm this document')
  await screen.findByText(/couldn’t be loaded/)
  expect(screen.queryByText('Your request hasn’t been made')).toBeNull()
  await fetch('http://local/local/faults', { method: 'DELETE' })
  await press('Try again')
  await screen.findByText('We already have your request')
  expect(groupTitles().filter((title) => title === 'Birth grant')).toHaveLength(1)

  // Of a request that names its papers by their id alone, the documents tell that we have refused one.
  held!.record.status = 'rejected_unreadable'
  leaveOut(['the papers of a request'])
  await act(() => queryClient.invalidateQueries())
  await screen.findByText('Your request hasn’t been made')
})

test('a birth certificate that is on file makes no request, and another photo of it does', async () => {
  await openGrant()
  refuseAsKnown(1)
  await press('Confirm this document')
  await screen.findByText('Your request hasn’t been made')
  expect(groupTitles()).not.toContain('Birth grant')

  await press('Take another photo')
  await choose('another photo')
  await isAt('BirthGrantUploadActionPreview')
  await press('Confirm this document')
  await isAt('LightSuccessfulDocUpload')
  expect(groupTitles()).toContain('Birth grant')
})

test('of two prescriptions, one that is on file counts as sent, and two make no request', async () => {
  await open('SightHasChanged')
  await press('New prescription')
  await choose('new')
  await press('Old prescription')
  await choose('old')
  refuseAsKnown(2)
  await press('Send')
  await screen.findByText('Your request hasn’t been made')
  expect(screen.queryByText('We have your prescriptions')).toBeNull()

  fireEvent.press(screen.getByLabelText('Remove: New prescription'))
  await press('New prescription')
  await choose('newer')
  refuseAsKnown(1)
  server.fault({ path: '/insurance_documents', method: 'POST', delay: 1, times: 1 })
  await press('Send')
  await screen.findByText('We have your prescriptions')
  const { all, groups } = server.world.state(frDocuments)
  const made = [...groups.values()].filter(({ record }) => record.title === 'Renouvellement anticipé')
  const papers = [...all.values()].filter(({ record }) => record.documentGroupId === made[0]?.record.id)
  expect([made.length, papers.length]).toEqual([1, 1])
})

test('two prescriptions that are on file make no request either when one of them needs a second try', async () => {
  await open('SightHasChanged')
  await press('New prescription')
  await choose('new')
  await press('Old prescription')
  await choose('old')
  refuseAsKnown(1)
  server.fault({ path: '/insurance_documents', method: 'POST', status: 500, times: 1 })
  await press('Send')
  await screen.findAllByText(/couldn’t be sent|try again/i)
  refuseAsKnown(2)
  await press('Send')
  await screen.findByText('Your request hasn’t been made')
  // Neither counts as sent, so each can give way to another.
  expect(screen.getAllByLabelText(/^Remove: /)).toHaveLength(2)
})
