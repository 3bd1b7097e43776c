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
import { newPaper } from './paper'
import { outcomeOf, useSendPapers } from './useSendPapers'

const local = withLocalServer()

const load = async (title: string, words = title) => {
  const fileUri = await files.write(
    'downloads',
    `${title}.pdf`,
    new TextEncoder().encode(`%PDF-1.7 ${words}`),
  )
  return newPaper([{ fileUri, fileName: `${title}.pdf`, mimeType: 'application/pdf' }], 'other')
}

test('documents go into one group, and a duplicate stops none of the others', async () => {
  const hook: Partial<ReturnType<typeof useSendPapers>> = {}
  function Sender() {
    Object.assign(hook, useSendPapers())
    return <Text>ready</Text>
  }
  await local.signIn(101)
  const routes = { Dashboard: screenOf(Sender) }
  await renderApp(
    testApp([], { features: [...testApp().features.slice(0, 1), { routes }, customUpload], store: frStore }),
  )
  await screen.findByText('ready')

  const [birth, twin, family] = [await load('birth'), await load('twin', 'birth'), await load('family')]
  const request = { key: 'grant', title: 'Naissance', emoji: '👶' }
  const first = await act(() => hook.sendTogether!([birth], request, { selectedBeneficiaryId: 203 }))
  const second = await act(() => hook.sendTogether!([twin, family], request).catch(outcomeOf))

  expect(first).toEqual({ refusals: [undefined], documentGroupId: expect.any(Number) })
  expect(second).toEqual({
    refusals: [expect.objectContaining({ kivocode: 322 }), undefined],
    documentGroupId: first.documentGroupId,
  })
  const fields = local.world.state(arrivals).map((arrival) => arrival.fields)
  expect(fields).toMatchObject([
    { document_group_id: String(first.documentGroupId), selected_beneficiary_id: '203' },
    {
      document_group_id: String(first.documentGroupId),
      selected_refund_request_document_category: 'other',
    },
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
