import { readEmail, steadyEmailReader } from './emailReading'

const at = (text: string, x = 0, y = 0) => ({ text, frame: { x, y, width: 100, height: 20 } })

test.each([
  ['the upper of two', [at('b@example.fr', 0, 90), at('Mél : a@example.fr', 40)], 'a@example.fr'],
  ['one that is cut at its @', [at('@example.fr', 104, 2), at('anne')], 'anne@example.fr'],
  ['one beside another word', [at('Contact'), at('anne@example.fr', 108)], 'anne@example.fr'],
  ['one with a word glued on', [at('anne@gmail.comTel')], 'anne@gmail.com'],
  ['nothing across columns', [at('anne'), at('@example.fr', 400)], undefined],
])('a picture gives %s', (_, blocks, email) => expect(readEmail(blocks)).toBe(email))

const FRAMES: Record<string, string> = { A: 'Anne@example.fr', a: 'anne@example.fr', B: 'bob@example.fr' }

test.each([
  ['AAA', []],
  ['AABAAA', []],
  ['A-A-AA', ['anne@example.fr']],
  ['AAaA', []],
  ['AAAAABBBB', ['anne@example.fr']],
])('the frames %s report %j', (frames, reported) => {
  const onRead = jest.fn()
  const process = steadyEmailReader({ onCandidate() {}, onRead })
  for (const frame of frames) process([at(FRAMES[frame] ?? 'Pharmacie')])
  expect(onRead.mock.calls.flat()).toEqual(reported)
})
