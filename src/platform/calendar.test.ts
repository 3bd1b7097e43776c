import { getCalendars } from 'expo-calendar'
import { calendar } from './calendar'

const inAccount = (account: string | undefined, title: string, allowsModifications = true) => ({
  id: `${account} ${title}`,
  title,
  allowsModifications,
  source: account && { name: account },
})

test.each([
  {
    phone: 'with the employer’s account beside the member’s own',
    all: [
      inAccount('iCloud', 'Calendar'),
      inAccount('Exchange', 'Calendar'),
      inAccount('me@x.fr', 'me@x.fr'),
    ],
    shown: ['Calendar (iCloud)', 'Calendar (Exchange)', 'me@x.fr'],
  },
  {
    phone: 'with one account that can be written to',
    all: [inAccount('iCloud', 'Home'), inAccount('iCloud', 'Family'), inAccount('Other', 'Holidays', false)],
    shown: ['Home', 'Family'],
  },
])('a phone $phone tells whose each calendar is', async ({ all, shown }) => {
  jest.mocked(getCalendars).mockResolvedValueOnce(all as never)
  expect((await calendar.listWritable()).map(({ title }) => title)).toEqual(shown)
})
