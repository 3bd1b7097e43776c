/*
 * Checks the whole way from a written number to the links that are opened, with the dialog and the
 * opening of links mocked.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { alerts } from '@/platform/alerts'
import { links } from '@/platform/links'
import { CountryContext } from '@/shared/common-mobile/country/CountryProvider'
import { MessageText } from './MessageText'
import { splitByLinks } from './textLinks'

test('a number in a Belgian doctor’s message reaches them from France too', async () => {
  const choose = jest.spyOn(alerts, 'choose').mockImplementation()
  const open = jest.spyOn(links, 'open').mockResolvedValue(true)
  const country = { country: 'be', intercomCountry: 'be', enabledCountries: ['be'] } as const
  render(
    <CountryContext value={{ ...country, updateCountry() {}, resetCountry() {} }}>
      <MessageText pieces={splitByLinks('Appelez le 0470 12 34 56')} look={{}} />
    </CountryContext>,
  )
  fireEvent.press(screen.getByText('0470 12 34 56'))
  // The mocked dialog shows nothing, so the test presses both of its options itself.
  for (const { onPress } of choose.mock.calls[0]![0].options) onPress?.()
  // The number is read asynchronously, hence the wait. The leading 0 gives way to +32 and the
  // spaces go.
  await waitFor(() => expect(open.mock.calls).toEqual([['tel:+32470123456'], ['sms:+32470123456']]))
})
