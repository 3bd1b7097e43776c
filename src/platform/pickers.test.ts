import { getDocumentAsync } from 'expo-document-picker'
import { launchImageLibraryAsync } from 'expo-image-picker'
import { pickers } from './pickers'

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }))
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }))

test.each([
  ['photo', launchImageLibraryAsync, () => pickers.photo()],
  ['file', getDocumentAsync, () => pickers.file(['image/*'])],
])(
  'on an iPhone, who waits for a %s hears nothing before the chooser has slid away',
  async (_, kit, choose) => {
    jest.useFakeTimers()
    jest.mocked<() => Promise<unknown>>(kit).mockResolvedValue({ canceled: true, assets: null })
    const closePageBelow = jest.fn()
    const closed = choose().then(closePageBelow)
    await jest.advanceTimersByTimeAsync(500)
    expect(closePageBelow).not.toHaveBeenCalled()
    await jest.advanceTimersByTimeAsync(500)
    await closed
    expect(closePageBelow).toHaveBeenCalledWith(undefined)
  },
)
