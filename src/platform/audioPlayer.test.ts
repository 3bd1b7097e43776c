import * as kit from 'expo-audio'
import { audioPlayer } from './audioPlayer'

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
