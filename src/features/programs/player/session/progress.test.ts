/*
 * Checks the arithmetic of progress, from written times and touches on the bar to films and
 * sections, and then how seeker and playhead work together. Times are in milliseconds, while
 * sections start at seconds.
 */
import { createPlayhead } from './playhead'
import { createSeeker } from './createSeeker'
import type { SessionFilm } from './HealthProgramExerciseVideoPlayer'
import {
  findSectionAtTime,
  formatRemainingTime,
  parseTimeAsMillis,
  progressAtPoint,
  progressAtTime,
  type ExerciseProgress,
} from './progress'

const at = (exerciseIndex: number, currentTime: number, duration = 20_000): ExerciseProgress => ({
  exerciseIndex,
  currentTime,
  duration,
})

test.each([
  ['0:03', 3000],
  ['1:20', 80_000],
  ['5', 5000],
  ['', 0],
  ['soon', 0],
])('"%s" is %i ms', (time, expected) => {
  expect(parseTimeAsMillis(time)).toBe(expected)
})

// The gap of 4 leaves 300 points, shared 1 : 2 as 100 and 200. A touch at 204 is 100 points into
// the second film, half of its 60,000 ms; touches outside the bar count as its nearest end.
test.each([
  [-10, at(0, 0)],
  [50, at(0, 10_000)],
  // The gap still belongs to the first film, and the second begins right after it.
  [102, at(0, 20_000)],
  [104, at(1, 0, 60_000)],
  [204, at(1, 30_000, 60_000)],
  [999, at(1, 60_000, 60_000)],
])('a touch at %i points of a bar of 304 means %j', (x, expected) => {
  // The editors wrote 1 : 2, but the second film is longer.
  expect(progressAtPoint(x, { width: 304, gap: 4, shares: [1, 2] }, [20_000, 60_000])).toEqual(expected)
})

test('a time of the session lies in one of its films, and its section lasts until the next', () => {
  expect(progressAtTime([20_000, 60_000], 25_000)).toEqual(at(1, 5000, 60_000))
  const exercise = {
    sections: [
      { title: 'Right', start: 5 },
      { title: 'Left', start: 10 },
    ],
  }
  const found = [4999, 5000, 9999, 60_000].map((time) => findSectionAtTime(exercise, time).sectionIndex)
  // 4999 ms lies before the first section, which begins at 5 seconds, hence -1.
  expect(found).toEqual([-1, 0, 0, 1])
  expect(formatRemainingTime(5000, 80_000)).toBe('-1:15')
})

test('of the places that a finger passes while a film seeks, only the last counts', async () => {
  const playhead = createPlayhead(at(0, 0))
  const arrivals: (() => void)[] = []
  const seekTo = jest.fn(() => new Promise<void>((arrive) => arrivals.push(arrive)))
  const film: SessionFilm = { seekTo }
  const seek = createSeeker(playhead)
  const arrive = async () => {
    arrivals.shift()?.()
    // Gives the seeker's loop the microtasks it needs to go on to the waiting target.
    await Promise.resolve().then(() => Promise.resolve())
  }

  void seek(film, at(0, 1000), true)
  void seek(film, at(0, 2000), true)
  void seek(film, at(1, 3000), true)
  void seek(film, at(1, 4000), false)
  await arrive()
  // The first seek starts at once; 2000 and 3000 are replaced while they wait. The flag is true
  // only for the exact seek after the drag.
  expect(seekTo.mock.calls).toEqual([
    [at(0, 1000), false],
    [at(1, 4000), true],
  ])
  playhead.report(at(0, 1000))
  expect(playhead.shown()).toEqual(at(1, 4000))

  // Reported before the arrival: once the target is dropped, the playhead shows the last report
  // again.
  playhead.report(at(1, 4000))
  await arrive()
  expect(playhead.isSeeking()).toBe(false)
  expect(playhead.shown()).toEqual(at(1, 4000))
})
