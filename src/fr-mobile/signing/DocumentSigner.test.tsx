import { act, render, waitFor } from '@testing-library/react-native'
import { WebPage } from '@/platform/WebPage'
import { DocumentSigner } from './DocumentSigner'

const mockApi = { post: jest.fn(async () => ({ sign_url: 'https://sign.test/d?t=1' })) }
jest.mock('@/api-sdk/core', () => ({ ...jest.requireActual('@/api-sdk/core'), useRawApi: () => mockApi }))
jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn(() => null) }))
jest.mock('../typed', () => ({ useT: () => String }))
jest.mock('../config', () => ({
  useFrConfig: () => ({
    WEB_HOST: 'https://web.test',
    HELLOSIGN_CLIENT_ID: 'ours',
    SIGNING_SITE_HOSTS: ['https://kivo.test', 'https://kivo.example'],
  }),
}))

const shownPage = () => jest.mocked(WebPage).mock.lastCall?.[0]

test('one document is asked for, however often the caller draws', async () => {
  const signer = () => (
    <DocumentSigner
      postUrl="/exemption_signed_documents"
      postData={{ exemption_id: 4, hellosign_client: 'theirs' }}
      onSuccess={jest.fn()}
      onCancel={jest.fn()}
    />
  )
  render(signer()).rerender(signer())
  await waitFor(() =>
    expect(shownPage()?.uri).toContain('/document-signing/https%3A%2F%2Fsign.test%2Fd%3Ft%3D1?'),
  )
  expect(mockApi.post.mock.calls).toEqual([
    ['/exemption_signed_documents', { exemption_id: 4, hellosign_client: 'ours' }],
  ])
})

test.each([
  [['https://kivo.test/signing/success?id=1', 'https://kivo.test/signing/success'], ['signed']],
  [['https://kivo.example/signing/success/more', 'https://kivo.test/signing/canceled'], ['signed']],
  [['https://evil.test/signing/success', 'https://kivo.test/signing/canceled'], ['canceled']],
  [['https://kivo.test.evil.test/signing/success', 'http://kivo.test/signing/success'], []],
  [['https://evil.test/?https://kivo.test/signing/success'], []],
])('%j reports %j', (addresses, expected) => {
  const told: string[] = []
  render(
    <DocumentSigner
      helloSignUrl="a"
      onSuccess={() => told.push('signed')}
      onCancel={() => told.push('canceled')}
    />,
  )
  for (const address of addresses) act(() => shownPage()?.onAddress?.(address))
  expect(told).toEqual(expected)
})
