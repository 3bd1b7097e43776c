import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { arrivals } from '@local-server/common/uploads'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { files } from '@/platform/files'
import { frStore } from '../../../store/frStore'
import { CustomDocumentPreview } from './CustomDocumentPreview'
import { customUpload } from './feature'
import { getDocsUploadStatuses, UploadStatus, type LoadedDocument } from './loadedDocuments'
import { useUploadDocuments } from './useUploadDocuments'

const local = withLocalServer()

const load = async (title: string, words = title): Promise<LoadedDocument> => ({
  title,
  fileUri: await files.write('downloads', `${title}.pdf`, new TextEncoder().encode(`%PDF-1.7 ${words}`)),
  category: 'other',
  uploadStatus: UploadStatus.NotUploaded,
  pages: [],
})

test('documents go into one group, and a duplicate stops none of the others', async () => {
  const hook: Partial<ReturnType<typeof useUploadDocuments>> = {}
  function Sender() {
    Object.assign(hook, useUploadDocuments())
    return <Text>ready</Text>
  }
  await local.signIn(101)
  const routes = { Dashboard: screenOf(Sender) }
  await renderApp(
    testApp([], { features: [...testApp().features.slice(0, 1), { routes }, customUpload], store: frStore }),
  )
  await screen.findByText('ready')

  const [birth, twin, family] = [await load('birth'), await load('twin', 'birth'), await load('family')]
  const first = await act(() => hook.uploadDocuments!('Naissance', '👶', [birth], undefined, null, 203))
  const groupId = first.documentGroupId
  const second = await act(() =>
    hook.uploadDocuments!('Naissance', '👶', [twin, family], groupId, null, 'multiple'),
  )

  const [documents, duplicates] = getDocsUploadStatuses(second, { birth, twin, family })
  expect(Object.values(documents).map(({ uploadStatus }) => uploadStatus)).toEqual([
    'notUploaded',
    'error',
    'success',
  ])
  expect(duplicates).toEqual([documents.twin])
  const fields = local.world.state(arrivals).map((arrival) => arrival.fields)
  expect(fields).toMatchObject([
    { document_group_id: String(groupId), selected_beneficiary_id: '203' },
    { document_group_id: String(groupId), selected_refund_request_document_category: 'other' },
  ])
  expect(fields[1]).not.toHaveProperty('selected_beneficiary_id')
})

jest.mock('@/shared/common-mobile/papers/looking/DocumentPreview', () => ({
  DocumentPreview: ({ fileUri }: { fileUri: string }) => <MockText>{fileUri}</MockText>,
}))
const MockText = Text

test('the pager shows the page just added, and keeps a chosen one until the pages change', () => {
  const pager = (...pages: string[]) => (
    <SafeAreaProvider>
      <CustomDocumentPreview
        previewedDocs={pages.map((fileUri) => ({ fileUri }))}
        onDocValidated={jest.fn()}
        onAddPage={jest.fn()}
      />
    </SafeAreaProvider>
  )
  render(pager('one'))
  expect(screen.getAllByRole('button')).toHaveLength(2)
  screen.rerender(pager('one', 'two'))
  expect(screen.getByText('two')).toBeTruthy()
  fireEvent.press(screen.getAllByRole('button')[0]!)
  screen.rerender(pager('one', 'two'))
  expect(screen.getByText('one')).toBeTruthy()
  screen.rerender(pager('one', 'two', 'three'))
  expect(screen.getByText('three')).toBeTruthy()
})
