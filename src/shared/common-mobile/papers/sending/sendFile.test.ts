import type { Api } from '@/api-sdk/core'
import { delay } from '@/foundation/delay'
import { files } from '@/platform/files'
import { sendFile } from './sendFile'

test('of very many papers, a few leave at a time, and all arrive, whatever becomes of one', async () => {
  let open = 0
  let mostOpen = 0
  async function post(path: string) {
    mostOpen = Math.max(mostOpen, ++open)
    await delay(10)
    open--
    if (path === '/3') throw new Error('refused')
    return path
  }
  const papers = [...Array(20).keys()].map(async (page) => {
    const fileUri = await files.write('cache', `${page}.pdf`, new Uint8Array([page]))
    const file = { fileUri, fileName: 'a.pdf', filePostDataName: 'a', mimeType: 'application/pdf' }
    return sendFile<string>({ post } as unknown as Pick<Api, 'post'>, { path: `/${page}`, file })
  })

  const endings = await Promise.allSettled(papers)
  expect(endings.filter(({ status }) => status === 'fulfilled')).toHaveLength(19)
  expect(mostOpen).toBeLessThanOrEqual(3)
})
