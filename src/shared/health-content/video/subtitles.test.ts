/*
 * Feeds small hand-written files through the parser and then looks cues up by playback time, which
 * is in seconds while cues are in milliseconds.
 */
import { cueAt, readSubtitles } from './subtitles'

/**
 * The header, note and style blocks have no line of times, so they yield nothing. The word "intro"
 * is dropped because text starts after the times.
 */
const VTT = `WEBVTT - by hand

NOTE Nobody reads this

STYLE
::cue { color: lime }

00:01.000 --> 00:02.500 line:0
<i>Breathe in </i>

intro
01:00:03.000 --> 01:00:04.000
- Salt &amp; pepper
- &lt;3`

const SRT =
  '1\r\n00:00:01,000 --> 00:00:02,500\r\nOne\r\ntwo\r\n\r\n2\r\n00:00:02,500 --> 00:00:04,000\r\nThree'

test.each([
  [
    'WebVTT',
    VTT,
    [
      { from: 1000, to: 2500, text: 'Breathe in' },
      { from: 3_603_000, to: 3_604_000, text: '- Salt & pepper\n- <3' },
    ],
  ],
  [
    'SRT',
    SRT,
    [
      { from: 1000, to: 2500, text: 'One\ntwo' },
      { from: 2500, to: 4000, text: 'Three' },
    ],
  ],
  ['an empty WebVTT', '\ufeffWEBVTT', []],
])('reads %s', (_, file, cues) => {
  expect(readSubtitles(file)).toEqual(cues)
})

test('refuses a web page', () => {
  expect(() => readSubtitles('<html><body>Sign in</body></html>')).toThrow('no subtitles')
})

// At 2.5 s both cues match, as both ends count, and the earlier one wins.
test.each([
  [0.999, undefined],
  [1, 'One\ntwo'],
  [2.5, 'One\ntwo'],
  [4, 'Three'],
  [4.001, undefined],
])('at %d s it shows %j', (seconds, text) => {
  expect(cueAt(readSubtitles(SRT), seconds)?.text).toBe(text)
})
