import { Linking } from 'react-native'
import { alerts } from './alerts'
import { openMailApp } from './mailApp'

afterEach(() => jest.restoreAllMocks())

test.each([
  { installed: [], shown: [] },
  { installed: ['googlegmail://'], shown: ['googlegmail://'] },
  { installed: ['message://', 'ms-outlook://'], shown: ['Mail', 'Outlook'] },
])('on iOS, of $installed, the only one opens, and several are offered', async ({ installed, shown }) => {
  const seen: string[] = []
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => installed.includes(url))
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => seen.push(url))
  jest
    .spyOn(alerts, 'choose')
    .mockImplementation(({ options }) => void seen.push(...options.map(({ text }) => text)))

  expect(await openMailApp!({ cancel: 'Cancel' })).toBe(installed.length > 0)
  expect(seen).toEqual(shown)
})
