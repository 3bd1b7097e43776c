import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { showToast } from '@/design-system'
import { forgetMember } from '@/foundation/signOut'
import { files } from '@/platform/files'
import { pickers, type ChosenPhoto } from '@/platform/pickers'
import { pictures } from '@/platform/pictures'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { EyewearVTOPhotoModal } from './EyewearVTOPhotoModal'
import { useVTOContext, useVTOContextForFrame } from './useVTOContext'

jest.mock('../../../../../typed', () => ({ useT: () => String }))
jest.mock('@/design-system', () => ({ ...jest.requireActual('@/design-system'), showToast: jest.fn() }))
const removed = jest.spyOn(files, 'remove').mockResolvedValue()
// The picture "c" gives the bytes of "c".
jest.spyOn(pictures, 'toJpeg').mockImplementation(async (uri) => {
  if (uri === 'broken') throw new Error('Not a picture')
  return new TextEncoder().encode(uri)
})

const photo = (uri: string, type?: string): ChosenPhoto => ({ uri, type, size: 1 })
const library = jest.spyOn(pickers, 'photos')
const camera = jest.spyOn(pickers, 'takePhoto')
const seen = () =>
  renderHook(() => useVTOContextForFrame({ vtoId: 'vto-1' } as EyewearFrame)).result.current.vtoPhotos

const signOut = () => act(async () => void (await forgetMember()))
afterEach(signOut)

async function choose(button: 'frontCamera' | 'backCamera' | 'gallery') {
  const onClose = jest.fn()
  jest.mocked(showToast).mockClear()
  render(<EyewearVTOPhotoModal isVisible onClose={onClose} />)
  await act(async () => {
    fireEvent.press(screen.getByText(`eyewear:vtoFromPhoto.${button}`))
  })
  return {
    isClosed: onClose.mock.calls.length > 0,
    photos: seen().map(({ dataUrl }) => dataUrl),
    toast: jest.mocked(showToast).mock.lastCall?.[0].message,
  }
}
const jpeg = (text: string) => `data:image/jpeg;base64,${btoa(text)}`

test('photos of the library come in their order, and one that can’t be used is told of', async () => {
  library.mockResolvedValueOnce([photo('a', 'image/png'), photo('b', 'image/jpeg'), photo('c', 'image/jpg')])
  expect(await choose('gallery')).toEqual({ isClosed: true, photos: ['a', 'b', 'c'].map(jpeg) })
  expect(removed.mock.calls.flat()).toEqual(['a', 'b', 'c'])
  await signOut()

  library.mockResolvedValueOnce([photo('d', 'image/heic'), photo('broken', 'image/png')])
  expect(await choose('gallery')).toEqual({
    isClosed: true,
    photos: [],
    toast: 'eyewear:vtoFromPhoto.unusable',
  })
})

test('a shot counts whatever its type; a cancel closes the sheet, a refused camera doesn’t', async () => {
  camera.mockResolvedValueOnce(photo('face', 'image/heic'))
  expect(await choose('frontCamera')).toEqual({ isClosed: true, photos: [jpeg('face')] })
  camera.mockResolvedValueOnce(undefined)
  expect(await choose('backCamera')).toEqual({ isClosed: true, photos: [jpeg('face')] })
  camera.mockRejectedValueOnce(new Error('The camera is not allowed'))
  expect(await choose('frontCamera')).toEqual({
    isClosed: false,
    photos: [jpeg('face')],
    toast: 'eyewear:vtoFromPhoto.failed',
  })
  expect(camera.mock.calls.flat()).toEqual(['front', 'back', 'front'])
})

test('a photo goes when it is removed, and all of them at sign-out', async () => {
  const { result } = renderHook(useVTOContext)
  act(() => result.current.addPhoto(['data:1', 'data:2', 'data:3']))
  const second = seen()[1]!.photoId
  act(() => result.current.removePhoto(second))
  expect(seen()).toMatchObject([
    { vtoId: 'vto-1', dataUrl: 'data:1' },
    { vtoId: 'vto-1', dataUrl: 'data:3' },
  ])
  await signOut()
  expect(seen()).toEqual([])
})
