import { act, waitFor } from '@testing-library/react-native'
import { frames, campaigns } from '@local-server/fr/glasses/frames'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import {
  useEyewearCampaignsQuery,
  useEyewearCreateFavoriteMutation,
  useEyewearDeleteFavoriteMutation,
  useEyewearFavoritesQuery,
  useEyewearFramesQuery,
  useEyewearUserQuery,
} from './glasses'

const server = withLocalServer()

test('what isn’t wanted isn’t asked for', async () => {
  const asked = jest.spyOn(globalThis, 'fetch')
  const { result } = renderApiHook(
    server,
    () => [
      useEyewearFramesQuery({ gender: '', withOutOfStock: false }),
      useEyewearFramesQuery({ withOutOfStock: true, withKids: true }),
    ],
    { as: 102 },
  )
  await waitFor(() => expect(result.current.map(({ data }) => data?.length)).toEqual([19, 26]))
  expect(asked.mock.calls.map(([address]) => String(address).split('?')[1] ?? '')).toEqual([
    '',
    'with_out_of_stock=true&with_kids=true',
  ])
})

test('a broken frame, picture or campaign costs only itself', async () => {
  const [lune, shell] = frames
  const halfDrawn = { ...shell, images: [{ type: 'front' }, ...shell!.images] }
  const answerWith = (path: string, rows: object[]) =>
    server.fault({ path, body: JSON.parse(JSON.stringify(rows)) })
  answerWith('/eyewear/frames', [{ ...lune, name: null }, halfDrawn])
  answerWith('/eyewear/campaigns', [{ name: 'untold' }, ...campaigns])
  const { result } = renderApiHook(
    server,
    () => ({ shown: useEyewearFramesQuery(), campaigns: useEyewearCampaignsQuery().data }),
    { as: 102 },
  )
  await waitFor(() => expect(result.current).toMatchObject({ campaigns, shown: { isIncomplete: true } }))
  expect(result.current.shown.data).toEqual([shell])
})

test('a favourite is stored once its change has ended, and a refused one shows as the server has it', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      favorites: useEyewearFavoritesQuery().data,
      add: useEyewearCreateFavoriteMutation().mutateAsync,
      remove: useEyewearDeleteFavoriteMutation().mutateAsync,
    }),
    { as: 102 },
  )
  await waitFor(() => expect(result.current.favorites).toEqual([]))
  await act(() => result.current.add(801))
  expect(result.current.favorites).toEqual([801])

  server.requests = []
  server.fault({ method: 'DELETE', path: '/eyewear/frames/801/favorites', status: 400 })
  await act(() => expect(result.current.remove(801)).rejects.toMatchObject({ status: 400 }))
  expect(server.requests).toEqual(['DELETE /eyewear/frames/801/favorites', 'GET /eyewear/frames/favorites'])
  expect(result.current.favorites).toEqual([801])
})

test('the opticians know the member', async () => {
  const { result } = renderApiHook(server, () => useEyewearUserQuery(), { as: 102 })
  await waitFor(() => expect(result.current.data).toEqual({ id: 102 }))
})
