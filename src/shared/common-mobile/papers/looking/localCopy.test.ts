import { createTestApi } from '@test/api'
import { withLocalServer } from '@test/server'
import { files } from '@/platform/files'
import { forgetCopy, localCopy } from './localCopy'

const server = withLocalServer()

test('a document is downloaded once, and again after a failure, when its copy has gone or can’t be read', async () => {
  server.signIn(101)
  const api = createTestApi()
  const copy = () => localCopy(api, '/files/1210.pdf', 'application/pdf')
  jest.spyOn(api, 'fileDownload').mockRejectedValueOnce(new Error('offline'))
  await expect(copy()).rejects.toThrow('offline')

  const [shown, shared] = await Promise.all([copy(), copy()])
  expect(shared).toBe(shown)
  await files.remove(shown)
  const another = await copy()
  expect(await files.exists(another)).toBe(true)

  forgetCopy('/files/1210.pdf')
  expect(await copy()).not.toBe(another)
})

test.each(['/api/files/1210.pdf', 'http://local/api/files/1210.pdf'])(
  'the API answers for %s, however the server names it',
  async (uri) => {
    server.signIn(101)
    await localCopy(createTestApi(), uri, 'application/pdf')
    expect(server.requests).toEqual(['GET /files/1210.pdf'])
  },
)

test('another host never sees the token', async () => {
  server.signIn(101)
  const request = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('%PDF-'))
  const uri = 'http://local/api.example.org/terms.pdf'
  await localCopy(createTestApi(), uri, 'application/pdf')
  expect(request.mock.lastCall).toEqual([uri, expect.objectContaining({ credentials: 'omit' })])
  expect(request.mock.lastCall?.[1]).not.toHaveProperty('headers')
})
