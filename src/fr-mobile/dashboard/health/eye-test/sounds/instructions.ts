import { Logger } from '@/foundation/logger'
import { audioPlayer, type LoadedAudio } from '@/platform/audioPlayer'

export interface Instruction {
  soundKey: string
  /**
   * Plays it once, from its start. `onEnd` is told what went wrong, if anything did. The function that it gives
   * stops the sound, and `onEnd` isn't called any more.
   */
  play(onEnd: (error?: unknown) => void): () => void
}

/** A browser that refuses to start a sound doesn't always say so. */
const LATEST_START_MS = 1000
/** The longest takes six seconds. One that a headset's button has paused never ends by itself. */
const LATEST_END_MS = 10_000

function instruction(soundKey: string, file: number): Instruction {
  let begins = () => {}
  let ends = (_error?: unknown) => {}
  let audio: Promise<LoadedAudio> | undefined

  function load() {
    audio = audioPlayer.load(file, (isPlaying) => isPlaying && begins(), {
      onEnd: () => ends(),
      onFailure: (error) => ends(error),
    })
    audio.catch((error) => {
      Logger.error('Cannot load instruction sound', { soundKey, error })
      // The line may be back at the next try.
      audio = undefined
    })
    return audio
  }
  void load()

  return {
    soundKey,
    play(onEnd) {
      const isLoaded = audio ?? load()
      let isOver = false
      const fail = () => end(new Error('The sound stands still'))
      let timer = setTimeout(fail, LATEST_START_MS)

      function stop() {
        if (isOver) return
        isOver = true
        clearTimeout(timer)
        isLoaded.then(
          (sound) => {
            sound.pause()
            sound.seek(0)
          },
          () => {},
        )
      }
      function end(error?: unknown) {
        if (isOver) return
        stop()
        onEnd(error)
      }

      begins = () => {
        if (isOver) return
        clearTimeout(timer)
        timer = setTimeout(fail, LATEST_END_MS)
      }
      ends = end
      isLoaded.then((sound) => (isOver ? undefined : sound.play())).catch(end)
      return stop
    },
  }
}

const loadInstructions = () => ({
  dontMoveSound: instruction('dont_move', require('../../../../../../assets/eye-test/dont_move.mp3')),
  youMovedSound: instruction('you_moved', require('../../../../../../assets/eye-test/you_moved.mp3')),
  walkBackSound: instruction('walk_back', require('../../../../../../assets/eye-test/walk_back.mp3')),
  walkBackHeelToToeSound: instruction(
    'walk_back_heel_to_toe',
    require('../../../../../../assets/eye-test/walk_back_heel_to_toe.mp3'),
  ),
  walkBackManualSound: instruction(
    'walk_back_manual',
    require('../../../../../../assets/eye-test/walk_back_manual.mp3'),
  ),
  manualKeywordDetectionSound: instruction(
    'manual_keyword_detection',
    require('../../../../../../assets/eye-test/manual_keyword_detection.mp3'),
  ),
  startingTestSound: instruction(
    'starting_test',
    require('../../../../../../assets/eye-test/starting_test.mp3'),
  ),
  coverLeftEyeSound: instruction('cover_left', require('../../../../../../assets/eye-test/cover_left.mp3')),
  coverRightEyeSound: instruction(
    'cover_right',
    require('../../../../../../assets/eye-test/cover_right.mp3'),
  ),
  sayDirectionSound: instruction(
    'say_direction',
    require('../../../../../../assets/eye-test/say_direction.mp3'),
  ),
  readLettersSound: instruction(
    'read_letters',
    require('../../../../../../assets/eye-test/read_letters.mp3'),
  ),
  finishedTestSound: instruction(
    'finished_test',
    require('../../../../../../assets/eye-test/finished_test.mp3'),
  ),
  technicalProblemSound: instruction(
    'technical_problem',
    require('../../../../../../assets/eye-test/technical_problem.mp3'),
  ),
})

export type AcuitySound = keyof ReturnType<typeof loadInstructions>

let loaded: ReturnType<typeof loadInstructions> | undefined

/** All of them load at the first call, since the later ones have to start at once. They are kept from then on. */
export const getAcuitySounds = () => (loaded ??= loadInstructions())
