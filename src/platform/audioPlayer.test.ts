import * as kit from 'expo-audio'
import { audioPlayer } from './audioPlayer'
import { sounds } from './sounds'

test('a sound that was stopped stays silent, whenever the phone would start it', async () => {
  const create = jest.spyOn(kit, 'createAudioPlayer')
  const onPlaying = jest.fn()
  const sound = await audioPlayer.load(1, onPlaying)
  const player = create.mock.results[0]!.value as kit.AudioPlayer
  const play = jest.spyOn(player, 'play')
  const pause = jest.spyOn(player, 'pause')

  const started = sound.play()
  sound.pause()
  await started
  expect(play).not.toHaveBeenCalled()

  // The kit's own doing, as the member comes back to the app.
  pause.mockClear()
  player.play()
  expect(pause).toHaveBeenCalled()
  expect(onPlaying).not.toHaveBeenCalledWith(true)
})

test('a short sound leaves the member’s music on, whatever has played since it was loaded', async () => {
  const pop = await sounds.load(1)
  await (await audioPlayer.load(1, () => {})).play()
  pop.play()
  expect(kit.setAudioModeAsync).toHaveBeenLastCalledWith(
    expect.objectContaining({ interruptionMode: 'mixWithOthers' }),
  )
})

test('a sound that the phone has silenced waits for a press, but one that has ended wasn’t silenced', async () => {
  let tell = (_status: object) => {}
  const player = { isLoaded: true, play() {}, pause: jest.fn(), seekTo: async () => {} }
  const addListener = (_: string, listener: typeof tell) => ((tell = listener), { remove() {} })
  jest.spyOn(kit, 'createAudioPlayer').mockReturnValue({ ...player, addListener } as never)
  const onSilenced = jest.fn()
  const sound = await audioPlayer.load(1, () => {}, { onSilenced })
  const at = { currentTime: 30, duration: 60 }

  await sound.play()
  tell({ playing: true, ...at })
  // An iPhone stops first, and then says that this was the end.
  tell({ playing: false, ...at, currentTime: 59.9 })
  tell({ playing: false, didJustFinish: true })
  expect(onSilenced).not.toHaveBeenCalled()

  await sound.play()
  tell({ playing: true, ...at })
  tell({ playing: false, ...at })
  expect(onSilenced).toHaveBeenCalledTimes(1)
  player.pause.mockClear()
  tell({ playing: true, ...at })
  expect(player.pause).toHaveBeenCalled()
})
